/*
 * Describes rewards that are items, boxes or unlocks, as client goods before the grant and applied
 * goods after it. Most are named by a string key, and counted ones report the number before and
 * after. Loot boxes nest other goods, so code that walks through a reward has to descend into
 * them. Avatars and cues can also carry a compensation from their base class.
 */
using Common.DataTypes;

namespace Common.GameplayProtocols.Player.Goods;

public sealed class AssistantAdditionalEnergyAppliedGood : IAppliedGood
{
    public int energyCount;
}

public sealed class AssistantAdditionalEnergyClientGood : IClientGood
{
    public int energyCount;
}

public sealed class AssistantAppliedGood : IAppliedGood
{
    public required string assistantKey;
}

public sealed class AssistantClientGood : IClientGood
{
    public required string assistantKey;
}

public sealed class AvatarAppliedGood : CompensationableAppliedGood
{
    public required string avatarKey;
    public bool isNew;
}

public sealed class AvatarClientGood : IClientGood
{
    public required string avatarKey;
}

public sealed class CoreParametersBoosterAppliedGood : IAppliedGood
{
    public required string boosterKey;
    public int previousCount;
    public int newCount;
}

public sealed class CoreParametersBoosterClientGood : IClientGood
{
    public required string boosterKey;
    public int count;
}

public sealed class CueAppliedGood : CompensationableAppliedGood
{
    public required string cueKey;
    public int previousCount;
    public int newCount;
    /// <summary>
    /// Stored apart from the counts, so set it along with them.
    /// </summary>
    public bool isNew;
    public required BaseCueModifier[] modifiers;
}

public sealed class CueClientGood : IClientGood
{
    public required string cueKey;
    public int count;
}

public sealed class CuesCollectionRankAppliedGood : IAppliedGood
{
    public int rankIndex;
}

public sealed class CuesCollectionRankClientGood : IClientGood
{
    public int rankIndex;
}

public sealed class LootBoxAppliedGood : IAppliedGood
{
    public required string lootBoxKey;
    /// <summary>
    /// The elements can be goods of different types, so handle each by its own type.
    /// </summary>
    public required IAppliedGood[] content;
}

public sealed class LootBoxClientGood : IClientGood
{
    public required string lootBoxKey;
    /// <summary>
    /// Part of the box's identity when merging: the same key with another club index stays a
    /// separate good.
    /// </summary>
    public int clubIndex;
    public required Slot[] slots;

    public sealed class Slot
    {
        public bool isGuaranteed;
        public required PossibleReward[] possibleRewards;
    }

    public sealed class PossibleReward
    {
        /// <summary>
        /// Can be any client good, so a reader should not expect only plain currencies here.
        /// </summary>
        public required IClientGood reward;
    }
}

public sealed class LootBoxPackAppliedGood : IAppliedGood
{
    /// <summary>
    /// Lists every box on its own, since each has its own content.
    /// </summary>
    public required LootBoxAppliedGood[] lootBoxAppliedGoods;
}

public sealed class LootBoxPackClientGood : IClientGood
{
    /// <summary>
    /// One description stands for all boxes of the pack, which is why only alike boxes can be
    /// joined.
    /// </summary>
    public required LootBoxClientGood lootBox;
    public int count;
}

/// <summary>
/// Has no data; its type alone says what was granted.
/// </summary>
public sealed class PremiumNicknameAppliedGood : IAppliedGood;

public sealed class PremiumNicknameClientGood : IClientGood;

public sealed class RandomCoreParametersBoosterClientGood : IClientGood
{
    public required string boosterPresetKey;
    public int count;
}

public sealed class RandomCuesClientGood : IClientGood
{
    /// <summary>
    /// Only the rarity is promised, as there is no cue key in this good.
    /// </summary>
    public CueRarity rarity;
    public int count;
}

public sealed class SpinWheelSeasonBonusActivationAppliedGood : IAppliedGood;

public sealed class SpinWheelSeasonBonusActivationClientGood : IClientGood;
