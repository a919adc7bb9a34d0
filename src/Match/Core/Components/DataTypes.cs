/*
 * Plain data holders that feed the match components. Whoever creates one must fill the fields
 * marked null!, since these start out null despite their type. Components such as Cue and
 * CueCharge keep a reference and read through it, so a later write to a context is seen at once;
 * none of these classes announces a change itself. CueCharge and CoreParametersBooster also write
 * back, to the charge and to the effects' flags. OpponentProfileContext describes much the same
 * data by keys.
 */
using Common.DataTypes;
using Common.Ui.Views;
using Orvex;
using static Common.Logic.Player.HardToSoftExchangeRate.Helpers;

namespace Common.Core.Components.DataTypes;

public class AccountProgressContext
{
    public int levelIndex;
}

public class AssistantContext
{
    /// <summary>
    /// Null when there is no assistant, so check before reading.
    /// </summary>
    public Assistant? assistant;

    public class Assistant
    {
        public int energyValue;
        public int maxEnergyValue;
        public int additionalEnergyCount;
        /// <summary>
        /// Stored as given, not worked out from the energy values here.
        /// </summary>
        public bool isEnoughCharge;
        public int level;
        public string localizedName = null!;
        public Sprite assistantBigIcon = null!;
        public Sprite abilityIcon = null!;
    }
}

public class AvatarContext
{
    public ProfileAvatarView avatarView = null!;
}

public class ClubsContext
{
    public int clubPoints;
}

public class CoreParametersBoosterContext
{
    /// <summary>
    /// Null means no booster; CoreParametersBooster.Component derives hasBooster from this.
    /// </summary>
    public CoreParametersBooster? coreParametersBooster;

    public class CoreParametersBooster
    {
        public Sprite boosterIcon = null!;
        public Gradient backgroundGradient = null!;
        public string titleText = null!;
        public Buff[] buffs = [];

        public class Buff
        {
            public Sprite buffIcon = null!;
            public Gradient backgroundGradient = null!;
            public int level;
            public string buffName = null!;
            public Color buffNameColor;
            public BaseEffect[] effects = [];

            /// <summary>An effect's class says what it acts on.</summary>
            public abstract class BaseEffect
            {
                /// <summary>
                /// SetEffectActive finds an effect by this key and takes the first match, so keys
                /// should differ across the booster's buffs.
                /// </summary>
                public string effectKey = null!;
                public BoosterEffectImpactType effectImpactType;
                /// <summary>
                /// Switched during the match by SetEffectActive; unlike the value, it is not fixed
                /// setup data.
                /// </summary>
                public bool isActive;

                /// <summary>0.15 for 15 %.</summary>
                public float value;
            }

            /// <summary>
            /// These classes add no members: the class itself is the key that TryGetEffectView
            /// compares exactly and that onEffectActiveChanged reports.
            /// </summary>
            public sealed class FirstStrikeForceBuffEffect : BaseEffect;
            public sealed class SpinBuffEffect : BaseEffect;
            public sealed class BounceBuffEffect : BaseEffect;
            public sealed class AccuracyBuffEffect : BaseEffect;
            public sealed class AccuracyPredictBuffEffect : BaseEffect;
            public sealed class BouncePredictBuffEffect : BaseEffect;
            public sealed class FirstStrikeProbabilityBuffEffect : BaseEffect;
        }
    }
}

public class CueChargeContext
{
    /// <summary>
    /// Goes down by one per consumed charge and back to maxValue on a recharge.
    /// </summary>
    public int currentValue;
    public int maxValue;

    /// <summary>Of one full recharge.</summary>
    public long softCurrencyPriceAmount;
    /// <summary>
    /// Only the setting; writing it here directly skips onAutoChargeUpChanged, so go through the
    /// cue charge controller.
    /// </summary>
    public bool autoChargeEnabled;
}

public class CueCollectionRankContext
{
    public int index;
}

public class CueContext
{
    public string key = null!;
    public int levelIndex;
    public bool hasPremiumTitle;
    public Gradient bodyBackgroundGradient = null!;
    public Gradient levelBackgroundGradient = null!;
}

public class CurrencyExchangeContext
{
    /// <summary>
    /// Price table of the type that CurrencyExchange.Component takes; empty until filled.
    /// </summary>
    public SoftPrice[] softPrices = [];
}

public class LeagueContext
{
    public int index;

    /// <summary>None for the usual one.</summary>
    public SceneObject? accountLevelBackgroundPrefab;
}

public class NicknameContext
{
    public string value = null!;
    public bool isPremium;
}

/// <summary>The opponent's profile by keys, before pictures and texts are looked up.</summary>
public class OpponentProfileContext
{
    public NicknameInfo nickname = null!;
    public BaseAvatarInfo avatar = null!;
    /// <summary>
    /// Null when the opponent has no booster; the same goes for the assistant below.
    /// </summary>
    public CoreParametersBoosterInfo? coreParametersBooster;
    public AssistantInfo? assistant;
    public int clubPoints;
    public int accountProgressLevelIndex;
    public int leagueIndex;
    public int cuesCollectionRank;
    public string cueKey = null!;

    public class NicknameInfo
    {
        public string value = null!;
        public bool isPremium;
    }

    /// <summary>
    /// Avatar in one of three forms: none, a key, or a URL. Consumers tell them apart by class, so
    /// a new form needs handling wherever that is done.
    /// </summary>
    public abstract class BaseAvatarInfo;

    /// <summary>
    /// Stands for having no avatar, which keeps the avatar field itself from being null.
    /// </summary>
    public sealed class EmptyAvatarInfo : BaseAvatarInfo;

    public sealed class MetaAvatarInfo : BaseAvatarInfo
    {
        public string avatarKey = null!;
    }

    public sealed class UrlAvatarInfo : BaseAvatarInfo
    {
        public string url = null!;
    }

    public class CoreParametersBoosterInfo
    {
        public string key = null!;
        public BoosterRarity rarity;
        public Buff[] buffs = [];

        public class Buff
        {
            public string key = null!;
            public int levelIndex;
            /// <summary>
            /// Effects are named by key only; their class, value and impact type are absent and
            /// must come from a lookup.
            /// </summary>
            public string[] effectKeys = [];
        }
    }

    /// <summary>
    /// Compared with AssistantContext.Assistant it holds keys instead of a name and icons, and has
    /// no additional energy count.
    /// </summary>
    public class AssistantInfo
    {
        public string key = null!;
        public int energyValue;
        public int maxEnergyValue;
        public bool isEnoughCharge;
        public int level;
        public string abilityKey = null!;
    }
}

/// <summary>
/// Emojis and phrases a participant can send, each a key paired with what to display; both lists
/// start empty.
/// </summary>
public class ReactionsContext
{
    public EmojiContext[] emojiContexts = [];
    public PhraseContext[] phraseContexts = [];

    public class EmojiContext
    {
        public string emojiKey = null!;
        public Sprite emojiIcon = null!;
    }

    public class PhraseContext
    {
        public string phraseKey = null!;
        public string phraseLocalized = null!;
    }
}
