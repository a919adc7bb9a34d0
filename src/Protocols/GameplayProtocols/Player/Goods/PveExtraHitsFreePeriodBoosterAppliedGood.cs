/*
 * Reports free extra hits: the old end, if any, the new end and the length.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class PveExtraHitsFreePeriodBoosterAppliedGood : IAppliedGood
{
    public DateTime? previousExpirationUtc;
    public DateTime newExpirationUtc;
    public TimeSpan duration;
}
