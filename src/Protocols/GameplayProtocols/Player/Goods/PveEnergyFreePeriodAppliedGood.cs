/*
 * Reports free energy: the old end, if any, the new end and the length.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class PveEnergyFreePeriodAppliedGood : IAppliedGood
{
    public DateTime? previousExpirationUtc;
    public DateTime newExpirationUtc;
    public TimeSpan duration;
}
