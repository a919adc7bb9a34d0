/*
 * Offers a number of ball removal tickets, not a resulting balance.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class PveBallRemovalTicketsBoosterClientGood : IClientGood
{
    public int amount;
}
