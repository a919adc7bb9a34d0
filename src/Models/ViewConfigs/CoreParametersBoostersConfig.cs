using Common.DataTypes;
using Orvex;

namespace Common.View.Configs;

public sealed record CoreParametersBoostersConfig(
    BoosterRarityViewConfig[] boosterRarityViewConfigs,
    CoreParametersBoosterViewConfig[] coreParametersBoosterViewConfigs,
    CoreParametersBoosterBuffViewConfig[] coreParametersBoosterBuffViewConfigs,
    CoreParametersBoosterEffectViewConfig[] coreParametersBoosterEffectViewConfigs,
    Gradient[] coreParametersBoosterBuffLevelBackgrounds,
    Color[] coreParametersBoosterBuffNameLevelColors,
    RandomCoreParametersBoosterViewConfig randomCoreParametersBoosterViewConfig,
    CoreParametersBoosterEffectDescriptionViewConfig coreParametersBoosterEffectDescriptionViewConfig)
{
    public BoosterRarityViewConfig? GetBoosterRarityViewConfig(BoosterRarity boosterRarity) =>
        Array.Find(boosterRarityViewConfigs, config => config.boosterRarity == boosterRarity);

    public CoreParametersBoosterViewConfig? GetCoreParametersBoosterViewConfig(string boosterKey) =>
        Array.Find(coreParametersBoosterViewConfigs, config => config.boosterKey == boosterKey);

    public CoreParametersBoosterBuffViewConfig? GetCoreParametersBoosterBuffViewConfig(string buffKey) =>
        Array.Find(coreParametersBoosterBuffViewConfigs, config => config.buffKey == buffKey);

    public CoreParametersBoosterEffectViewConfig? GetCoreParametersBoosterEffectViewConfig(string effectKey) =>
        Array.Find(coreParametersBoosterEffectViewConfigs, config => config.effectKey == effectKey);

    public Gradient GetBuffBackgroundGradient(int levelIndex) => coreParametersBoosterBuffLevelBackgrounds[levelIndex];

    public Color GetBuffNameColor(int levelIndex) => coreParametersBoosterBuffNameLevelColors[levelIndex];
}

public sealed record BoosterRarityViewConfig(BoosterRarity boosterRarity, Gradient cardBackgroundGradient, Gradient cardInfoMenuBackgroundGradient);

public sealed record CoreParametersBoosterViewConfig(string boosterKey, Sprite boosterIcon, Sprite rouletteBoosterIcon, string boosterNameLocalizationKey);

public sealed record CoreParametersBoosterBuffViewConfig(string buffKey, Sprite buffIcon, string buffNameLocalizationKey, bool isExtra);

public sealed record CoreParametersBoosterEffectViewConfig(string effectKey, string effectDescriptionLocalizationKey, BoosterEffectImpactType effectImpactType);

public sealed record RandomCoreParametersBoosterViewConfig(Sprite smallBoosterIcon, Sprite bigBoosterIcon, Sprite rouletteBoosterIcon);

public sealed record CoreParametersBoosterEffectDescriptionViewConfig(Color zeroEffectDescriptionValueColor, Color nonZeroEffectDescriptionValueColor);
