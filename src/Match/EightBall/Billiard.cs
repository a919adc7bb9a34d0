/*
 * Builds one playable table from the parameters left in a static property, runs it frame by frame
 * and takes it apart again. OnCreated claims the parameters, prepares the table and its physics,
 * and adds the component of the chosen mode. The components, inputs and processes come after that,
 * since they need the mode's difficulty, ball radius and cue charges. OnUpdate then ticks the
 * processes and the helpers that exist, and OnDestroyed shuts them down, with the physics last. A
 * mode gets its own parameters in the same manner, through a static nextParameters set just before
 * its component is added.
 */
using Billiard.Physics;
using Billiard.Physics.Results;
using Client.Core.IntroTutorial;
using Client.Core.Messages;
using Client.Core.Modes;
using Common.Core.Configuration;
using Common.Core.Configuration.Table;
using Common.Core.Presentation;
using Common.Core.Processes.PocketsHighlighting;
using Common.MusicController;
using Common.Pool.Core.Processes;
using Core.Configs.TableDifficulty;
using Orvex;
using QuarnMobile.SoundManager;
using CueChargeController = Common.Rnd.Core.Components.CueCharge.IController;
using IMusicContextHandler = Common.MusicController.IMusicContextHandler;
using LegacyComponent = Common.Core.Components.SelectedCue.LegacyComponent;

namespace Client.Core;

/// <summary>
/// The root of every table that is played on the device. Whoever enters a match sets the parameters, then loads its scene.
/// </summary>
public sealed partial class Billiard : KelvoBehavior
{
    /// <summary>
    /// Thread-static, so a table created on one thread isn't visible from another.
    /// </summary>
    [ThreadStatic]
    private static Billiard? _instance;

    private MatchStage _stage = null!;
    private TableComponents _components = null!;
    private BilliardInputs _inputs = null!;
    private TableProcesses _processes = null!;
    private PocketsHighlightingLegacy _pocketsHighlighting = null!;
    private ChangeControlStateHandler _changeControlStateHandler = null!;
    private AimHelp? _aimHelp;
    private PlayAssistTutorialAdapter? _playAssistTutorial;
    /// <summary>
    /// Kept from OnStarted so that exactly this context is popped at the end; null when there is no
    /// music controller.
    /// </summary>
    private IMusicContextHandler? _activeMusicContextHandler;

    /// <summary>Those of the next table, which takes them.</summary>
    [field: ThreadStatic]
    public static IBilliardParameters? billiardParameters { get; set; }

    /// <summary>The live table, or none.</summary>
    public static Billiard instance => _instance!;

    /// <summary>
    /// Fills _stage, which OnCreated relies on, so the build has to come first.
    /// </summary>
    protected override Node Build() => Nodes.New(out _stage);

    protected override void OnCreated()
    {
        // Taken and cleared at once: a table that is entered without fresh parameters fails here
        // instead of replaying those of the table before.
        var parameters = billiardParameters ?? throw new InvalidOperationException("The table has no parameters");
        billiardParameters = null;
        // Published before the rest is built, so whoever asks for the instance during creation
        // gets a table whose later members are still unset.
        _instance = this;
        var config = CoreConfigurationStaticContainer.instance;
        var soundManager = SoundManagerStaticContainer.instance!;
        soundManager.LoadSoundBank(config.soundsConfig.coreSoundBankName);

        tableConfig = parameters.tableConfig;
        pocketAdjacentWallsConfigModel = new PocketAdjacentWallsConfigModel(tableConfig);
        table.Prepare(parameters.tableVisualizationTemplatePath, config.soundsConfig, soundManager, billiardCamera, false);
        screenTable = new ScreenTable(billiardCamera, table.walls);
        physics = new BilliardPhysics(
            ConfigPhysicsHelpers.GetPhysicsConfig(config.core.physicsConfig), ConfigPhysicsHelpers.GetTableConfig(tableConfig));
        physics.SetResultsMask(ResultsMask.Events);
        coreMessages = new BilliardCoreMessages(engine.log);
        smallMessages = new BilliardSmallMessages(engine.log);

        // Has to precede the components: the difficulty, ball radius and cue charges it returns
        // are used in the lines below.
        var mode = AddMode(parameters, config);
        var timings = config.core.hitAnimationTimings;
        // Play assist is on just for Pool8Parameters whose context enables it. The last argument
        // is a factory, which makes the cue component when it is called with the lines.
        _components = new TableComponents(timings, tableConfig.dragAreaFullTablePolygon, tableConfig.dragAreaKitchenPolygon, table.pockets,
            parameters is Pool8Parameters { context.isPlayAssistEnabled: true },
            lines => new LegacyComponent(config.cuesConfig, mode.tableDifficulty, mode.ballRadius, timings.predictAfterHitDelay, lines));
        simulator = _components.CreateSimulator(physics, _stage, config.soundsConfig, soundManager, tableConfig.pockets);
        _inputs = new BilliardInputs(_components, mode.cueCharges, parameters.inputControllerDecoratorFactories);
        // Null when the mode didn't add this component; then the processes get no check for target
        // balls, and no AimHelp is made.
        var match = GetComponent<Billiard8Pool>();
        _processes = new TableProcesses(
            _stage, physics, simulator, _components, _inputs, config.soundsConfig, soundManager, match == null ? null : match.IsPlayerTargetBall);
        var controlState = _components.controlState;
        _pocketsHighlighting = new PocketsHighlightingLegacy(_components.calledPocket, controlState, controlState, table.pockets.pockets);
        _changeControlStateHandler = new ChangeControlStateHandler(
            controlState, controlState, _components.draggingBall, _inputs.cuePull, _inputs.spinPosition, _inputs.ballDrag);
        if (match != null)
        {
            // Reads match.parameters, so the match must have taken its parameters during its own
            // creation, inside AddMode.
            _aimHelp = new AimHelp(config.ballAimHintsConfig, match.parameters.ballAimHintsConfig, _components, _stage,
                match, match, match, match.parameters.externalTimer);
        }
        if (parameters is TutorialParameters)
            _playAssistTutorial = new PlayAssistTutorialAdapter(_stage.cueRotationArrows, this);
    }

