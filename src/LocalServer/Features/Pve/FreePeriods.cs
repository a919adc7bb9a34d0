/*
 * Keeps the times in which energy or a booster is free, and tells the client when one starts,
 * grows or ends. FreePeriod holds the rules and the state, which is an end date and the time of
 * the last growth; the subclasses add their own messages, exception and good. A grant or a cheat
 * goes through Extend, which moves the end and pushes it. Use only checks that a period is
 * running, and CatchUp is what ends it, so the clock alone never clears the date.
 */
using Common.GameplayConfigs.Player.Goods;
using Common.GameplayProtocols.Player.Goods;

namespace LocalServer.Features;

/// <summary>A time in which energy or a booster costs nothing. More of it is added at its end.</summary>
public abstract class FreePeriod : Feature<FreePeriod.State>
{
    /// <summary>
    /// Looks at the date's presence and not at the clock: a period whose end has passed still
    /// counts as running until CatchUp sets the date to null.
    /// </summary>
    public bool isRunning => state.endUtc != null;

    protected abstract Pushes pushes { get; }
    protected abstract Exception timerExpired { get; }

    /// <summary>
    /// Repairs the dates first and looks for the end second, so that a period is judged by its
    /// corrected end.
    /// </summary>
    public override void CatchUp()
    {
        // granted while the clock was wrong
        if (isRunning && state.grantedUtc > now)
        {
            (state.endUtc, state.grantedUtc) = (state.endUtc - (state.grantedUtc - now), now);
            // The time that was left at the last growth is kept. Granted at 12:00 until 13:00,
            // with the clock now at 10:00, the end moves back by 2 hours to 11:00 and one hour
            // remains. The message carries the new end and no difference, so it serves for a move
            // backwards too.
            pushes.addDuration(state.endUtc);
        }

        // A comparison with null is false, so this also returns when nothing is running; turning
        // it into endUtc > now would let an idle period through to expire. An end equal to now has
        // expired.
        if (!(state.endUtc <= now))
            return;
        state.endUtc = null;
        pushes.expire();
    }

    /// <returns>The new end.</returns>
    public DateTime Extend(TimeSpan duration)
    {
        Require(duration > TimeSpan.Zero, "A free period can only grow");
        // Chosen before the end is stored, because isRunning is true from then on and a new period
        // would be announced as a longer one.
        var push = isRunning ? pushes.addDuration : pushes.activate;
        // A running period grows from its end, an idle one starts now: at 12:00, one more hour
        // makes an end of 12:30 into 13:30, and no end into 13:00.
        var end = (state.endUtc ?? now) + duration;
        (state.endUtc, state.grantedUtc) = (end, now);
        push(end);
        return end;
    }

    /// <summary>Who chose it just before its end is told so by the entry, which asks first; this refusal ends the session.</summary>
    public void Use()
    {
        // Nothing is used up here: a period is spent by time, however often it is used.
        if (!isRunning)
            throw timerExpired;
    }

    /// <summary>
    /// Both date messages take the resulting end, not the time added.
    /// </summary>
    protected sealed record Pushes(Action<DateTime?> activate, Action<DateTime?> addDuration, Action expire);

    public sealed class State
    {
        /// <summary>
        /// Null while no period is running.
        /// </summary>
        public DateTime? endUtc;

        /// <summary>When it last grew.</summary>
        public DateTime grantedUtc;
    }
}

public sealed class EnergyFreePeriod : FreePeriod, IGrants<PveEnergyFreePeriodGoodConfig>
{
    /// <summary>
    /// The first two have the same type, so the compiler won't notice if they are swapped.
    /// </summary>
    protected override Pushes pushes => new(client.Activate, client.AddDuration, client.Expire);
    protected override Exception timerExpired => new Wire.Pve.Energy.FreePeriod.BoosterConsumeTimerExpiredException();

    private Wire.Pve.Energy.FreePeriod.IClient.IReceiver client => Push<Wire.Pve.Energy.FreePeriod.IClient.IReceiver>();

    public override void Fill(Snapshot snapshot) => snapshot.pveEnergyFreePeriod = new() { expirationUtc = state.endUtc };

    public IClientGood Describe(PveEnergyFreePeriodGoodConfig good, int clubIndex) => new PveEnergyFreePeriodClientGood { duration = good.duration };

    /// <summary>
    /// Initializers run in the order they are written, so the previous end is read before Extend
    /// overwrites it. Placed after newExpirationUtc, it would show the new end twice.
    /// </summary>
    public IAppliedGood Grant(PveEnergyFreePeriodGoodConfig good, int clubIndex) =>
        new PveEnergyFreePeriodAppliedGood { previousExpirationUtc = state.endUtc, newExpirationUtc = Extend(good.duration), duration = good.duration };

