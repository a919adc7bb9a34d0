using System.Collections;
using Common.FlyingEffects;
using Common.GameplayProtocols.Player.Matchmaking;
using Common.Scenarios.Result;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using ServerContext = Common.Matchmaking.Protocols.ClientInitializer.ServerContext;

namespace Client.Scenarios.Matchmaking;

public sealed class LiveClubMatchScenario(LobbyMainFlowScenariosContext lobby, MatchAnalytics analytics)
    : LiveMatchScenario<NoOngoingMatchFoundException>(lobby, analytics)
{
    private IAsyncOperation<MatchSessionInfo> _session = null!;

    /// <summary>None unless the match was played and its result shown.</summary>
    public Dictionary<FlyingEffectType, int>? flyingEffectsToShow { get; private set; }

    protected override IAsyncOperation<MatchSeat> RequestConnect()
    {
        _session = lobby.player.matchmakingController.RequestConnect();
        return _session.WithResultConverter(session => new MatchSeat(session.matchServerInfo.host, session.sessionToken));
    }

    protected override MatchScenario.BaseContext CreateContext(ServerContext initialServerContext)
    {
        var session = _session.result;
        return new MatchScenario.ClubMatchContext(initialServerContext, session.clubIndex,
            new() { softCurrency = session.forfeitContext.softCurrency, clubPoints = session.forfeitContext.clubPoints },
            new() { softCurrencyReward = session.rewardContext.softCurrencyReward });
    }

    protected override IEnumerator ShowResultProcess(MatchScenario.Result played, bool isFirstMatch)
    {
        var result = new ScenarioResult<MatchResultScenario.Result>();
        yield return new MatchResultScenario(lobby).ApplyMatchResultProcess(result, new(played.opponent, played.localPlayer, _session.result.clubIndex, isFirstMatch));
        flyingEffectsToShow = result.GetValue().flyingEffectsToShow;
    }

    protected override IEnumerator HiddenApplyProcess() => new HiddenApplyMatchResultScenario(lobby).Process();
}
