using System.Collections;
using Client.Servers.PvpClubMatchesServer;
using Client.Services.HostResolver;
using Client.Ui.SearchOpponent;
using Common.Scenarios.Result;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Exceptions;
using QuarnMobile.Network.Application;
using NoMatchFoundException = Common.Matches.NoMatchFoundException;
using StepNames = QuarnMobile.Analytics.Events.Client.Constants.PvpConnectToMatchStepNames;

namespace Client.Scenarios.Matchmaking;

/// <summary>Where a match is played, and the key to the player's seat.</summary>
public sealed record MatchSeat(Host host, string sessionToken);

/// <summary>Joins the match server that the players server names, and reports at which step that failed.</summary>
public sealed class ConnectToMatchScenario(GlobalContext globalContext, MatchAnalytics analytics, Connector connector)
{
    /// <param name="result">None if either server says that the match is over.</param>
    /// <typeparam name="TNoMatch">How the players server says so.</typeparam>
    public IEnumerator Process<TNoMatch>(ScenarioResult<ConnectionResult?> result, IAsyncOperation<MatchSeat> seat) where TNoMatch : Exception
    {
        yield return StepProcess(StepNames.RequestConnect, seat, isOver: exception => exception is TNoMatch);
        if (seat.isFailed)
        {
            result.SetResult(null);
            yield break;
        }
        var resolving = new HostResolver(globalContext.parallelProcessor, seat.result.host).operation;
        yield return StepProcess(StepNames.ResolveHost, resolving, isOver: _ => false);
        var connecting = connector.Connect(resolving.result, seat.result.sessionToken);
        yield return StepProcess(StepNames.ConnectToServer, connecting, isOver: exception => exception is NoMatchFoundException);
        if (!connecting.isFailed)
            analytics.SendConnectResult(null, null);
        result.SetResult(connecting.isFailed ? null : connecting.result);
    }

    private IEnumerator StepProcess(string stepName, IAsyncOperation step, Func<Exception, bool> isOver)
    {
        yield return step.WaitFinishedProcess();
        if (!step.isFailed)
            yield break;
        analytics.SendConnectResult(stepName, step.exception);
        if (!isOver(step.exception!))
            step.exception!.Rethrow();
    }
}

/// <summary>Waits until the match server lets the game begin, or the connection ends. Its caller looks which it was.</summary>
public sealed class AwaitGameBeginningScenario(GlobalContext globalContext, PvpClubMatch.Match match)
{
    private bool isWaiting => !match.matchState.model.gameBegun && !match.connectionMonitorModel.isDisconnected;

    /// <param name="searchScreen">If there is one, it tells of a wait that grows long.</param>
    public IEnumerator AwaitGameBeginningProcess(IWaitingForOpponentAnimationProcessHandler? searchScreen)
    {
        if (searchScreen != null)
            yield return globalContext.platformTimer.CreateWaitWhileWithTimeout(() => isWaiting, TimeSpan.FromSeconds(searchScreen.showOpponentAwaitingDelaySeconds));
        var animation = searchScreen?.waitingForOpponentAnimationController;
        while (isWaiting)
        {
            if (animation is { isPlaying: false })
            {
                animation.SetNormalizedTimeWithStop(0);
                animation.Play(1);
            }
            yield return null;
        }
        animation?.SetNormalizedTimeWithStop(0);
    }
}
