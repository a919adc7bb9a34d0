using Client.Ui.MainMenu;
using Client.Ui.TutorialOverlay;
using Orvex;

namespace Client.ViewConfigs.TutorialOverlay;

/// <summary>The originals of what the tutorials put on their overlay.</summary>
internal static class TutorialHints
{
    public static TutorialOverlayConfigRoot Create() => new(
        new(Make(() => new HelperHand())),
        new(Below("CueCollection"), Beside("SelectCue"), Above("SelectCueButton")),
        new(Beside("CueCards"), Above("CueParameters"), Above("CurrentValue"), Above("UpgradeValue"), Above("MaxValue"), Above("UpgradeButton"), Above("UpgradeCue")),
        new(Beside("AssistantCard"), Below("Assistants"), Below("AssistantAbility"), Above("AssistantEnergy"), Above("AssistantExperience"), Below("SelectAssistant")),
        new(Above("OpenBox"), Above("StartUnlock")),
        new(Below("Boosters"), Beside("BoosterCard"), Above("BoosterCount"), Below("BoosterParameters"), Below("BoosterLevels"), Below("SelectBooster")),
        new(Make(() => new FirstMatchDialogWidget())));

    private static TutorialHint Above(string name) => Make(() => new TutorialHint($"Hint{name}"));

    /// <summary>For the top of a screen and the foot of a dialog, where it hides less than above.</summary>
    private static TutorialHint Below(string name) => Make(() => new TutorialHint($"Hint{name}", isBelow: true));

    private static SideHint Beside(string name) => Make(() => new SideHint($"Hint{name}"));

    private static T Make<T>(Func<T> make) where T : KelvoBehavior
    {
        Nodes.Original(make, out var original);
        return original;
    }
}
