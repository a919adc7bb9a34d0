/*
 * Advances the physics, copies its results to the ball views and keeps balls, gutter, shadows and
 * falling balls in step with it. Tick simulates while the physics is awake, updates the views,
 * reports the result and then starts the falls of pocketed balls. Hits and drags arrive through
 * events subscribed in the constructor, so Deinitialize must be called at the end. The physics is
 * the source for position and the pocketed flag; the ball objects only mirror it, linked by
 * physBallId.
 */
using System.Numerics;
using Billiard.Physics;
using Billiard.Physics.Results;
using Common.Core.BilliardBall;
using Common.Core.Components.Hit;
using Common.Core.Configuration.Ball;
using Common.Core.Configuration.Table;
using Common.Core.Helpers;
using Common.Core.Visualizers.Table;
using Common.Sounds;
using Orvex;
using QuarnMobile.SoundManager;
using Quelnum;
using Balls = Common.Core.Components.Balls;
using DraggingBall = Common.Core.Components.DraggingBall;
using FallingBalls = Common.Core.Components.FallingBalls;
using SimulatorState = Common.Core.Components.SimulatorState;

namespace Common.Pool.Core.Processes.Simulator;

using BilliardBall = global::Common.Core.BilliardBall.BilliardBall;

/// <summary>
/// Runs a match's physics in whole steps of fixed length, whatever the frames take, and lets the balls on the screen follow.
/// </summary>
public sealed class Simulator
{
    /// <summary>
    /// Limits the time carried into a frame: after a pause of 2 seconds only 0.1 is simulated and
    /// the rest is dropped, so the game does not race to catch up.
    /// </summary>
    private const float MaxFrameTime = 0.1f;
    /// <summary>
    /// Matters only for time steps below about 0.001, as the time is already capped at 0.1. Steps
    /// above the limit are lost, not postponed.
    /// </summary>
    private const int MaxFrameSteps = 100;

    private readonly FallingBalls.IController _fallingBallsController;
    private readonly FallingBalls.IModel _fallingBallsModel;
    private readonly Balls.IModel _ballsModel;
    private readonly Balls.IController _ballsController;
    private readonly IEvents _hitEvents;
    private readonly DraggingBall.IModel _draggingBallModel;
    private readonly DraggingBall.IEvents _draggingBallEvents;
    private readonly SimulatorState.IController _simulatorStateController;
    private readonly IBallViewFactory _ballViewFactory;
    private readonly BilliardPhysics _physics;
    private readonly ITable _table;
    private readonly SoundsConfig _soundsConfig;
    private readonly ISoundManager _soundManager;
    private readonly PocketConfig[] _pockets;
    /// <summary>
    /// Time received but not yet simulated, carried from tick to tick.
    /// </summary>
    private float _simulationTime;

    public event Action? onTableConfigChanged;
    public event Action? onSimulationChanged;

    /// <summary>The lists of a result are valid until the next tick.</summary>
    public event Action<SimulationResult>? onSimulationResult;
    public event Action? onStateLoaded;

    public Simulator(BilliardPhysics physics, ITable table, FallingBalls.IModel fallingBallsModel,
        FallingBalls.IController fallingBallsController, Balls.IModel ballsModel, Balls.IController ballsController,
        IEvents hitEvents, DraggingBall.IModel draggingBallModel, DraggingBall.IEvents draggingBallEvents,
        SimulatorState.IController simulatorStateController, IBallViewFactory ballViewFactory, SoundsConfig soundsConfig,
        ISoundManager soundManager, PocketConfig[] pockets)
    {
        _physics = physics;
        _table = table;
        _fallingBallsModel = fallingBallsModel;
        _fallingBallsController = fallingBallsController;
        _ballsModel = ballsModel;
        _ballsController = ballsController;
        _hitEvents = hitEvents;
        _draggingBallModel = draggingBallModel;
        _draggingBallEvents = draggingBallEvents;
        _simulatorStateController = simulatorStateController;
        _ballViewFactory = ballViewFactory;
        _soundsConfig = soundsConfig;
        _soundManager = soundManager;
        _pockets = pockets;
        _hitEvents.onHitApplied += OnHitApplied;
        _draggingBallEvents.onDragBall += OnDragBall;
    }

    public bool isSimulating { get; private set; }
    public BilliardTableConfig activeTableConfig => _physics.activeTableConfig;

    public void Deinitialize()
    {
        _hitEvents.onHitApplied -= OnHitApplied;
        _draggingBallEvents.onDragBall -= OnDragBall;
    }

