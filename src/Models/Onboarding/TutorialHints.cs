using Client.Ui.MainMenu;
using Client.Ui.TutorialOverlay;
using Orvex;
using Ui.Templates;

namespace Client.ViewConfigs.TutorialOverlay;

/// <summary>The originals of what the tutorials put on their overlay.</summary>
internal static class TutorialHints
{
    public static TutorialOverlayConfigRoot Create() => new(
        new(Make(() => new HelperHand())),
        new(BelowTab("CueCollection"), Beside("SelectCue"), Above("SelectCueButton")),
        new(Beside("CueCards"), Above("CueParameters"), Above("CurrentValue"), Above("UpgradeValue"), Above("MaxValue"), Above("UpgradeButton"), Above("UpgradeCue")),
        new(Beside("AssistantCard"), BelowTab("Assistants"), Above("AssistantAbility"), Above("AssistantEnergy"), Above("AssistantExperience"), Above("SelectAssistant")),
        new(Above("OpenBox"), Above("StartUnlock")),
        new(BelowTab("Boosters"), Beside("BoosterCard"), Above("BoosterCount"), Above("BoosterParameters"), Above("BoosterLevels"), Above("SelectBooster")),
        new(Make(() => new FirstMatchDialogWidget())));

    private static TutorialHint Above(string name) => Make(() => new TutorialHint($"Hint{name}"));

    private static TutorialHint BelowTab(string name) => Make(() => new TutorialHint($"Hint{name}", Parts.TabsHeight));

    private static SideHint Beside(string name) => Make(() => new SideHint($"Hint{name}"));

    private static T Make<T>(Func<T> make) where T : KelvoBehavior
    {
        Nodes.Original(make, out var original);
        return original;
    }
}
