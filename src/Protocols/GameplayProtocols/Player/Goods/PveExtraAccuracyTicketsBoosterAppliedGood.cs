/*
 * Reports the extra accuracy ticket balance before and after a grant.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class PveExtraAccuracyTicketsBoosterAppliedGood : IAppliedGood
{
    public int previousAmount;
    public int newAmount;
}
