using Client.Ui.MainMenu;
using Client.Ui.TutorialOverlay;
using Orvex;
using Ui.Templates;

namespace Client.ViewConfigs.TutorialOverlay;

/// <summary>The originals of what the tutorials put on their overlay.</summary>
internal static class TutorialHints
{
    private const float ButtonHeight = 70;

    public static TutorialOverlayConfigRoot Create() => new(
        new(Make(() => new HelperHand())),
        new(BelowTab("CueCollection"), Beside("SelectCue"), Above("SelectCueButton")),
        new(Beside("CueCards"), Above("CueParameters"), Above("CurrentValue"), Above("UpgradeValue"), Above("MaxValue"), Above("UpgradeButton"), Above("UpgradeCue")),
        new(Beside("AssistantCard"), BelowTab("Assistants"), Above("AssistantAbility"), Above("AssistantEnergy"), Above("AssistantExperience"), BelowButton("SelectAssistant")),
        new(Above("OpenBox"), Above("StartUnlock")),
        new(BelowTab("Boosters"), Beside("BoosterCard"), Above("BoosterCount"), Above("BoosterParameters"), Above("BoosterLevels"), BelowButton("SelectBooster")),
        new(Make(() => new FirstMatchDialogWidget())));

    private static TutorialHint Above(string name) => Make(() => new TutorialHint($"Hint{name}"));

    private static TutorialHint BelowTab(string name) => Make(() => new TutorialHint($"Hint{name}", Parts.TabsHeight));

    /// <summary>For the last row of a dialog, so that all above it can still be read.</summary>
    private static TutorialHint BelowButton(string name) => Make(() => new TutorialHint($"Hint{name}", ButtonHeight));

    private static SideHint Beside(string name) => Make(() => new SideHint($"Hint{name}"));

    private static T Make<T>(Func<T> make) where T : KelvoBehavior
    {
        Nodes.Original(make, out var original);
        return original;
    }
}
