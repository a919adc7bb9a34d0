/*
 * Sets up an eight-ball match on the shared table and starts it. OnCreated takes the parameters
 * left in nextParameters and builds what needs no balls yet: the rack order, referee,
 * participants, bots, boosters and turn times. OnStarted then runs Play, which applies the control
 * preferences, places the balls, shows the screen and subscribes to the table's events before it
 * hands over to PlayMatch. OnDestroyed stops the helpers and clears the instance. nextParameters
 * has to be set on the same thread before the component is created.
 */
using System.Collections;
using System.Numerics;
using Client.Core.Ai;
using Client.Core.Analytics;
using Client.Core.Menus;
using Client.Core.Rules;
using Client.Core.Shots;
using Client.Core.Turn;
using Common.Core.Configuration;
using Common.Core.Input;
using Common.Core.Pool8Match.Boosters;
using Common.Core.Pool8Match.Participant;
using Common.DataTypes;
using Orvex;

namespace Client.Core;

/// <summary>Plays eight-ball on the table that it stands on: racks the balls, runs the turns, judges the shots.</summary>
public sealed partial class Billiard8Pool : KelvoBehavior
{
    private const string ScreenName = "CorePool8Screen";
    private const float StartDelay = 0.1f;

    /// <summary>
    /// One slot per thread: a match is visible only to code on the thread that created it.
    /// </summary>
    [ThreadStatic]
    private static Billiard8Pool? _instance;

    private Billiard _billiard = null!;
    private CoreConfiguration _config = null!;
    private List<BallType> _rack = null!;
    private Referee _referee = null!;
    private FpsMeter _fpsMeter = null!;
    private BilliardEffectsApplier _effects = null!;
    private BilliardControllerDecorator _controllerDecorator = null!;
    /// <summary>
    /// Null until Play begins, so a pause or destruction before that passes over it.
    /// </summary>
    private PauseCatchUp? _pauseCatchUp;
    /// <summary>
    /// Stays null when the parameters don't offer auto aim.
    /// </summary>
    private AutoAim? _autoAim;
    private Procedure? _gameProcess;
    /// <summary>
    /// The device's setting from before the match, put back in OnDestroyed because Play turns it
    /// on.
    /// </summary>
    private bool _stayedAwake;

    /// <summary>Those of the next match, which takes them.</summary>
    [field: ThreadStatic]
    internal static Pool8Parameters? nextParameters { get; set; }

    /// <summary>The live match, or none.</summary>
    public static Billiard8Pool instance => _instance!;

    /// <summary>The table isn't complete yet.</summary>
    protected override void OnCreated()
    {
        // Taken and cleared at once, so that a later match can't start with the parameters of this
        // one.
        parameters = nextParameters!;
        nextParameters = null;
        _instance = this;
        _stayedAwake = engine.device.staysAwake;
        _billiard = Billiard.instance;
        _config = CoreConfigurationStaticContainer.instance;
        // The order matters from here on: an index in the rack is also the index into balls and
        // into parameters.ballPositions.
        _rack = Rack.Arrange(_config.core.ballConfigs.Select(ball => ball.type), parameters.context.prepareTableRandomSeed);
        _referee = new Referee(_billiard.physics, _rack, parameters.firstTurnPlayerIndex, parameters.isBall8FallMode);
        _fpsMeter = sceneObject.AddComponent<FpsMeter>();
        _effects = new BilliardEffectsApplier(this, _billiard.tableEffects);

        participants = [CreateParticipant(0), CreateParticipant(1)];
        cueChargeControllers = [.. participants];
        // Holds indices, not participants: if only the second one is a bot, the list is [1].
        aiPlayers = [.. Enumerable.Range(0, participants.Count).Where(index => participants[index].miscModel.matchPlayer.ai)];
        // The factory gets a function instead of a value, so isTriangleBroken is read when a
        // booster asks and not now, before the break.
        var boosters = new BoosterFactory(() => isTriangleBroken);
        playerMatchCoreParametersBooster =
            [.. participants.Select(participant => boosters.CreateMatchCoreParametersBooster(participant.coreParametersBooster))];
        var tableDifficulty = _config.tableDifficultiesConfig.difficulties[parameters.tableDifficultyIndex];
        foreach (var index in aiPlayers)
            BilliardAiPool8.Create(index, parameters.aiPlayerConfig, participants[index].miscModel.matchPlayer.aiDifficulty, tableDifficulty);
        // One entry per participant, in the same order, each starting from the same configured
        // limit.
        controlMaxTimeSeconds = [.. participants.Select(_ => _config.core.controlMaxTimeSeconds)];
    }

    protected override void OnStarted() => _gameProcess = StartProcedure(Play());

