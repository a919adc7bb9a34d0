/*
 * Holds fixed settings for the menu system: a table from group name to sorting step and capacity,
 * and the defaults for background snapshots. The names are plain string keys, so a lookup must
 * spell them exactly as here.
 */
using QuarnMobile.Ui.MenuSystem;

namespace Client.Ui;

public static class MenuGroupConfig
{
    private const int Large = 100;
    private const int Small = 10;

    /// <summary>From back to front.</summary>
    public static readonly Dictionary<string, MenuGroup.Config> GroupConfigs = new()
    {
        ["CoreMainScreen"] = Group(Large),
        ["Core"] = Group(Large),
        ["CoreOverlay"] = Group(Large),
        ["Main"] = Group(Large),
        ["TopPanel"] = Group(Large),
        ["ToolTips"] = Group(Large),
        ["FlyingEffects"] = Group(Large),
        ["GameplayNotificatons"] = Group(Large),
        ["TutorialOverlay"] = Group(Small),
        ["Cheats"] = Group(Small),
        ["Ads"] = Group(Small),
        ["ServerDelayedStopMonitoring"] = Group(Small),
        ["ConnectionMonitoring"] = Group(Small),
        ["CutScene"] = Group(Large),
    };

    /// <summary>
    /// The step is 1 for all groups, so they differ only in capacity, which is 100 or 10.
    /// </summary>
    private static MenuGroup.Config Group(int capacity) => new() { menuSortOrderStep = 1, capacity = capacity };
}

/// <summary>The pictures of the screen on which dialogs stand. They are blurred, so they can be small.</summary>
public sealed class MenusBackgroundSnapshotConfig
{
    public int renderTextureMaxSize { get; init; } = 384;
    public int initialRenderTexturesPoolSize { get; init; } = 3;
    /// <summary>
    /// ~0 has all 32 bits set, so no layer is left out of the picture.
    /// </summary>
    public int snapshotUiCameraCullingMask { get; init; } = ~0;
}
