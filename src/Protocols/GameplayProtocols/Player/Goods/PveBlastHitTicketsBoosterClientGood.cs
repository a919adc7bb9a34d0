/*
 * Offers a number of blast hit tickets, not a resulting balance.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class PveBlastHitTicketsBoosterClientGood : IClientGood
{
    public int amount;
}
