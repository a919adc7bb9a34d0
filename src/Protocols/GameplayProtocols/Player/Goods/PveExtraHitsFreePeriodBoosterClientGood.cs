/*
 * Offers free extra hits for a length of time, not until a date.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class PveExtraHitsFreePeriodBoosterClientGood : IClientGood
{
    public TimeSpan duration;
}
