using Client.Ui.Views.Goods;
using Common.DataTypes;

namespace Client.Ui.Views.DailyCheckIn;

public class BaseRewardView
{
    public int rewardIndex;
    public RewardState rewardState;
}

public class CountdownTimerView
{
    public IDynamicDataProvider<TimeSpan>? timeLeftProvider;
}

public class DailyCheckInView
{
    public int rewardLineIndex;
    public BaseRewardView[] minorRewards;
    public MajorRewardProgressView[] majorRewardProgressViews;
    public CountdownTimerView countdownTimerView;
}

public class GoodRewardView : BaseRewardView
{
    public string infoTitleKey;
    public string infoGoodsTitleKey;
    public string? infoGoodsRulesTitleKey;
    public BaseGoodView[] goodViews;
}

public class MajorRewardProgressView
{
    public BaseRewardView majorReward;
    public int rewardNumber;
    public int maxProgress;
    public int currentProgress;
}
