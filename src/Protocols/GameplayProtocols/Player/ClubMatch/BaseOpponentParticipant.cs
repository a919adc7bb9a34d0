/*
 * Describes the opponent in a club match: name, standing, cue, assistant, avatar and reactions.
 * The base class holds what does not depend on the kind of opponent, and BotOpponentParticipant
 * adds the difficulty. Cue charge and avatar are abstract, and their derived class says which case
 * applies.
 */
using Common.DataTypes;

namespace Common.GameplayProtocols.Player.ClubMatch;

public class BaseOpponentParticipant
{
    public required Nickname nickname;
    public int rating;
    public int actualClubIndex;
    public required Cue cue;
    public Assistant? assistant;
    public required BaseAvatar avatar;
    public required Reactions reactions;
    /// <summary>
    /// Null stands for no booster; vipBrawlCrownKey is optional in the same way.
    /// </summary>
    public string? coreParametersBoosterKey;
    public int accountProgressLevelIndex;
    public int leagueIndex;
    public int cuesCollectionRank;
    public string? vipBrawlCrownKey;

    public sealed class Nickname
    {
        public required string value;
        public bool isPremium;
    }

    public sealed class Cue
    {
        public required string cueKey;
        public int levelIndex;
        public required BaseCharge charge;
        public required CueLevelSpecification levelSpecification;
        public required CueLevelSpecification beginnersLevelSpecification;
    }

    /// <summary>
    /// Consumable charges bring a count, a price and the auto charge-up flag; unlimited ones bring
    /// nothing, so the type has to be tested first.
    /// </summary>
    public abstract class BaseCharge;

    public sealed class ConsumableCharge : BaseCharge
    {
        public int currentChargesCount;
        public long chargeUpSoftCurrencyPrice;
        public bool isAutoChargeUp;
    }

    public sealed class UnlimitedCharge : BaseCharge;

    public sealed class Assistant
    {
        public required string key;
        public int energyValue;
        public int maxEnergyValue;
        public int additionalEnergyCount;
        public bool isEnoughCharge;
        public int level;
    }

    /// <summary>
    /// EmptyAvatar stands for having no picture, so the required avatar field need not be null for
    /// that.
    /// </summary>
    public abstract class BaseAvatar;

    public sealed class EmptyAvatar : BaseAvatar;

    public sealed class MetaAvatar : BaseAvatar
    {
        public required string avatarKey;
    }

    public sealed class UrlAvatar : BaseAvatar
    {
        public required string url;
    }

    public sealed class Reactions
    {
        public required string[] emojiKeys;
        public required string[] phraseKeys;
    }
}

public sealed class BotOpponentParticipant : BaseOpponentParticipant
{
    public float difficulty;
}
