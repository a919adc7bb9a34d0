/*
 * Runs the table for a number of fixed steps, or fewer once the world sleeps, and returns the
 * result with its counters. SimulateInternal repeats SimulateStep, which resets the balls' times,
 * refreshes the grid and loops over SimulateSubStep; FinishStep then moves, brakes and rests the
 * balls. Sub-steps pass work on through _dirtyBalls and the collisionsDirty flags: the balls that
 * bounced in one are searched in the next. The contact lists, the lanes and the result are shared
 * fields, so one instance can't run two simulations at once.
 */
using System.Runtime.InteropServices;
using Billiard.Physics.Results;
using Quelnum;

namespace Billiard.Physics.Stepping;

/// <summary>
/// Advances the world in fixed steps. Within a step, time runs from 0 to 1: the earliest contacts are found, their
/// balls are moved to that time and bounce, and the search goes on from there with these balls only. Every order,
/// comparison and constant decides the bits that the server compares.
/// </summary>
public sealed partial class Simulation
{
    private readonly BilliardPhysicsConfig _config;
    private readonly World _world;
    private readonly BallLanes _lanes;

    // balls whose contacts are searched in the current sub-step
    private readonly List<Ball> _dirtyBalls = new(32);

    /// <summary>
    /// Emptied at the start of each sub-step. The capacities save early growth and are no limits.
    /// </summary>
    private readonly List<BroadContactBall> _broadContactsBalls = new(1024);
    private readonly List<BroadContactWall> _broadContactsWalls = new(16);
    private readonly List<BroadContactPocket> _broadContactsPockets = new(4);

    // kept across the sub-steps of a step until one of their balls bounces
    private readonly List<NarrowContactBall> _narrowContactsBalls = new(64);
    private readonly List<NarrowContactWall> _narrowContactsWalls = new(4);
    private readonly List<NarrowContactPocket> _narrowContactsPockets = new(4);

    /// <summary>
    /// The contacts that take place at the sub-step's time; their balls are marked dirty, moved
    /// there and then bounced.
    /// </summary>
    private readonly List<NarrowContactBall> _collisionContactsBalls = new(8);
    private readonly List<NarrowContactWall> _collisionContactsWalls = new(2);
    private readonly List<NarrowContactPocket> _collisionContactsPockets = new(2);

    private readonly EventIdGenerator _eventIdGenerator = new();
    private quelnum _step;
    /// <summary>
    /// The time reached within the step; it advances to the contact time at the end of each
    /// sub-step.
    /// </summary>
    private quelnum _stepNormalized;
    private SimulationResult _simulationResult;
    private ResultsMask _resultsMask;

    private static quelnum stepEnd => quelnum.FromRaw(0x3f7fff58); // 0.99999

    public Simulation(BilliardPhysicsConfig config, World world)
    {
        _config = config;
        _world = world;
        _lanes = new BallLanes(config);
    }

    public void SetResultsMask(ResultsMask mask) => _resultsMask = mask;

    public SimulationResult SimulateInternal(int steps)
    {
        PrepareResult();
        // Declared outside the loop because its last value is the number of steps that ran: 0 when
        // the world already sleeps.
        var i = 0;
        for (; i < steps && !_world.sleeping; i++)
        {
            _step = (quelnum)i;
            SimulateStep();
        }

        _simulationResult.stats.steps = i;
        foreach (var ball in _world.balls)
            if (!ball.sleeping)
                _simulationResult.stats.activeBalls++;
        return _simulationResult;
    }

    private void SimulateStep()
    {
        _stepNormalized = quelnum.Zero;
        _dirtyBalls.Clear();
        foreach (var ball in _world.ballsOnTable)
        {
            // No contact is known when a step begins, so the first sub-step has to search all
            // balls that are awake.
            ball.collisionsDirty = !ball.sleeping;
            if (!ball.sleeping)
                _dirtyBalls.Add(ball);
            ball.movementNormalizedStep = quelnum.Zero;
        }
        // Once a step is enough, because the world sizes the cells by how far a ball can get in
        // one step. The span looks straight into the list, so no ball may be added or removed
        // during the call.
        _world.spatialGrid.MoveBallsInGrid(CollectionsMarshal.AsSpan(_world.ballsOnTable));
        _narrowContactsBalls.Clear();
        _narrowContactsWalls.Clear();
        _narrowContactsPockets.Clear();

        var subSteps = 0;
        // Ends when less than about 0.00001 of the step is left, or after maxSubSteps, which
        // bounds the work when many contacts crowd into one step.
        for (; _stepNormalized < stepEnd && subSteps < _config.maxSubSteps; subSteps++)
            SimulateSubStep();

        _simulationResult.stats.subSteps += subSteps;
        FinishStep();
    }

