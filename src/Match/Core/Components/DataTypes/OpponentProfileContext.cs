/*
 * Holds an opponent's nickname, avatar, cue, progress and optional helpers as one tree of plain
 * data. Most texts and pictures are named by key, so a reader has to resolve them before display.
 * The avatar's kind is told by its runtime type.
 */
using Common.DataTypes;

namespace Common.Core.Components.DataTypes;

/// <summary>The opponent's profile by keys, before pictures and texts are looked up.</summary>
public class OpponentProfileContext
{
    public NicknameInfo nickname = null!;
    public BaseAvatarInfo avatar = null!;
    /// <summary>
    /// Nullable, as is assistant, so check for null before reading the details.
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
    /// Has no members, so readers must test for the empty, key or URL subtype.
    /// </summary>
    public abstract class BaseAvatarInfo;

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
            public string[] effectKeys = [];
        }
    }

    public class AssistantInfo
    {
        public string key = null!;
        public int energyValue;
        public int maxEnergyValue;
        /// <summary>
        /// Stored as its own flag, not derived from the two energy values.
        /// </summary>
        public bool isEnoughCharge;
        public int level;
        public string abilityKey = null!;
    }
}
