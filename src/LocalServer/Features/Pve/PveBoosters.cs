/*
 * Holds the tickets of three boosters and decides whether a booster chosen in the lobby may go
 * into a match. PveBooster has the common rules: reaching the unlock level activates the booster
 * and brings its first tickets, BuyEmptyTicketsOffer sells a pack for gems, and Take checks a
 * choice and spends a ticket or a use of the free period. The sealed classes supply what differs
 * by kind: the free period, the good, the exception and the client's receivers. They share one
 * Config, in which only the unlock level depends on the type, while the count itself is kept by
 * PveTickets.
 */
using Common.DataTypes.Pve;
using Common.GameplayConfigs.Player.Goods;
using Common.GameplayConfigs.Player.Prices;
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.Prices;
using Common.GameplayProtocols.Player.Pve.EpisodeMatchLobby;
using static Common.GameplayProtocols.Player.Pve.EpisodeMatchLobby.MatchRequest;
using Kinds = Common.GameplayProtocols.Player.Pve.Boosters;

namespace LocalServer.Features;

/// <summary>A help that is chosen before a level, and paid with a ticket unless its free period runs.</summary>
public abstract class PveBooster(PveMetaBoosterType type, PveBooster.Config config) : PveTickets, IHears<LevelReached>
{
    public PveMetaBoosterType type { get; } = type;

    /// <summary>
    /// Reaching the unlock level is enough: with 10 configured, a player at 9 is locked and one at
    /// 10 isn't.
    /// </summary>
    protected bool isLocked => Get<Episodes>().furthestLevelNumber < config.unlockLevels[type];
    protected HardCurrencyClientPrice packPrice => new() { amount = config.packPrice };
    protected int packSize => config.packSize;

    protected abstract FreePeriod freePeriod { get; }
    /// <summary>
    /// The good that a purchase grants. It is sized by packSize, as is the offer in the snapshot,
    /// so the two agree.
    /// </summary>
    protected abstract IGoodConfig pack { get; }

    public void On(LevelReached reached)
    {
        // Tests for equality, so that levels beyond the unlock level don't bring the first tickets
        // again.
        if (reached.number != config.unlockLevels[type])
            return;
        // Activation goes first, so the client has the booster open before it hears of the new
        // tickets.
        PushActivation();
        Add(config.firstTickets);
    }

    public IAppliedGood BuyEmptyTicketsOffer()
    {
        Require(!isLocked, "The booster is locked");
        // The charge comes before the grant, so an exception from it leaves the pack ungranted.
        Get<Economy>().Charge(new HardCurrencyPriceConfig(config.packPrice));
        return Get<Economy>().Grant(pack);
    }

    /// <returns>Whether the booster goes into the match.</returns>
    internal bool Take(BoosterState choice)
    {
        // An undefined number would otherwise pass the checks below when the booster is open and
        // no free period runs, and would return true without spending a ticket.
        Require(Enum.IsDefined(choice));
        // The cases exclude one another from the top down. A locked booster accepts only
        // TicketsNotSelected. While the free period runs, FreePeriodSelected is the only valid
        // choice, so even going without the booster throws; when it doesn't run, that choice
        // throws as expired. Only then do the tickets matter, and an empty count is caught here so
        // that the lobby gets its own exception instead of the notEnough of TakeOne.
        if (isLocked)
            Require(choice == BoosterState.TicketsNotSelected, "The booster is locked");
        else if (freePeriod.isRunning != (choice == BoosterState.FreePeriodSelected))
            throw freePeriod.isRunning ? new BoosterTimerMustBeChosenException() : new BoosterTimerExpiredException();
        else if (choice == BoosterState.TicketsSelected && count == 0)
            throw new BoosterTicketsEmptyException();
        else if (choice == BoosterState.TicketsSelected)
            TakeOne();
        else if (choice == BoosterState.FreePeriodSelected)
            freePeriod.Use();
        return choice != BoosterState.TicketsNotSelected;
    }

    protected abstract void PushActivation();

    /// <param name="packPrice">In gems.</param>
    [ContentFile("Server/Pve/Boosters")]
    public new sealed record Config(Dictionary<PveMetaBoosterType, int> unlockLevels, int firstTickets, int packSize, long packPrice) : IChecked
    {
        /// <summary>
        /// Each type needs an unlock level, because isLocked and On index the dictionary without a
        /// fallback.
        /// </summary>
        public void Check(Content content) => Content.Require(Enum.GetValues<PveMetaBoosterType>().All(unlockLevels.ContainsKey) && packSize > 0 && packPrice > 0);
    }
}

