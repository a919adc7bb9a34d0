using System.Collections;
using Client.LobbyTopPanelsVisualization.MainPanel;
using Client.Scenarios.FirstLeagueTutorial;
using Client.Scenarios.Leagues;
using Client.Scenarios.MetaTutorialAnalytics;
using Client.UI.OnboardingCongratulations;
using QuarnMobile.AsyncOperation.Extensions;
using static QuarnMobile.Analytics.Events.Client.Constants.MetaTutorials;

namespace Client.Scenarios.FirstLeagueTutorial
{
    public sealed class FirstLeagueFirstWatchScenario(LobbyMainFlowScenariosContext lobby)
    {
        public IEnumerator Process(Sender analytics)
        {
            analytics.SendStepEvent(FirstLeague.FirstShowStep);
            yield return new LeagueScenario(lobby, new OnboardingLeaguesDataProvider(lobby)).Process(tutorial: new LeagueScenario.FirstWatchTutorial(analytics));
        }
    }

    /// <summary>Above the board, which stays where it is.</summary>
    public sealed class FirstLeagueFirstWatchCongratulationsScenario(LobbyMainFlowScenariosContext lobby)
    {
        public IEnumerator Process(Sender analytics) =>
            lobby.tutorialOverlayMenuManager.ShowInformation<FirstLeagueCongratulationsMenu>(analytics, FirstLeague.CongratulationsStep);
    }

    public sealed class FirstLeagueSecondWatchScenario(LobbyMainFlowScenariosContext lobby)
    {
        public IEnumerator Process(Sender analytics)
        {
            analytics.SendStepEvent(FirstLeague.SecondShowStep);
            yield return new LeagueScenario(lobby, new OnboardingLeaguesDataProvider(lobby)).Process(tutorial: new LeagueScenario.SecondWatchTutorial());
            yield return lobby.player.firstLeagueTutorialController.SetSecondProgressWatched().WaitFinishedProcess();
        }
    }
}

namespace Client.Scenarios.Onboarding
{
    /// <summary>The second look at the league, after which the whole lobby opens.</summary>
    public sealed class ThirdStageOnboardingScenario(LobbyMainFlowScenariosContext lobby)
    {
        public IEnumerator Process()
        {
            if (lobby.player.firstLeagueTutorialModel.needSecondProgressWatch)
                yield return new FirstLeagueSecondWatchScenario(lobby).Process(lobby.analyticsSendersContainer.firstLeagueAnalyticsSender);
            yield return lobby.player.firstLeagueTutorialController.SetOnboardingFinished().WaitFinishedProcess();
        }
    }

    public sealed class OnboardingCongratulationsScenario(LobbyMainFlowScenariosContext lobby)
    {
        public IEnumerator Process() => lobby.topPanelsContextStackController.Run(
            new ContextBuilder(),
            lobby.mainFlowMenuManager.ShowInformation<OnboardingCongratulationsMenu>(
                new(lobby.globalContext, OnboardingCompleted.Name), OnboardingCompleted.CompletedStep));
    }
}
