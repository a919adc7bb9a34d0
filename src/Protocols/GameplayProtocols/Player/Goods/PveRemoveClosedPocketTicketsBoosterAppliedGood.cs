/*
 * Reports the ticket balance for removing closed pockets, before and after.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class PveRemoveClosedPocketTicketsBoosterAppliedGood : IAppliedGood
{
    public int previousAmount;
    public int newAmount;
}