    private void SimulateSubStep()
    {
        _collisionContactsBalls.Clear();
        _collisionContactsWalls.Clear();
        _collisionContactsPockets.Clear();
        _broadContactsBalls.Clear();
        _broadContactsWalls.Clear();
        _broadContactsPockets.Clear();
        // Has to run before UpdateCollisionFlags, while the flags still name the balls that
        // bounced in the previous sub-step: their old contacts no longer hold.
        RemoveDirtyContacts(_narrowContactsBalls);
        RemoveDirtyContacts(_narrowContactsWalls);
        RemoveDirtyContacts(_narrowContactsPockets);
        var keptContacts = _narrowContactsBalls.Count + _narrowContactsWalls.Count + _narrowContactsPockets.Count;

        CalculateAABB();
        CollisionDetectionBroadPhase();
        CollisionDetectionNarrowPhase();

        var toi = FindNextToi();
        FindCollisions(toi);
        // Counted here because UpdateCollisionFlags refills the list with the balls for the next
        // search.
        var dirtyBalls = _dirtyBalls.Count;
        UpdateCollisionFlags();
        // The flags come first because this walks the new dirty list, and the bounce comes last
        // because the balls must already be at the place of contact.
        MoveObjects(toi);
        ApplyCollisions();

        ref var stats = ref _simulationResult.stats;
        stats.collisions += _collisionContactsBalls.Count + _collisionContactsWalls.Count + _collisionContactsPockets.Count;
        stats.broadContacs += _broadContactsBalls.Count + _broadContactsWalls.Count + _broadContactsPockets.Count;
        // Kept contacts were counted when they were found, so they are taken off: with 3 kept and
        // 5 in the lists now, 2 are added.
        stats.narrowContacts += _narrowContactsBalls.Count + _narrowContactsWalls.Count + _narrowContactsPockets.Count - keptContacts;
        stats.dirtyBalls += dirtyBalls;

        SaveBallPositions();
        _stepNormalized = toi;
    }

    /// <summary>Each searched ball's box holds all places that it reaches by the end of the step.</summary>
    private void CalculateAABB()
    {
        // What is left of the step, in the time unit of the velocities. The dirty balls already
        // stand at _stepNormalized, so their boxes start from there.
        var time = new QLanes((quelnum.One - _stepNormalized) * _config.timeStep);
        QLanes x = default, y = default, velocityX = default, velocityY = default, radius = default;
        // Takes as many balls as there are lanes. A shorter last batch leaves old values in the
        // spare lanes; they are computed too but not written back.
        for (var balls = CollectionsMarshal.AsSpan(_dirtyBalls); !balls.IsEmpty; balls = balls[int.Min(QLanes.Count, balls.Length)..])
        {
            var count = int.Min(QLanes.Count, balls.Length);
            for (var i = 0; i < count; i++)
            {
                x[i] = balls[i].position.x;
                y[i] = balls[i].position.y;
                velocityX[i] = balls[i].linearVelocity.x;
                velocityY[i] = balls[i].linearVelocity.y;
                radius[i] = balls[i].radius;
            }
            var endX = x + velocityX * time;
            var endY = y + velocityY * time;
            var (isRightward, isUpward) = (x < endX, y < endY);
            // The smaller end less the radius, and below the larger end plus the radius. From x =
            // 1 with velocity -2, time 0.1 and radius 0.03 the ball ends at 0.8, so the box spans
            // 0.77 to 1.03.
            var minX = QLanes.Select(isRightward, x, endX) - radius;
            var minY = QLanes.Select(isUpward, y, endY) - radius;
            var maxX = QLanes.Select(isRightward, endX, x) + radius;
            var maxY = QLanes.Select(isUpward, endY, y) + radius;
            for (var i = 0; i < count; i++)
                balls[i].aabb = new AABB(new QVector2(minX[i], minY[i]), new QVector2(maxX[i], maxY[i]));
        }
    }

    private void UpdateCollisionFlags()
    {
        _dirtyBalls.Clear();
        // Without this, a ball still flagged from the last search would be turned away by
        // MarkDirty and miss the next one.
        foreach (var ball in _world.ballsOnTable)
            ball.collisionsDirty = false;
        foreach (var contact in _collisionContactsBalls)
        {
            MarkDirty(contact.ball1);
            MarkDirty(contact.ball2);
        }
        foreach (var contact in _collisionContactsWalls)
            MarkDirty(contact.ball);
        foreach (var contact in _collisionContactsPockets)
            MarkDirty(contact.ball);
    }

    private void MarkDirty(Ball ball)
    {
        // A ball in two contacts at once enters the list only once.
        if (ball.collisionsDirty)
            return;
        ball.collisionsDirty = true;
        _dirtyBalls.Add(ball);
    }

    /// <summary>Carries the balls of the last contacts to their time; the others stay where they last moved.</summary>
    private void MoveObjects(quelnum nextStepNormalized)
    {
        foreach (var ball in _dirtyBalls)
        {
            // The ball's own time is compared and the ball added before that time is overwritten
            // below. A sleeping ball stands still, so it just takes over the new time.
            if (!ball.sleeping && ball.movementNormalizedStep < nextStepNormalized)
                _lanes.Add(ball);
            ball.movementNormalizedStep = nextStepNormalized;
            if (_lanes.isFull)
                MoveLanes(nextStepNormalized);
        }
        // Moves the last batch, which may be only partly filled.
        MoveLanes(nextStepNormalized);
    }

    private void MoveLanes(quelnum nextStepNormalized)
    {
        if (_lanes.isEmpty)
            return;
        _lanes.Move(nextStepNormalized);
        _lanes.Store();
    }

    /// <summary>Carries every ball to the end of the step, brakes it and lets it sleep when it is slow.</summary>
    private void FinishStep()
    {
        foreach (var ball in _world.ballsOnTable)
        {
            if (ball.sleeping)
                continue;
            _lanes.Add(ball);
            if (_lanes.isFull)
                FinishLanes();
        }
        FinishLanes();

        // Balls in pockets don't count, and an empty table sleeps. The flag ends the loop in
        // SimulateInternal.
        _world.sleeping = true;
        foreach (var ball in _world.ballsOnTable)
            _world.sleeping &= ball.sleeping;
    }

    private void FinishLanes()
    {
        if (_lanes.isEmpty)
            return;
        // Balls without a recent bounce are still at an earlier time and catch up here. Braking
        // comes after the move, so the whole path is covered at the speed on which the contact
        // search relied.
        _lanes.Move(_stepNormalized);
        _lanes.ApplyDampings();
        _lanes.ApplySleeping();
    }
}
