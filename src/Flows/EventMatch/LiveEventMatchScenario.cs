using System.Collections;
using Client.Scenarios.Matchmaking;
using Client.Scenarios.Matchmaking.CoreContext;
using Common.Core.Pool8;
using Common.Core.Pool8.Api;
using Common.GameplayProtocols.Player.MatchFinder;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Ui.MenuSystem;
using ServerContext = Common.Matchmaking.Protocols.ClientInitializer.ServerContext;

namespace Client.Scenarios.Pvp;

internal sealed class LiveEventMatchScenario(LobbyMainFlowScenariosContext lobby, MatchAnalytics analytics, IMatchEvent matchEvent)
    : LiveMatchScenario<NoOngoingMatchFoundException>(lobby, analytics)
{
    public bool isResultShown { get; private set; }

    protected override IAsyncOperation<MatchSeat> RequestConnect() =>
        lobby.player.matchFinderController.RequestConnect().WithResultConverter(session => new MatchSeat(session.matchServerInfo.host, session.sessionToken));

    protected override MatchScenario.BaseContext CreateContext(ServerContext initialServerContext) => new EventMatchContext(initialServerContext, matchEvent);

    protected override IEnumerator ShowResultProcess(MatchScenario.Result played, bool isFirstMatch)
    {
        isResultShown = true;
        return new EventMatchResultScenario(lobby, matchEvent).Process(played.opponent);
    }

    protected override IEnumerator HiddenApplyProcess()
    {
        yield return matchEvent.ApplyMatchResult().AwaitWithExceptionRethrow();
        yield return matchEvent.NotifyCluster().AwaitWithExceptionRethrow();
    }

    private sealed record EventMatchContext(ServerContext initialServerContext, IMatchEvent matchEvent) : MatchScenario.BaseContext(initialServerContext)
    {
        public override BaseMatchContext CreateMatchContext(ScenariosContext scenarios) => matchEvent
            .CreateMatchContext(initialServerContext, scenarios.coreConfiguration)
            .Complete(initialServerContext, scenarios, scenarios.player.clubsModel.maxUnlockedClubIndex);
    }
}

/// <summary>Brings to its end the search or match of an event that the last session has left.</summary>
public sealed class PreviousSessionEventMatchScenario(LobbyMainFlowScenariosContext lobby, IMatchEvent matchEvent, IStashMenuPoxy stashRootMenuPoxy)
{
    /// <summary>The event that has one, if any does.</summary>
    public static IMatchEvent? FindUnfinished(ScenariosContext scenarios) => scenarios.player switch
    {
        { vipBrawlFacade: { eventActive: true } brawl } player when brawl.hasNotFinishedMath => new VipBrawlMatchEvent(player),
        { winStreakCoreModel: { hasMath: true } streak } player =>
            new WinStreakMatchEvent(player, scenarios.configuration.winStreakConfig.GetViewConfig(streak.currentMatchWinStreakKey)),
        _ => null,
    };

    public IEnumerator Process() => lobby.player.matchFinderModel switch
    {
        { hasSearchInfo: true } => lobby.RunUndisturbed(AwaitSearchProcess()),
        { hasMatchInfo: true } => lobby.RunUndisturbed(RejoinProcess()),
        { needNotifyCluster: true } => matchEvent.NotifyCluster().AwaitWithExceptionRethrow(),
        _ => matchEvent.FinishMissingMatch().AwaitWithExceptionRethrow(),
    };

    private IEnumerator AwaitSearchProcess()
    {
        PvpLogger.Log("Searching");
        var searching = lobby.player.matchFinderController.AwaitSearchResult();
        yield return searching.AwaitWithExceptionRethrow();
        if (searching.result is SuccessResult found)
        {
            PvpLogger.Log("Match started");
            yield return ContinueMatchProcess(found.matchActionId);
            yield break;
        }

        yield return matchEvent.FinishMissingMatch().AwaitWithExceptionRethrow();
        if (searching.result is CancelResult)
            PvpLogger.Log("Match canceled");
        else
            PvpLogger.Warning("Match search time out");
    }

    private IEnumerator RejoinProcess()
    {
        PvpLogger.Log("In match");
        yield return ContinueMatchProcess(matchEvent.pendingMatchActionId);
    }

    private IEnumerator ContinueMatchProcess(string matchActionId)
    {
        return new LiveEventMatchScenario(lobby, new(lobby.globalContext, matchActionId, matchEvent.modeTag), matchEvent).Process(stashRootMenuPoxy, searchScreen: null);
    }
}
