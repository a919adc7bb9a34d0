using Client.Core.Analytics;
using Client.Core.Messages;
using Common.Core;
using Common.Core.BilliardBall;
using Common.Core.Camera;
using Common.Core.Configuration.Table;
using Common.Core.Input;
using Common.Core.Visualizers.Cue;
using Common.Core.Visualizers.Effects;
using Common.Core.Visualizers.Table;
using Common.Pool.Core.Processes.Simulator;
using Orvex;
using Billiard.Physics;
using AimWheelAvailability = Common.Core.Components.AimWheelAvailability;
using AutoChangeCueAngle = Common.Core.Components.AutoChangeCueAngle;
using Balls = Common.Core.Components.Balls;
using CalledPocket = Common.Core.Components.CalledPocket;
using ControlState = Common.Core.Components.ControlState;
using CueAngle = Common.Core.Components.CueAngle;
using CueBall = Common.Core.Components.CueBall;
using CuePull = Common.Core.Components.CuePull;
using DraggingBall = Common.Core.Components.DraggingBall;
using FallingBalls = Common.Core.Components.FallingBalls;
using Hit = Common.Core.Components.Hit;
using InputLocker = Common.Core.Components.InputLocker;
using LeftHanded = Common.Core.Components.LeftHanded;
using PlayAssist = Common.Core.Components.PlayAssist;
using Predict = Common.Core.Components.Predict;
using SelectedCue = Common.Core.Components.SelectedCue;
using SpinPosition = Common.Core.Components.SpinPosition;
using TableControlSensitivity = Common.Core.Components.TableControlSensitivity;
using ICueChargeInputController = Common.Rnd.Core.Input.ICueChargeInputController;

namespace Client.Core;

// what the table offers to the rest of the match
partial class Billiard
{
    private FallingBalls.Component _fallingBalls = null!;
    private Hit.Component _hit = null!;
    private Predict.LastShownNicePredict.Component _lastShownNicePredict = null!;
    private ControlState.Component _controlState = null!;
    private Predict.AimToTarget.Component _predictAimToTarget = null!;
    private AutoChangeCueAngle.Component _autoChangeCueAngle = null!;
    private CueAngle.Component _cueAngle = null!;
    private SpinPosition.Component _spinPosition = null!;
    private CuePull.Component _cuePull = null!;
    private SelectedCue.LegacyComponent _cueDeck = null!;
    private CueBall.Component _cueBall = null!;
    private CalledPocket.Component _calledPocket = null!;
    private AimWheelAvailability.Component _aimWheelAvailability = null!;
    private LeftHanded.Component _leftHanded = null!;
    private PlayAssist.Component _playAssist = null!;
    private InputLocker.Component _inputLocker = null!;
    private DraggingBall.Component _draggingBall = null!;
    private Balls.Component _balls = null!;
    private TableControlSensitivity.Component _tableControlSensitivity = null!;

    public TableConfig tableConfig { get; private set; } = null!;
    public PocketAdjacentWallsConfigModel pocketAdjacentWallsConfigModel { get; private set; } = null!;
    public ITable table => _table;
    public Transform tableTransform => _tableTransform;
    public ICue cue => _cue;
    public IBallViewFactory ballViewFactory => _ballViewFactory;
    public IBilliardCamera billiardCamera => _billiardCamera;
    public ScreenTable screenTable { get; private set; } = null!;
    public BilliardPhysics physics { get; private set; } = null!;
    public Simulator simulator { get; private set; } = null!;
    public BilliardCoreMessages coreMessages { get; private set; } = null!;
    public BilliardSmallMessages smallMessages { get; private set; } = null!;

    /// <summary>Played on the screen, not on the table.</summary>
    public IBilliardEffects pool8UiEffects { get; private set; } = null!;
    public IActionList analyticsActionList { get; } = new ActionList();

    /// <summary>The local player can't touch the table while anyone holds a lock.</summary>
    public ILockController localPlayerInputLock => _localPlayerInputLock;

