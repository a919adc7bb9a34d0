/*
 * Describes as plain data the goods that content can grant, from currencies and loot boxes to
 * cues, reactions, tickets and free periods. Each record implements IGoodConfig, which has no
 * members, so one field such as a reward's good can hold any of them and a reader has to match on
 * the concrete type. The records only keep the values they are given: random goods are not drawn
 * here, and keys are not looked up. Being records, two goods of the same type with equal values
 * are equal.
 */
using Common.DataTypes;

namespace Common.GameplayConfigs.Player.Goods;

/// <summary>A good as the content names it. The server describes it as a client good and grants it as an applied good.</summary>
public interface IGoodConfig;

public sealed record SoftCurrencyGoodConfig(long amount) : IGoodConfig;
/// <summary>
/// Keeps only the bounds; the amount has to be drawn by the code that resolves the good.
/// </summary>
public sealed record RandomSoftCurrencyGoodConfig(long minAmount, long maxAmount) : IGoodConfig;

/// <summary>Mostly near the middle; promised as anything between the visual bounds.</summary>
public sealed record SeasonRandomSoftCurrencyGoodConfig(long min, long middle, long max, long visualMin, long visualMax) : IGoodConfig;

public sealed record HardCurrencyGoodConfig(long amount) : IGoodConfig;
public sealed record RandomHardCurrencyGoodConfig(long minAmount, long maxAmount) : IGoodConfig;
/// <summary>
/// Names the experience to add, not a level to reach.
/// </summary>
public sealed record AccountProgressGoodConfig(long experienceToAdd) : IGoodConfig;

/// <param name="clubIndex">Without one, the club of whatever grants the box.</param>
public sealed record LootBoxGoodConfig(string lootBoxKey, int? clubIndex = null) : IGoodConfig;
/// <summary>
/// One key and one club hold for the whole pack, so boxes of different kinds need separate goods.
/// </summary>
public sealed record LootBoxPackGoodConfig(string lootBoxKey, int count, int? clubIndex = null) : IGoodConfig;

public sealed record CueGoodConfig(string cueKey, int count) : IGoodConfig;
/// <summary>
/// Names a rarity instead of a cue, so a cue has to be chosen before anything can be granted.
/// </summary>
public sealed record RandomCueGoodConfig(CueRarity cueRarity, int count) : IGoodConfig;
public sealed record CuesCollectionRankGoodConfig(int rankIndex) : IGoodConfig;
public sealed record AssistantGoodConfig(string assistantKey) : IGoodConfig;
public sealed record AssistantAdditionalEnergyGoodConfig(int energyCount) : IGoodConfig;
public sealed record AssistantsEnergyTokensGoodConfig(int count) : IGoodConfig;
public sealed record CoreParametersBoosterGoodConfig(string boosterKey, int count) : IGoodConfig;
/// <summary>
/// The key names a preset, not a booster, so it cannot stand in for the boosterKey of
/// CoreParametersBoosterGoodConfig.
/// </summary>
public sealed record RandomCoreParametersBoosterGoodConfig(string boosterPresetKey, int count) : IGoodConfig;

public sealed record AvatarGoodConfig(string avatarKey) : IGoodConfig;
/// <summary>
/// Lets a reader handle emojis and phrases in one case. Record equality also compares the type, so
/// an emoji and a phrase with the same key are not equal.
/// </summary>
public abstract record ReactionGoodConfig(string reactionKey) : IGoodConfig;
public sealed record EmojiGoodConfig(string reactionKey) : ReactionGoodConfig(reactionKey);
public sealed record PhraseGoodConfig(string reactionKey) : ReactionGoodConfig(reactionKey);
public sealed record ReactionsPackGoodConfig(string packKey) : IGoodConfig;

/// <summary>
/// Free and paid tokens have the same shape and differ by type alone, so code that matches on one
/// does not see the other.
/// </summary>
public sealed record BullsEyeFreeTokensGoodConfig(int count) : IGoodConfig;
public sealed record BullsEyePaidTokensGoodConfig(int count) : IGoodConfig;
/// <summary>
/// One record serves the different wheels; type tells whose tickets they are, so it must be looked
/// at along with count.
/// </summary>
public sealed record WheelTicketsGoodConfig(WheelType type, int count) : IGoodConfig;
public sealed record SeasonTokenGoodConfig(int count) : IGoodConfig;
/// <summary>
/// Carries no data: its presence is the whole message, and any two instances are equal.
/// </summary>
public sealed record SpinWheelSeasonBonusActivationGoodConfig : IGoodConfig;
/// <summary>
/// A common base, so that a reader can match a premium nickname without knowing its kind.
/// </summary>
public abstract record BasePremiumNicknameGoodConfig : IGoodConfig;
public sealed record SeasonPremiumNicknameGoodConfig : BasePremiumNicknameGoodConfig;
public sealed record VipBrawlCrownGoodConfig(string eventKey, string crownKey) : IGoodConfig;

public sealed record PveEpisodeBallGoodConfig(string ballKey) : IGoodConfig;
/// <summary>
/// The ticket goods from here on share one shape, a single amount. Swapping two of them still
/// compiles, so take care to pick the right type.
/// </summary>
public sealed record PveEnergyTicketsGoodConfig(int amount) : IGoodConfig;
public sealed record PveBallRemovalTicketsBoosterGoodConfig(int amount) : IGoodConfig;
public sealed record PveBlastHitTicketsBoosterGoodConfig(int amount) : IGoodConfig;
public sealed record PveDragCueBallTicketsBoosterGoodConfig(int amount) : IGoodConfig;
public sealed record PveExtraAccuracyTicketsBoosterGoodConfig(int amount) : IGoodConfig;
public sealed record PveExtraHitsTicketsBoosterGoodConfig(int amount) : IGoodConfig;
public sealed record PveRemoveClosedPocketTicketsBoosterGoodConfig(int amount) : IGoodConfig;
public sealed record PveReverseStepTicketsBoosterGoodConfig(int amount) : IGoodConfig;
/// <summary>
/// The free periods hold a length of time, not an end, so the moment they start has to come from
/// elsewhere.
/// </summary>
public sealed record PveEnergyFreePeriodGoodConfig(TimeSpan duration) : IGoodConfig;
public sealed record PveBallRemovalFreePeriodBoosterGoodConfig(TimeSpan duration) : IGoodConfig;
public sealed record PveExtraAccuracyFreePeriodBoosterGoodConfig(TimeSpan duration) : IGoodConfig;
public sealed record PveExtraHitsFreePeriodBoosterGoodConfig(TimeSpan duration) : IGoodConfig;
