using Common.Core;
using Common.Core.Configuration;
using Client.Core.Turn;
using Orvex;

namespace Client.Core.Modes;

/// <summary>What is played on a table that one player has for themselves.</summary>
public abstract class TableMode<TMode, TParameters> : KelvoBehavior
    where TMode : TableMode<TMode, TParameters>
    where TParameters : class, IBilliardParameters
{
    /// <summary>The live one, or none.</summary>
    [field: ThreadStatic]
    public static TMode? instance { get; private set; }

    /// <summary>Those of the next table, which takes them.</summary>
    [field: ThreadStatic]
    internal static TParameters? nextParameters { get; set; }

    protected TParameters parameters { get; private set; } = null!;
    protected Billiard billiard { get; private set; } = null!;
    protected CoreConfiguration config { get; private set; } = null!;

    /// <summary>Loads the scene again with the same parameters.</summary>
    public void Restart()
    {
        Billiard.billiardParameters = parameters;
        engine.scenes.Load(engine.scenes.active.name);
    }

    /// <summary>The table isn't complete yet.</summary>
    protected override void OnCreated()
    {
        parameters = nextParameters!;
        nextParameters = null;
        instance = (TMode)this;
        billiard = Billiard.instance;
        config = CoreConfigurationStaticContainer.instance;
    }

    protected override void OnDestroyed() => instance = null;

    protected void EnableControls(TableCue cue)
    {
        billiard.cueDeckController.ChangeCueDeck(
            config.cuesConfig.CreateDeckContext(cue.cueKey, cue.levelIndex, cue.cueLevelSpecification));
        billiard.aimWheelAvailabilityController.Set(true);
        billiard.tableControlSensitivityController.SetAvailableTableControlSensitivityKeys(
            [.. config.tableControlConfig.tableControlAimAngleConfigs.Select(static preset => preset.presetKey)]);
        billiard.inputLockerController.EnableHandlers(true);
    }
}
