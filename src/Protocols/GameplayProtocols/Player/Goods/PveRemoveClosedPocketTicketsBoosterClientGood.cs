/*
 * Offers a number of tickets for removing a closed pocket.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class PveRemoveClosedPocketTicketsBoosterClientGood : IClientGood
{
    public int amount;
}