    public ICueAngleInputController inputCueAngleController { get; private set; } = null!;
    public ICallPocketInputController inputCallPocketController { get; private set; } = null!;
    public ISpinPositionInputController inputSpinPositionController { get; private set; } = null!;
    public ICuePullInputController inputCuePullController { get; private set; } = null!;
    public IPointerClickInputController inputPointerClickController { get; private set; } = null!;
    public IHitInputController inputHitController { get; private set; } = null!;
    public IBallDragInputController inputBallDragController { get; private set; } = null!;
    public IAttemptActivationInputController inputAttemptActivationController { get; private set; } = null!;
    public IPrepareMatchInputController inputPrepareMatchController { get; private set; } = null!;

    /// <summary>None but in an eight-ball match.</summary>
    public ICueChargeInputController? inputCueChargeController { get; private set; }

    public FallingBalls.IEvents fallingBallEvents => _fallingBalls;
    public Hit.IEvents hitEvents => _hit;
    public Predict.LastShownNicePredict.IModel lastShownNicePredictModel => _lastShownNicePredict;
    public ControlState.IModel controlStateModel => _controlState;
    public ControlState.IController controlStateController => _controlState;
    public ControlState.IEvents controlStateEvents => _controlState;
    public Predict.AimToTarget.IModel predictAimToTargetModel => _predictAimToTarget;
    public AutoChangeCueAngle.IModel autoChangeCueAngleModel => _autoChangeCueAngle;
    public AutoChangeCueAngle.IController autoChangeCueAngleController => _autoChangeCueAngle;
    public CueAngle.IModel cueAngleModel => _cueAngle;
    public CueAngle.IEvents cueAngleEvents => _cueAngle;
    public SpinPosition.IModel spinPositionModel => _spinPosition;
    public SpinPosition.IEvents spinPositionEvents => _spinPosition;
    public CuePull.IModel cuePullModel => _cuePull;
    public CuePull.IController cuePullController => _cuePull;
    public CuePull.IEvents cuePullEvents => _cuePull;
    public SelectedCue.IModel cueDeckModel => _cueDeck;
    public SelectedCue.IController cueDeckController => _cueDeck;
    public SelectedCue.IEvents cueDeckEvents => _cueDeck;
    public CueBall.IModel cueBallModel => _cueBall;
    public CueBall.IController cueBallController => _cueBall;
    public CalledPocket.IModel calledPocketModel => _calledPocket;
    public CalledPocket.IController calledPocketController => _calledPocket;
    public AimWheelAvailability.IModel aimWheelAvailabilityModel => _aimWheelAvailability;
    public AimWheelAvailability.IController aimWheelAvailabilityController => _aimWheelAvailability;
    public AimWheelAvailability.IEvents aimWheelAvailabilityEvents => _aimWheelAvailability;
    public LeftHanded.IModel leftHandedModel => _leftHanded;
    public LeftHanded.IController leftHandedController => _leftHanded;
    public LeftHanded.IEvents leftHandedEvents => _leftHanded;
    public PlayAssist.IModel playAssistModel => _playAssist;
    public PlayAssist.IController playAssistController => _playAssist;
    public InputLocker.IModel inputLockerModel => _inputLocker;
    public InputLocker.IController inputLockerController => _inputLocker;
    public InputLocker.IEvents inputLockerEvents => _inputLocker;
    public DraggingBall.IModel draggingBallModel => _draggingBall;
    public DraggingBall.IController draggingBallController => _draggingBall;
    public DraggingBall.IEvents draggingBallEvents => _draggingBall;
    public Balls.IModel ballsModel => _balls;
    public Balls.IController ballsController => _balls;
    public TableControlSensitivity.IModel tableControlSensitivityModel => _tableControlSensitivity;
    public TableControlSensitivity.IController tableControlSensitivityController => _tableControlSensitivity;
    public TableControlSensitivity.IEvents tableControlSensitivityEvents => _tableControlSensitivity;
}
