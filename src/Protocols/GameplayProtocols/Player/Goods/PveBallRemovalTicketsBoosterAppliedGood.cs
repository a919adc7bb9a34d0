/*
 * Reports the ball removal ticket balance before and after a grant.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class PveBallRemovalTicketsBoosterAppliedGood : IAppliedGood
{
    public int previousAmount;
    public int newAmount;
}
