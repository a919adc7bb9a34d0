/*
 * Offers free extra accuracy for a length of time, not until a date.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class PveExtraAccuracyFreePeriodBoosterClientGood : IClientGood
{
    public TimeSpan duration;
}
