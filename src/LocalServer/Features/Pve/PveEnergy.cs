/*
 * Keeps the tickets that pay for levels, refills them over time and checks the entry fee of a
 * match. PveEnergy stores how many tickets are spent, not how many are left, and both Set
 * overloads lead to one place that updates the count, the timer and the client. CatchUp adds what
 * came due, while Buy, Grant and Take change the count at once. MatchFreeAdEntry is the other way
 * in: Take only asks it whether an ad is paid, and its EnterMatch later charges the ad and starts
 * a pause.
 */
using Common.GameplayConfigs.Player.Goods;
using Common.GameplayConfigs.Player.Prices;
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.Pve.EpisodeMatchLobby;
using QuarnMobile.Serialization;
using static Common.GameplayProtocols.Player.Pve.EpisodeMatchLobby.MatchRequest;
using Ads = Common.GameplayProtocols.Player.Pve.Energy.MatchFreeAdEntry;
using Recharge = Common.GameplayProtocols.Player.Pve.Energy.TicketsAutoRecharge;
using Refill = Common.GameplayProtocols.Player.Pve.Energy.TicketsFullRechargeBuyer;

namespace LocalServer.Features;

/// <summary>A level costs a ticket. Below the maximum the next one is always on its way; only gifts go beyond it.</summary>
public sealed class PveEnergy(PveEnergy.Config config) : Feature<PveEnergy.State>, IServes<Refill.IServer>, IGrants<PveEnergyTicketsGoodConfig>
{
    /// <summary>Longer than a click can be on its way.</summary>
    private static readonly TimeSpan _latestClick = TimeSpan.FromMinutes(1);

    /// <summary>When the energy was last full again, in this session.</summary>
    private DateTime? _filledUtc;

    /// <summary>
    /// A negative spent means gifts beyond the maximum: with 5 tickets and spent at -2 this is 7.
    /// The floor covers a spent that is larger than the configured maximum.
    /// </summary>
    public int amount => Math.Max(0, config.tickets - state.spent);

    private Recharge.IClient.IReceiver recharge => Push<Recharge.IClient.IReceiver>();

    public override void Fill(Snapshot snapshot)
    {
        snapshot.pveEnergyTickets = new() { amount = amount, maxAmount = config.tickets };
        snapshot.pveEnergyTicketsFullRechargeBuyer = new() { fullRechargeOffer = new() { price = new() { amount = config.refillPrice } } };
        snapshot.pveEnergyTicketsAutoRecharge = new()
        {
            state = !Get<Episodes>().isOpen ? new Recharge.ServerContext.UnavailableState()
                : state.nextUtc is { } next ? new Recharge.ServerContext.RechargingState { endUtc = next }
                : new Recharge.ServerContext.IdleState()
        };
    }

    public override void CatchUp()
    {
        if (GetEnd(state.nextUtc, config.cycle) is not { } next || next > now)
            return;
        // One ticket for the moment that came due, and one for each whole cycle since. With a
        // cycle of 30 minutes, next at 12:00 and now 13:10, 70 / 30 + 1 = 3.33 is cut to 3, and
        // the following ticket is due at 13:30. The cap by spent stops the refill at the maximum.
        var cycles = (int)Math.Min(state.spent, (now - next) / config.cycle + 1);
        Set(amount + cycles, next + cycles * config.cycle);
    }

    /// <summary>
    /// Keeps a running timer, so that spending or gaining tickets doesn't restart the wait; a new
    /// cycle begins only if none was running.
    /// </summary>
    public void Set(int tickets) => Set(tickets, state.nextUtc ?? now + config.cycle);

    /// <summary>Free for who clicked before hearing that the last ticket had come, by itself or as a prize.</summary>
    public void Buy()
    {
        if (amount >= config.tickets)
        {
            // _filledUtc is null until the energy fills up in this session; the comparison is then
            // false and the exception follows.
            if (now - _filledUtc < _latestClick)
                return;
            throw new Refill.EnergyIsFullException();
        }
        Get<Economy>().Charge(new HardCurrencyPriceConfig(config.refillPrice));
        Set(config.tickets);
    }

    public IClientGood Describe(PveEnergyTicketsGoodConfig good, int clubIndex) => new PveEnergyTicketsClientGood { amount = good.amount };

    public IAppliedGood Grant(PveEnergyTicketsGoodConfig good, int clubIndex)
    {
        // Read before Set, which changes amount.
        var previous = amount;
        Set(amount + good.amount);
        return new PveEnergyTicketsAppliedGood { previousAmount = previous, newAmount = amount };
    }

    internal void Open() => recharge.BecomeAvailable(new());

    internal void Welcome() => Get<EnergyFreePeriod>().Extend(config.freeOnFirstVisit);

