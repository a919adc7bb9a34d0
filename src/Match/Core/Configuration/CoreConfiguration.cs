/*
 * Groups the settings of a match in one object, loads it and keeps it within reach. Load only
 * returns the object; a caller has to pass it to Put, after which instance gives it out until Pop.
 * Put and Pop must alternate, starting with Put.
 */
using Common.Core.Configuration.AimWheel;
using Common.Core.Configuration.Ball;
using Common.Core.Configuration.TableControl;
using Common.Sounds;
using Core.Configs.Cues;
using Core.Configs.TableDifficulty;
using Orvex;
using QuarnMobile.SoundManager;

namespace Common.Core.Configuration;

/// <summary>Everything that can be tuned about a match on the device.</summary>
public class CoreConfiguration
{
    public BilliardConfig core = null!;
    public SMConfig soundManagerConfig = null!;
    public SoundsConfig soundsConfig = null!;
    public BallsConfig balls = null!;
    public CuesConfig cuesConfig = null!;
    public CurrenciesConfig currenciesConfig = null!;
    public EmojisConfig emojisConfig = null!;
    public PveConfig pveConfig = null!;
    public TableDifficultiesConfig tableDifficultiesConfig = null!;
    public BullsEyePveConfig bullsEyePveConfig = null!;
    public SceneObject billiardBullsEyeTargetDrawerTemplate = null!;
    public SceneObject billiardBullsEyeBallFxTemplate = null!;
    public TablesConfig tablesConfig = null!;
    public WinStreak.Config winStreak = null!;
    public TablePresets tablePresets = null!;
    public TableControlConfig tableControlConfig = null!;
    public WheelControlAimAngleConfig wheelControlAimAngleConfig = null!;
    public BallAimHintsConfig ballAimHintsConfig = null!;
}

public sealed class CoreConfigurationLoader
{
    private const string Path = "CoreConfiguration";

    /// <summary>
    /// A null result ends in an exception here, so callers needn't check for it.
    /// </summary>
    public CoreConfiguration Load() => Engine.current.resources.Load<CoreConfiguration>(Path)
        ?? throw new InvalidOperationException("configuration not found");
}

/// <summary>Holds the configuration from the game's start to its end.</summary>
public static class CoreConfigurationStaticContainer
{
    /// <summary>
    /// Each thread has its own field: after a Put on one thread, instance is still null on another.
    /// </summary>
    [ThreadStatic]
    private static CoreConfiguration? _instance;

    /// <summary>
    /// The exclamation mark checks nothing at run time; before Put and after Pop this is null.
    /// </summary>
    public static CoreConfiguration instance => _instance!;

    /// <summary>
    /// The throw comes before the assignment, so a second Put leaves the first configuration in
    /// place.
    /// </summary>
    public static void Put(CoreConfiguration coreConfiguration) => _instance = _instance == null
        ? coreConfiguration
        : throw new InvalidOperationException("CoreConfiguration already put");

    /// <summary>
    /// Empties the field so that Put works again; with nothing held it throws.
    /// </summary>
    public static void Pop() => _instance = _instance == null
        ? throw new InvalidOperationException("Does`t has CoreConfiguration")
        : null;
}
