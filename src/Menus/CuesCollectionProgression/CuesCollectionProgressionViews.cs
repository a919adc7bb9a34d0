using Client.Ui.Views.Goods;
using Common.Ui.Views;

namespace Client.Ui.Views.Rewards.CuesCollectionProgression;

public class CuesCollectionProgressionView
{
    public RankPanelView rankPanel;
    public StagesPanelView stagesPanel;
}

public class RankBonusesView
{
    public float force;
    public float accuracy;
    public float bounce;
    public float spin;
}

public class RankPanelView
{
    public ProfileAvatarView avatar;
    public int level;
    public RankBonusesView bonuses;
}

public class StageView
{
    public BaseGoodView rewardView;
    public RewardState rewardState;
    public int stageIndex;
    public int stageLevelNumber;
    public int pointsToUnlock;

    public enum RewardState
    {
        Locked,
        ReadyToCollect,
        Collected,
    }
}

public class StagesListView
{
    public StageView[] stages;
    public StagesNavigationView navigation;
}

public class StagesNavigationView
{
    public BaseToolTip[] sortedToolTips;

    public abstract class BaseToolTip
    {
        public int targetStageIndex;
    }

    public abstract class BaseTitledToolTip : BaseToolTip
    {
        public string titleText;
    }

    public class FirstUnclaimedToolTip : BaseTitledToolTip;

    public class LastUnlockedToolTip : BaseTitledToolTip;

    public class FirstLockedRankToolTip : BaseToolTip;
}

public class StagesPanelView
{
    public StagesListView stagesList;
    public int currentPoints;
}
