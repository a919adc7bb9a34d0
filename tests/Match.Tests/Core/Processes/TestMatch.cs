using System.Numerics;
using Billiard.Physics;
using Billiard.Physics.Results;
using Common.Core.BilliardBall;
using Common.Core.Components.ControlState;
using Common.Core.Configuration;
using Common.Core.Configuration.Assets;
using Common.Core.Helpers;
using Common.Core.Input;
using Common.Core.Visualizers.Table;
using Common.DataTypes;
using Common.Pool.Core.Processes.Hitting;
using Common.Pool.Core.Processes.Simulator;
using Core.Configs.Cues;
using Orvex;
using Quelnum;

namespace Common.Core.Processes;

using BilliardBall = BilliardBall.BilliardBall;

/// <summary>The shipped table with its balls, without pictures. Each shot is over before the next may be aimed.</summary>
internal sealed class TestMatch : IBallViewFactory
{
    public readonly Engine engine = new();
    public readonly CoreConfiguration configuration;
    public readonly TestTable table = new();
    public readonly TestSoundManager sounds = new();
    public readonly BilliardPhysics physics;

    public readonly Components.Balls.Component balls = new([]);
    public readonly Components.CueBall.Component cueBall = new(null);
    public readonly Components.ControlState.Component controlState = new(State.Controlling);
    public readonly Components.InputLocker.Component inputLocker = new(true, null);
    public readonly Components.InputsCapture.Component inputsCapture;
    public readonly Components.AutoChangeCueAngle.Component autoAngle;
    public readonly Components.CueAngle.Component cueAngle = new(quelnum.Zero);
    public readonly Components.CuePull.Component cuePull = new(0, default, default, default);
    public readonly Components.SpinPosition.Component spin = new(QVector2.zero);
    public readonly Components.Hit.Component hit = new(0.15f);
    public readonly Components.DraggingBall.Component draggingBall;
    public readonly Components.FallingBalls.Component fallingBalls;
    public readonly Components.SimulatorState.Component simulatorState = new();
    public readonly Components.Predict.CueContext.Component cueContext = new();
    public readonly Components.SelectedCue.Component selectedCue;

    public readonly ICueAngleInputController cueAngleInput;
    public readonly ICuePullInputController cuePullInput;
    public readonly ISpinPositionInputController spinInput;
    public readonly IHitInputController hitInput;
    public readonly IBallDragInputController dragInput;

    public readonly Hitting hitting;
    public readonly BallFalling.BallToPocketFalling falling;
    public readonly Simulator simulator;
    public readonly List<PocketEvent> pocketed = [];

    public TestMatch(IEnumerable<Vector2> ballPositions, IEnumerable<IInputControllerDecoratorFactory>? decorators = null)
    {
        MatchAssets.Define(engine.resources);
        configuration = new CoreConfigurationLoader().Load();
        var tableConfig = configuration.tablesConfig.clubTable;
        physics = new BilliardPhysics(
            ConfigPhysicsHelpers.GetPhysicsConfig(configuration.core.physicsConfig), ConfigPhysicsHelpers.GetTableConfig(tableConfig));
        physics.SetResultsMask(ResultsMask.Events);
        inputsCapture = new(inputLocker, inputLocker, controlState, controlState);
        autoAngle = new(inputsCapture, inputsCapture);
        draggingBall = new(tableConfig.dragAreaFullTablePolygon, tableConfig.dragAreaKitchenPolygon);
        fallingBalls = new(table);
        selectedCue = new(BilliardHelpers.BallRadius, 0.3f, cueContext, CreateCueDeck(), configuration.cuesConfig);

        cueAngleInput = decorators.Decorate<ICueAngleInputController>(new CueAngleController(cueAngle, cueAngle, autoAngle));
        cuePullInput = decorators.Decorate<ICuePullInputController>(new CuePullController(cuePull, selectedCue));
        spinInput = decorators.Decorate<ISpinPositionInputController>(new SpinPositionInputController(spin));
        hitInput = decorators.Decorate<IHitInputController>(
            new HitController(controlState, hit, cueBall, cuePull, cueAngle, spin, selectedCue));
        dragInput = decorators.Decorate<IBallDragInputController>(new BallDragInputController(balls, draggingBall));

        hitting = new(controlState, hit, hit);
        falling = new(table.pocketsConfig, table, configuration.soundsConfig, sounds, fallingBalls, fallingBalls, fallingBalls);
        simulator = new(physics, table, fallingBalls, fallingBalls, balls, balls, hit, draggingBall, draggingBall, simulatorState,
            this, configuration.soundsConfig, sounds, tableConfig.pockets);
        simulator.onSimulationChanged +=
            () => controlState.SetState(simulator.isSimulating ? State.Disabled : State.Controlling);
        simulator.onSimulationResult += result => pocketed.AddRange(result.pocketEvents ?? []);

        foreach (var position in ballPositions)
            AddBall(position);
        cueBall.Set(balls.balls[0]);
    }

    /// <summary>A rack that is the same every time.</summary>
    public static Vector2[] rack
    {
        get
        {
            var rack = new BallPositionsConfig { balls = [new() { position = new(-0.7f, 0) }] };
            rack.AddPyramid(5, 0.0286f, new Vector2(0.635f, 0), Vector2.UnitX);
            return [.. rack.balls.Select(ball => ball.position)];
        }
    }

    public BilliardBall AddBall(Vector2 position)
    {
        var isCueBall = balls.ballsCount == 0;
        var ball = simulator.AddBall(position, BilliardHelpers.BallRadius, Quaternion.Identity,
            $"{balls.ballsCount}", configuration.balls.ballViews[balls.ballsCount], configuration.balls.viewPrefab);
        ball.targetType = isCueBall ? PlayerBallsTargets.Cue : PlayerBallsTargets.Solids;
        ball.drag = isCueBall ? BallDrags.FullTable : BallDrags.NoDragging;
        return ball;
    }

    public void Aim(float angle, float pull)
    {
        cueAngleInput.SetCueAngle((quelnum)angle, true);
        cuePullInput.Set(pull, (quelnum)selectedCue.GetNormalizedForce(pull));
    }

    public void Frame(float deltaTime)
    {
        hitting.Tick(deltaTime, 0);
        falling.Tick(deltaTime);
        simulator.Tick(deltaTime);
    }

    public void FinishShot(float deltaTime = 1 / 60f)
    {
        for (var i = 0; i < 10_000; i++)
        {
            Frame(deltaTime);
            if (controlState.state == State.Controlling)
                return;
        }
        Assert.Fail("The shot doesn't end");
    }

    IBallView IBallViewFactory.Create(BallViewContext context)
    {
        var transform = new SceneObject(context.ballViewId).transform;
        transform.position = context.initialPosition;
        transform.rotation = context.rotation;
        return new BallView(transform);
    }

    private static Components.SelectedCue.DeckContext CreateCueDeck() => new()
    {
        cue = new()
        {
            cueRawForce = 8,
            cueLevelSpecification = new() { force = 9, accuracy = 14, bounce = 7, spin = 0.8f },
            predict = new() { accuracyPredictCoefficient = 0.35f, bouncePredictCoefficient = 0.35f },
            forceControlScale = CueFormulas.CreateForceControlScale(),
            predictConfig = CuesAsset.CreatePredict(),
        },
    };

    private sealed class BallView(Transform transform) : IBallView
    {
        public Transform transform { get; } = transform;

        public void SetFrozenOverlay(Sprite? sprite, bool immediately) { }

        public void SetSelectableHighlight(bool isHighlighted) { }
    }
}
