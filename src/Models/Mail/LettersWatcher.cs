using Client.DataModels;
using Client.Scenarios;
using Client.Ui.Views.Goods;
using Client.Ui.Views.Mail.Letters;
using Client.ViewConfigs.Mail;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;

namespace Client.Mail;

/// <summary>Makes letters of the items of one module. A kind ties the module's events to the On methods, and says what its letters show.</summary>
/// <param name="recountsWithLetters">Otherwise the badge takes notice of a letter that came or went only at its next change.</param>
public abstract class LettersWatcher(ScenariosContext context, string keyPrefix, bool recountsWithLetters = true)
{
    public event Action<LetterViewFactory>? onLetterAdded;
    public event Action<string>? onLetterRemoved;
    public event Action? onBadgesCountChanged;

    internal event Action<string>? onContentChanged;
    internal event Action<string>? onLetterViewChanged;

    protected MailConfig mailConfig => context.configuration.mailConfig;

    /// <summary>Of the items that are letters at the login.</summary>
    protected abstract IEnumerable<string> ids { get; }

    public IEnumerable<LetterViewFactory> GetLetterViewFactories() => ids.Select(CreateFactory);

    /// <summary>All but the key and the badges.</summary>
    protected internal abstract BaseLetterView CreateView(string id);

    protected internal abstract IAsyncOperation Watch(string id);

    protected internal virtual IAsyncOperation<IAppliedGood[]> Consume(string id) => throw new InvalidOperationException("The letter holds no goods");

    protected void OnAdded(string id)
    {
        onLetterAdded?.Invoke(CreateFactory(id));
        RecountWithLetters();
    }

    protected void OnRemoved(string id)
    {
        onLetterRemoved?.Invoke(keyPrefix + id);
        RecountWithLetters();
    }

    protected void OnWatched(string id)
    {
        onBadgesCountChanged?.Invoke();
        onLetterViewChanged?.Invoke(id);
    }

    protected void OnConsumed(string id)
    {
        onBadgesCountChanged?.Invoke();
        OnRewardsRefreshed(id);
        onLetterViewChanged?.Invoke(id);
    }

    protected void OnRewardsRefreshed(string id) => onContentChanged?.Invoke(id);

    protected string GetText(string key) => context.localizationModel.GetText(key);

    protected CountdownTimer CountDownTo(DateTime utc) => context.timerDataModel.CountDownTo(utc);

    protected BaseGoodView[] GetViews(IClientGood[] goods) => context.goodsViewModel.GetViews(goods);

    protected BaseGoodView[] GetSummaryViews(IClientGood[] goods) => context.goodsViewModel.GetSummaryViews(goods);

    private LetterViewFactory CreateFactory(string id) => new(this, keyPrefix + id, id);

    private void RecountWithLetters()
    {
        if (recountsWithLetters)
            onBadgesCountChanged?.Invoke();
    }
}

/// <summary>One letter. It keeps nothing: each view is read from the module anew.</summary>
public sealed class LetterViewFactory
{
    private readonly LettersWatcher _watcher;
    private readonly string _id;

    internal LetterViewFactory(LettersWatcher watcher, string letterKey, string id)
    {
        (_watcher, this.letterKey, _id) = (watcher, letterKey, id);
        watcher.onContentChanged += changed => (changed == id ? onContentChanged : null)?.Invoke();
        watcher.onLetterViewChanged += changed => (changed == id ? onLetterViewChanged : null)?.Invoke();
    }

    public event Action? onContentChanged;

    /// <summary>What its entry in the list shows.</summary>
    public event Action? onLetterViewChanged;

    public string letterKey { get; }

    public BaseLetterView Create()
    {
        var view = _watcher.CreateView(_id);
        view.key = letterKey;
        view.badgesCount = new() { primaryNotificationsCount = view.isRead ? 0 : 1, secondaryNotificationsCount = view.isClaimable ? 1 : 0 };
        return view;
    }

    public IAsyncOperation Watch() => _watcher.Watch(_id);

    public IAsyncOperation<IAppliedGood[]> Consume() => _watcher.Consume(_id);
}
