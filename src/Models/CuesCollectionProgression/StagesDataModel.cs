/*
 * Answers questions about the stages of the cue collection: which are locked, collected or ready,
 * which grant a rank, and how full a segment is. Where points are an argument, the question can be
 * asked of any points, not just the current ones. What has been collected comes from the model
 * whatever the points. Searches walk the indexes in ascending order and take the thresholds to
 * rise along with them.
 */
using Common.GameplayProtocols.Player.Goods;

namespace Client.DataModels.CuesCollectionProgression;

/// <summary>Places on the road of the cue collection. A search that finds nothing gives -1.</summary>
public sealed class StagesDataModel(Player.CuesCollectionProgression.IModel model)
{
    private IEnumerable<int> indexes => Enumerable.Range(0, model.stages.Length);
    private IEnumerable<int> rankIndexes => GetStagesOfRewardType<CuesCollectionRankClientGood>();

    public int GetPointsToUnlock(int stageIndex) => model.stages[stageIndex].pointsToUnlock;

    /// <summary>
    /// A stage opens at exactly its threshold: if it needs 100, then 99 points leave it locked and
    /// 100 do not.
    /// </summary>
    public bool IsStageLocked(int stageIndex, int points) => points < GetPointsToUnlock(stageIndex);

    public bool IsStageCollected(int stageIndex) => model.ContainsInCollectedRewards(stageIndex);

    /// <summary>
    /// Tests against the points given but the rewards collected now, so a stage taken since then is
    /// not ready at older points either.
    /// </summary>
    public bool IsStageReadyToCollect(int stageIndex, int points) => !IsStageCollected(stageIndex) && !IsStageLocked(stageIndex, points);

    public bool IsStageRewardOfType<T>(int stageIndex) where T : IClientGood => model.stages[stageIndex].reward is T;

    public int[] GetStagesOfRewardType<T>() where T : IClientGood => [.. indexes.Where(IsStageRewardOfType<T>)];

    public int GetMaxUnlockedStageIndex(int points) => indexes.LastOrDefault(index => !IsStageLocked(index, points), -1);

    /// <summary>
    /// On false, stageIndex is -1 and must not be used as an index.
    /// </summary>
    public bool TryGetMaxUnlockedStageIndex(int points, out int stageIndex) => (stageIndex = GetMaxUnlockedStageIndex(points)) >= 0;

    public int GetFirstReadyToCollectStageIndex(int points) => indexes.FirstOrDefault(index => IsStageReadyToCollect(index, points), -1);

    public bool TryGetFirstReadyToCollectStageIndex(int points, out int stageIndex) => (stageIndex = GetFirstReadyToCollectStageIndex(points)) >= 0;

    public int GetStageIndexByRankIndex(int rankIndex) =>
        Array.FindIndex(model.stages, stage => stage.reward is CuesCollectionRankClientGood rank && rank.rankIndex == rankIndex);

    /// <summary>
    /// Looks only at stages that grant a rank, and gives false once the points have opened them
    /// all.
    /// </summary>
    public bool TryGetFirstLockedRankStageIndex(int points, out int stageIndex) =>
        (stageIndex = rankIndexes.FirstOrDefault(index => IsStageLocked(index, points), -1)) >= 0;

    public int GetLastUnlockedRankStageIndex(int points) => rankIndexes.LastOrDefault(index => !IsStageLocked(index, points), -1);

    public int GetLastRankStageIndex() => rankIndexes.LastOrDefault(-1);

    /// <summary>Level 1 lies before the first stage.</summary>
    public int GetLevelNumberByStageIndex(int stageIndex) => stageIndex + 2;

    /// <summary>
    /// With no stage unlocked the index is -1, so the level is -1 + 2 = 1; unlocking stage 0 gives
    /// level 2.
    /// </summary>
    public int GetLevelNumberByPoints(int points) => GetLevelNumberByStageIndex(GetMaxUnlockedStageIndex(points));

    public int GetCurrentCuesCollectionLevel() => GetLevelNumberByPoints(model.points);

    public int GetReadyToCollectStagesCount() => indexes.Count(index => IsStageReadyToCollect(index, model.points));

    /// <summary>
    /// Takes the last stage as the highest threshold, and throws if there are no stages.
    /// </summary>
    public int GetMaxProgressPoints() => model.stages[^1].pointsToUnlock;

    /// <summary>
    /// Both ends count, so two ranges that share a bound both return a stage lying on it. Without a
    /// condition the call yields null, which is not false, so the stage passes.
    /// </summary>
    public int[] GetStagesInRange(int startPoints, int endPoints, Func<int, bool>? condition = null) =>
        [.. indexes.Where(index => GetPointsToUnlock(index) >= startPoints && GetPointsToUnlock(index) <= endPoints && condition?.Invoke(index) != false)];

    public int GetStageSegmentMaxPoints(int stageIndex) => GetPointsToUnlock(stageIndex) - GetSegmentStart(stageIndex);

    /// <summary>
    /// With thresholds 100 and 250, stage 1 spans 150 points: 180 points give 80, 50 give 0 and 300
    /// give 150. The clamp throws on a negative upper bound, so a threshold must not be below the
    /// one before it.
    /// </summary>
    public int GetStageSegmentPointsProgress(int stageIndex, int points) => int.Clamp(points - GetSegmentStart(stageIndex), 0, GetStageSegmentMaxPoints(stageIndex));

    /// <summary>
    /// The cast comes before the division, so 80 of 150 gives about 0.53 and not 0. The segment
    /// must be longer than zero.
    /// </summary>
    public float GetStageSegmentNormalizedProgress(int stageIndex, int points) =>
        (float)GetStageSegmentPointsProgress(stageIndex, points) / GetStageSegmentMaxPoints(stageIndex);

    private int GetSegmentStart(int stageIndex) => stageIndex == 0 ? 0 : GetPointsToUnlock(stageIndex - 1);
}
