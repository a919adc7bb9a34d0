using Billiard.Physics;
using Common.Core.Processes.BallFalling;
using Common.Core.Presentation;
using Common.Core.Processes.Predict;
using Common.Pool.Core.Processes.Cue;
using Common.Pool.Core.Processes.Hitting;
using Common.Pool.Core.Processes.Simulator;
using Common.Sounds;
using QuarnMobile.SoundManager;
using CueAngleAutoChanger = Assets.NewCore.Processes.AutoChangingAngle.CueAngleAutoChanger;
using TableClick = Common.Core.Processes.UserInputs.TableClick;

namespace Client.Core;

/// <summary>What goes on at a table in every frame, whatever is played on it.</summary>
public sealed class TableProcesses
{
    private readonly MatchStage _stage;
    private readonly Simulator _simulator;
    private readonly Hitting _hitting;
    private readonly BallToPocketFalling _ballToPocketFalling;
    private readonly PredictRefresher _predictRefresher;
    private readonly PredictRefresherTickContextFactory _predictTickContextFactory;
    private readonly CueRefresher _cueRefresher;
    private readonly CueDeckRefresher _cueDeckRefresher;
    private readonly TableClick.ViewRefresher _tableClickViewRefresher;

    /// <param name="physics">Predicts where the shot would go.</param>
    /// <param name="isTargetBall">Which tapped balls light up; none for all.</param>
    public TableProcesses(MatchStage stage, BilliardPhysics physics, Simulator simulator, TableComponents components, TableInputs inputs,
        SoundsConfig soundsConfig, ISoundManager soundManager, Predicate<int>? isTargetBall)
    {
        _stage = stage;
        _simulator = simulator;
        var (controlState, fallingBalls, autoChangeCueAngle) =
            (components.controlState, components.fallingBalls, components.autoChangeCueAngle);
        _ballToPocketFalling = new BallToPocketFalling(stage.table.pockets.pocketsConfig, stage.table.gutter, soundsConfig, soundManager,
            fallingBalls, fallingBalls, fallingBalls);
        cueAngleAutoChanger = new CueAngleAutoChanger(
            components.cueAngle, autoChangeCueAngle, autoChangeCueAngle, autoChangeCueAngle, inputs.cueAngle);
        _hitting = new Hitting(controlState, components.hit, components.hit);
        stage.predictVisualizer.Prepare();
        stage.cueRotationArrows.Prepare();
        _predictRefresher = new PredictRefresher(physics, stage.predictVisualizer, components.balls,
            components.lastShownNicePredict, components.predictCueContext, components.predictAimToTarget);
        _predictTickContextFactory = new PredictRefresherTickContextFactory(
            controlState, components.draggingBall, components.cueAngle, components.spinPosition, components.cuePull, components.cueDeck);
        _cueRefresher = new CueRefresher(stage.cue, components.cueAngle, controlState, components.cueBall,
            components.spinPosition, components.cuePull, components.draggingBall, components.hit);
        _cueDeckRefresher = new CueDeckRefresher(stage.cue, components.cueDeck, components.cueDeck);
        _tableClickViewRefresher = new TableClick.ViewRefresher(
            components.balls, components.clickRegistrator, stage.ballsHighlighter, isTargetBall);
    }

    /// <summary>In every frame, before the views are refreshed: they show at once what is decided here.</summary>
    public event Action? onBallsTicked;

    public CueAngleAutoChanger cueAngleAutoChanger { get; }

    /// <param name="matchStateId">For the log of a live match.</param>
    public void Tick(float deltaTime, int matchStateId = 0)
    {
        cueAngleAutoChanger.Tick(deltaTime);
        _hitting.Tick(deltaTime, matchStateId);
        _ballToPocketFalling.Tick(deltaTime);
        if (_simulator.isSimulating)
            _simulator.Tick(deltaTime);
        onBallsTicked?.Invoke();
        _stage.table.gutter.Tick(deltaTime);
        _stage.cue.Tick(deltaTime);
        _predictRefresher.Tick(_predictTickContextFactory.GeneratePredictRefresherTickContext(deltaTime));
        _cueDeckRefresher.Tick();
        _cueRefresher.Tick();
    }

    public void Deinitialize()
    {
        _stage.table.gutter.Deinitialize();
        _ballToPocketFalling.Deinitialize();
        _tableClickViewRefresher.Deinitialize();
        cueAngleAutoChanger.Deinitialize();
        _simulator.Deinitialize();
    }
}
