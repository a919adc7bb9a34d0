/*
 * Offers a number of extra hits tickets, not a resulting balance.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class PveExtraHitsTicketsBoosterClientGood : IClientGood
{
    public int amount;
}
