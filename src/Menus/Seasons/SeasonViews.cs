using Client.Ui.Views.Goods;
using Orvex;
using QuarnMobile.MathHelpers;

namespace Client.Ui.Views.Seasons;

public class DailyMissionPoolView
{
    public MissionView[] missionViews;
    public MissionDummyView[] missionDummyViews;
    public IDynamicDataProvider<TimeSpan>? timeProvider;
    public int missionsCount;
    public int maxMissionsCount;
}

/// <summary>The place of a mission that is still to come.</summary>
public class MissionDummyView
{
    public bool lockedByPass;

    /// <summary>While the pass that it lacks is on sale.</summary>
    public bool offersPass;

    public bool isPass;
    public int tokens;
}

public class MissionView
{
    public string missionKey;
    public IGoal goal;
    public bool lockedByPass;

    /// <summary>While the pass that it lacks is on sale.</summary>
    public bool offersPass;

    public bool isPass;
    public int tokens;
    public string localizedDescription;
    public Sprite icon;
    public bool swapAvailable;

    /// <summary>Null when the mission may be done in any club.</summary>
    public int? clubNumber;
}

public class NavigationToolTipsView
{
    public NextPremiumToolTip? nextPremiumToolTip;
    public FirstUnclaimedToolTip? firstUnclaimedToolTip;
    public LastUnlockedToolTip lastUnlockedToolTip;

    public abstract class BaseToolTip
    {
        public int targetStageIndex;
    }

    public abstract class TitledToolTip : BaseToolTip
    {
        public string title;
    }

    public class NextPremiumToolTip : BaseToolTip;

    public class FirstUnclaimedToolTip : TitledToolTip;

    public class LastUnlockedToolTip : TitledToolTip;
}

public class SeasonAssistantView
{
    public bool hasAssistant;
    public IDynamicDataProvider<TimeSpan> timeLeftProvider;
    public Multiplier matchTokensMultiplier;
    public Sprite icon;
}

/// <summary>What follows on the last reward of the road.</summary>
public class SeasonBonusRewardView
{
    public bool collectable;
    public bool isLockedByPass;
    public BaseGoodView[] goodViews;
    public bool isAvailable;
}

public class SeasonMatchTokensView
{
    public int availableCount;
    public int maxCount;
    public int refillStepPoints;

    /// <summary>Null while nothing refills.</summary>
    public DateTime? finishRefillStepUtc;
}

public class SeasonMissionPoolView
{
    public MissionView[] missionViews;
    public MissionDummyView[] missionDummyViews;
    public IDynamicDataProvider<TimeSpan>? timeProvider;
}

public class SeasonRewardView
{
    public BaseGoodView goodView;
    public bool isCue;
    public bool isPremium;
    public bool isPass;
    public bool isLockedByPass;
    public bool isReached;
    public bool isCollected;

    public bool isCollectionAvailable => isReached && !isCollected && !isLockedByPass;
}

public class SeasonRewardsSlotView
{
    public bool isAvailable;
    public SeasonRewardView basicReward;
    public SeasonRewardView passReward;
}

public class SeasonStageProgress
{
    public int stageIndex;
    public int currentTokens;
    public int maxTokens;
}

public class SeasonTokensForWinningView
{
    public bool isActive;
    public int tokensForWinning;
}

public enum SectionMode
{
    RewardsLine,
    Missions,
}
