/*
 * Offers a number of mergeable loot boxes without describing their contents.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class PveMergeableLootBoxClientGood : IClientGood
{
    public int amount;
}
