/*
 * Gathers the cue settings from JSON and regroups them into one model for each subject.
 * ConfigLoader.Load reads the entries of the single cues and three settings shared by the cues
 * into one Config. ConfigModel then turns that inside out: the config keeps the parts of one cue
 * together, while the models each hold one part of all cues, by the same cue keys.
 */
using QuarnMobile.ConfigLoader.SeparatedDictJsonConfigLoader;
using QuarnMobile.FileSystemDriver;

namespace Common.GameplayConfigs.Player.Cues;

public sealed class Config
{
    /// <summary>
    /// By cue key. A key found here is valid in each per-cue model that ConfigModel builds.
    /// </summary>
    public required IReadOnlyDictionary<string, CueConfig> cuesConfigs;
    public required Charge.Config cuesChargeConfig;
    public required Drop.Config cuesDropConfig;
    public required Predict.Config cuesPredictConfig;
}

public sealed class CueConfig
{
    public required Collection.CueCollection collection;
    public required Charge.BaseCueCharge charge;
    public required CollectionPoints.CueCollectionPoints collectionPoints;
    public required Progression.CueProgression progression;
    public required ParametersSpecifications.CueParametersSpecification parametersSpecification;
}

public sealed class CuesConfigLoader(IFileSystemDriver files) : SeparatedDictJsonConfigLoader<string, CueConfig>(files, "Player/Cues/");

public sealed class ConfigLoader(IFileSystemDriver files)
{
    /// <summary>
    /// Creates new loaders on each call and keeps no result, so callers should hold on to the
    /// Config they get.
    /// </summary>
    public Config Load() => new()
    {
        cuesConfigs = new CuesConfigLoader(files).Load(),
        cuesChargeConfig = new Charge.ConfigLoader(files).Load(),
        cuesDropConfig = new Drop.ConfigLoader(files).Load(),
        cuesPredictConfig = new Predict.ConfigLoader(files).Load()
    };
}

/// <summary>What all cues can do and cost, by subject.</summary>
public sealed class ConfigModel
{
    public ConfigModel(Config config)
    {
        collection = new(Pick(cue => cue.collection));
        progression = new(Pick(cue => cue.progression));
        // The charge model takes the collection and progression models, so those two must be
        // assigned before this line; earlier they would still be null.
        charge = new(config.cuesChargeConfig, Pick(cue => cue.charge), collection, progression);
        drop = config.cuesDropConfig;
        parametersSpecifications = new(Pick(cue => cue.parametersSpecification));
        collectionPoints = new(Pick(cue => cue.collectionPoints));
        predict = config.cuesPredictConfig;

        // Takes one part out of each cue and keeps the key: "a" with its whole CueConfig becomes
        // "a" with only its charge. The dictionary is new, but the parts are the config's own
        // objects.
        Dictionary<string, T> Pick<T>(Func<CueConfig, T> part) => config.cuesConfigs.ToDictionary(cue => cue.Key, cue => part(cue.Value));
    }

    public Collection.ConfigModel collection { get; }
    public Progression.ConfigModel progression { get; }
    public Charge.ConfigModel charge { get; }
    public Drop.Config drop { get; }
    public Predict.Config predict { get; }
    public ParametersSpecifications.ConfigModel parametersSpecifications { get; }
    public CollectionPoints.ConfigModel collectionPoints { get; }
}