/// <summary>
/// The extra hits kind. Its tickets can come from the unlock level, a bought pack or another grant
/// of its good, and all of them go through Add.
/// </summary>
public sealed class ExtraHitsBooster(PveBooster.Config config)
    : PveBooster(PveMetaBoosterType.ExtraHits, config), IServes<Kinds.ExtraHits.TicketsBuyer.IServer>, IGrants<PveExtraHitsTicketsBoosterGoodConfig>
{
    protected override FreePeriod freePeriod => Get<ExtraHitsFreePeriod>();
    protected override IGoodConfig pack => new PveExtraHitsTicketsBoosterGoodConfig(packSize);
    protected override Exception notEnough => new Kinds.ExtraHits.Tickets.BoosterConsumeNotEnoughAmountException();

    public override void Fill(Snapshot snapshot)
    {
        snapshot.pveExtraHitsBoosterActivity = new() { isLocked = isLocked };
        snapshot.pveExtraHitsTicketsBooster = new() { amount = count };
        snapshot.pveExtraHitsTicketsBoosterBuyer = new() { emptyTicketsOffer = new() { price = packPrice, good = new() { amount = packSize } } };
    }

    public IClientGood Describe(PveExtraHitsTicketsBoosterGoodConfig good, int clubIndex) => new PveExtraHitsTicketsBoosterClientGood { amount = good.amount };

    /// <summary>
    /// The initializer runs in written order, so previousAmount is read before Add changes the
    /// count: 2 tickets and a grant of 3 give 2 and 5. Swapped, both would be 5.
    /// </summary>
    public IAppliedGood Grant(PveExtraHitsTicketsBoosterGoodConfig good, int clubIndex) =>
        new PveExtraHitsTicketsBoosterAppliedGood { previousAmount = count, newAmount = Add(good.amount) };

    /// <summary>
    /// Sends the difference and not the new count, so a missed or doubled push would leave the
    /// client's number wrong.
    /// </summary>
    protected override void PushChange(long delta) => Push<Kinds.ExtraHits.Tickets.IClient.IReceiver>().Update((int)delta);

    protected override void PushActivation() => Push<Kinds.ExtraHits.Activity.IClient.IReceiver>().Activate();
}

/// <summary>
/// The ball removal kind, with the rules of PveBooster and its own unlock level, free period and
/// count.
/// </summary>
public sealed class BallRemovalBooster(PveBooster.Config config)
    : PveBooster(PveMetaBoosterType.BallRemoval, config), IServes<Kinds.BallRemoval.TicketsBuyer.IServer>, IGrants<PveBallRemovalTicketsBoosterGoodConfig>
{
    protected override FreePeriod freePeriod => Get<BallRemovalFreePeriod>();
    protected override IGoodConfig pack => new PveBallRemovalTicketsBoosterGoodConfig(packSize);
    protected override Exception notEnough => new Kinds.BallRemoval.Tickets.BoosterConsumeNotEnoughAmountException();

    public override void Fill(Snapshot snapshot)
    {
        snapshot.pveBallRemovalBoosterActivity = new() { isLocked = isLocked };
        snapshot.pveBallRemovalTicketsBooster = new() { amount = count };
        snapshot.pveBallRemovalTicketsBoosterBuyer = new() { emptyTicketsOffer = new() { price = packPrice, good = new() { amount = packSize } } };
    }

    public IClientGood Describe(PveBallRemovalTicketsBoosterGoodConfig good, int clubIndex) => new PveBallRemovalTicketsBoosterClientGood { amount = good.amount };

    /// <summary>
    /// previousAmount has to stay first, as Add changes the count that it reads.
    /// </summary>
    public IAppliedGood Grant(PveBallRemovalTicketsBoosterGoodConfig good, int clubIndex) =>
        new PveBallRemovalTicketsBoosterAppliedGood { previousAmount = count, newAmount = Add(good.amount) };

    protected override void PushChange(long delta) => Push<Kinds.BallRemoval.Tickets.IClient.IReceiver>().Update((int)delta);

    protected override void PushActivation() => Push<Kinds.BallRemoval.Activity.IClient.IReceiver>().Activate();
}

/// <summary>
/// The extra accuracy kind. Its good, snapshot fields and receivers must all belong to this kind,
/// since the base class can't tell them apart.
/// </summary>
public sealed class ExtraAccuracyBooster(PveBooster.Config config)
    : PveBooster(PveMetaBoosterType.ExtraAccuracy, config), IServes<Kinds.ExtraAccuracy.TicketsBuyer.IServer>, IGrants<PveExtraAccuracyTicketsBoosterGoodConfig>
{
    protected override FreePeriod freePeriod => Get<ExtraAccuracyFreePeriod>();
    protected override IGoodConfig pack => new PveExtraAccuracyTicketsBoosterGoodConfig(packSize);
    protected override Exception notEnough => new Kinds.ExtraAccuracy.Tickets.BoosterConsumeNotEnoughAmountException();

    public override void Fill(Snapshot snapshot)
    {
        snapshot.pveExtraAccuracyBoosterActivity = new() { isLocked = isLocked };
        snapshot.pveExtraAccuracyTicketsBooster = new() { amount = count };
        snapshot.pveExtraAccuracyTicketsBoosterBuyer = new() { emptyTicketsOffer = new() { price = packPrice, good = new() { amount = packSize } } };
    }

    public IClientGood Describe(PveExtraAccuracyTicketsBoosterGoodConfig good, int clubIndex) => new PveExtraAccuracyTicketsBoosterClientGood { amount = good.amount };

    /// <summary>
    /// Reads the old count before Add raises it; the order of the two assignments matters.
    /// </summary>
    public IAppliedGood Grant(PveExtraAccuracyTicketsBoosterGoodConfig good, int clubIndex) =>
        new PveExtraAccuracyTicketsBoosterAppliedGood { previousAmount = count, newAmount = Add(good.amount) };

    protected override void PushChange(long delta) => Push<Kinds.ExtraAccuracy.Tickets.IClient.IReceiver>().Update((int)delta);

    protected override void PushActivation() => Push<Kinds.ExtraAccuracy.Activity.IClient.IReceiver>().Activate();
}
