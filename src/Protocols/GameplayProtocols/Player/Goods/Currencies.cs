/*
 * Describes countable rewards, each as what is promised and, for many, what was applied. The
 * promised form states an amount or a range, while most applied forms store the values before and
 * after, so a reader can show the change without knowing the balance. Modifiers on an applied good
 * list what influenced the grant.
 */
using Common.DataTypes;

namespace Common.GameplayProtocols.Player.Goods;

public sealed class AccountProgressAppliedGood : IAppliedGood
{
    public int oldLevelIndex;
    public int levelIndex;
    public long oldExperience;
    public long experience;

    /// <summary>By the index of the level reached.</summary>
    public required Dictionary<int, HardCurrencyAppliedGood> levelUpRewards;

    public required BaseAccountProgressModifier[] modifiers;

    /// <summary>
    /// Computed on each read: from 100 to 250 experience it gives 150.
    /// </summary>
    public long totalExperienceDiff => experience - oldExperience;
    /// <summary>
    /// False when the level stays the same, as the comparison is strict.
    /// </summary>
    public bool levelUpped => oldLevelIndex < levelIndex;
    /// <summary>
    /// Level 3 to level 5 gives 2, and an unchanged level gives 0.
    /// </summary>
    public int levelUpCount => levelIndex - oldLevelIndex;
}

public sealed class AccountProgressClientGood : IClientGood
{
    public long experienceToAdd;
}

public sealed class AssistantsEnergyTokensAppliedGood : IAppliedGood
{
    public int previousCount;
    public int newCount;
}

public sealed class AssistantsEnergyTokensClientGood : IClientGood
{
    public int count;
}

public sealed class BullsEyeFreeTokensAppliedGood : IAppliedGood
{
    public int previousAmount;
    public int newAmount;
}

public sealed class BullsEyeFreeTokensClientGood : IClientGood
{
    public int count;
}

public sealed class BullsEyePaidTokensAppliedGood : IAppliedGood
{
    public int previousAmount;
    public int newAmount;
}

public sealed class BullsEyePaidTokensClientGood : IClientGood
{
    public int count;
}

public sealed class HardCurrencyAppliedGood : IAppliedGood
{
    public long previousAmount;
    public long newAmount;
    public required BaseCurrencyModifier[] modifiers;
}

public sealed class HardCurrencyClientGood : IClientGood
{
    public long amount;
}

/// <summary>
/// Also the form a fixed amount takes, with equal bounds, when it merges with a range.
/// </summary>
public sealed class RandomHardCurrencyClientGood : IClientGood
{
    public long minAmount;
    public long maxAmount;
}

public sealed class RandomSoftCurrencyClientGood : IClientGood
{
    public long minAmount;
    public long maxAmount;
}

public sealed class SeasonTokenAppliedGood : IAppliedGood
{
    public int count;
}

public sealed class SeasonTokenClientGood : IClientGood
{
    /// <summary>
    /// A long here but an int in the applied good, so copying it over needs a cast.
    /// </summary>
    public long count;
}

public sealed class SoftCurrencyAppliedGood : IAppliedGood
{
    public long previousAmount;
    public long newAmount;
    public required BaseCurrencyModifier[] modifiers;
}

public sealed class SoftCurrencyClientGood : IClientGood
{
    public long amount;
}

public sealed class VipBrawlCrownAppliedGood : IAppliedGood
{
    public required string crownKey;
}

public sealed class WheelTicketsAppliedGood : IAppliedGood
{
    public WheelType type;
    public int previousCount;
    public int newCount;
}

public sealed class WheelTicketsClientGood : IClientGood
{
    /// <summary>
    /// Tickets merge only when this matches, so different wheels keep separate entries.
    /// </summary>
    public WheelType type;
    public int count;
}
