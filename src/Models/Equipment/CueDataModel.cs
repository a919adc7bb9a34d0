/*
 * Answers questions about one cue by combining the player's collection, progression, charge and
 * deck models, and keeps no copy of their state. The upgrade checks build on each other: the
 * maximum level decides whether there is a next level, the points decide whether the cue is ready,
 * and the soft currency decides whether the upgrade can be paid for. Visibility in the collection
 * rests on ownership and on the drop condition, whose active sources come from
 * premiumDropCondition.
 */
using Client.Player;
using Common.DataTypes;

namespace Client.DataModels.Equipment.Cue;

/// <summary>Where a cue stands: its level, its next upgrade, its charge, and whether the collection shows it.</summary>
public sealed class DataModel(IPlayer player, PremiumDropConditionDataModel premiumDropCondition)
{
    public PremiumDropConditionDataModel premiumDropCondition { get; } = premiumDropCondition;

    private Player.CuesCollection.IModel collection => player.cuesCollectionModel;
    private Player.CuesProgression.IModel progression => player.cuesProgressionModel;
    private Player.CuesCharge.IModel charges => player.cueChargesModel;

    public CueLevelSpecification[] GetLevelSpecifications(string cueKey) => progression.GetLevelSpecifications(cueKey);

    public CueLevelSpecification GetLevelSpecification(string cueKey, int levelIndex) => progression.GetLevelSpecification(cueKey, levelIndex);

    /// <summary>
    /// A cue without a progression entry reads as index 0, just like one at its first level, so
    /// this can't tell the two apart.
    /// </summary>
    public int GetLevelIndex(string cueKey) => progression.cues.GetValueOrDefault(cueKey)?.levelIndex ?? 0;

    public int GetPoints(string cueKey) => progression.cues.GetValueOrDefault(cueKey)?.points ?? 0;

    public int GetMaxLevelIndex(string cueKey) => progression.GetMaxLevelIndex(cueKey);

    public bool IsMaxLevelReached(string cueKey) => GetLevelIndex(cueKey) >= GetMaxLevelIndex(cueKey);

    /// <summary>
    /// At the maximum there is no next level to ask for, hence 0. With a maximum index of 9, a cue
    /// at 3 asks for the points of index 4, and a cue at 9 gets 0.
    /// </summary>
    public int GetNextLevelPoints(string cueKey) => IsMaxLevelReached(cueKey) ? 0 : progression.GetPointsToUpgrade(cueKey, GetLevelIndex(cueKey) + 1);

    public long GetNextLevelUpgradeCost(string cueKey) =>
        IsMaxLevelReached(cueKey) ? 0 : progression.GetSoftCurrencyToUpgrade(cueKey, GetLevelIndex(cueKey) + 1);

    public bool IsCurrencyEnough(long price) => player.softCurrencyModel.amount >= price;

    /// <summary>
    /// The maximum must be ruled out here: GetNextLevelPoints gives 0 there, which any cue's points
    /// would meet. Currency is left to IsCueAvailableToUpgrade.
    /// </summary>
    public bool IsCueReadyToUpgrade(string cueKey) =>
        progression.cues.ContainsKey(cueKey) && !IsMaxLevelReached(cueKey) && GetPoints(cueKey) >= GetNextLevelPoints(cueKey);

    public bool IsCueAvailableToUpgrade(string cueKey) => IsCueReadyToUpgrade(cueKey) && IsCurrencyEnough(GetNextLevelUpgradeCost(cueKey));

    public bool IsDeckCueAvailableToUpgrade() => IsCueAvailableToUpgrade(player.deckModel.cueKey);

    public bool HasAvailableCuesToUpgrade() => progression.cues.Keys.Any(IsCueAvailableToUpgrade);

    /// <summary>
    /// Asks for the level after the current one without checking that it exists, so call it for a
    /// cue that can still go up.
    /// </summary>
    public int GetCueUpgradeCollectionPointsBonus(string cueKey) =>
        player.cuesCollectionProgressionModel.GetCueUpgradeCollectionPointsBonus(cueKey, GetLevelIndex(cueKey) + 1);

    public CueRarity GetCueRarity(string cueKey) => collection.GetCueRarity(cueKey);

    public IReadOnlyDictionary<string, CueRarity> GetAllRarities() => collection.allCues.Keys.ToDictionary(key => key, GetCueRarity);

    /// <summary>
    /// Goes by rarity alone: true for a Beginner cue, owned or not.
    /// </summary>
    public bool IsCueStarted(string cueKey) => GetCueRarity(cueKey) == CueRarity.Beginner;

    /// <summary>
    /// False also when no cue is owned, since All holds for an empty collection.
    /// </summary>
    public bool HasNonBeginnerCue() => !collection.ownedCueKeys.All(IsCueStarted);

    public bool IsCueOwned(string cueKey) => collection.ownedCueKeys.Contains(cueKey);

    public bool IsWatched(string cueKey) => !collection.unwatchedCueKeys.Contains(cueKey);

    public bool IsCueSelected(string cueKey) => player.deckModel.IsCueSelected(cueKey);

    public bool IsCueChargeConsumable(string cueKey) => charges.IsCueChargeConsumable(cueKey);

    public bool IsCueAutoChargeUp(string cueKey) => charges.IsAutoChargeUp(cueKey);

    /// <summary>
    /// A cue whose charge isn't consumed counts as full, and its charge values aren't read.
    /// </summary>
    public bool FullyCharged(string cueKey) => !IsCueChargeConsumable(cueKey) || charges.GetChargeValue(cueKey) == charges.GetChargeMaxValue(cueKey);

    public DropCondition GetCueDropCondition(string cueKey) => collection.GetCueDropCondition(cueKey);

    /// <summary>
    /// An active daily check-in doesn't promote a cue by itself; another active source is needed.
    /// </summary>
    public bool IsPromoted(string cueKey) => GetCueDropCondition(cueKey) is PremiumDropCondition premium &&
        premiumDropCondition.GetActiveSources(premium).Any(source => source is not PremiumDropCondition.DailyCheckInSource);

    /// <summary>
    /// Hides just one case: a premium cue that isn't owned and has no active source besides the
    /// daily check-in.
    /// </summary>
    public bool IsPresentedInEquipment(string cueKey) => IsCueOwned(cueKey) || GetCueDropCondition(cueKey) is not PremiumDropCondition || IsPromoted(cueKey);
}
