using Client.Ui.MainMenu;
using Client.Ui.TutorialOverlay;
using Orvex;

namespace Client.ViewConfigs.TutorialOverlay;

/// <summary>The originals of what the tutorials put on their overlay.</summary>
internal static class TutorialHints
{
    public static TutorialOverlayConfigRoot Create() => new(
        new(Make(() => new HelperHand())),
        new(Above("CueCollection"), Above("SelectCue"), Above("SelectCueButton")),
        new(Above("CueCards"), Above("CueParameters"), Above("CurrentValue"), Above("UpgradeValue"), Above("MaxValue"), Above("UpgradeButton"), Above("UpgradeCue")),
        new(Above("AssistantCard"), Above("Assistants"), Above("AssistantAbility"), Above("AssistantEnergy"), Above("AssistantExperience"), Above("SelectAssistant")),
        new(Above("OpenBox"), Above("StartUnlock")),
        new(Below("Boosters", 76), Above("BoosterCard"), Above("BoosterCount"), Above("BoosterParameters"), Above("BoosterLevels"), Above("SelectBooster")),
        new(Make(() => new FirstMatchDialogWidget())));

    private static TutorialHint Above(string name) => Make(() => new TutorialHint($"Hint{name}"));

    private static TutorialHint Below(string name, float targetHeight) => Make(() => new TutorialHint($"Hint{name}", targetHeight));

    private static T Make<T>(Func<T> make) where T : KelvoBehavior
    {
        Nodes.Original(make, out var original);
        return original;
    }
}