    /// <summary>An ad's token is only looked at here; the client spends it when the match is granted.</summary>
    internal void Take(EntryFee fee)
    {
        Require(Enum.IsDefined(fee));
        var isFree = Get<EnergyFreePeriod>().isRunning;
        // A running free period must be used and an expired one can't be, so the fee has to agree
        // with it in both directions.
        if (isFree != (fee == EntryFee.EnergyFreePeriod))
            throw isFree ? new EnergyFreePeriodMustBeChosenException() : new EnergyFreePeriodNotActiveException();
        // An ad that isn't paid or is still in its pause is reported like an empty ticket count.
        if (fee == EntryFee.EnergyTickets && amount == 0 || fee == EntryFee.AdFree && !Get<MatchFreeAdEntry>().isPaid)
            throw new EnergyTicketsEmptyException();
        if (fee == EntryFee.EnergyFreePeriod)
            Get<EnergyFreePeriod>().Use();
        else if (fee == EntryFee.EnergyTickets)
            Set(amount - 1);
    }

    private void Set(int tickets, DateTime nextUtc)
    {
        // amount is computed from spent, so the difference must be taken before spent is written.
        // From 4 of 5 tickets, Set(7) gives delta 3 and spent 5 - 4 - 3 = -2, and the timer stops.
        var delta = Math.Max(0, tickets) - amount;
        if (delta == 0)
            return;
        var runningUtc = state.nextUtc;
        state.spent = config.tickets - amount - delta;
        // A timer exists only while tickets are missing. Going from 7 to 6 of 5 therefore starts
        // none.
        state.nextUtc = state.spent > 0 ? nextUtc : null;
        Push<Wire.Pve.Energy.Tickets.IClient.IReceiver>().Update(delta);
        // The timer is pushed only if it changed; spending a second ticket during a cycle sends
        // just the new count.
        if (state.nextUtc == runningUtc)
            return;
        if (state.nextUtc == null)
        {
            _filledUtc = now;
            recharge.StopRecharge(new());
        }
        else
            recharge.StartRechargeCycle(new() { endUtc = nextUtc });
    }

    public sealed class State
    {
        public int spent;
        public DateTime? nextUtc;
    }

    /// <param name="cycle">For one ticket.</param>
    /// <param name="refillPrice">In gems.</param>
    [ContentFile("Server/Pve/Energy")]
    public sealed record Config(int tickets, TimeSpan cycle, long refillPrice, TimeSpan freeOnFirstVisit, string adPlacementId, TimeSpan adPause) : IChecked
    {
        /// <summary>
        /// cycle is a divisor in CatchUp and must not be zero.
        /// </summary>
        public void Check(Content content) => Content.Require(tickets > 0 && cycle > TimeSpan.Zero && refillPrice > 0 && freeOnFirstVisit > TimeSpan.Zero);
    }
}

/// <summary>Now and then a watched ad pays for a level.</summary>
[StoredAs("EntryForAd")]
public sealed class MatchFreeAdEntry(PveEnergy.Config config) : Feature<MatchFreeAdEntry.State>, IServes<Ads.IServer>, IPaysForAds
{
    public IEnumerable<string> placementIds => [config.adPlacementId];

    internal bool isPaid => state.readyUtc == null && Get<Economy>().CanPay(ad);

    private AdPriceConfig ad => new(config.adPlacementId);

    public override void Fill(Snapshot snapshot) => snapshot.matchFreeAdEntry = new() { state = Describe(), placementId = config.adPlacementId };

    public override void CatchUp()
    {
        // A null end compares as false, so an entry that is already ready isn't pushed again.
        if (GetEnd(state.readyUtc, config.adPause) <= now)
            PauseUntil(null);
    }

    public void EnterMatch()
    {
        // Charged first, so an exception here doesn't start the pause.
        Get<Economy>().Charge(ad);
        PauseUntil(now + config.adPause);
    }

    /// <summary>
    /// Drops a token without granting an entry or starting a pause; with none to pay with it does
    /// nothing.
    /// </summary>
    public void ConsumeExcessiveToken()
    {
        if (Get<Economy>().CanPay(ad))
            Get<AdCurrency>().SpendToken(config.adPlacementId);
    }

    private Ads.ServerContext.IState Describe() => state.readyUtc == null ? new Ads.ServerContext.ReadyState() : new Ads.ServerContext.UnreadyState();

    private void PauseUntil(DateTime? readyUtc)
    {
        state.readyUtc = readyUtc;
        Push<Ads.IClient.IReceiver>().UpdateState(Describe());
    }

    public sealed class State
    {
        /// <summary>
        /// Null means ready; otherwise the end of the pause.
        /// </summary>
        public DateTime? readyUtc;
    }
}
