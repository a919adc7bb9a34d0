using Client.Ui.Views.Goods;

namespace Client.Ui.Views.WinStreak;

public abstract class BaseRewardView
{
    public State state;
    public int streakIndexToUnlock;
    public string rewardKey;

    public enum State
    {
        Locked,
        ReadyToCollect,
        Collected,
    }
}

public class BasicRewardView : BaseRewardView
{
    public BaseGoodView goodView;
}

public class MultiRewardView : BaseRewardView
{
    public BaseGoodView[] goodViews;
}

public class WinStreakView
{
    public BaseRewardView[] rewardViews;
    public DateTime finishUtc;
}
