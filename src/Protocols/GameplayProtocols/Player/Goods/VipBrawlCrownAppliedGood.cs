/*
 * Reports a granted crown by its key, without a count or duration.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class VipBrawlCrownAppliedGood : IAppliedGood
{
    public required string crownKey;
}
