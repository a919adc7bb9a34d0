/*
 * Describes the opponent as plain data, from the nickname and avatar to the cue, the reactions and
 * the booster. The avatar and the booster effects are small class hierarchies in which the
 * concrete type carries the meaning, so a reader has to switch on the type. The booster, the
 * assistant and the crown key are nullable and must be checked before use.
 */
using Common.DataTypes;

namespace Common.Matchmaking.Protocols.OpponentProfile;

public sealed class ServerContext
{
    public required NicknameInfo nickname;
    public required BaseAvatarInfo avatar;
    public CoreParametersBoosterInfo? coreParametersBooster;
    public AssistantInfo? assistant;
    public int clubPoints;
    public int accountProgressLevelIndex;
    public int leagueIndex;
    public string? vipBrawlCrownKey;
    public int cuesCollectionRank;
    public required CueInfo cue;
    public required ReactionsInfo reactions;

    public sealed class NicknameInfo
    {
        public required string value;
        public bool isPremium;
    }

    public sealed class AssistantInfo
    {
        public required string key;
        public int energyValue;
        public int maxEnergyValue;
        public int additionalEnergyCount;
        public bool isEnoughCharge;
        public int level;
        public required string abilityKey;
    }

    /// <summary>
    /// The avatar field is required and not nullable, so an opponent without a picture is sent as
    /// EmptyAvatarInfo and not as null.
    /// </summary>
    public abstract class BaseAvatarInfo;

    public sealed class EmptyAvatarInfo : BaseAvatarInfo;

    public sealed class MetaAvatarInfo : BaseAvatarInfo
    {
        public required string avatarKey;
    }

    public sealed class UrlAvatarInfo : BaseAvatarInfo
    {
        public required string url;
    }

    public sealed class CueInfo
    {
        public required string key;
        public int levelIndex;
    }

    public sealed class ReactionsInfo
    {
        public required string[] emojiKeys;
        public required string[] phraseKeys;
    }

    public sealed class CoreParametersBoosterInfo
    {
        public required string key;
        public BoosterRarity rarity;
        public required Buff[] buffs;

        public sealed class Buff
        {
            public required string key;
            public int levelIndex;
            /// <summary>
            /// Typed by the base class, so one buff can mix effects of different kinds.
            /// </summary>
            public required BaseEffect[] effects;

            public abstract class BaseEffect
            {
                public required string key;
                public bool isActive;
            }

            /// <summary>
            /// Adds the number that its subclasses share. They declare no fields of their own, so
            /// only the type tells which core parameter the value belongs to.
            /// </summary>
            public abstract class BaseCoreParameterEffect : BaseEffect
            {
                public uint value;
            }

            public sealed class FirstStrikeForceEffect : BaseCoreParameterEffect;

            public sealed class SpinEffect : BaseCoreParameterEffect;

            public sealed class BounceEffect : BaseCoreParameterEffect;

            public sealed class AccuracyEffect : BaseCoreParameterEffect;

            public sealed class AccuracyPredictEffect : BaseCoreParameterEffect;

            public sealed class BouncePredictEffect : BaseCoreParameterEffect;

            public sealed class FirstStrikeProbabilityEffect : BaseCoreParameterEffect;
        }
    }
}
