/*
 * Reports boosters of one key as counts before and after.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class CoreParametersBoosterAppliedGood : IAppliedGood
{
    public required string boosterKey;
    public int previousCount;
    public int newCount;
}
