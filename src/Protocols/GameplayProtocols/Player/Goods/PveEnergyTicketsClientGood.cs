/*
 * Offers a number of energy tickets, not a resulting balance.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class PveEnergyTicketsClientGood : IClientGood
{
    public int amount;
}
