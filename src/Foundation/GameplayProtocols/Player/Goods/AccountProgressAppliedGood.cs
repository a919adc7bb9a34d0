/*
 * Reports granted experience as level and experience before and after, so the gain is their
 * difference, along with the hard currency for levels reached.
 */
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
}
