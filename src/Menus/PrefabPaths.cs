namespace Client.Ui;

/// <summary>Where the templates stand that are chosen by a club or a key.</summary>
public static class PrefabPaths
{
    internal const string ClubLogo = "Prefabs/Widgets/Clubs/Logo/ClubLogoWidget";
    internal const string ClubSelection = "Prefabs/Widgets/Clubs/Selection/ClubSelectionWidget";
    internal const string ClubUnlock = "Prefabs/Widgets/Clubs/Selection/ClubUnlockWidget";
    internal const string ClubMaxRating = "Prefabs/Widgets/Clubs/MaxRatingReward/MaxClubRatingWidget";
    internal const string VipBrawlEvent = "Prefabs/Widgets/Clubs/Selection/VipBrawlEventWidget";
    internal const string MatchEntryContainer = "Prefabs/Widgets/Clubs/Selection/MatchEntryContainerWidget";

    public static string GetClubLogoWidgetFullPath(int clubIndex) => OfClub(ClubLogo, clubIndex);

    public static string GetClubSelectWidgetFullPath(int clubIndex) => OfClub(ClubSelection, clubIndex);

    public static string GetVipBrawlEventWidgetFullPath() => VipBrawlEvent;

    public static string GetMatchEntryContainerWidgetFullPath() => MatchEntryContainer;

    public static string GetClubUnlockWidgetFullPath(int clubIndex) => OfClub(ClubUnlock, clubIndex);

    public static string GetClubMaxRatingRewardWidgetFullPath(int clubIndex) => OfClub(ClubMaxRating, clubIndex);

    public static string GetSlotLootBoxVfxFullPath(string name) => "Prefabs/SlotLootBoxes/VFX/" + name;

    public static string GetLootBoxAnimationFullPath(string lootBoxKey) => "Prefabs/LootBoxAnimations/" + lootBoxKey;

    public static string GetShopLootBoxAnimationFullPath(string lootBoxKey) => "Prefabs/LootBoxAnimations/Shop/" + lootBoxKey;

    private static string OfClub(string path, int clubIndex) => $"{path}{clubIndex + 1:D2}";
}
