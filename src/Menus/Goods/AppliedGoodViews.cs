/*
 * Holds what a screen needs to show goods that were granted, one class for each kind, and what a
 * loot box may contain. The classes are plain data without checks, and the type tells a reader
 * which card or screen fits. Many carry the totals before and after the grant instead of the gain,
 * so a reader subtracts one from the other. Loot box contents have a base class of their own and
 * cannot be used as applied goods.
 */
using Client.Ui.Views.AccountProgress;
using Common.AvatarProvider;
using Common.DataTypes;
using Common.GameplayProtocols.Player.Goods;
using Orvex;

namespace Client.Ui.Views.Goods;

/// <summary>A good that the server granted, with what the player had before and has now.</summary>
public class BaseAppliedGoodView;

/// <summary>Something that a loot box may hold.</summary>
public abstract class BaseLootBoxRewardView;

/// <summary>
/// Both dictionaries use the level as key, so one level number finds the progress and the gems that
/// belong to it. Each reward is an applied good itself, with its own amounts before and after.
/// </summary>
public class AccountProgressAppliedGoodView : BaseAppliedGoodView
{
    public AccountProgressAppliedGood appliedGood;
    public AccountProgressView oldProgressView;

    /// <summary>By the level reached.</summary>
    public Dictionary<int, AccountProgressView> newProgressPerLevelViews;

    /// <summary>By the level reached.</summary>
    public Dictionary<int, HardCurrencyAppliedGoodView> levelUpRewards;
}

public class AssistantAdditionalEnergyAppliedGoodView : BaseAppliedGoodView
{
    /// <summary>
    /// A single count, with no total before or after it.
    /// </summary>
    public int energyCount;
}

public class AssistantAppliedGoodView : BaseAppliedGoodView
{
    public Sprite icon;
    public string name;
    public string abilityDescription;
    public Sprite abilityIcon;
}

public class AssistantsEnergyTokensAppliedGoodView : BaseAppliedGoodView
{
    public int previousCount;
    public int newCount;
}

public class AvatarAppliedGoodView : BaseAppliedGoodView
{
    public IAvatarProvider avatarProvider;
    public bool isNew;

    /// <summary>What the player got instead of an avatar already owned.</summary>
    public AppliedCompensation? compensation;
}

public class CoreParametersBoosterAppliedGoodView : BaseAppliedGoodView
{
    public string boosterName;
    public Sprite boosterIcon;
    public BoosterRarity boosterRarity;
    /// <summary>
    /// The card takes a single colour from the middle of it, not the whole gradient.
    /// </summary>
    public Gradient cardBackgroundGradient;
    /// <summary>
    /// Totals, of which the card shows the difference: 3 before and 5 after appear as 2.
    /// </summary>
    public int previousCount;
    public int newCount;
}

public class CueAppliedGoodView : BaseAppliedGoodView
{
    public string name;
    /// <summary>
    /// Gives the headline on the card a dark brass colour in place of ink.
    /// </summary>
    public bool hasPremiumTitle;
    public Sprite icon;
    public CueRarity rarity;
    /// <summary>
    /// Totals of cards, not the gain; the card widget subtracts this one from newCount.
    /// </summary>
    public int previousCount;
    public int newCount;
    public int nextLevelPoints;
    public int levelIndex;
    public bool isNew;
    public bool maxLevelReached;
    /// <summary>
    /// Order matters: the beforeModification of the first entry is the total before anything was
    /// added. Without entries, newCount is used in its place.
    /// </summary>
    public BaseCueModifier[] modifiers;
    public bool isStarter;

    /// <summary>What the player got instead of cards that the cue has no more use for.</summary>
    public AppliedCompensation? compensation;
}

public class EventsTokenAppliedGoodView : BaseAppliedGoodView
{
    public string tokenTitle;
    public string tokenDescription;
    public long previousAmount;
    public long newAmount;
    public Sprite goodIconSprite;
    public Sprite tokenIconSprite;
}

public class HardCurrencyAppliedGoodView : BaseAppliedGoodView
{
    public long previousAmount;
    public long newAmount;
    /// <summary>
    /// Kept beside the totals, so newAmount less previousAmount gives the whole gain without
    /// reading them.
    /// </summary>
    public BaseCurrencyModifier[] modifiers;
}

public class LootBoxAppliedGoodView : BaseAppliedGoodView
{
    public string name;
    public Sprite icon;
    public int clubIndex;
}

public class LootBoxPackAppliedGoodView : BaseAppliedGoodView
{
    public string name;
    public Sprite icon;
    public int count;
}

public class LootBoxRewardView : BaseLootBoxRewardView
{
    public Sprite sprite;
    public long minAmount;
    public long maxAmount;
    /// <summary>
    /// Null when there is no bonus.
    /// </summary>
    public Bonus? bonus;

    public class Bonus
    {
        public int value;
    }
}

/// <summary>Several contents shown as one.</summary>
public class PackedLootBoxRewardView : BaseLootBoxRewardView
{
    /// <summary>
    /// The elements are of the base type, so a pack may hold further packs, and code that walks
    /// through them has to allow for nesting.
    /// </summary>
    public BaseLootBoxRewardView[] views;
}

public class PremiumNicknameAppliedGoodView : BaseAppliedGoodView;

public class SeasonTokenAppliedGoodView : BaseAppliedGoodView
{
    /// <summary>
    /// A single amount, unlike the currencies, which carry totals before and after.
    /// </summary>
    public long amount;
}

public class SoftCurrencyAppliedGoodView : BaseAppliedGoodView
{
    public long previousAmount;
    public long newAmount;
    public BaseCurrencyModifier[] modifiers;
}

public class SpinWheelSeasonBonusActivationAppliedGoodView : BaseAppliedGoodView
{
    public int bonusSpins;
}

public class VipBrawlCrownAppliedGoodView : BaseAppliedGoodView
{
    /// <summary>
    /// A prefab, not a sprite: the crown's card instantiates it under a root of its own.
    /// </summary>
    public SceneObject iconPrefab;
    public string name;
}
