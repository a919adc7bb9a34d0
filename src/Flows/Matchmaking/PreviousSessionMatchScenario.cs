using System.Collections;
using Common.Core.Pool8;
using Common.FlyingEffects;
using Common.Scenarios.Result;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Ui.MenuSystem;
using Wire = Common.GameplayProtocols.Player.Matchmaking;

namespace Client.Scenarios.Matchmaking;

/// <summary>Brings to its end the search or live club match that the last session has left.</summary>
public sealed class PreviousSessionMatchScenario(LobbyMainFlowScenariosContext lobby, IStashMenuPoxy stashRootMenuPoxy)
{
    private Player.Matchmaking.IController controller => lobby.player.matchmakingController;

    public IEnumerator Process(ScenarioResult<BaseResult> result) => lobby.player.matchmakingModel switch
    {
        { searching: true } => lobby.RunUndisturbed(AwaitSearchProcess(result)),
        { matchInfo: { } match } => lobby.RunUndisturbed(RejoinProcess(result, match.matchActionId)),
        { needNotifyCluster: true } => NotifyClusterProcess(result),
        _ => throw new Exception("Unknown matchmaking state"),
    };

    private IEnumerator AwaitSearchProcess(ScenarioResult<BaseResult> result)
    {
        PvpLogger.Log("Searching");
        var searching = controller.GetMatchSearchResult();
        yield return searching.AwaitWithExceptionRethrow();
        switch (searching.result)
        {
            case Wire.CancelResult:
                result.SetResult(new CancelResult());
                PvpLogger.Log("Match canceled");
                break;
            case Wire.TimeoutResult or Wire.InternalErrorResult:
                result.SetResult(new FailedResult());
                PvpLogger.Warning("Match search time out");
                break;
            case Wire.SuccessResult found:
                PvpLogger.Log("Match started");
                yield return ContinueMatchProcess(result, found.matchActionId);
                break;
            default:
                throw new ArgumentOutOfRangeException(nameof(result), searching.result, null);
        }
    }

    private IEnumerator RejoinProcess(ScenarioResult<BaseResult> result, string matchActionId)
    {
        PvpLogger.Log("In match");
        yield return ContinueMatchProcess(result, matchActionId);
    }

    private IEnumerator ContinueMatchProcess(ScenarioResult<BaseResult> result, string matchActionId)
    {
        var match = new LiveClubMatchScenario(lobby, MatchAnalytics.OfClubMatch(lobby.globalContext, matchActionId));
        yield return match.Process(stashRootMenuPoxy, searchScreen: null);
        result.SetResult(match.flyingEffectsToShow is { } effects ? new SuccessResult(effects) : new HiddenApplyResult());
    }

    private IEnumerator NotifyClusterProcess(ScenarioResult<BaseResult> result)
    {
        yield return controller.NotifyCluster().AwaitWithExceptionRethrow();
        result.SetResult(new NotifyClusterResult());
    }

    public abstract record BaseResult;

    public sealed record SuccessResult(Dictionary<FlyingEffectType, int> flyingEffectsToShow) : BaseResult;

    public sealed record CancelResult : BaseResult;

    public sealed record FailedResult : BaseResult;

    public sealed record HiddenApplyResult : BaseResult;

    public sealed record NotifyClusterResult : BaseResult;
}
