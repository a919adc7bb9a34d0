using System.Collections;
using System.Numerics;
using Client.Player;
using Client.Scenarios.Pve.EpisodeMatch;
using Client.Scenarios.Pve.Events;
using Client.Ui.Views.Pve.Goals;
using Common.Core.Pve.Api;
using Common.Scenarios.Result;
using QuarnMobile.AsyncOperation.Extensions;

namespace Client.Scenarios.Pve;

public sealed class MatchExternalProcessRunner(LobbyMainFlowScenariosContext lobby) : IExternalProcessRunner
{
    public IEnumerator ApplyMatchResultProcess(bool isWinner, bool isForfeit, Metrics metrics) => lobby.player.pveEpisodeMatchController.WriteMatchResult(new()
    {
        won = isWinner,
        isForfeit = isForfeit,
        metrics = new()
        {
            ballsPocketedCount = metrics.ballsPocketedCount,
            hitCombos = metrics.hitCombos.ToDictionary(),
            streaks = metrics.streaks.ToDictionary(),
            unspentAttemptsCount = metrics.unspentAttemptsCount,
            completedGoals = metrics.completedGoals,
        },
    }).WaitFinishedProcess();

    public IEnumerator ShowMetaEvents() => new PitfallScenario(lobby).ShowAnimationProcess();

    public IEnumerator TryAgainProcess(ScenarioResult<ITryAgainContext> scenarioResult, IExternalProcessRunner.TryAgainContext tryAgainContext)
    {
        var answer = new ScenarioResult<IResult>();
        yield return new EpisodeMatchLobbyTryAgainScenario(lobby).Process(answer,
            [.. tryAgainContext.goals.Select(goal => new MatchGoalView { icon = goal.viewIcon, valueText = $"{goal.reachedValue}/{goal.targetValue}" })]);
        scenarioResult.SetResult(new TryAgainContext(answer.GetValue()));
    }

    public sealed record TryAgainContext(IResult restartContext) : ITryAgainContext;
}

/// <summary>Waits for no answer.</summary>
public sealed class MatchExternalCommandsSender(IPlayer player) : IExternalCommandsSender
{
    private readonly Player.Pve.CoreTransmitter.IController _pveCoreTransmitterController = player.pveCoreTransmitterController;
    private readonly Player.ClientPrefs.IController _clientPrefsController = player.clientPrefsController;

    public void RechargeCue(string cueKey) => _pveCoreTransmitterController.RechargeCue(cueKey);

    public void ConsumeCueCharge(string cueKey) => _pveCoreTransmitterController.ConsumeCueCharge(cueKey);

    public void SetAutoChargeUp(string cueKey, bool isAutoChargeUp) => _pveCoreTransmitterController.SetAutoChargeUp(cueKey, isAutoChargeUp);

    public void BuyAttempts(string matchId, int simulationId) => _pveCoreTransmitterController.BuyAttempts(matchId, simulationId);

    public void BuyBuff(BuffType buffType, string matchId, int simulationId) => _pveCoreTransmitterController.BuyBuff(buffType, matchId, simulationId);

    public void ConsumeBuff(BuffType buffType, string matchId, int simulationId) => _pveCoreTransmitterController.ConsumeBuff(buffType, matchId, simulationId);

    public void SetAimWheelAvailable(bool available) => _clientPrefsController.SetAimWheelAvailable(available);

    public void SetLeftHanded(bool leftHanded) => _clientPrefsController.SetLeftHanded(leftHanded);

    public void SetTableControlSensitivityKey(string key) => _clientPrefsController.SetTableControlSensitivityKey(key);
}

/// <summary>Saves nothing, as levels aren't made at the table but by <c>./play levels</c>.</summary>
public sealed class DummyExternalDevelopersCommandsSender(string levelKey) : IExternalDevelopersCommandsSender
{
    public string activeLevelKey => levelKey;

    public void SaveInitialBallPositions(
        (Vector2 position, string? targetKey) cueBallPositionWithType, IReadOnlyDictionary<Vector2, string> regulaBallsPositionsWithTypes)
    {
    }

    public void SaveCueBallResetPoint(Vector2 position)
    {
    }

    public void SaveSpawnBallPositions(Vector2[] positions)
    {
    }

    public void SaveLevelKey(string levelKey)
    {
    }

    public void DuplicateConfigs(string levelKey)
    {
    }

    public void SaveFrozenBalls(IReadOnlyDictionary<int, int> initialFreezes)
    {
    }
}

/// <summary>The records are empty, so none is passed on.</summary>
public sealed class MatchExternalAnalyticsSender : IExternalAnalyticsSender
{
    public void SendSimulationResultAnalytics(SimulationResultAnalyticsContext simulationResultAnalyticsContext)
    {
    }
}
