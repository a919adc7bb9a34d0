using Client.Ui.Views.Goods;

namespace Client.Ui.Views.Pve.Events.RewardLine;

/// <summary>The likes or the treasure while they run.</summary>
public abstract class BaseRunningState
{
    public ProgressView progressView { get; set; }
    public IReadOnlyList<RewardView> rewardViews { get; set; }
    public IDynamicDataProvider<TimeSpan> endTimeLeftProvider { get; set; }
}

public sealed class ProgressState : BaseRunningState;

public sealed class LastChanceState : BaseRunningState;

public sealed class FinishedState : BaseRunningState;

public sealed class ProgressView
{
    public int totalPoints;
    public int points;
    public IReadOnlyList<int> uncollectedRewardsIndexes;

    /// <summary>The last stage, full, when all are reached.</summary>
    public StageProgressView nextStageProgress;

    /// <summary>The points that the event's poster showed last.</summary>
    public int currentPointsPositiveProgressOnPreview;

    /// <summary>The points that the event's screen showed last, from which it counts up.</summary>
    public int currentPointsPositiveProgressOnProgress;

    public bool hasCurrentPointsPositiveProgressOnPreview => currentPointsPositiveProgressOnPreview < points;
    public bool hasCurrentPointsPositiveProgressOnProgress => currentPointsPositiveProgressOnProgress < points;
}

public sealed record StageProgressView(int stageIndex, int currentTokens, int maxTokens);

public sealed class RewardView
{
    public enum State
    {
        NotReached = 1,
        ReadyToCollect,
        Collected,
    }

    public int stageIndex;
    public State state;

    /// <summary>By the points that the event's poster showed last.</summary>
    public State statePreview;

    /// <summary>By the points that the event's screen showed last.</summary>
    public State stateProgress;

    public int unlockPoints;
    public BaseGoodView goodView;
}
