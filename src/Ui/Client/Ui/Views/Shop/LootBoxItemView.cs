/*
 * Carries a loot box with its hard currency price, title key, animation prefab and good.
 */
using Client.Ui.Views.Goods;
using Orvex;

namespace Client.Ui.Views.Shop;

public class LootBoxItemView
{
    public long hardCurrencyPrice;
    public string titleLocalizationKey;
    public CanvasSkeleton lootBoxAnimationPrefab;
    public LootBoxGoodView lootBoxGood;
}
