/*
 * Builds the views of boosters and their buffs from three sources: counts, rarity and buffs come
 * from the player's model, looks and text keys from the config, and the words from the
 * localization. GetBoostersCollectionView drops the boosters that can't be had, turns each
 * remaining key into a view, with a BuffView for each of its buffs, and sorts them. Lookups have
 * no fallback, so a booster needs an entry in the player's dictionary, and it, its rarity, its
 * buffs and its effects need one in the config.
 */
using Client.Player;
using Client.Ui.Views.Equipment.CoreParametersBoosters;
using Common.DataTypes;
using Common.GameplayProtocols.Player.CoreParametersBoosters;
using Common.View.Configs;
using Orvex;
using TextFormatting;

namespace Client.ViewModels.Equipment.CoreParametersBoosters;

public sealed class ViewModel(
    IPlayer player, CoreParametersBoostersConfig config, QuarnMobile.Localization.IModel localization, DataModels.CoreParametersBoosters.DataModel dataModel)
{
    private IReadOnlyDictionary<string, BoosterServerContext> boosters => player.coreParametersBoostersModel.boosters;

    /// <summary>The strongest first.</summary>
    public BoostersCollectionView GetBoostersCollectionView() => new()
    {
        boosters =
        [
            .. boosters.Keys.Where(IsBoosterAvailable).Select(GetBoosterView)
                .OrderByDescending(booster => booster.buffs.Sum(buff => buff.level)).ThenBy(booster => booster.boosterKey, StringComparer.Ordinal)
        ]
    };

    /// <summary>
    /// A booster with a count of zero still shows while the shop, an offer or the season has it.
    /// The count is tested first, so those places are searched only for boosters the player has
    /// none of. A key missing from the dictionary throws.
    /// </summary>
    public bool IsBoosterAvailable(string boosterKey) =>
        boosters[boosterKey].count > 0 || dataModel.GetBoosterAvailableLocation(boosterKey) != BoosterAvailableLocation.None;

    public BoosterView GetBoosterView(string boosterKey) => new()
    {
        boosterKey = boosterKey,
        boosterName = GetBoosterName(boosterKey),
        boosterIcon = GetBoosterIcon(boosterKey),
        cardBackgroundGradient = GetBoosterBackgroundGradient(boosterKey),
        cardInfoMenuBackgroundGradient = GetRarityLook(boosterKey).cardInfoMenuBackgroundGradient,
        boosterRarity = GetBoosterRarity(boosterKey),
        count = boosters[boosterKey].count,
        isSelected = player.deckModel.IsBoosterSelected(boosterKey),
        buffs = GetBuffsView(boosterKey)
    };

    public BuffView[] GetBuffsView(string boosterKey) => Array.ConvertAll(boosters[boosterKey].buffs, CreateBuffView);

    /// <summary>
    /// The view's level is the raw levelIndex, the same number that picks the colours and the
    /// effect values. GetBoostersCollectionView adds these up to rank boosters: buffs at 2 and 3
    /// make 5 and come before a single buff at 4.
    /// </summary>
    public BuffView CreateBuffView(Buff buff) => new()
    {
        buffKey = buff.buffKey,
        buffIcon = GetBuffIcon(buff.buffKey),
        backgroundGradient = GetBuffBackgroundGradient(buff.levelIndex),
        level = buff.levelIndex,
        buffName = GetBuffName(buff.buffKey),
        buffNameColor = GetBuffNameColor(buff.levelIndex),
        buffDescription = GetBuffDescription(buff),
        isExtra = GetBuffLook(buff.buffKey).isExtra
    };

    /// <summary>
    /// One line of text for each effect, all read at the level of the buff they belong to.
    /// </summary>
    public string GetBuffDescription(Buff buff) => string.Join('\n', buff.effects.Select(effect => Describe(effect, buff.levelIndex)));

    public Sprite GetBoosterIcon(string boosterKey) => GetLook(boosterKey).boosterIcon;

    public Sprite GetBoosterRouletteIcon(string boosterKey) => GetLook(boosterKey).rouletteBoosterIcon;

    public string GetBoosterName(string boosterKey) => localization.GetText(GetLook(boosterKey).boosterNameLocalizationKey);

    public BoosterRarity GetBoosterRarity(string boosterKey) => boosters[boosterKey].rarity;

    public Gradient GetBoosterBackgroundGradient(string boosterKey) => GetRarityLook(boosterKey).cardBackgroundGradient;

    public string GetBuffName(string buffKey) => localization.GetText(GetBuffLook(buffKey).buffNameLocalizationKey);

    public Sprite GetBuffIcon(string buffKey) => GetBuffLook(buffKey).buffIcon;

    public Color GetBuffNameColor(int levelIndex) => config.GetBuffNameColor(levelIndex);

    public Gradient GetBuffBackgroundGradient(int levelIndex) => config.GetBuffBackgroundGradient(levelIndex);

    public BoosterEffectImpactType GetEffectImpactType(string effectKey) => config.GetCoreParametersBoosterEffectViewConfig(effectKey)!.effectImpactType;

    public Sprite GetRandomCoreParametersBoosterSmallIcon() => config.randomCoreParametersBoosterViewConfig.smallBoosterIcon;

    public Sprite GetRandomCoreParametersBoosterBigIcon() => config.randomCoreParametersBoosterViewConfig.bigBoosterIcon;

    public Sprite GetRandomCoreParametersBoosterRouletteIcon() => config.randomCoreParametersBoosterViewConfig.rouletteBoosterIcon;

    private CoreParametersBoosterViewConfig GetLook(string boosterKey) => config.GetCoreParametersBoosterViewConfig(boosterKey)!;

    /// <summary>
    /// The rarity comes from the player's dictionary, so this throws for a booster missing there,
    /// while GetLook needs the config alone.
    /// </summary>
    private BoosterRarityViewConfig GetRarityLook(string boosterKey) => config.GetBoosterRarityViewConfig(GetBoosterRarity(boosterKey))!;

    private CoreParametersBoosterBuffViewConfig GetBuffLook(string buffKey) => config.GetCoreParametersBoosterBuffViewConfig(buffKey)!;

    private string Describe(BaseEffect effect, int levelIndex)
    {
        var textKey = config.GetCoreParametersBoosterEffectViewConfig(effect.effectKey)!.effectDescriptionLocalizationKey;
        // An effect without values by level has a fixed text, and levelIndex plays no part in it.
        if (effect is not BaseCoreParameterEffect { levelValues: var values })
            return localization.GetText(textKey);
        var colors = config.coreParametersBoosterEffectDescriptionViewConfig;
        // The colour follows the raw value, not the rounded text. 0.125 is formatted as 12.5 and 0
        // as 0, each in its own colour, but 0.0004 is also rounded to 0 and still takes the
        // non-zero colour. levelIndex must lie within the effect's values.
        var color = values[levelIndex] > 0 ? colors.nonZeroEffectDescriptionValueColor : colors.zeroEffectDescriptionValueColor;
        return localization.Format(textKey, new TextBuilder(Percent.Format(values[levelIndex])).AddSign(Sign.Percent, Position.Postfix).Color(color).Build());
    }
}
