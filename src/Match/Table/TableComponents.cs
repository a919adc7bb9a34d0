using Billiard.Physics;
using Common.Core;
using Common.Core.Configuration;
using Common.Core.Configuration.Table;
using Common.Core.Configuration.TableControl;
using Common.Core.Presentation;
using Common.Core.Visualizers.Table;
using Common.Pool.Core.Processes.Simulator;
using Common.Sounds;
using QuarnMobile.SoundManager;
using Quelnum;
using AimWheelAvailability = Common.Core.Components.AimWheelAvailability;
using AutoChangeCueAngle = Common.Core.Components.AutoChangeCueAngle;
using Balls = Common.Core.Components.Balls;
using CalledPocket = Common.Core.Components.CalledPocket;
using ClickRegistrator = Common.Core.Components.ClickRegistrator;
using ControlState = Common.Core.Components.ControlState;
using CueAngle = Common.Core.Components.CueAngle;
using CueBall = Common.Core.Components.CueBall;
using CuePull = Common.Core.Components.CuePull;
using DraggingBall = Common.Core.Components.DraggingBall;
using FallingBalls = Common.Core.Components.FallingBalls;
using Hit = Common.Core.Components.Hit;
using InputLocker = Common.Core.Components.InputLocker;
using InputsCapture = Common.Core.Components.InputsCapture;
using LeftHanded = Common.Core.Components.LeftHanded;
using PlayAssist = Common.Core.Components.PlayAssist;
using Predict = Common.Core.Components.Predict;
using SelectedCue = Common.Core.Components.SelectedCue;
using SimulatorState = Common.Core.Components.SimulatorState;
using SpinPosition = Common.Core.Components.SpinPosition;
using TableControlSensitivity = Common.Core.Components.TableControlSensitivity;

namespace Client.Core;

/// <summary>The state of a table, one component for each concern, as it is before anything happens.</summary>
public class TableComponents
{
    /// <param name="createCueDeck">What a cue's parameters are worth depends on the match.</param>
    public TableComponents(HitAnimationTimingsConfig timings, DragArea dragAreaFullTable, DragArea dragAreaKitchen, IPockets pockets,
        bool isPlayAssistEnabled, Func<Predict.CueContext.IController, SelectedCue.BaseComponent> createCueDeck)
    {
        draggingBall = new(dragAreaFullTable, dragAreaKitchen);
        lastShownNicePredict = new(balls);
        inputLocker = new(false, localPlayerInputLock);
        inputsCapture = new(inputLocker, inputLocker, controlState, controlState);
        autoChangeCueAngle = new(inputsCapture, inputsCapture);
        hit = new(timings.cueHitDelay);
        cueDeck = createCueDeck(predictCueContext);
        fallingBalls = new(pockets);
        playAssist = new(isPlayAssistEnabled);
    }

    public SimulatorState.Component simulatorState { get; } = new();
    public Predict.CueContext.Component predictCueContext { get; } = new();
    public Predict.AimToTarget.Component predictAimToTarget { get; } = new();
    public Predict.LastShownNicePredict.Component lastShownNicePredict { get; }
    public CueAngle.Component cueAngle { get; } = new((quelnum)180f);
    public AutoChangeCueAngle.Component autoChangeCueAngle { get; }
    public ControlState.Component controlState { get; } = new(ControlState.State.Disabled);
    public CueBall.Component cueBall { get; } = new(null);
    public SpinPosition.Component spinPosition { get; } = new(QVector2.zero);
    public CuePull.Component cuePull { get; } = new(0, quelnum.Zero, quelnum.Zero, quelnum.Zero);
    public SelectedCue.BaseComponent cueDeck { get; }
    public Hit.Component hit { get; }
    public Balls.Component balls { get; } = new([]);
    public DraggingBall.Component draggingBall { get; }
    public FallingBalls.Component fallingBalls { get; }
    public CalledPocket.Component calledPocket { get; } = new(null);
    public ClickRegistrator.Component clickRegistrator { get; } = new();
    public LocksContainer localPlayerInputLock { get; } = new();
    public InputLocker.Component inputLocker { get; }
    public InputsCapture.Component inputsCapture { get; }
    public PlayAssist.Component playAssist { get; }
    public AimWheelAvailability.Component aimWheelAvailability { get; } = new(false);
    public LeftHanded.Component leftHanded { get; } = new(false);
    public TableControlSensitivity.Component tableControlSensitivity { get; } = new(TableControlConfig.DefaultPresetKey, []);

    /// <summary>The one that moves this table's balls.</summary>
    public Simulator CreateSimulator(BilliardPhysics physics, MatchStage stage, SoundsConfig soundsConfig, ISoundManager soundManager,
        PocketConfig[] pockets)
    {
        draggingBall.hasRoom = (ball, place) => physics.GetSuitableBallPlacePosition(ball.physBallId, place, out _);
        return new(physics, stage.table, fallingBalls, fallingBalls, balls, balls, hit, draggingBall, draggingBall, simulatorState,
            stage.ballViewFactory, soundsConfig, soundManager, pockets);
    }
}