    protected override void OnApplicationPause(bool paused) => _pauseCatchUp?.SetPaused(paused);

    protected override void OnDestroyed()
    {
        engine.device.staysAwake = _stayedAwake;
        _pauseCatchUp?.Stop();
        _effects.Finish();
        _instance = null;
    }

    /// <summary>
    /// Any index but the local player's gets the opponent: with playerIndex 1, participants[0] is
    /// the opponent and participants[1] the player.
    /// </summary>
    private Participant CreateParticipant(int index) =>
        new(index == parameters.playerIndex ? parameters.context.playerParticipant : parameters.context.opponentParticipant);

    private IEnumerator Play()
    {
        _pauseCatchUp = new PauseCatchUp(this, _billiard.localPlayerInputLock, _config.core.pausedGameSimulationTimeSeconds);
        _billiard.inputLockerController.EnableHandlers(isLocalPlayerTurn);
        ApplyPreferences();
        engine.device.staysAwake = true;
        // Has to come before the auto aim below, which is given balls and cueBall.
        PrepareTable();
        _controllerDecorator = new BilliardControllerDecorator(
            _billiard.cueDeckController, _config.cuesConfig, currentParticipant, playerMatchCoreParametersBooster[currentPlayerIndex]);
        if (parameters.isAutoAimAvailable)
            _autoAim = new AutoAim(parameters.autoAimAiConfig, balls, cueBall);
        yield return new WaitSeconds(StartDelay);
        CoreMenuMangerStaticContainer.instance?.ShowScreen(ScreenName);
        yield return null;

        // Subscribed before PlayMatch runs, so that its first shot already reaches these handlers.
        _billiard.simulator.onSimulationChanged += OnSimulationChanged;
        _billiard.simulator.onSimulationResult += OnSimulationResult;
        _billiard.fallingBallEvents.onBallDropped += OnBallDropped;
        _billiard.controlStateEvents.onControlStateChanged += OnControlStateChanged;
        yield return PlayMatch();
    }

    /// <summary>The match's own settings follow the player's, and the other way round.</summary>
    private void ApplyPreferences()
    {
        var preferences = parameters.matchControlPreferences;
        _billiard.aimWheelAvailabilityController.Set(preferences.aimWheelAvailable);
        _billiard.leftHandedController.Set(preferences.leftHanded);
        _billiard.tableControlSensitivityController.SetTableControlSensitivity(preferences.tableControlSensitivityKey);
        _billiard.tableControlSensitivityController.SetAvailableTableControlSensitivityKeys(preferences.availableTableControlSensitivityKeys);

        // Added after the stored values are applied above. Each handler reads the model when its
        // event comes, so the preferences get the value of that moment.
        _billiard.aimWheelAvailabilityEvents.onAimWheelAvailableChangedExternal +=
            () => preferences.SetAimWheelAvailable(_billiard.aimWheelAvailabilityModel.isAvailable);
        _billiard.leftHandedEvents.onLeftHandedChangedExternal +=
            () => preferences.SetLeftHanded(_billiard.leftHandedModel.isLeftHanded);
        _billiard.tableControlSensitivityEvents.onTableControlSensitivityChangedExternal +=
            () => preferences.SetTableControlSensitivityKey(_billiard.tableControlSensitivityModel.tableControlSensitivityKey);
    }

    private void PrepareTable()
    {
        // Select passes the index along with the type, which AddBall uses as the slot.
        balls = [.. _rack.Select(AddBall)];
        // Whatever lies in slot 0 becomes the cue ball, so the rack has to begin with it.
        cueBall = balls[0];
        _billiard.cueBallController.Set(cueBall.billiardBall);

        var size = engine.screenSize;
        // The state is saved only now, with the balls already added. The casts drop fractions of
        // the screen size: 1079.5 becomes 1079.
        _billiard.inputPrepareMatchController.Prepare(_billiard.physics.SaveState(), new IPrepareMatchInputController.ScreenOverrideContext
        {
            screenWidth = (int)size.X,
            screenHeight = (int)size.Y,
            safeArea = engine.device.GetSafeArea(size),
            runtimePlatform = engine.device.platform,
        });
    }

    private Pool8Ball AddBall(BallType type, int slot)
    {
        // The first configuration of the type decides the look; a type without one throws.
        // ballPositions needs an entry for each slot of the rack.
        var viewId = _config.core.ballConfigs.First(ball => ball.type == type).viewId;
        var ball = _billiard.AddBall(viewId, parameters.ballPositions[slot], parameters.ballRadius, Quaternion.Identity);
        ball.targetType = EightBallRules.GetTarget(type);
        return new Pool8Ball(type, ball);
    }
}