    public void Tick(float deltaTime)
    {
        if (!_physics.sleeping)
        {
            var result = Simulate(deltaTime);
            UpdateBallViews();
            using var _ = BilliardProfiler.ProcessEvents();
            // Runs after the views are updated and before the falling balls are added, so
            // listeners find the new positions and pocketed flags already in place.
            onSimulationResult?.Invoke(result);
            AddFallingBalls(result);
        }
        // Checked after the step, so the tick in which the last ball comes to rest can end the
        // simulation. A ball still falling keeps it going although the physics sleeps.
        SetSimulating(!_physics.sleeping || _fallingBallsModel.hasFallingBalls);
    }

    public void ApplyForcedHits(HitContext[] hitContexts)
    {
        // All the hits are applied before any step runs, so they take effect at the same simulated
        // moment.
        foreach (var hit in hitContexts)
            ApplyHit(hit);
        SetSimulating(true);
    }

    /// <summary>The first ball added is the cue ball for the physics' predictions.</summary>
    public BilliardBall AddBall(Vector2 ballPos, float radius, Quaternion rotation, string ballViewId,
        BallViewConfig ballViewConfig, SceneObject ballViewPrefab, int? ballId = null)
    {
        // One above the highest id: balls 0, 1 and 5 give 6, and gaps are not filled. An empty
        // table gives -1 + 1 = 0, the id PredictResultFactory uses for the cue ball.
        var id = ballId ?? _ballsModel.balls.Keys.DefaultIfEmpty(-1).Max() + 1;
        _physics.AddBall((QVector2)ballPos, (quelnum)radius, (QQuaternion)rotation, id, 0);
        var view = _ballViewFactory.Create(new BallViewContext(
            ballViewPrefab, ballViewId, ballPos.ToOrvexPos(), rotation, radius, ballViewConfig.texture));
        var ball = new BilliardBall
        {
            radius = radius,
            viewTransform = view.transform,
            viewId = ballViewId,
            frozenBallOverlay = view,
            physBallId = id,
        };
        _ballsController.AddBall(ball);
        _table.shadows.AddBall(ball);
        return ball;
    }

    public void RemoveBall(BilliardBall ball)
    {
        _physics.RemoveBall(ball.physBallId);
        _ballsController.RemoveBall(ball);
        _table.shadows.RemoveBall(ball);
        // The ball may or may not lie in the gutter, hence the Try form.
        _table.gutter.TryRemoveBall(ball);
    }

    public void SetBallPocketed(BilliardBall ball)
    {
        _physics.SetBallPocketed(ball.physBallId);
        _table.gutter.AddBall(ball);
        // Read back from the physics rather than set to true, so that the flag cannot differ from
        // it. The view is not moved here.
        ball.pocketed = _physics.GetBallInfo(ball.physBallId).pocketed;
    }

    public void PlacePocketedBallOnTable(BilliardBall ball, QVector2 pos)
    {
        _physics.PlacePocketedBall(ball.physBallId, pos);
        // Taken out of the gutter first, then UpdateBall puts the view at its place on the table.
        _table.gutter.TryRemoveBall(ball);
        UpdateBall(ball);
    }

    /// <summary>False when there is no free place near the target.</summary>
    public bool TryMoveBall(BilliardBall ball, QVector2 targetPosition)
    {
        var isMoved = _physics.TryMoveBall(ball.physBallId, targetPosition);
        // Done even when the move was refused, so the view goes back to where the physics holds
        // the ball.
        UpdateBall(ball);
        return isMoved;
    }

    /// <summary>
    /// Also refuses while balls are falling, since isSimulating stays true until they are done.
    /// </summary>
    public byte[] SaveState() => isSimulating
        ? throw new InvalidOperationException("Trying to save state while simulating")
        : _physics.SaveState();

    public void LoadState(byte[] state)
    {
        _physics.LoadState(state);
        // Falling balls and gutter still belong to the former state, so both are emptied before
        // the loop fills the gutter again.
        _fallingBallsController.Clear();
        _table.gutter.RemoveAll();
        foreach (var ball in _ballsModel.balls.Values)
        {
            // A ball the loaded state does not know is added as pocketed, so that UpdateBall can
            // ask the physics for it.
            if (!_physics.HasBall(ball.physBallId))
                AddPocketedBall(ball);
            UpdateBall(ball);
            // Must follow UpdateBall, which refreshes the flag and moves the view even of a
            // pocketed ball.
            if (ball.pocketed)
                _table.gutter.AddBall(ball);
        }
        // Reported only after the loop, so listeners see the balls and the gutter as loaded.
        _simulatorStateController.SetSimulationLoaded();
        onStateLoaded?.Invoke();
    }

    public string GetPhysicsHash() => _physics.GetHash().ToString();

