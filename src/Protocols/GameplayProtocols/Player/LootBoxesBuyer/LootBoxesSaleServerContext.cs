/*
 * Pairs a loot box with its hard currency price; both are required.
 */
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.Prices;

namespace Common.GameplayProtocols.Player.LootBoxesBuyer;

public sealed class LootBoxesSaleServerContext
{
    public required LootBoxClientGood lootBoxGood;
    public required HardCurrencyClientPrice hardCurrencyPrice;
}
