/*
 * Gives the rest of the match access to the table without handing out the stage, the inputs or the
 * components that lie behind it. Most properties just pass on a part of one of these, so they can
 * be read only after it has been created. A component usually appears as up to three narrow
 * interfaces on the same object: a model to read, a controller to change it and events to follow
 * it. What a person or a bot does goes through the input controllers instead, as BotHands and
 * HumanizeProcessor show.
 */
using Client.Core.Analytics;
using Client.Core.Messages;
using Common.Core;
using Common.Core.BilliardBall;
using Common.Core.Camera;
using Common.Core.Configuration.Table;
using Common.Core.Input;
using Common.Core.Visualizers.BallHighlights;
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
using SimulatorState = Common.Core.Components.SimulatorState;
using SpinPosition = Common.Core.Components.SpinPosition;
using TableControlSensitivity = Common.Core.Components.TableControlSensitivity;
using ICueChargeInputController = Common.Rnd.Core.Input.ICueChargeInputController;

namespace Client.Core;

// what the table offers to the rest of the match
partial class Billiard
{
    /// <summary>
    /// Like the other properties with a private setter, this is null until the class itself sets
    /// it, although its type doesn't say so.
    /// </summary>
    public TableConfig tableConfig { get; private set; } = null!;
    public PocketAdjacentWallsConfigModel pocketAdjacentWallsConfigModel { get; private set; } = null!;
    /// <summary>
    /// Read from the stage at each call and not stored here, so a caller gets whatever the stage
    /// holds at that moment.
    /// </summary>
    public Table table => _stage.table;
    public Transform tableTransform => _stage.table.transform;
    public Cue cue => _stage.cue;
    public BallViewFactory ballViewFactory => _stage.ballViewFactory;
    public BilliardCamera billiardCamera => _stage.billiardCamera;
    public BilliardBallsHighlighter ballsHighlighter => _stage.ballsHighlighter;
    public BallDragHighlights ballDragHighlights => _stage.ballDragHighlights;
    public DragZoneHighlights dragZoneHighlights => _stage.dragZoneHighlights;
    public ScreenTable screenTable { get; private set; } = null!;
    /// <summary>
    /// Asked for the position of a ball by its id, which is how the bots find the cue ball and
    /// their target.
    /// </summary>
    public BilliardPhysics physics { get; private set; } = null!;
    public Simulator simulator { get; private set; } = null!;
    public BilliardCoreMessages coreMessages { get; private set; } = null!;
    public BilliardSmallMessages smallMessages { get; private set; } = null!;

    /// <summary>Played on the screen, not on the table.</summary>
    public IBilliardEffects tableEffects => _stage.effects;
    /// <summary>
    /// A separate set from tableEffects with the same interface, so the compiler won't notice if
    /// the two are mixed up.
    /// </summary>
    public IBilliardEffects pool8UiEffects => _stage.wordEffects;
    /// <summary>
    /// Created once with the billiard and shared by those who log actions. Consume empties it for
    /// everyone, so a second reader would miss what the first one took.
    /// </summary>
    public IActionList analyticsActionList { get; } = new ActionList();

    /// <summary>The local player can't touch the table while anyone holds a lock.</summary>
    public ILockController localPlayerInputLock => _components.localPlayerInputLock;

    /// <summary>The local player may aim and shoot.</summary>
    public bool isControlEnabled => _components.inputsCapture.isControlEnabled;

    /// <summary>
    /// Setting an angle here can also stop an automatic turn, through the stopAngleAutoChanging
    /// argument.
    /// </summary>
    public ICueAngleInputController inputCueAngleController => _inputs.cueAngle;
    /// <summary>
    /// The bots log a ChoosePocketMatchAction themselves before they call a pocket here.
    /// </summary>
    public ICallPocketInputController inputCallPocketController => _inputs.callPocket;
    public ISpinPositionInputController inputSpinPositionController => _inputs.spinPosition;
    /// <summary>
    /// Takes the pull together with its normalized force, which the callers get from cueDeckModel.
    /// </summary>
    public ICuePullInputController inputCuePullController => _inputs.cuePull;
    /// <summary>
    /// Reports a tap on a ball. The bots start the turn of the cue themselves through
    /// autoChangeCueAngleController just before.
    /// </summary>
    public IPointerClickInputController inputPointerClickController => _inputs.pointerClick;
    /// <summary>
    /// Shoots with what has been set before, so angle, spin and pull have to be in place first.
    /// </summary>
    public IHitInputController inputHitController => _inputs.hit;
    /// <summary>
    /// A drag is a StartDrag, any number of Drag calls and an EndDrag with the final place.
    /// </summary>
    public IBallDragInputController inputBallDragController => _inputs.ballDrag;
    public IAttemptActivationInputController inputAttemptActivationController => _inputs.attemptActivation;
    public IPrepareMatchInputController inputPrepareMatchController => _inputs.prepareMatch;

    /// <summary>None but in an eight-ball match.</summary>
    public ICueChargeInputController? inputCueChargeController => _inputs.cueCharge;

