/*
 * Holds the PvE goods as plain data, mostly in pairs: a client good says what is offered, an
 * applied good says what the grant changed. Three shapes recur. Free periods offer a duration and
 * report the expiration before and after; tickets offer an amount and report the balance before
 * and after; an episode ball is named by key on both sides. Nothing is computed or checked here,
 * so whoever fills an object must keep its values consistent.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class PveBallRemovalFreePeriodBoosterAppliedGood : IAppliedGood
{
    /// <summary>
    /// Null when there was no earlier expiration to report, so test it before doing arithmetic with
    /// it.
    /// </summary>
    public DateTime? previousExpirationUtc;
    /// <summary>
    /// Only the name says UTC. DateTime comparison ignores the kind, so a local time put here would
    /// shift the end unnoticed.
    /// </summary>
    public DateTime newExpirationUtc;
    /// <summary>
    /// Without a previous expiration the granted length can't be worked out from the two dates, so
    /// it travels on its own.
    /// </summary>
    public TimeSpan duration;
}

public sealed class PveBallRemovalFreePeriodBoosterClientGood : IClientGood
{
    public TimeSpan duration;
}

public sealed class PveBallRemovalTicketsBoosterAppliedGood : IAppliedGood
{
    /// <summary>
    /// Both fields are balances, not the granted amount: going from 3 to 5 means that 2 tickets
    /// were added.
    /// </summary>
    public int previousAmount;
    public int newAmount;
}

public sealed class PveBallRemovalTicketsBoosterClientGood : IClientGood
{
    /// <summary>
    /// The number to add, whereas the applied good reports the balances around it.
    /// </summary>
    public int amount;
}

public sealed class PveBlastHitTicketsBoosterAppliedGood : IAppliedGood
{
    public int previousAmount;
    public int newAmount;
}

public sealed class PveBlastHitTicketsBoosterClientGood : IClientGood
{
    public int amount;
}

public sealed class PveDragCueBallTicketsBoosterAppliedGood : IAppliedGood
{
    public int previousAmount;
    public int newAmount;
}

public sealed class PveDragCueBallTicketsBoosterClientGood : IClientGood
{
    public int amount;
}

public sealed class PveEnergyFreePeriodAppliedGood : IAppliedGood
{
    public DateTime? previousExpirationUtc;
    public DateTime newExpirationUtc;
    public TimeSpan duration;
}

public sealed class PveEnergyFreePeriodClientGood : IClientGood
{
    public TimeSpan duration;
}

public sealed class PveEnergyTicketsAppliedGood : IAppliedGood
{
    public int previousAmount;
    public int newAmount;
}

public sealed class PveEnergyTicketsClientGood : IClientGood
{
    public int amount;
}

public sealed class PveEpisodeBallAppliedGood : IAppliedGood
{
    /// <summary>
    /// Only the key is reported, with no count or earlier state, so a repeated grant looks the same
    /// as the first.
    /// </summary>
    public required string ballKey;
}

public sealed class PveEpisodeBallClientGood : IClientGood
{
    public required string ballKey;
}

public sealed class PveExtraAccuracyFreePeriodBoosterAppliedGood : IAppliedGood
{
    public DateTime? previousExpirationUtc;
    public DateTime newExpirationUtc;
    public TimeSpan duration;
}

public sealed class PveExtraAccuracyFreePeriodBoosterClientGood : IClientGood
{
    public TimeSpan duration;
}

public sealed class PveExtraAccuracyTicketsBoosterAppliedGood : IAppliedGood
{
    public int previousAmount;
    public int newAmount;
}

public sealed class PveExtraAccuracyTicketsBoosterClientGood : IClientGood
{
    public int amount;
}

public sealed class PveExtraHitsFreePeriodBoosterAppliedGood : IAppliedGood
{
    public DateTime? previousExpirationUtc;
    public DateTime newExpirationUtc;
    public TimeSpan duration;
}

public sealed class PveExtraHitsFreePeriodBoosterClientGood : IClientGood
{
    public TimeSpan duration;
}

public sealed class PveExtraHitsTicketsBoosterAppliedGood : IAppliedGood
{
    public int previousAmount;
    public int newAmount;
}

public sealed class PveExtraHitsTicketsBoosterClientGood : IClientGood
{
    public int amount;
}

public sealed class PveMergeableLootBoxClientGood : IClientGood
{
    public int amount;
}

public sealed class PveRemoveClosedPocketTicketsBoosterAppliedGood : IAppliedGood
{
    public int previousAmount;
    public int newAmount;
}

public sealed class PveRemoveClosedPocketTicketsBoosterClientGood : IClientGood
{
    public int amount;
}

public sealed class PveReverseStepTicketsBoosterAppliedGood : IAppliedGood
{
    public int previousAmount;
    public int newAmount;
}

public sealed class PveReverseStepTicketsBoosterClientGood : IClientGood
{
    public int amount;
}
