/*
 * Reports free ball removal: the old end, if any, the new end and the length.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class PveBallRemovalFreePeriodBoosterAppliedGood : IAppliedGood
{
    public DateTime? previousExpirationUtc;
    public DateTime newExpirationUtc;
    public TimeSpan duration;
}
