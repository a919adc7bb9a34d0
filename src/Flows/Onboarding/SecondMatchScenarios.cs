using System.Collections;
using Client.Scenarios.ClubSelectionScenario;
using Client.Scenarios.SecondMatch;
using Client.Ui.MainMenu;
using Client.Ui.MatchEntry;
using Client.Ui.Tutorial;
using Client.Ui.TutorialOverlay;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.Ui.MenuSystem;
using Guid = QuarnMobile.Guid.Guid;
using Steps = QuarnMobile.Analytics.Events.Client.Constants.MetaTutorials.SecondMatch;

namespace Client.Scenarios.ClubSelectionScenario
{
    /// <summary>The second match is played in the first club, without the list of clubs and without a way back.</summary>
    public sealed class SecondMatchTutorialScenario(LobbyMainFlowScenariosContext lobby)
    {
        public IEnumerator Process(IStashMenuPoxy mainMenu) => lobby.RunWithoutTopPanel(PlayMatchProcess(mainMenu));

        private IEnumerator PlayMatchProcess(IStashMenuPoxy mainMenu)
        {
            yield return new MatchPrepareTutorialScenario(lobby).Process();
            lobby.scenariosContext.clubForShowController.SetTargetClubIndex(0);
            yield return new Matchmaking.ClubMatchScenario(lobby).Process(new(), clubIndex: 0, mainMenu, isFirstMatch: false, searchCancellationEnabled: false);
        }
    }
}

namespace Client.Scenarios.SecondMatch
{
    /// <summary>An invitation, then the club's entry, on which nothing but the start works.</summary>
    public sealed class MatchPrepareTutorialScenario(LobbyMainFlowScenariosContext lobby)
    {
        public IEnumerator Process()
        {
            var (menus, scenarios) = (lobby.mainFlowMenuManager, lobby.scenariosContext);
            var analytics = new MetaTutorialAnalytics.Sender(lobby.globalContext, Steps.Name);
            var invitation = menus.ShowMenuImmediately<SecondMatchPrepareTutorialMenu>();
            yield return invitation.menu.continueClickRegistrator.WaitProcess();
            yield return invitation.menu.ShowContent(false);
            analytics.SendStepEvent(Steps.InvitationStep);

            yield return lobby.RunScreen<ClubMatchEntryMenu, ClubMatchEntryMenu.Context>(
                new LobbyTopPanelsVisualization.MainPanel.ContextBuilder().WithSoftCurrency(null).WithHardCurrency(null),
                new(scenarios.deckViewModel.GetView(), scenarios.clubsViewModel.GetClub(0), isTutorial: true),
                menu => menu.clubMatchEntryWidget.startMatchClickRegistrator.WaitProcess());
            menus.StartHideCurrentMenu(invitation.hideMenuHandler);
            analytics.SendStepEvent(Steps.StartMatchRequestStep);
        }
    }

    /// <summary>The way to the second match over the lobby's Play button. The game doesn't run it: <see cref="SecondStageOnboardingScenario"/> goes there without it.</summary>
    public sealed class SecondMatchHardTutorialScenario(LobbyMainFlowScenariosContext lobby)
    {
        public IEnumerator Process(MainMenu mainMenu, IStashMenuPoxy mainMenuStash, TutorialOverlayMenu overlay)
        {
            overlay.EnableCurtain();
            lobby.player.firstMatchTutorialController.StartTutorial();
            yield return DialogProcess(overlay);
            yield return ClickPlayTutorialProcess(mainMenu, overlay);
            yield return new SecondMatchTutorialScenario(lobby).Process(mainMenuStash);
        }

        private IEnumerator DialogProcess(TutorialOverlayMenu overlay)
        {
            var dialog = overlay.AddOverlayItem(lobby.scenariosContext.configuration.tutorialOverlayConfig.firstMatchTutorialView.firstMatchDialogWidgetPrefab);
            yield return dialog.contentPingPongAnimationController.PlayProcess(true);
            yield return dialog.nextButtonClickRegistrator.WaitProcess();
            yield return dialog.contentPingPongAnimationController.PlayProcess(false);
            overlay.RemoveOverlayItem(dialog);
        }

        private IEnumerator ClickPlayTutorialProcess(MainMenu mainMenu, TutorialOverlayMenu overlay)
        {
            var timer = lobby.globalContext.platformTimer;
            var start = timer.timestamp;
            yield return lobby.InsistOn(overlay, mainMenu.playButtonTutorialHole, mainMenu.playClickRegistrator);
            lobby.scenariosContext.introTutorialAnalytics.SendTutorialEvents(new Core.Analytics.TutorialStepAnalytics
            {
                name = "lobby_play_button_click",
                succeed = true,
                durationSeconds = (float)(timer.timestamp - start).TotalSeconds,
                tutorialId = Guid.Generate(),
                stepId = Guid.Generate(),
            });
        }
    }
}
