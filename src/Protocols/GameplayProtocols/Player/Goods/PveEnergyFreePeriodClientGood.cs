/*
 * Offers free energy for a length of time, not until a date.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class PveEnergyFreePeriodClientGood : IClientGood
{
    public TimeSpan duration;
}
