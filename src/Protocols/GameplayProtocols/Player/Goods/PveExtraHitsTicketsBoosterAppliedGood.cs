/*
 * Reports the extra hits ticket balance before and after a grant.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class PveExtraHitsTicketsBoosterAppliedGood : IAppliedGood
{
    public int previousAmount;
    public int newAmount;
}