    /// <summary>
    /// Offers only the model, so callers can read the simulator's state but not change it through
    /// this property.
    /// </summary>
    public SimulatorState.IModel simulatorStateModel => _components.simulatorState;
    public FallingBalls.IEvents fallingBallEvents => _components.fallingBalls;
    public Hit.IEvents hitEvents => _components.hit;
    public Predict.LastShownNicePredict.IModel lastShownNicePredictModel => _components.lastShownNicePredict;
    /// <summary>
    /// One object serves the model, the controller and the events, so a change through the
    /// controller concerns the readers of the other two.
    /// </summary>
    public ControlState.IModel controlStateModel => _components.controlState;
    public ControlState.IController controlStateController => _components.controlState;
    public ControlState.IEvents controlStateEvents => _components.controlState;
    public Predict.CueContext.IModel predictCueContextModel => _components.predictCueContext;
    public Predict.AimToTarget.IModel predictAimToTargetModel => _components.predictAimToTarget;
    /// <summary>
    /// Its isActive tells whether the cue is still turning by itself; AimCue waits for it to become
    /// false.
    /// </summary>
    public AutoChangeCueAngle.IModel autoChangeCueAngleModel => _components.autoChangeCueAngle;
    public AutoChangeCueAngle.IController autoChangeCueAngleController => _components.autoChangeCueAngle;
    /// <summary>
    /// The angle is not limited to a single turn, so compare angles by their difference and not
    /// directly.
    /// </summary>
    public CueAngle.IModel cueAngleModel => _components.cueAngle;
    public CueAngle.IEvents cueAngleEvents => _components.cueAngle;
    public SpinPosition.IModel spinPositionModel => _components.spinPosition;
    public SpinPosition.IEvents spinPositionEvents => _components.spinPosition;
    public CuePull.IModel cuePullModel => _components.cuePull;
    /// <summary>
    /// Reaches the component directly, while inputCuePullController is the way that players' and
    /// bots' pulls take.
    /// </summary>
    public CuePull.IController cuePullController => _components.cuePull;
    public CuePull.IEvents cuePullEvents => _components.cuePull;
    /// <summary>
    /// The model of the selected cue. It also turns a pull into a normalized force, so the same
    /// pull can mean different forces for different cues.
    /// </summary>
    public SelectedCue.IModel cueDeckModel => _components.cueDeck;
    public SelectedCue.IController cueDeckController => _components.cueDeck;
    public SelectedCue.IEvents cueDeckEvents => _components.cueDeck;
    /// <summary>
    /// Its ball can be null, and the ball's drag value tells whether it may be moved now.
    /// </summary>
    public CueBall.IModel cueBallModel => _components.cueBall;
    public CueBall.IController cueBallController => _components.cueBall;
    public CalledPocket.IModel calledPocketModel => _components.calledPocket;
    public CalledPocket.IController calledPocketController => _components.calledPocket;
    public AimWheelAvailability.IModel aimWheelAvailabilityModel => _components.aimWheelAvailability;
    public AimWheelAvailability.IController aimWheelAvailabilityController => _components.aimWheelAvailability;
    public AimWheelAvailability.IEvents aimWheelAvailabilityEvents => _components.aimWheelAvailability;
    public LeftHanded.IModel leftHandedModel => _components.leftHanded;
    public LeftHanded.IController leftHandedController => _components.leftHanded;
    public LeftHanded.IEvents leftHandedEvents => _components.leftHanded;
    public PlayAssist.IModel playAssistModel => _components.playAssist;
    public PlayAssist.IController playAssistController => _components.playAssist;
    /// <summary>
    /// Not the same lock as localPlayerInputLock, which comes from another component.
    /// </summary>
    public InputLocker.IModel inputLockerModel => _components.inputLocker;
    public InputLocker.IController inputLockerController => _components.inputLocker;
    public InputLocker.IEvents inputLockerEvents => _components.inputLocker;
    /// <summary>
    /// Concerns the ball during a drag; whether the cue ball may be dragged at all is read from
    /// cueBallModel.
    /// </summary>
    public DraggingBall.IModel draggingBallModel => _components.draggingBall;
    public DraggingBall.IController draggingBallController => _components.draggingBall;
    public DraggingBall.IEvents draggingBallEvents => _components.draggingBall;
    /// <summary>
    /// Has no events property here, so followers of the balls need to read the model.
    /// </summary>
    public Balls.IModel ballsModel => _components.balls;
    public Balls.IController ballsController => _components.balls;
    public TableControlSensitivity.IModel tableControlSensitivityModel => _components.tableControlSensitivity;
    public TableControlSensitivity.IController tableControlSensitivityController => _components.tableControlSensitivity;
    /// <summary>
    /// Lets a follower react to a new sensitivity without reading the model each frame.
    /// </summary>
    public TableControlSensitivity.IEvents tableControlSensitivityEvents => _components.tableControlSensitivity;
}
