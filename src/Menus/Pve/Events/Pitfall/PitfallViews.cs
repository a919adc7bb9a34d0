using Client.Ui.Views.Goods;
using Common.Ui.Views;

namespace Client.Ui.Views.Pve.Events.Pitfall;

public interface IState;

public abstract class BaseRewardInfoState : IState
{
    public RewardView rewardView { get; set; }
}

public abstract class BaseRunningState : BaseRewardInfoState
{
    public IDynamicDataProvider<TimeSpan> endTimeLeftProvider { get; set; }
    public ProgressView progressView { get; set; }
    public CompetitorsView competitors;
}

public interface IResultState : IState
{
    bool won { get; set; }
}

/// <summary>The bots that the player has to outlast.</summary>
public class CompetitorsView
{
    public int initialTotalBotsQuantity;
    public int totalBotsQuantity;
    public List<MemberView> fallingMembers;
    public List<MemberView> jumpingMembers;
}

public class FinishedState : BaseRunningState, IResultState
{
    public bool won { get; set; }
}

public class InactiveState : IState;

public class LastChanceState : BaseRunningState, IResultState
{
    public bool won { get; set; }
}

public class MemberView
{
    public ProfileAvatarView avatar;
    public bool isPlayer;
}

public class ProgressState : BaseRunningState;

public class ProgressView
{
    public int maxPoints;
    public int points;
}

public class ReadyToStartState : BaseRewardInfoState
{
    public IDynamicDataProvider<TimeSpan> slotEndTimeLeftProvider;
    public int maxPoints;
}

public class RewardView
{
    public State state;
    public HardCurrencyGoodView good;

    public enum State
    {
        NotReached = 1,
        ReadyToCollect,
    }
}
