using Client.Ui.Views.Goods;

namespace Client.Ui.Views.Pve.Events.Treasure;

public interface IState;

public abstract class BaseRunningState : IState
{
    public ProgressView progressView { get; set; }
    public IReadOnlyList<RewardView> rewardViews { get; set; }
    public IDynamicDataProvider<TimeSpan> endTimeLeftProvider { get; set; }
}

public interface IResultState : IState;

public class FinishedState : BaseRunningState, IResultState;

public class InactiveState : IState;

public class LastChanceState : BaseRunningState, IResultState;

public class ProgressState : BaseRunningState;

public class ProgressView
{
    public int totalPoints;
    public int points;
    public IReadOnlyList<int> uncollectedRewardsIndexes;
    public bool hasCurrentPointsPositiveProgressOnPreview;
    public bool hasCurrentPointsPositiveProgressOnProgress;

    /// <summary>The points that the preview showed last, from which it counts up.</summary>
    public int currentPointsPositiveProgressOnPreview;

    /// <summary>The points that the progress screen showed last, from which it counts up.</summary>
    public int currentPointsPositiveProgressOnProgress;

    public bool finished => points == totalPoints;
}

public class RewardView
{
    public int stageIndex;

    /// <summary>On the screen of the event; its preview and its progress screen may still show an older one.</summary>
    public State state;

    public State statePreview;
    public State stateProgress;
    public int unlockPoints;
    public BaseGoodView goodView;

    public enum State
    {
        NotReached = 1,
        ReadyToCollect,
        Collected,
    }
}

public class TreasureActiveView
{
    public BaseRunningState state;
}

public class TreasureView
{
    public IState state;
}
