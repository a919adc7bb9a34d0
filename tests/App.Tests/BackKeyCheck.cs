/*
 * Decides whether a menu meets the rule that Escape leaves it; TemplateCheck reports the answer in
 * its thorough run. A menu passes with a NoAnimationActivityMenuComponent, with its name in one of
 * the lists of exceptions, or with a BackKeyButton within it. Null means that it passed.
 */
using Orvex;
using QuarnMobile.Ui.ActivityMenuComponents.NoAnimation;
using QuarnMobile.Ui.MenuSystem;

namespace App.Tests;

/// Escape leaves every menu, unless it stands here with its reason.
internal static class BackKeyCheck
{
    /// <summary>
    /// The lists differ only in the reason they give the reader; FindFault joins them, so the
    /// result doesn't depend on which one holds a name.
    /// </summary>
    private static readonly string[] _leftByTheTopPanel =
    [
        "AssistantRewardsProgressMenu", "ClubMatchEntryMenu", "ClubSelectionMatchMenu", "EquipmentMenu", "EventMatchEntryMenu", "EventsMenu",
        "MailMenu", "PveEpisodeBallsCollectionDetailsMenu", "PveEpisodeGalleryMenu", "PveRootMenu", "RewardsScreenMenu", "SeasonMenu", "ShopMenu",
        "SpinWheelMenu", "WinStreakMenu",
    ];

    private static readonly string[] _leftByTheirWidget = ["PveLikesEventMenu", "PveTreasureEventMenu"];

    private static readonly string[] _goingByThemselves = ["AdAwaitingMenu", "PveLoadingMenu", "ReconnectingMenu", "ServerDelayedStopMenu"];

    private static readonly string[] _askingForAChoice =
        ["AttPrecedeMenu", "EulaMenu", "PveBonusLevelMatchCoreDummyMenu", "SelectAvatarAndNicknameTutorialMenu"];

    private static readonly string[] _withNothingBehind =
    [
        "BannedMenu", "ConnectionLostMenu", "CrashMenu", "ForceServerRedirectMenu", "LoggedInFromAnotherDeviceMenu", "MainMenu",
        "PlayersMaxCountReachedMenu", "TechnicalErrorMenu", "WrongVersionMenu",
    ];

    public static string? FindFault(BaseMenu menu)
    {
        string[] exceptions = [.. _leftByTheTopPanel, .. _leftByTheirWidget, .. _goingByThemselves, .. _askingForAChoice, .. _withNothingBehind];
        var isOverlay = menu.GetComponent<NoAnimationActivityMenuComponent>() != null;
        // The bare type name is compared exactly, so a renamed menu loses its exception, and a
        // derived menu doesn't inherit the one of its base.
        return isOverlay || exceptions.Contains(menu.GetType().Name) || menu.GetComponentsInChildren<BackKeyButton>(true).Any()
            ? null
            : "Escape doesn't leave it";
    }
}
