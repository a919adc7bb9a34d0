using System.Collections;
using Client.Scenarios.ClubMatch;
using Common.FlyingEffects;
using Common.GameplayProtocols.Player.Matchmaking;
using Common.Scenarios.Result;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using ParticipantReward = Common.GameplayProtocols.Player.ClubMatch.MatchResultServerContext.ParticipantReward;
using ResultScreen = Client.Scenarios.MatchResult.MatchResultScenario;

namespace Client.Scenarios.Matchmaking;

/// <summary>Has the server apply the result of a live club match, and shows it.</summary>
public sealed class MatchResultScenario(LobbyMainFlowScenariosContext lobby)
{
    public IEnumerator ApplyMatchResultProcess(ScenarioResult<Result> result, Context context)
    {
        var scenarios = lobby.scenariosContext;
        var matchResult = lobby.player.matchmakingController.GetMatchResult();
        var notifying = lobby.player.matchmakingController.NotifyCluster();
        var applying = lobby.globalContext.parallelProcessor.StartAsyncOperation<ResultScreen.Context>(
            applied => ReceiveApplyMatchResultProcess(applied, matchResult, context));
        yield return new ResultScreen(lobby).Process(
            new(context.clubIndex), applying, notifying, scenarios.reminderMatchResultObserver.GetMatchmakingResultHandler(), context.isFirstMatch);
        result.SetResult(new(applying.result.GetFlyingEffects(scenarios, countsSoftBonus: false)));
    }

    private static ParticipantReward GetLocalPlayerReward(LocalPlayerDelta delta) => new()
    {
        softCurrencyReward = delta.softCurrencyReward is { } chips ? chips.newAmount - chips.previousAmount - delta.softCurrencyBonus : 0,
        softCurrencyBonus = delta.softCurrencyBonus,
        clubPointsDiff = delta.clubPointsDiff,
        clubPointsBonus = delta.clubPointsBonus,
        assistantPointsReward = delta.assistantPointsReward is { } points ? new() { assistantKey = points.assistantKey, pointsDiff = points.pointsDiff } : null,
        slotReward = delta.slotReward is { } box ? new() { presetKey = box.presetKey, inSlot = box.inSlot } : null,
        additionalReward = delta.additionalReward is { } additional ? new() { appliedGood = additional.appliedGood } : null,
        seasonTokens = delta.seasonTokens is { } tokens ? new() { count = tokens.count, multiplier = tokens.multiplier } : null,
        accountProgressReward = new() { appliedGood = delta.accountProgressReward?.appliedGood },
    };

    private static ParticipantReward GetOpponentReward(OpponentDelta delta) => new()
    {
        softCurrencyReward = delta.softCurrencyReward is { } chips ? chips.newAmount - chips.previousAmount : 0,
        softCurrencyBonus = delta.softCurrencyBonus,
        clubPointsDiff = delta.clubPointsDiff,
        clubPointsBonus = delta.clubPointsBonus,
        assistantPointsReward = delta.assistantPointsReward is { } points ? new() { assistantKey = points.assistantKey, pointsDiff = points.pointsDiff } : null,
    };

    private IEnumerator ReceiveApplyMatchResultProcess(AsyncResult<ResultScreen.Context> result, IAsyncOperation<BaseMatchResult> matchResult, Context context)
    {
        yield return matchResult.AwaitWithExceptionRethrow();
        var applied = matchResult.result as AppliedMatchResult ?? throw new Exception("Invalid Match result");
        var own = applied.localPlayerDelta;
        // the new points were pushed before the answer
        var playerInitialRating = lobby.player.clubsModel.GetTotalPoints() - own.clubPointsDiff - own.clubPointsBonus;
        result.Set(new(lobby.scenariosContext.GetResultCard(context.opponent), applied.won, playerInitialRating,
            context.player.assistant is { isEnoughCharge: true } assistant ? assistant.key : null,
            new() { playerReward = GetLocalPlayerReward(own), opponentReward = GetOpponentReward(applied.opponentDelta) }));
    }

    public sealed record Context(Opponent opponent, MatchScenario.LocalPlayer player, int clubIndex, bool isFirstMatch);

    public sealed record Result(Dictionary<FlyingEffectType, int> flyingEffectsToShow);
}

/// <summary>The same without a screen, for a match that ended while the player was away or never began.</summary>
public sealed class HiddenApplyMatchResultScenario(LobbyMainFlowScenariosContext lobby)
{
    public IEnumerator Process()
    {
        var matchResult = lobby.player.matchmakingController.GetMatchResult();
        yield return matchResult.AwaitWithExceptionRethrow();
        if (matchResult.result is AppliedMatchResult { localPlayerDelta.slotReward.inSlot: false })
            yield return lobby.player.slotLootBoxesController.RefuseOverflowRewards().WaitFinishedProcess();
        yield return lobby.player.matchmakingController.NotifyCluster().AwaitWithExceptionRethrow();
    }
}
