using System.Collections;
using Client.Scenarios.ClubSelectionScenario;
using Client.Scenarios.CueGiftTutorial;
using Client.Scenarios.FirstLeagueTutorial;
using Client.Scenarios.Matchmaking;
using Client.Scenarios.SelectAvatarAndNickname;
using QuarnMobile.Ui.MenuSystem;

namespace Client.Scenarios.Onboarding;

/// <summary>Before the first lobby: the film, the practice shot and the first match.</summary>
public sealed class FirstStageOnboardingScenario(LobbyMainFlowScenariosContext lobby)
{
    /// <param name="loadingMenu">Would cover the tables.</param>
    public IEnumerator Process(IEnumerator startActivities, IStashMenuPoxy loadingMenu)
    {
        var intro = lobby.player.introTutorialModel.isFinished ? null : new IntroTutorialScenario(lobby);
        yield return intro?.PreProcess();
        yield return startActivities;
        if (intro != null)
        {
            yield return new IntroCutSceneScenario(lobby).Process();
            yield return Without(loadingMenu, intro.Process());
        }

        // a match that never began is played again
        while (!lobby.player.firstMatchTutorialModel.isFinished)
            yield return Without(loadingMenu, new ClubMatchScenario(lobby).Process(new(), clubIndex: 0, null, isFirstMatch: true, searchCancellationEnabled: false));
    }

    private static IEnumerator Without(IStashMenuPoxy menu, IEnumerator process)
    {
        menu.Stash();
        yield return process;
        menu.UnStash();
    }
}

/// <summary>In the first lobby: a name, a gift, a second match and a look at the league. Each step is skipped once the server has finished it.</summary>
public sealed class SecondStageOnboardingScenario(LobbyMainFlowScenariosContext lobby)
{
    public IEnumerator Process(IStashMenuPoxy mainMenu)
    {
        var player = lobby.player;
        if (!player.selectAvatarAndNicknameTutorialModel.isFinished)
            yield return new SelectAvatarAndNicknameTutorialScenario(lobby).Process();
        if (!player.сueGiftTutorialModel.isFinished)
            yield return new CueGiftTutorialScenario(lobby).Process();
        while (!player.secondMatchTutorialModel.isFinished)
            yield return new SecondMatchTutorialScenario(lobby).Process(mainMenu);
        if (player.firstLeagueTutorialModel.needFirstProgressWatch)
            yield return new FirstLeagueFirstWatchScenario(lobby).Process(lobby.analyticsSendersContainer.firstLeagueAnalyticsSender);
    }
}
