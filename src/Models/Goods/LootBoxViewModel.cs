using Client.Ui;
using Client.ViewConfigs.LootBoxes;
using Orvex;

namespace Client.ViewModels.Goods.LootBox;

/// <summary>Name and looks of a box, by its key.</summary>
public sealed class ViewModel(LootBoxViews lootBoxViews, QuarnMobile.Localization.IModel localization)
{
    public string GetTitle(string lootBoxKey) => localization.GetText(Find(lootBoxKey, "Title for loot box not found").localizationKey);

    public Sprite GetSprite(string lootBoxKey) => Find(lootBoxKey, "Title for loot box not found").icon;

    public LootBoxRarity GetRarity(string lootBoxKey) => Find(lootBoxKey, "Loot box not found").rarity;

    public CanvasSkeleton GetShopLootBoxSkelmoAnimationPrefab(string lootBoxKey) => Load(PrefabPaths.GetShopLootBoxAnimationFullPath(GetLook(lootBoxKey)), lootBoxKey);

    public CanvasSkeleton GetLootBoxSkelmoAnimationPrefab(string lootBoxKey) => Load(PrefabPaths.GetLootBoxAnimationFullPath(GetLook(lootBoxKey)), lootBoxKey);

    private static CanvasSkeleton Load(string path, string lootBoxKey) =>
        Engine.current.resources.Load<CanvasSkeleton>(path) ?? throw Missing("LootBox animation not found", lootBoxKey);

    private static Exception Missing(string message, string lootBoxKey) => new(message) { Data = { ["LootBoxKey"] = lootBoxKey } };

    /// <summary>Boxes of one rarity look alike.</summary>
    private string GetLook(string lootBoxKey) => $"{Find(lootBoxKey, "LootBox animation not found").rarity}".ToLowerInvariant();

    private LootBoxView Find(string lootBoxKey, string failure) => Array.Find(lootBoxViews.views, view => view.name == lootBoxKey) ?? throw Missing(failure, lootBoxKey);
}
