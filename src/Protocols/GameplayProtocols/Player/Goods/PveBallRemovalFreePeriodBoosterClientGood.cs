/*
 * Offers free ball removal for a length of time, not until a date.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class PveBallRemovalFreePeriodBoosterClientGood : IClientGood
{
    public TimeSpan duration;
}