    public void ResetTableConfig(BilliardTableConfig tableConfig)
    {
        _physics.ResetTableConfig(tableConfig);
        onTableConfigChanged?.Invoke();
    }

    private SimulationResult Simulate(float deltaTime)
    {
        var timeStep = (float)_physics.timeStep;
        // The cap is never below one time step; otherwise a step longer than 0.1 could not be
        // saved up in full.
        _simulationTime = MathF.Min(_simulationTime + deltaTime, MathF.Max(timeStep, MaxFrameTime));
        // rounded, so the time left over may be a little less than nothing, which the next frame pays back
        var steps = Math.Round((double)(_simulationTime / timeStep));
        // A time step of zero would make the quotient infinite or not a number; no step is run
        // then.
        if (steps < 0 || !double.IsFinite(steps))
            steps = 0;
        // With a step of 0.01, a frame of 0.016 rounds to 2 steps and leaves -0.004. The next such
        // frame starts from 0.012, runs 1 step and leaves 0.002.
        _simulationTime -= (float)steps * timeStep;

        using var _ = BilliardProfiler.Simulate();
        var result = _physics.Simulate((int)Math.Min(steps, MaxFrameSteps));
        BilliardProfiler.Count(result.stats);
        return result;
    }

    private void UpdateBallViews()
    {
        using var _ = BilliardProfiler.UpdateBalls();
        for (var i = 0; i < _ballsModel.ballsCount; i++)
        {
            var ball = _ballsModel.GetBallAt(i);
            var info = _physics.GetBallInfo(ball.physBallId);
            ball.pocketed = info.pocketed;
            // A pocketed ball's view is left alone, so that this loop does not pull it out of its
            // fall or the gutter.
            if (!info.pocketed)
                MoveView(ball, info);
        }
    }

    private void AddFallingBalls(SimulationResult result)
    {
        using var _ = BilliardProfiler.ProcessPockets();
        // The list may be null, which counts as no events.
        foreach (var pocketEvent in result.pocketEvents ?? [])
        {
            // Throws if no configured pocket has this id, so the ids in the config must match
            // those of the physics.
            var pocket = _pockets.First(pocket => pocket.id == pocketEvent.pocketId);
            var info = pocketEvent.ballInfo;
            _fallingBallsController.AddFallingBall(_ballsModel.balls[pocketEvent.ballId], pocketEvent.pocketId,
                new Vector3(pocket.pos, 0), pocket.radius, info.position, info.linearVelocity, info.angularVelocity);
        }
    }

    private void OnHitApplied(HitContext hitContext)
    {
        // first, so that the match has left the state Hitting before the ball moves
        SetSimulating(true);
        ApplyHit(hitContext);
    }

    /// <summary>
    /// Normal and forced hits both pass through here, so each gets the cue sound, with a volume
    /// that depends on its force.
    /// </summary>
    private void ApplyHit(HitContext hit)
    {
        _physics.Hit(hit.physBallId, hit.force, hit.hitDirection, hit.spin);
        _soundManager.PlaySound(_soundsConfig.hitCueSoundName, 0)
            .SetVolume(_soundsConfig.GetHitCueSoundVolume((float)hit.force));
    }

    /// <summary>
    /// The dragged ball must be set before the event is raised. The result can be ignored, because
    /// TryMoveBall brings the view back in line either way.
    /// </summary>
    private void OnDragBall() => TryMoveBall(_draggingBallModel.draggingBall!, _draggingBallModel.lastValidPosition);

    private void SetSimulating(bool value)
    {
        // Only real changes are passed on, so calling this on every tick does not repeat the
        // events. The property is set first, so listeners already read the new value.
        if (isSimulating == value)
            return;
        isSimulating = value;
        _simulatorStateController.SetState(value);
        onSimulationChanged?.Invoke();
    }

    private void AddPocketedBall(BilliardBall ball)
    {
        // The view's position and no rotation serve as starting values; the ball is pocketed right
        // after.
        _physics.AddBall(ball.viewTransform.position.ToPhysPos(), (quelnum)ball.radius, QQuaternion.identity, ball.physBallId, 0);
        _physics.SetBallPocketed(ball.physBallId);
    }

    /// <summary>
    /// Moves the view even if the ball is pocketed, unlike UpdateBallViews, so a caller that wants
    /// it in the gutter must add it afterwards.
    /// </summary>
    private void UpdateBall(BilliardBall ball)
    {
        var info = _physics.GetBallInfo(ball.physBallId);
        ball.pocketed = info.pocketed;
        MoveView(ball, info);
    }

    private static void MoveView(BilliardBall ball, in BallInfo info)
    {
        ball.viewTransform.position = info.position.ToOrvexPos();
        ball.viewTransform.rotation = (Quaternion)info.rotation;
    }
}
