/*
 * Reports season tokens as one count, without balances before and after.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class SeasonTokenAppliedGood : IAppliedGood
{
    public int count;
}
