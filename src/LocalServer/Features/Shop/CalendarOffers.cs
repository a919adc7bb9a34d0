namespace LocalServer.Features;

/// <summary>A few days of each week, or of each month, from midnight to midnight.</summary>
/// <param name="fromWeekday">Without one they are the first days of the month.</param>
public sealed record Days(int count, DayOfWeek? fromWeekday = null)
{
    /// <summary>Of the stretch that began last.</summary>
    public DateTime GetEnd(DateTime now) =>
        now.Date.AddDays(count - (fromWeekday is { } weekday ? (now.DayOfWeek - weekday + 7) % 7 : now.Day - 1));
}

/// <summary>One showing of an offer that returns with the calendar.</summary>
public sealed class OfferRun
{
    /// <summary>Stays when the offer is bought, so that it doesn't start again in the same stretch.</summary>
    public DateTime endUtc;

    public bool isActive = true;
    public bool isWatched;
    public int clubIndex;
    public HashSet<string> boughtItems = [];
}

/// <summary>Offers that return with the calendar. The state holds the last run of each.</summary>
public abstract class CalendarOffers(Dictionary<string, Days> calendar) : Offer<Dictionary<string, OfferRun>>, IOffer
{
    public IEnumerable<string> seenOfferKeys => activeKeys.Where(key => state[key].isWatched);

    protected IEnumerable<string> activeKeys => calendar.Keys.Where(IsActive);
    protected IEnumerable<string> endedKeys => calendar.Keys.Where(key => state.GetValueOrDefault(key) is { isActive: false });
    protected abstract bool isUnlocked { get; }

    public override void CatchUp()
    {
        foreach (var (key, days) in calendar)
        {
            var lastEndUtc = GetEnd(state.GetValueOrDefault(key)?.endUtc, days.count * day);
            if (IsActive(key) && lastEndUtc <= now)
                End(key);
            var endUtc = days.GetEnd(now);
            if (endUtc <= now || lastEndUtc > now || !isUnlocked || !mayStart)
                continue;
            state[key] = new() { endUtc = endUtc, clubIndex = highestClubIndex };
            AnnounceStart(key);
        }
    }

    protected abstract void AnnounceStart(string key);

    protected abstract void AnnounceEnd(string key);

    protected bool IsActive(string key) => state.GetValueOrDefault(key) is { isActive: true };

    protected void End(string key)
    {
        state[key].isActive = false;
        AnnounceEnd(key);
    }
}
