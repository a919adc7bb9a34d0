/*
 * Carries the results of several loot boxes granted together, one element each.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class LootBoxPackAppliedGood : IAppliedGood
{
    public required LootBoxAppliedGood[] lootBoxAppliedGoods;
}
