using System.Collections;
using System.Numerics;
using Client.Core.Dialogs;
using Common.DataTypes;
using Common.Logic.Pve;
using Common.Scenarios.Result;
using Orvex;

namespace Common.Core.Pve.Api;

// All that a level knows of the world around it.

/// <summary>Hears of each change that outlives the match, after the match has made it. Nothing comes back.</summary>
public interface IExternalCommandsSender : IControlPreferencesController
{
    void RechargeCue(string cueKey);
    void ConsumeCueCharge(string cueKey);
    void SetAutoChargeUp(string cueKey, bool isAutoChargeUp);
    void BuyAttempts(string matchId, int simulationId);
    void BuyBuff(BuffType buffType, string matchId, int simulationId);
    void ConsumeBuff(BuffType buffType, string matchId, int simulationId);
}

/// <summary>Keeps what a developer has arranged in a running level. All positions are on the table.</summary>
public interface IExternalDevelopersCommandsSender
{
    /// <summary>Of the level that is played.</summary>
    string activeLevelKey { get; }

    /// <param name="cueBallPositionWithType">Empty while the cue ball is in a pocket.</param>
    /// <param name="regulaBallsPositionsWithTypes">The kinds of the other balls on the table.</param>
    void SaveInitialBallPositions(
        (Vector2 position, string? targetKey) cueBallPositionWithType, IReadOnlyDictionary<Vector2, string> regulaBallsPositionsWithTypes);

    void SaveCueBallResetPoint(Vector2 position);
    void SaveSpawnBallPositions(Vector2[] positions);
    void SaveLevelKey(string levelKey);
    void DuplicateConfigs(string levelKey);

    /// <param name="initialFreezes">By the ids of the balls.</param>
    void SaveFrozenBalls(IReadOnlyDictionary<int, int> initialFreezes);
}

/// <summary>What happens at the end of a match, in this order. The table stays meanwhile.</summary>
public interface IExternalProcessRunner
{
    IEnumerator ApplyMatchResultProcess(bool isWinner, bool isForfeit, Metrics metrics);

    /// <summary>Ends when the last of their menus has gone.</summary>
    IEnumerator ShowMetaEvents();

    /// <summary>Only after a loss that wasn't given up.</summary>
    IEnumerator TryAgainProcess(ScenarioResult<ITryAgainContext> scenarioResult, TryAgainContext tryAgainContext);

    public sealed record TryAgainContext(GoalContext[] goals);
}

public sealed record GoalContext(int reachedValue, int targetValue, Sprite viewIcon);

/// <summary>The answer to the offer of another try; the match only passes it on.</summary>
public interface ITryAgainContext;

/// <param name="completedGoals">Their indexes.</param>
public sealed record Metrics(
    int ballsPocketedCount, int unspentAttemptsCount, IReadOnlyDictionary<HitCombo, int> hitCombos, IReadOnlyDictionary<int, int> streaks, int[] completedGoals)
    : MatchMetrics(ballsPocketedCount, unspentAttemptsCount, hitCombos, streaks);

/// <param name="tryAgainContext">None after a win or a forfeit.</param>
public sealed record MatchResult(ITryAgainContext? tryAgainContext, long earnHardCurrency);

public interface IExternalAnalyticsSender
{
    /// <summary>Whenever the balls have come to rest.</summary>
    void SendSimulationResultAnalytics(SimulationResultAnalyticsContext simulationResultAnalyticsContext);
}

/// <summary>Nothing is measured yet: the match sends it empty.</summary>
public sealed class SimulationResultAnalyticsContext
{
    public string? matchId;
    public int simulationId;
    public string? simulationReason;
    public int likesGained;
    public int attemptsLeft;
    public int shotResult;
    public float simulationTime;
    public int pottedBallsCount;
    public bool spinUsed;
    public float force;
    public bool autoAimApplied;
    public bool pocketBuffs;
}
