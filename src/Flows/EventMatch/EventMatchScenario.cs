using System.Collections;
using Client.Scenarios.ClubMatch;
using Client.Scenarios.Matchmaking;
using Client.Ui.WinStreak;
using Common.Core.Pool8;
using Common.GameplayProtocols.Player.MatchFinder;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;

namespace Client.Scenarios.Pvp;

/// <summary>One match of an event, from the search to its result. The search screen lies below all that, and goes last.</summary>
public sealed class EventMatchScenario(LobbyMainFlowScenariosContext lobby, IMatchEvent matchEvent)
{
    private readonly Player.Pvp.MatchFinder.IController _finder = lobby.player.matchFinderController;
    private readonly EventSearchScreen _screen = new(lobby);
    private bool _cancellationRequested;

    /// <summary>Of the match that the search has led to.</summary>
    private MatchAnalytics? _analytics;

    public bool isCancelled => _analytics == null;

    /// <param name="starting">The event's request for a search token.</param>
    public IEnumerator Process(IAsyncOperation<string> starting) => lobby.RunUndisturbed(ProcessInternal(starting));

    private IEnumerator ProcessInternal(IAsyncOperation<string> starting)
    {
        var searching = lobby.globalContext.parallelProcessor.StartAsyncOperation<BaseSearchResult>(result => FindMatch(result, starting));
        yield return _screen.Process(matchEvent, SearchProcess(searching, lobby.globalContext.platformTimer.timestamp));
        if (_analytics == null)
        {
            _screen.StartHide();
            PvpLogger.Warning("Match search canceled");
            yield break;
        }

        var match = new LiveEventMatchScenario(lobby, _analytics, matchEvent);
        yield return match.Process(_screen.CreateStash(), _screen.menu);
        _screen.Leave(match.isResultShown);
    }

    private IEnumerator FindMatch(AsyncResult<BaseSearchResult> result, IAsyncOperation<string> starting)
    {
        yield return starting.WaitFinishedProcess();
        if (starting.isFailed && matchEvent.IsRefusal(starting.exception!))
        {
            result.Set(new CancelResult { matchActionId = "" });
            yield break;
        }

        yield return starting.AwaitWithExceptionRethrow();
        _finder.SendSearchRequest(starting.result);
        var searching = _finder.AwaitSearchResult();
        yield return searching.AwaitWithExceptionRethrow();
        result.Set(searching.result);
    }

    private IEnumerator SearchProcess(IAsyncOperation<BaseSearchResult> searching, TimeSpan startTime)
    {
        yield return new Builder().AddAction(_screen.menu.exitClickRegistrator, OnExitButtonClicked).Build().LoopProcess(() => searching.isFinished);
        yield return searching.AwaitWithExceptionRethrow();
        var analytics = new MatchAnalytics(lobby.globalContext, searching.result.matchActionId, matchEvent.modeTag);
        analytics.SendSearchResult(lobby.globalContext.platformTimer.timestamp - startTime);
        if (searching.result is SuccessResult found)
        {
            _analytics = analytics;
            yield return _screen.FinishSearchProcess(Opponent.Of(found.opponentInfo));
            yield break;
        }

        if (searching.result is TimeoutResult)
            matchEvent.OnSearchTimeout();
        var finishing = matchEvent.FinishMissingMatch();
        yield return _screen.CancelProcess();
        yield return finishing.WaitFinishedProcess();
    }

    /// <summary>Only asks. The search ends with the server's answer to it, whatever that is.</summary>
    private IEnumerator OnExitButtonClicked()
    {
        if (_cancellationRequested)
            yield break;
        _cancellationRequested = true;
        yield return _finder.RequestSearchCancellation().WaitFinishedProcess();
    }

    private sealed class EventSearchScreen(LobbyMainFlowScenariosContext context) : SearchScreen<WinStreakSearchOpponentMenu>(context)
    {
        public IEnumerator Process(IMatchEvent matchEvent, IEnumerator search) => Process(
            lobby.mainFlowMenuManager.StartShowMenu<WinStreakSearchOpponentMenu, WinStreakSearchOpponentMenu.Context>(
                new(matchEvent.look, scenarios.GetOwnResultCard(), scenarios.deckViewModel.GetCoreParametersBooster())),
            search);

        protected override void Show(Opponent opponent) => menu.SetOpponent(scenarios.GetResultCard(opponent), scenarios.GetBoosterView(opponent));
    }
}
