using Client.Ui.Views.Goods;
using Orvex;
using QuarnMobile.MathHelpers;

namespace Client.Ui.Views.Equipment;

public abstract class BaseAssistantStageView
{
    public State state;
    public int pointsToUnlock;

    public enum State
    {
        Locked,
        Unlocked,
        ReadyToCollect,
        Collected,
    }
}

public enum AssistantProgressState
{
    Default,
    MaxPointsReached,
}

public class AssistantView
{
    public BaseState baseState;

    public AvailableState availableState => (AvailableState)baseState;
    public UnavailableState unavailableState => (UnavailableState)baseState;

    public bool IsAvailable() => baseState is AvailableState;
    public bool IsUnavailable() => baseState is UnavailableState;

    public abstract class BaseState
    {
        public string assistantKey;
        public string assistantFullName;
        public string assistantShortName;
        public Sprite assistantIcon;
        public string abilityText;
        public Sprite abilityIcon;

        /// <summary>With the additional energy.</summary>
        public int maxEnergy;

        public int additionalEnergyCount;
        public int level;
        public BaseAssistantStageView[] rewardViews;
        public int points;
        public int currentRewardPointsToUnlock;
        public int nextRewardPointsToUnlock;
        public int rechargeTokenPrice;
    }

    public class UnavailableState : BaseState
    {
        public string lockedText;
    }

    public class AvailableState : BaseState
    {
        public bool IsDischarged;
        public bool isWatched;
        public bool hasRewards;
        public AssistantProgressState progressState;
        public int energyValue;
        public bool isSelected;

        /// <summary>Only for the assistant of the running season.</summary>
        public Multiplier? matchTokensMultiplier;
    }
}

public class AssistantsCollectionView
{
    public AssistantView[] assistants;
}

public class GoodAssistantStageView : BaseAssistantStageView
{
    public BaseGoodView goodView;
}