    /// <summary>
    /// Goes through Extend like a grant, so zero or a negative duration is refused and the client
    /// gets the usual message.
    /// </summary>
    [Cheat]
    public void PveEnergyFreePeriodAddDuration(TimeSpan duration) => Extend(duration);
}

public sealed class ExtraHitsFreePeriod : FreePeriod, IGrants<PveExtraHitsFreePeriodBoosterGoodConfig>
{
    protected override Pushes pushes => new(client.Activate, client.AddDuration, client.Expire);
    /// <summary>
    /// The exceptions of the free periods share their short name, and only the namespace says which
    /// booster has run out.
    /// </summary>
    protected override Exception timerExpired => new Wire.Pve.Boosters.ExtraHits.FreePeriod.BoosterConsumeTimerExpiredException();

    private Wire.Pve.Boosters.ExtraHits.FreePeriod.IClient.IReceiver client => Push<Wire.Pve.Boosters.ExtraHits.FreePeriod.IClient.IReceiver>();

    public override void Fill(Snapshot snapshot) => snapshot.pveExtraHitsFreePeriodBooster = new() { expirationUtc = state.endUtc };

    public IClientGood Describe(PveExtraHitsFreePeriodBoosterGoodConfig good, int clubIndex) => new PveExtraHitsFreePeriodBoosterClientGood { duration = good.duration };

    /// <summary>
    /// With no period running at 12:00, a good of 30 minutes gives null as the previous end and
    /// 12:30 as the new one.
    /// </summary>
    public IAppliedGood Grant(PveExtraHitsFreePeriodBoosterGoodConfig good, int clubIndex) =>
        new PveExtraHitsFreePeriodBoosterAppliedGood { previousExpirationUtc = state.endUtc, newExpirationUtc = Extend(good.duration), duration = good.duration };

    [Cheat]
    public void PveExtraHitsFreePeriodBoosterAddDuration(TimeSpan duration) => Extend(duration);
}

public sealed class BallRemovalFreePeriod : FreePeriod, IGrants<PveBallRemovalFreePeriodBoosterGoodConfig>
{
    protected override Pushes pushes => new(client.Activate, client.AddDuration, client.Expire);
    protected override Exception timerExpired => new Wire.Pve.Boosters.BallRemoval.FreePeriod.BoosterConsumeTimerExpiredException();

    private Wire.Pve.Boosters.BallRemoval.FreePeriod.IClient.IReceiver client => Push<Wire.Pve.Boosters.BallRemoval.FreePeriod.IClient.IReceiver>();

    public override void Fill(Snapshot snapshot) => snapshot.pveBallRemovalFreePeriodBooster = new() { expirationUtc = state.endUtc };

    public IClientGood Describe(PveBallRemovalFreePeriodBoosterGoodConfig good, int clubIndex) =>
        new PveBallRemovalFreePeriodBoosterClientGood { duration = good.duration };

    /// <summary>
    /// Extend has already pushed the new end by the time this result is returned.
    /// </summary>
    public IAppliedGood Grant(PveBallRemovalFreePeriodBoosterGoodConfig good, int clubIndex) =>
        new PveBallRemovalFreePeriodBoosterAppliedGood { previousExpirationUtc = state.endUtc, newExpirationUtc = Extend(good.duration), duration = good.duration };

    [Cheat]
    public void PveBallRemovalFreePeriodBoosterAddDuration(TimeSpan duration) => Extend(duration);
}

public sealed class ExtraAccuracyFreePeriod : FreePeriod, IGrants<PveExtraAccuracyFreePeriodBoosterGoodConfig>
{
    protected override Pushes pushes => new(client.Activate, client.AddDuration, client.Expire);
    protected override Exception timerExpired => new Wire.Pve.Boosters.ExtraAccuracy.FreePeriod.BoosterConsumeTimerExpiredException();

    private Wire.Pve.Boosters.ExtraAccuracy.FreePeriod.IClient.IReceiver client => Push<Wire.Pve.Boosters.ExtraAccuracy.FreePeriod.IClient.IReceiver>();

    public override void Fill(Snapshot snapshot) => snapshot.pveExtraAccuracyFreePeriodBooster = new() { expirationUtc = state.endUtc };

    public IClientGood Describe(PveExtraAccuracyFreePeriodBoosterGoodConfig good, int clubIndex) =>
        new PveExtraAccuracyFreePeriodBoosterClientGood { duration = good.duration };

    public IAppliedGood Grant(PveExtraAccuracyFreePeriodBoosterGoodConfig good, int clubIndex) =>
        new PveExtraAccuracyFreePeriodBoosterAppliedGood { previousExpirationUtc = state.endUtc, newExpirationUtc = Extend(good.duration), duration = good.duration };

    [Cheat]
    public void PveExtraAccuracyFreePeriodBoosterAddDuration(TimeSpan duration) => Extend(duration);
}
