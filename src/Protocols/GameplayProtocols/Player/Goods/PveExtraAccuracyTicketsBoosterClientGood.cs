/*
 * Offers a number of extra accuracy tickets, not a resulting balance.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class PveExtraAccuracyTicketsBoosterClientGood : IClientGood
{
    public int amount;
}
