using System.Collections;
using Client.DataModels.Tutorials;
using Client.Ui.MainMenu;
using Client.Ui.TutorialOverlay;
using Client.ViewConfigs;

namespace Client.Scenarios.LobbyScenario;

/// <summary>Of the tutorials that are due, the lobby shows one at a time.</summary>
public sealed class MetaTutorialContextFactory(TutorialsDataModel tutorials, PlayMatchMotivationTutorialConfig config)
{
    private static readonly Empty _none = new();

    public ITutorial GetPrioritizedMetaTutorial() =>
        tutorials.IsSecondStageOnboardingTutorialAvailable() ? new SecondStageOnboarding()
        : tutorials.IsThirdStageOnboardingTutorialAvailable() ? new ThirdStageOnboarding()
        : tutorials.IsFirstOpenLootboxTutorialAvailable() ? new FirstLootBoxOpen(tutorials.GetFirstOpeLootBoTutorialSlotIndex())
        : tutorials.IsUpgradeCueTutorialAvailable() ? new UpgradeCueHard()
        : tutorials.IsPlayMatchMotivationTutorialAvailable() ? new PlayMatchMotivation(config.mainMenuShowDelaySeconds)
        : tutorials.IsWelcomeLootboxTutorialAvailable() ? new WelcomeChestMotivation(tutorials.GetWelcomeLootBoTutorialSlotIndex(), config.mainMenuShowDelaySeconds)
        : _none;
}

public sealed class FirstLootBoxOpenTutorialScenario(LobbyMainFlowScenariosContext lobby)
{
    /// <param name="refreshSlots">The box may finish unlocking while the hand points at it.</param>
    public IEnumerator Process(MainMenu menu, int slotIndex, TutorialOverlayMenu overlay, Action refreshSlots)
    {
        var slot = menu.slotLootBoxesWidget.slots[slotIndex];
        return lobby.InsistOn(overlay, slot.rect, slot.clickRegistrator, refreshSlots);
    }
}

/// <summary>Leads to the equipment, where the tutorial goes on.</summary>
public abstract class EquipmentButtonTutorialScenario(LobbyMainFlowScenariosContext lobby)
{
    public IEnumerator Process(MainMenu menu, TutorialOverlayMenu overlay) => lobby.InsistOn(overlay, menu.equipmentButtonTutorialHole, menu.equipmentcClickRegistrator);
}

public sealed class UpgradeCueTutorialScenario(LobbyMainFlowScenariosContext lobby) : EquipmentButtonTutorialScenario(lobby);

/// <summary>The game doesn't run it.</summary>
public sealed class SelectCueTutorialScenario(LobbyMainFlowScenariosContext lobby) : EquipmentButtonTutorialScenario(lobby);
