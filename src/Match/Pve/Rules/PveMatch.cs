using System.Numerics;
using Billiard.Physics;
using Billiard.Physics.Results;
using Client.Core;
using Common.Core.Components.ControllingParticipant;
using Common.Core.Configuration;
using Common.Core.Configuration.Table;
using Common.Core.Presentation;
using Common.Core.Pve.Api;
using Common.Pool.Core.Processes.Simulator;
using QuarnMobile.SoundManager;
using BallDrag = Common.Core.Processes.UserInputs.BallDrag;

namespace Common.Core.Pve.Rules;

/// <summary>One level on its table, with all its rules but without a screen. What it wants shown waits in its components.</summary>
public sealed class PveMatch : IIsPlayerTurn
{
    private readonly TableProcesses _processes;
    private readonly BallDrag.ViewRefresher _ballDragViewRefresher;

    /// <param name="random">Every choice of the rules is drawn from it.</param>
    public PveMatch(MatchContext context, MatchStage stage, CoreConfiguration config, ISoundManager soundManager,
        IExternalCommandsSender commands, IExternalAnalyticsSender analytics, Random random)
    {
        (this.context, this.stage, this.commands, this.analytics, this.random) = (context, stage, commands, analytics, random);
        stage.table.Prepare(context.tableVisualizationPrefabPath, config.soundsConfig, soundManager, stage.billiardCamera, isGutterHidden: true);
        components = new ComponentsContainer(context, config.core.hitAnimationTimings, stage.table.pockets, config.cuesConfig);
        physics = new BilliardPhysics(context.physicsConfig, context.tableConfig.GenerateTableConfig(components.closedPockets));
        physics.SetResultsMask(ResultsMask.Events);
        simulator = components.CreateSimulator(physics, stage, config.soundsConfig, soundManager,
            [.. context.tableConfig.pockets.Select(pocket => new PocketConfig { id = pocket.id, pos = (Vector2)pocket.position, radius = (float)pocket.radius })]);
        inputControllers = new TableInputs(components, null);
        balls = new LevelBalls(this);
        cue = new LevelCue(this, config.cuesConfig);
        buffAppliers = new BuffAppliers(this);
        states = new StateGraph(this);

        _processes = new TableProcesses(stage, physics, simulator, components, inputControllers, config.soundsConfig, soundManager, null);
        var highlighting = components.ballDragHighlightingToShow;
        _ballDragViewRefresher = new BallDrag.ViewRefresher(highlighting, highlighting, highlighting, components.draggingBall,
            components.draggingBall, components.controlState, components.controlState, components.cuePull, components.cuePull,
            components.balls, this, stage.ballDragHighlights, stage.dragZoneHighlights);
        _processes.onBallsTicked += states.Tick;
        simulator.onSimulationResult += OnSimulationResult;
        components.closedPockets.onClosedPocketsChanged += ResetTableConfig;
        components.closedPockets.onClosedPocketsChangedImmediate += ResetTableConfig;
        components.inputLocker.EnableHandlers(true);
        states.TranslateTo<ApplyingInitialValuesState>();
    }

    public MatchContext context { get; }
    public MatchStage stage { get; }
    public IExternalCommandsSender commands { get; }
    public IExternalAnalyticsSender analytics { get; }
    public Random random { get; }
    public ComponentsContainer components { get; }
    public BilliardPhysics physics { get; }
    public Simulator simulator { get; }
    public TableInputs inputControllers { get; }
    public LevelBalls balls { get; }
    public LevelCue cue { get; }
    public BuffAppliers buffAppliers { get; }
    public StateGraph states { get; }

    /// <summary>The player may aim, shoot and spend buffs.</summary>
    public bool isControlling => components.controlState.state == Components.ControlState.State.Controlling;

    bool IIsPlayerTurn.isPlayerTurn => true;

    public void Tick(float deltaTime)
    {
        _processes.Tick(deltaTime);
        _ballDragViewRefresher.Tick();
    }

    public void Deinitialize()
    {
        _processes.Deinitialize();
        _ballDragViewRefresher.Deinitialize();
        physics.Dispose();
    }

    /// <summary>Takes one out of the list, each as likely as the others.</summary>
    public T Draw<T>(List<T> candidates)
    {
        var index = random.Next(candidates.Count);
        var drawn = candidates[index];
        candidates.RemoveAt(index);
        return drawn;
    }

    public bool CanPay(long gems) => components.hardCurrency.amount >= gems;

    /// <summary>The shot before can no longer be taken back, which would take the bought attempts with it.</summary>
    public void BuyAttempts()
    {
        if (context.buyAttemptsConfig.purchaseAmount < 1)
            throw new InvalidOperationException("Trying to add zero or negative attempts amount");
        components.hardCurrency.ApplyDelta(-context.buyAttemptsConfig.price);
        components.leftAttemptsCounter.Change(new AttemptsChangeWithoutAnimationContext(context.buyAttemptsConfig.purchaseAmount));
        components.savedStep = null;
        commands.BuyAttempts(context.matchId, components.simulationId);
    }

    public Metrics GetMetrics()
    {
        var likes = components.matchLikes;
        return new(likes.ballsPocketedCount, components.leftAttemptsCounter.leftCount, likes.hitCombos, likes.streaks,
            [.. components.matchGoals.goals.Index().Where(goal => goal.Item.IsGoalReached()).Select(goal => goal.Index)]);
    }

    private void ResetTableConfig() => simulator.ResetTableConfig(context.tableConfig.GenerateTableConfig(components.closedPockets));

    /// <summary>Goals advance while the balls still roll.</summary>
    private void OnSimulationResult(SimulationResult result)
    {
        foreach (var fall in result.pocketEvents ?? [])
        {
            var isCueBall = fall.ballId == balls.cueBall.physBallId;
            components.attemptResult = components.attemptResult.Add(new(isCueBall ? 0 : 1, isCueBall));
            if (isCueBall)
                continue;
            components.matchGoals.CountBall(balls.GetBallTargetKey(fall.ballId));
            if (components.activePocketBuffs.HasBuffOnPocket(fall.pocketId))
                buffAppliers.ApplyPocketBuff(components.activePocketBuffs.ConsumeBuff(fall.pocketId), fall.pocketId);
        }
        var thaws = (result.ballCollisionEvents ?? []).Select(collision => collision.freezeChange).OfType<BallCollisionEvent.FreezeChange>();
        foreach (var counts in thaws.GroupBy(thaw => thaw.ballId, thaw => thaw.newFreezeCount))
            balls.ShowFreeze(counts.Key, counts.Min(), immediately: false);
    }
}
