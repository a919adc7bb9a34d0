using Client.Ui.Views.Badges;
using Client.Ui.Views.Equipment.CoreParametersBoosters;
using Client.Ui.Views.ReactionsCollection;
using Client.Ui.Views.ReactionsSets;
using Client.Ui.Views.Rewards.CuesCollectionProgression;
using Common.DataTypes;
using Common.Ui.Views.Equipment;
using Orvex;

namespace Client.Ui.Views.Equipment;

public class Cue
{
    public string cueKey;
    public bool isOwned;
    public bool isStarter;
    public Sprite icon;
    public Sprite squareIcon;
    public int levelIndex;
    public int points;
    public int nextLevelPoints;
    public bool maxLevelReached;
    public long nextLevelUpgradeCost;
    public bool isWatched;
    public bool isSelected;
    public CueRarityView cueRarityView;
    public BaseCharge charge;
    public BaseDropConditionView dropConditionView;

    /// <summary>What to show for the parameters, level by level.</summary>
    public CueLevelSpecification[] cueLevelSpecificationViewValues;

    /// <summary>The value that fills the bar of a parameter.</summary>
    public float cueParametersViewMax;

    public SceneObject previewPrefab;
    public int cuesCollectionUpgradeBonus;

    public bool isReadyToUpgrade => !maxLevelReached && nextLevelPoints >= 1 && points >= nextLevelPoints;

    public bool hasPremiumTitle => dropConditionView is PremiumDropConditionView { hasPremiumTitle: true };
    public bool canBeCharged => isOwned && charge is ConsumableCharge consumable && consumable.currentValue != consumable.maxValue;
    public bool canChargeItself => isOwned && charge is ConsumableCharge && cueRarityView.rarity != CueRarity.Beginner;

    /// <summary>How long it is still on offer; nothing if it isn't, or is the player's already.</summary>
    public IDynamicDataProvider<TimeSpan>? promotion
        => !isOwned && dropConditionView is PremiumDropConditionView { isPromoted: true } premium ? premium.timeExpirationProvider : null;

    /// <summary>Where the player can get the cue.</summary>
    public abstract class BaseDropConditionView(Color textColor)
    {
        public Color textColor { get; } = textColor;
    }

    public class PremiumDropConditionView(Color textColor, IDynamicDataProvider<TimeSpan>? timeExpirationProvider, bool hasPremiumTitle)
        : BaseDropConditionView(textColor)
    {
        private readonly IDynamicDataProvider<TimeSpan>? _timeExpirationProvider = timeExpirationProvider;

        public bool hasPremiumTitle { get; } = hasPremiumTitle;
        public bool isPromoted => _timeExpirationProvider != null;

        /// <summary>Only there while the cue is promoted.</summary>
        public IDynamicDataProvider<TimeSpan> timeExpirationProvider => _timeExpirationProvider ?? throw new NullReferenceException("The cue is not promoted");
    }

    public class ClubDropConditionView(Color textColor, int clubIndex) : BaseDropConditionView(textColor)
    {
        public int clubIndex { get; } = clubIndex;
    }

    public class AssistantDropConditionView(Color textColor) : BaseDropConditionView(textColor);

    public abstract class BaseCharge;

    public class ConsumableCharge : BaseCharge
    {
        public ChargeState chargeState;
        public int currentValue;
        public int maxValue;
        public long chargeUpPrice;
        public bool isAutoChargeUp;

        public enum ChargeState
        {
            Locked,
            Partial,
            Full,
            Exhausted,
        }
    }

    public class UnlimitedCharge : BaseCharge;
}

public class CuesCollectionBadgesCounterView
{
    public BadgesCount allCuesBadgesCounter;
    public BadgesCount favoritesCuesBadgesCounter;
}

public class CuesCollectionView
{
    public Cue[] cues;
    public bool enablePromotions;
}

public class DeckView
{
    public BaseDeckAssistant assistant;
    public Cue cue;
    public RankBonusesView rankBonusesView;
    public BoosterView? boosterView;
    public bool assistantSlotUnlocked;
    public bool boosterSlotUnlocked;

    public abstract class BaseDeckAssistant;

    public class LockedDeckAssistant : BaseDeckAssistant;

    public class EmptyDeckAssistant : BaseDeckAssistant;

    public class SelectedDeckAssistant : BaseDeckAssistant
    {
        public AssistantView assistantView;
    }
}

public class EquipmentBadgesCounterView
{
    public BadgesCount cuesCollectionBadgesCount;
    public BadgesCount assistantsCollectionBadgesCount;
    public BadgesCount reactionsCollectionBadgesCount;
    public BadgesCount boostersCollectionBadgesCount;
    public BadgesCount cuesCollectionPowerBadgesCount;
}

public class EquipmentView
{
    public SectionMode sectionMode;
    public CuesCollectionView cuesCollectionView;
    public BoostersCollectionView boostersCollectionView;
    public AssistantsCollectionView assistantCollectionView;
    public ReactionsDeckView reactionsDeck;
    public ReactionsSetView[] reactionsSets;
    public DeckView deckView;
    public EquipmentBadgesCounterView equipmentBadgesCounterView;
    public CuesCollectionBadgesCounterView cuesCollectionBadgesCounterView;
}

public enum SectionMode
{
    CuesCollection,
    Assistants,
    Boosters,
    Reactions,
}