    protected override void OnStarted() =>
        _activeMusicContextHandler = MusicControllerStaticContainer.instance?.Push(
            new MusicContext(CoreConfigurationStaticContainer.instance.soundsConfig.matchMusicName, 1));

    protected override void OnUpdate()
    {
        // The processes advance the table by the frame's time before the highlighting and the
        // helpers look at it.
        _processes.Tick(frame.deltaTime);
        _pocketsHighlighting.Tick();
        _aimHelp?.Tick();
        _playAssistTutorial?.Tick();
    }

    protected override void OnDestroyed()
    {
        _processes.Deinitialize();
        _pocketsHighlighting.Deinitialize();
        _changeControlStateHandler.Deinitialize();
        _aimHelp?.Deinitialize();
        _playAssistTutorial?.Deinitialize();
        _instance = null;
        // The music controller may be missing or already disposed when the table goes, and then
        // there is nothing to pop.
        if (_activeMusicContextHandler != null && MusicControllerStaticContainer.instance is { isDisposed: false } music)
            music.Pop(_activeMusicContextHandler);
        // Disposed after the processes have been deinitialized, because they were built on it.
        physics.Dispose();
    }

    /// <summary>Adds what plays on this table. It comes before the table's components, which its own creation mustn't touch.</summary>
    private Mode AddMode(IBilliardParameters parameters, CoreConfiguration config)
    {
        var difficulties = config.tableDifficultiesConfig;
        // In each case nextParameters is set before AddComponent. The new component's properties
        // are read straight from the call's result, so its creation must have run by then.
        switch (parameters)
        {
            case Pool8Parameters pool8:
                pool8.replayTimerController?.ActivateNewAttempt();
                Billiard8Pool.nextParameters = pool8;
                return new Mode(difficulties.difficulties[pool8.tableDifficultyIndex], pool8.ballRadius,
                    sceneObject.AddComponent<Billiard8Pool>().cueChargeControllers);
            case PracticeParameters practice:
                BilliardPractice.nextParameters = practice;
                sceneObject.AddComponent<BilliardPractice>();
                // The practice component isn't asked for a radius; it comes from the practice ball
                // positions in the configuration.
                return new Mode(difficulties.difficulties[practice.tableDifficultyIndex], config.core.ballPositionsConfigPractice.ballsRadius);
            case PveParameters pve:
                BilliardPve.nextParameters = pve;
                return new Mode(difficulties.difficulties[pve.tableDifficultyIndex], sceneObject.AddComponent<BilliardPve>().ballRadius);
            case TutorialParameters tutorial:
                BilliardTutorial.nextParameters = tutorial;
                return new Mode(tutorial.tableDifficulty, sceneObject.AddComponent<BilliardTutorial>().ballRadius);
            case BullsEyeParameters bullsEye:
                BullsEyePve.nextParameters = bullsEye;
                sceneObject.AddComponent<BullsEyePve>();
                // Has a difficulty of its own instead of an index into the shared list, and passes
                // 0 as the ball radius.
                return new Mode(difficulties.bullsEyeDifficulty, 0);
            default:
                // An unknown kind of parameters stops the creation here, before a table without a
                // mode can come to life.
                throw new ArgumentOutOfRangeException(nameof(parameters), parameters, null);
        }
    }

    /// <summary>
    /// What the table needs to know of its mode. The cue charges stay null except for
    /// Pool8Parameters.
    /// </summary>
    private readonly record struct Mode(TableDifficulty tableDifficulty, float ballRadius, CueChargeController[]? cueCharges = null);
}
