/*
 * Offers a number of reverse step tickets, not a resulting balance.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class PveReverseStepTicketsBoosterClientGood : IClientGood
{
    public int amount;
}
