namespace LocalServer.Features;

/// <summary>An offer of which there is one at a time. Its clock starts when the player first sees it: until then it never expires.</summary>
public abstract class SingleOffer(string showKey, TimeSpan duration) : Offer<SingleOffer.State>, IOffer
{
    public enum Phase
    {
        Off,
        Waiting,
        Running,
    }

    public IEnumerable<string> seenOfferKeys => state.phase == Phase.Running ? [showKey] : [];

    protected string showKey { get; } = showKey;
    protected TimeSpan duration { get; } = duration;
    protected bool hasEverRun => state.endUtc != default;

    public override void CatchUp()
    {
        if (state.phase == Phase.Running && GetEnd(state.endUtc, duration) <= now)
            Enter(Phase.Off);
        if (!state.isDue || !mayStart)
            return;
        state.isDue = false;
        state.tier = Get<BankruptcyOffer>().payabilityTier;
        state.clubIndex = highestClubIndex;
        Enter(Phase.Waiting);
    }

    /// <summary>Tells the client of the phase that has just begun.</summary>
    protected abstract void Announce();

    protected bool HasRested(TimeSpan pause) => state.phase == Phase.Off && GetEnd(state.endUtc + pause, duration + pause) <= now;

    /// <summary>Only the first sight counts.</summary>
    protected void StartClock()
    {
        if (state.phase != Phase.Waiting)
            return;
        state.endUtc = now + duration;
        Get<OffersToShow>().Rest();
        Enter(Phase.Running);
    }

    /// <summary>An offer that waits to be seen goes on waiting: the purchase was that of an earlier one.</summary>
    protected void EndByPurchase()
    {
        if (state.phase != Phase.Running)
            return;
        state.endUtc = now;
        Enter(Phase.Off);
    }

    private void Enter(Phase phase)
    {
        state.phase = phase;
        Announce();
    }

    public sealed class State
    {
        /// <summary>It starts to wait as soon as offers may.</summary>
        public bool isDue;

        public Phase phase;

        /// <summary>Of the running offer, or else of the last.</summary>
        public DateTime endUtc;

        public int tier;
        public int clubIndex;
        public bool wasBought;

        /// <summary>By product, the club for which it was last offered.</summary>
        public Dictionary<string, int> promisedClubs = [];
    }
}
