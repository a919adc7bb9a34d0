using Client.Ui.Views.Badges;

namespace Client.ViewModels.Badge;

/// <summary>Drives a dot of news on a button, a tab or a card.</summary>
public interface IBadgesCounter
{
    /// <summary>Whenever the count may have changed.</summary>
    event Action? onCountChanged;

    BadgesCount GetCount();
}

/// <summary>The sum of other counters.</summary>
public sealed class BadgesCounter : IBadgesCounter
{
    private readonly IBadgesCounter[] _badgeCounters;

    public BadgesCounter(params IBadgesCounter[] badgeCounters)
    {
        _badgeCounters = badgeCounters;
        foreach (var counter in badgeCounters)
            counter.onCountChanged += () => onCountChanged?.Invoke();
    }

    public event Action? onCountChanged;

    public BadgesCount GetCount() => _badgeCounters.Aggregate(new BadgesCount(), (sum, counter) => sum + counter.GetCount());
}

/// <summary>Counts anew whenever it is asked. Its owner calls <see cref="Notify"/> from the events that concern it.</summary>
public sealed class LiveBadgesCounter(Func<int> countPrimary, Func<int>? countSecondary = null) : IBadgesCounter
{
    public event Action? onCountChanged;

    public BadgesCount GetCount() => new() { primaryNotificationsCount = countPrimary(), secondaryNotificationsCount = countSecondary?.Invoke() ?? 0 };

    public void Notify() => onCountChanged?.Invoke();
}
