namespace Client.Ui;

/// <summary>Where the templates stand that are chosen by a club or a key.</summary>
public static class PrefabPaths
{
    private const string Clubs = "Prefabs/Widgets/Clubs/";

    public static string GetClubLogoWidgetFullPath(int clubIndex) => OfClub("Logo/ClubLogoWidget", clubIndex);

    public static string GetClubSelectWidgetFullPath(int clubIndex) => OfClub("Selection/ClubSelectionWidget", clubIndex);

    public static string GetVipBrawlEventWidgetFullPath() => Clubs + "Selection/VipBrawlEventWidget";

    public static string GetMatchEntryContainerWidgetFullPath() => Clubs + "Selection/MatchEntryContainerWidget";

    public static string GetClubUnlockWidgetFullPath(int clubIndex) => OfClub("Selection/ClubUnlockWidget", clubIndex);

    public static string GetClubMaxRatingRewardWidgetFullPath(int clubIndex) => OfClub("MaxRatingReward/MaxClubRatingWidget", clubIndex);

    public static string GetSlotLootBoxVfxFullPath(string name) => "Prefabs/SlotLootBoxes/VFX/" + name;

    public static string GetLootBoxAnimationFullPath(string lootBoxKey) => "Prefabs/LootBoxAnimations/" + lootBoxKey;

    public static string GetShopLootBoxAnimationFullPath(string lootBoxKey) => "Prefabs/LootBoxAnimations/Shop/" + lootBoxKey;

    private static string OfClub(string name, int clubIndex) => $"{Clubs}{name}{clubIndex + 1:D2}";
}
