using System.Numerics;
using Billiard.Physics;
using Billiard.Physics.Results;
using Client.Core.Rules;
using Common.Core.Common.Api;
using Common.Core.Configuration.Ball;
using Common.Core.Configuration.Pockets;
using Common.Core.Configuration.Table;
using Common.Core.Input;
using Common.Core.Pool8.Api;
using Common.Core.Presentation;
using Common.DataTypes;
using Common.Pool.Core.Processes.Simulator;
using Common.Sounds;
using Core.Configs.Cues;
using QuarnMobile.Processes;
using QuarnMobile.SoundManager;
using QuarnMobile.Ui.MenuSystem;

namespace Common.Core.Pool8.Scenarios;

/// <summary>What a live match is handed by the flow that starts it.</summary>
/// <param name="coreScreenMenuManager">For the match's screen.</param>
/// <param name="coreMenuManager">For its dialogs.</param>
public record CoreScenarioInputs(
    IExternalModel externalModel,
    IExternalCommandConsumer externalCommandConsumer,
    IExternalCommandsSender externalCommandsSender,
    IExternalCommandsTimer externalCommandsTimer,
    IExternalTimer externalTimer,
    IExternalMatchStateModel externalMatchStateModel,
    IExternalMatchStateController externalMatchStateController,
    IExternalOpponentConnectionStateModel externalOpponentConnectionStateModel,
    IExternalOpponentConnectionStateEvents externalOpponentConnectionStateEvents,
    SoundsConfig soundsConfig,
    ISoundManager soundManager,
    ParallelProcessor parallelProcessor,
    IMenuManager coreScreenMenuManager,
    IMenuManager coreMenuManager,
    BallsConfig ballsConfig,
    CuesConfig cuesConfig,
    Highlight pocketsHighlightConfig,
    IExternalControlPreferences externalControlPreferences,
    IExternalAnalytics externalAnalytics,
    IReadOnlyList<IInputControllerDecoratorFactory>? inputControllerDecoratorFactories = null);

/// <summary>All that a live match consists of. Building it sets the table up, with the balls where the first state has them.</summary>
public sealed record CoreScenarioContext : CoreScenarioInputs
{
    public CoreScenarioContext(CoreScenarioInputs inputs, BaseMatchContext matchContext, Root.Root root) : base(inputs)
    {
        this.matchContext = matchContext;
        this.root = root;
        var table = matchContext.tableConfig.physicsTableConfig;
        physics = new BilliardPhysics(matchContext.physicsConfig, table);
        physics.SetResultsMask(ResultsMask.Events);
        stage.table.Prepare(matchContext.tableVisualizationPrefabPath, soundsConfig, soundManager, stage.billiardCamera, false);
        components = new ComponentsContainer(this);
        simulator = components.CreateSimulator(physics, stage, soundsConfig, soundManager,
            [.. table.pockets.Select(pocket => new PocketConfig { id = pocket.id, pos = (Vector2)pocket.position, radius = (float)pocket.radius })]);
        foreach (var ballId in matchContext.ballIds)
            AddBall(ballId);
        components.cueBall.Set(components.balls.GetCueBall());
        simulator.LoadState(matchContext.initialMatchState.physicsState);

        inputControllers = new InputControllersContainer(components, inputControllerDecoratorFactories);
        cueRotateInputsMediator = new(externalCommandsTimer, externalCommandsSender, components.cueAngle);
        ballDragInputMediator = new(externalCommandsTimer, externalCommandsSender, components.draggingBall);
        cuePullInputMediator = new(externalCommandsTimer, externalCommandsSender, externalAnalytics, components.cuePull);
        spinPositionInputMediator = new(externalCommandsTimer, externalCommandsSender, components.spinPosition);
    }

    public BaseMatchContext matchContext { get; }
    public Root.Root root { get; }
    public MatchStage stage => root.stage;
    public BilliardPhysics physics { get; }
    public ComponentsContainer components { get; }
    public Simulator simulator { get; }
    public InputControllersContainer inputControllers { get; }
    public CueRotateInputsMediator cueRotateInputsMediator { get; }
    public BallDragInputMediator ballDragInputMediator { get; }
    public CuePullInputMediator cuePullInputMediator { get; }
    public SpinPositionInputMediator spinPositionInputMediator { get; }

    public CueConfig GetCueConfig(Participant participant)
        => cuesConfig.GetCueConfig(participant.cue.key) ?? throw new InvalidOperationException($"There is no cue \"{participant.cue.key}\"");

    /// <summary>A ball's id in the physics is its number.</summary>
    private void AddBall(int ballId)
    {
        var view = ballsConfig.ballViews[ballId];
        simulator.AddBall(Vector2.Zero, matchContext.ballRadius, Quaternion.Identity, view.id, view, ballsConfig.viewPrefab, ballId)
            .targetType = EightBallRules.GetTarget((BallType)ballId);
    }
}
