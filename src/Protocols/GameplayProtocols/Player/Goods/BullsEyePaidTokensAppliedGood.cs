/*
 * Reports paid tokens as the amounts before and after the grant.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class BullsEyePaidTokensAppliedGood : IAppliedGood
{
    public int previousAmount;
    public int newAmount;
}
