/*
 * Reports an opened loot box by key, with the goods applied from it.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class LootBoxAppliedGood : IAppliedGood
{
    public required string lootBoxKey;
    public required IAppliedGood[] content;
}
