/*
 * Reports the blast hit ticket balance before and after a grant.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class PveBlastHitTicketsBoosterAppliedGood : IAppliedGood
{
    public int previousAmount;
    public int newAmount;
}
