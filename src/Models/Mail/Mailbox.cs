using Client.Ui.Views.Badges;
using Client.Ui.Views.Mail.Letters;
using Client.ViewModels.Badge;

namespace Client.Mail;

/// <summary>The letters of all kinds, for one login. Whether one is read or claimed is its module's business.</summary>
public sealed class Mailbox
{
    private readonly OrderedDictionary<string, LetterViewFactory> _letterProviders = [];

    /// <param name="watchers">Letters of the same second stand in this order.</param>
    public Mailbox(params LettersWatcher[] watchers)
    {
        providersCount = watchers.Length;
        foreach (var watcher in watchers)
        {
            foreach (var letter in watcher.GetLetterViewFactories())
                _letterProviders.Add(letter.letterKey, letter);
            watcher.onBadgesCountChanged += () => onBadgesCountChanged?.Invoke();
            watcher.onLetterAdded += OnLetterAdded;
            watcher.onLetterRemoved += OnLetterRemoved;
        }
    }

    public event Action<string>? onProviderAdded;
    public event Action<string>? onProviderRemoved;
    public event Action? onBadgesCountChanged;

    /// <summary>Of kinds, not of letters.</summary>
    public int providersCount { get; }

    public bool HasProvider(string key) => _letterProviders.ContainsKey(key);

    public LetterViewFactory GetLetterProvider(string key) => _letterProviders[key];

    /// <summary>The newest first.</summary>
    public BaseLetterView[] GenerateLetterViews() => [.. _letterProviders.Values.Select(letter => letter.Create()).OrderByDescending(view => view.receivedUtc)];

    private void OnLetterAdded(LetterViewFactory letter)
    {
        _letterProviders.Add(letter.letterKey, letter);
        onProviderAdded?.Invoke(letter.letterKey);
    }

    private void OnLetterRemoved(string key)
    {
        _letterProviders.Remove(key);
        onProviderRemoved?.Invoke(key);
    }
}

/// <summary>Unread letters come first, then those with something to claim.</summary>
public sealed class MailBadgesCounter : IBadgesCounter
{
    private readonly Mailbox _mailbox;

    public MailBadgesCounter(Mailbox mailbox)
    {
        _mailbox = mailbox;
        mailbox.onBadgesCountChanged += () => onCountChanged?.Invoke();
    }

    public event Action? onCountChanged;

    public BadgesCount GetCount() => _mailbox.GenerateLetterViews().Aggregate(new BadgesCount(), (sum, letter) => sum + letter.badgesCount);
}
