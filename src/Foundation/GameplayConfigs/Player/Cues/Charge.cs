using Common.DataTypes;
using QuarnMobile.ConfigLoader.SimpleJsonConfigLoader;
using QuarnMobile.FileSystemDriver;
using QuarnMobile.MathHelpers;

namespace Common.GameplayConfigs.Player.Cues.Charge;

public abstract class BaseCueCharge;

public sealed class ConsumableCueCharge : BaseCueCharge
{
    public int maxCharge;
}

public sealed class UnlimitedCueCharge : BaseCueCharge;

public sealed class Config
{
    public bool isAutoChargeUpByDefault;

    /// <summary>By the index of the cue's level.</summary>
    public required decimal[] baseChargeUpPrices;

    public float cueChargeUpMultiplier;
    public required Dictionary<CueRarity, float> cueChargeUpRarityMultipliers;
}

public sealed class ConfigLoader(IFileSystemDriver files) : BaseSimpleJsonConfigLoader<Config>(files, "Player/CuesSettings/CuesCharge.json");

public sealed record ConfigModel(
    Config config, IReadOnlyDictionary<string, BaseCueCharge> cuesCharges, Collection.ConfigModel collection, Progression.ConfigModel progression)
{
    public bool isAutoChargeUpByDefault => config.isAutoChargeUpByDefault;

    public bool IsConsumableCharge(string cueKey) => cuesCharges[cueKey] is ConsumableCueCharge;

    public int GetCueMaxCharge(string cueKey) => (cuesCharges[cueKey] as ConsumableCueCharge)?.maxCharge ?? throw new Exception("Invalid Charge Type");

    public Multiplier GetCueRarityMultiplier(string cueKey) =>
        new(config.cueChargeUpRarityMultipliers.GetValueOrDefault(collection.GetCueRarity(cueKey), 1), Multiplier.Round.None);

    public Multiplier GetCueChargeUpMultiplier() => new(config.cueChargeUpMultiplier, Multiplier.Round.None);

    public long GetChargePrice(string cueKey, int cueLevelIndex) => (long)decimal.Round(
        config.baseChargeUpPrices[cueLevelIndex] * GetCueRarityMultiplier(cueKey).value * GetCueChargeUpMultiplier().value, MidpointRounding.AwayFromZero);

    public long[] GetChargePricesByLevels(string cueKey) =>
        [.. Enumerable.Range(0, progression.GetMaxLevelIndex(cueKey) + 1).Select(level => GetChargePrice(cueKey, level))];
}
