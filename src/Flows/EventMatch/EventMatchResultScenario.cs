using System.Collections;
using Client.Scenarios.AppliedGoods;
using Client.Scenarios.ClubMatch;
using Client.Ui.WinStreak;
using Common.CancellationToken;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.SoundManager;

namespace Client.Scenarios.Pvp;

/// <summary>Has the server apply the result of an event's match, and shows it.</summary>
internal sealed class EventMatchResultScenario(LobbyMainFlowScenariosContext lobby, IMatchEvent matchEvent)
{
    private readonly List<ISound> _playingSounds = [];
    private readonly CancellationToken _closed = new();

    private ScenariosContext scenarios => lobby.scenariosContext;

    public IEnumerator Process(Opponent opponent)
    {
        // before the result raises the level
        var context = new EventMatchResultMenu.Context(matchEvent.look, scenarios.GetOwnResultCard(), scenarios.GetResultCard(opponent));
        var (applying, notifying) = (matchEvent.ApplyMatchResult(), matchEvent.NotifyCluster());
        // the table is gone, and the menu that lay below it must not be seen in between
        var shown = lobby.mainFlowMenuManager.ShowMenuImmediately<EventMatchResultMenu, EventMatchResultMenu.Context>(context);
        yield return shown.menu.ShowParticipants().WaitFinishedProcess();
        yield return applying.AwaitWithExceptionRethrow();
        var outcome = applying.result ?? throw new Exception("Invalid Match result");
        scenarios.reminderMatchResultObserver.GetMatchmakingResultHandler().Handle(outcome.isWon);

        var (sounds, musicController) = (scenarios.coreConfiguration.soundsConfig, lobby.globalContext.musicController);
        var music = musicController.Push(new MusicContext(outcome.isWon ? sounds.matchResultWinMusicdName : sounds.matchResultLoseMusicdName, 1));
        yield return LifeCycleProcess(shown.menu, outcome);
        _playingSounds.ForEach(sound => sound.Stop());

        yield return notifying.AwaitWithExceptionRethrow();
        lobby.mainFlowMenuManager.StartHideCurrentMenu(shown.hideMenuHandler);
        musicController.Pop(music);
    }

    /// <summary>The missions are skipped by a click of their own.</summary>
    private IEnumerator LifeCycleProcess(EventMatchResultMenu menu, EventMatchOutcome outcome)
    {
        var missions = scenarios.missionsViewModel.ConsumeNotificationCards();
        var skipped = new CancellationToken();
        yield return Await(menu.ShowMatchResult(outcome, skipped, _playingSounds));
        if (missions.Length > 0)
            yield return Await(menu.ShowMissionResult(missions, skipped = new()));
        yield return Await(menu.ShowFinalResult(skipped));

        var pages = menu.missionsProgressWidget;
        yield return new Builder()
            .AddAction(menu.continueClickRegistrator, () => ContinueClickProcess(outcome))
            .AddAction(pages.nextPageClickRegistrator, pages.SetNextPage)
            .AddAction(pages.prevPageClickRegistrator, pages.SetPreviousPage)
            .Build().LoopProcess(_closed);

        IEnumerator Await(IAsyncOperation step) => new Builder().AddAction(menu.skipClickRegistrator, skipped.CancelRequest).Build().LoopProcess(() => step.isFinished);
    }

    private IEnumerator ContinueClickProcess(EventMatchOutcome outcome)
    {
        if (outcome.experience is { levelUpped: true } experience)
            yield return new AppliedGoodsScenario(lobby).ShowAccountProgressLevelUpProcess(experience);
        _closed.CancelRequest();
    }
}
