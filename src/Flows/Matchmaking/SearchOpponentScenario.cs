using System.Collections;
using Client.Scenarios.ClubMatch;
using Client.Scenarios.ClubMatch.MatchScenario;
using Client.Scenarios.Leagues;
using Common.Scenarios.Result;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using Wire = Common.GameplayProtocols.Player.Matchmaking;

namespace Client.Scenarios.Matchmaking;

/// <summary>Shows the search while the server looks for an opponent, and asks it for a bot when it gives up.</summary>
public sealed class SearchOpponentScenario(LobbyMainFlowScenariosContext lobby, SearchScreen screen)
{
    private bool _cancellationRequested;

    public IEnumerator Process(ScenarioResult<Result> result, IAsyncOperation<Wire.BaseSearchResult> searching, bool isFirstMatch, bool searchCancellationEnabled)
        => screen.Process(isFirstMatch, searchCancellationEnabled, LifeCycleProcess(result, searching, lobby.globalContext.platformTimer.timestamp));

    private IEnumerator LifeCycleProcess(ScenarioResult<Result> result, IAsyncOperation<Wire.BaseSearchResult> searching, TimeSpan startTime)
    {
        var exit = new Builder().AddAction(screen.menu.exitClickRegistrator, OnExitButtonClicked).Build();
        var searchEndTime = screen.DrawSearchEndTime();
        yield return exit.LoopProcess(() => searching.isFinished);
        yield return searching.AwaitWithExceptionRethrow();

        var searchResult = searching.result;
        var analytics = MatchAnalytics.OfClubMatch(lobby.globalContext, searchResult.matchActionId);
        analytics.SendSearchResult(lobby.globalContext.platformTimer.timestamp - startTime);
        switch (searchResult)
        {
            case Wire.CancelResult:
                yield return screen.CancelProcess();
                result.SetResult(new CancelResult());
                break;
            case Wire.TimeoutResult or Wire.InternalErrorResult:
                lobby.player.RefreshLeaguePlace();
                yield return exit.LoopProcess(() => !screen.IsBefore(searchEndTime));
                yield return screen.StartBotMatchProcess(matchParams => result.SetResult(new TimeoutResult(matchParams)));
                break;
            case Wire.SuccessResult { opponentInfo: Wire.ClubMatchOpponentInfo opponent }:
                lobby.player.RefreshLeaguePlace();
                yield return screen.FinishSearchProcess(Opponent.Of(opponent));
                result.SetResult(new SuccessResult(analytics));
                break;
            default:
                throw new ArgumentOutOfRangeException(nameof(searching), searchResult, null);
        }
    }

    /// <summary>Only asks. The search ends with the server's answer to it, whatever that is.</summary>
    private IEnumerator OnExitButtonClicked()
    {
        if (_cancellationRequested)
            yield break;
        _cancellationRequested = true;
        yield return lobby.player.matchmakingController.CancelMatchSearch().WaitFinishedProcess();
    }

    public abstract record Result;

    public sealed record SuccessResult(MatchAnalytics analytics) : Result;

    public sealed record CancelResult : Result;

    public sealed record TimeoutResult(MatchParams matchParams) : Result;
}
