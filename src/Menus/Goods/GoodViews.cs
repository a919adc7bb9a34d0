/*
 * Describes goods as plain data, with one class for each kind under a common base that has no
 * members. The code that shows a good matches on its runtime type and reads the public fields,
 * which are filled from outside and not checked here. A count or amount says how much of the good
 * is meant, while icons and texts arrive ready to display.
 */
using Client.Ui.Views.Equipment;
using Client.Ui.Views.Equipment.CoreParametersBoosters;
using Client.Ui.Views.Rewards.CuesCollectionProgression;
using Common.AvatarProvider;
using Common.DataTypes;
using Orvex;

namespace Client.Ui.Views.Goods;

/// <summary>A good that the player can get: as a reward, for a price or in a preview.</summary>
public class BaseGoodView;

public class AccountProgressGoodView : BaseGoodView
{
    public long experienceToAdd;
}

public class AssistantAdditionalEnergyGoodView : BaseGoodView
{
    public int energyCount;
}

public class AssistantGoodView : BaseGoodView
{
    public string key;
    public Sprite icon;
    public string name;
}

public class AssistantsEnergyTokensGoodView : BaseGoodView
{
    public int count;
}

public class AvatarGoodView : BaseGoodView
{
    public IAvatarProvider avatarProvider;
}

public class CoreParametersBoosterGoodView : BaseGoodView
{
    public string boosterKey;
    public string boosterName;
    public Sprite boosterIcon;
    public Sprite rouletteBoosterIcon;
    public Gradient cardBackgroundGradient;
    public int count;
    public BoosterDetailsView details;
}

public class CueGoodView : BaseGoodView
{
    public string name;
    public int count;
    public Cue cue;
    public RankBonusesView rankBonusesView;
}

public class CuesCollectionRankGoodView : BaseGoodView
{
    public Sprite avatarFrameIcon;
    public string avatarFrameNameLocalizedText;
    public Bonuses bonuses;

    /// <summary>
    /// Holds one value per parameter. The highlight flag is stored with each value because the last
    /// rank's numbers are not kept here to compare against.
    /// </summary>
    public class Bonuses
    {
        public Parameter power;
        public Parameter accuracy;
        public Parameter bounce;
        public Parameter spin;

        public class Parameter
        {
            public float value;

            /// <summary>Whether the new rank gives more of it than the last one.</summary>
            public bool highlighted;
        }
    }
}

public class EventsTokenGoodView : BaseGoodView
{
    public string tokenTitle;
    public string tooltipTitle;
    public string tooltipDescription;
    public long count;
    public Sprite goodIconSprite;
}

public class HardCurrencyGoodView : BaseGoodView
{
    public long delta;
}

public class LootBoxGoodView : BaseGoodView
{
    public string lootBoxKey;
    public string name;
    public Sprite icon;
    public int clubIndex;
    /// <summary>
    /// LootBoxInfoWidget reads the length without a null check, so a box with nothing certain
    /// inside needs an empty array; that hides the section's title.
    /// </summary>
    public RewardViewsLine[] guaranteedRewardViewsLine;
    public RewardViewsLine[] possibleRewardViewsLine;

    /// <summary>
    /// LootBoxInfoWidget joins the lines end to end in array order, so a line with one single
    /// reward and a line with three come out as four tiles in one grid.
    /// </summary>
    public class RewardViewsLine
    {
        public BaseLootBoxRewardView[] rewardViews;
    }
}

/// <summary>
/// Pairs one box view with a count, so a pack describes several boxes of the same kind and cannot
/// mix kinds.
/// </summary>
public class LootBoxPackGoodView : BaseGoodView
{
    public int count;
    public LootBoxGoodView lootBoxGoodView;
}

/// <summary>
/// Has no fields: the type alone says what the player gets.
/// </summary>
public class PremiumNicknameGoodView : BaseGoodView;

public class RandomCoreParametersBoosterGoodView : BaseGoodView
{
    public string boosterPresetKey;
    public Sprite smallBoosterIcon;
    public Sprite bigBoosterIcon;
    public Sprite rouletteBoosterIcon;
    public int count;
}

/// <summary>
/// Knows only the rarity and the number; unlike CueGoodView it has no cue to show, as none is
/// chosen yet.
/// </summary>
public class RandomCueGoodView : BaseGoodView
{
    public CueRarity rarity;
    public int count;
}

public class RandomSoftCurrencyGoodView : BaseGoodView
{
    /// <summary>
    /// Lower end of the range the amount falls in; nothing here enforces that it is at most
    /// maxAmount.
    /// </summary>
    public long minAmount;
    public long maxAmount;
}

public class SeasonTokenGoodView : BaseGoodView
{
    public long count;
}

public class SoftCurrencyGoodView : BaseGoodView
{
    public long delta;
}

public class SpinWheelSeasonBonusActivationGoodView : BaseGoodView
{
    public int bonusSpins;
}
