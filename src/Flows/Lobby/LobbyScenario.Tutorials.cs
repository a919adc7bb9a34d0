using System.Collections;
using Client.LobbyTopPanelsVisualization;
using Client.Scenarios.Onboarding;
using Client.Ui.MainMenu;
using Client.Ui.TutorialOverlay;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Ui.MenuSystem;

namespace Client.Scenarios.LobbyScenario;

// the tutorials, and what stays shut until the onboarding is over
partial class LobbyScenario
{
    private readonly MetaTutorialContextFactory _tutorials = new(
        lobby.scenariosContext.tutorialsDataModel, lobby.scenariosContext.configuration.playMatchMotivationTutorial);
    private IContextHandler _topPanelContext = null!;
    private ITutorial? _hintedTutorial;

    private bool isOnboardingFinished => scenarios.tutorialsDataModel.IsOnboardingFinished();
    private bool isHardTutorialDue => _tutorials.GetPrioritizedMetaTutorial() is IHardTutorial;

    private void WatchOnboarding()
    {
        if (!isOnboardingFinished)
            player.firstLeagueTutorialEvents.onLeagueStateChanged += Refreshes(OpenLobby);
    }

    private void OpenLobby(MainMenu menu)
    {
        if (!isOnboardingFinished)
            return;
        menu.SetBadgesActivity(true);
        menu.eventsLobbyWidget.Refresh(CreateEventsContext());
        menu.pveLobbyButtonWidget.Refresh(CreatePveLobbyButtonWidgetContext());
        ShowPromotion(menu.promotionsWidget, scenarios.promotionsChannel);
        // without an event the placeholder stays
        if (scenarios.eventsPromotionsChannel.activePromotion != null)
            ShowPromotion(menu.eventsPromotionsLobbyWidget, scenarios.eventsPromotionsChannel);
        lobby.topPanelsContextStackController.PopContext(_topPanelContext);
        _topPanelContext = lobby.topPanelsContextStackController.PushContext(DeclareTopPanel());
    }

    private void CheckSoftTutorial(MainMenu menu)
    {
        var tutorial = _tutorials.GetPrioritizedMetaTutorial();
        if (!tutorial.Equals(_hintedTutorial))
            menu.SetSoftTutorialHint(_hintedTutorial = tutorial);
    }

    /// <summary>No click reaches the lobby while it comes in.</summary>
    private IEnumerator TutorialProcessOnStart(IAsyncOperation showing) => lobby.RunWithOverlay(overlay =>
    {
        overlay.EnableCurtain();
        return showing.WaitFinishedProcess();
    });

    private IEnumerator CheckHardTutorials(MainMenu menu, IStashMenuPoxy stash, TutorialOverlayMenu overlay)
    {
        while (_tutorials.GetPrioritizedMetaTutorial() is IHardTutorial tutorial)
        {
            CheckDirties(menu);
            CheckSoftTutorial(menu);
            while (lobby.mainFlowMenuManager.inTransition)
                yield return null;
            yield return tutorial switch
            {
                SecondStageOnboarding => new SecondStageOnboardingScenario(lobby).Process(stash),
                ThirdStageOnboarding => new ThirdStageOnboardingScenario(lobby).Process(),
                FirstLootBoxOpen box => FirstLootBoxProcess(menu, box.slotIndex, overlay),
                UpgradeCueHard => UpgradeCueProcess(menu, overlay),
                _ => throw new ArgumentOutOfRangeException(nameof(menu), tutorial, null),
            };
        }
    }

    private IEnumerator FirstLootBoxProcess(MainMenu menu, int slotIndex, TutorialOverlayMenu overlay)
    {
        yield return new FirstLootBoxOpenTutorialScenario(lobby).Process(menu, slotIndex, overlay, () => CheckDirties(menu));
        yield return SlotLootBoxProcess(slotIndex, menu.slotLootBoxesWidget.slots[slotIndex]);
        _flyingEffectsToShow.Clear();
    }

    private IEnumerator UpgradeCueProcess(MainMenu menu, TutorialOverlayMenu overlay)
    {
        yield return new UpgradeCueTutorialScenario(lobby).Process(menu, overlay);
        yield return EquipmentScenarioProcess();
        _flyingEffectsToShow.Clear();
    }
}
