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

    // balls whose contacts are searched in the current sub-step
    private readonly List<Ball> _dirtyBalls = new(32);

    private readonly List<BroadContactBall> _broadContactsBalls = new(1024);
    private readonly List<BroadContactWall> _broadContactsWalls = new(16);
    private readonly List<BroadContactPocket> _broadContactsPockets = new(4);

    // kept across the sub-steps of a step until one of their balls bounces
    private readonly List<NarrowContactBall> _narrowContactsBalls = new(64);
    private readonly List<NarrowContactWall> _narrowContactsWalls = new(4);
    private readonly List<NarrowContactPocket> _narrowContactsPockets = new(4);

    private readonly List<NarrowContactBall> _collisionContactsBalls = new(8);
    private readonly List<NarrowContactWall> _collisionContactsWalls = new(2);
    private readonly List<NarrowContactPocket> _collisionContactsPockets = new(2);

    private readonly EventIdGenerator _eventIdGenerator = new();
    private quelnum _step;
    private quelnum _stepNormalized;
    private SimulationResult _simulationResult;
    private ResultsMask _resultsMask;

    private static quelnum stepEnd => quelnum.FromRaw(0x3f7fff58); // 0.99999

    public Simulation(BilliardPhysicsConfig config, World world)
    {
        _config = config;
        _world = world;
    }

    public void SetResultsMask(ResultsMask mask) => _resultsMask = mask;

    public SimulationResult SimulateInternal(int steps)
    {
        PrepareResult();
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
            ball.collisionsDirty = !ball.sleeping;
            if (!ball.sleeping)
                _dirtyBalls.Add(ball);
            _world.spatialGrid.MoveBallInGrid(ball);
            ball.movementNormalizedStep = quelnum.Zero;
        }
        _narrowContactsBalls.Clear();
        _narrowContactsWalls.Clear();
        _narrowContactsPockets.Clear();

        var subSteps = 0;
        for (; _stepNormalized < stepEnd && subSteps < _config.maxSubSteps; subSteps++)
            SimulateSubStep();

        MoveObjects(_stepNormalized, forceUpdateMovements: true);
        _simulationResult.stats.subSteps += subSteps;
        ApplyDampings();
        ApplySleeping();
    }

    private void SimulateSubStep()
    {
        _collisionContactsBalls.Clear();
        _collisionContactsWalls.Clear();
        _collisionContactsPockets.Clear();
        _broadContactsBalls.Clear();
        _broadContactsWalls.Clear();
        _broadContactsPockets.Clear();
        RemoveDirtyContacts(_narrowContactsBalls);
        RemoveDirtyContacts(_narrowContactsWalls);
        RemoveDirtyContacts(_narrowContactsPockets);
        var keptContacts = _narrowContactsBalls.Count + _narrowContactsWalls.Count + _narrowContactsPockets.Count;

        CalculateAABB();
        CollisionDetectionBroadPhase();
        CollisionDetectionNarrowPhase();

        var toi = FindNextToi();
        FindCollisions(toi);
        var dirtyBalls = _dirtyBalls.Count;
        UpdateCollisionFlags();
        MoveObjects(toi, forceUpdateMovements: false);
        ApplyCollisions();

        ref var stats = ref _simulationResult.stats;
        stats.collisions += _collisionContactsBalls.Count + _collisionContactsWalls.Count + _collisionContactsPockets.Count;
        stats.broadContacs += _broadContactsBalls.Count + _broadContactsWalls.Count + _broadContactsPockets.Count;
        stats.narrowContacts += _narrowContactsBalls.Count + _narrowContactsWalls.Count + _narrowContactsPockets.Count - keptContacts;
        stats.dirtyBalls += dirtyBalls;

        SaveBallPositions();
        _stepNormalized = toi;
    }

    private void CalculateAABB()
    {
        var dt = (quelnum.One - _stepNormalized) * _config.timeStep;
        foreach (var ball in _dirtyBalls)
            ball.aabb = Utilities.MovingCircleAABB(ball.position, ball.position + ball.linearVelocity * dt, ball.radius);
    }

    private void UpdateCollisionFlags()
    {
        _dirtyBalls.Clear();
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
        if (ball.collisionsDirty)
            return;
        ball.collisionsDirty = true;
        _dirtyBalls.Add(ball);
    }

    /// <summary>
    /// Carries balls to the given time. A ball without a contact stays where it last moved until the end of the step.
    /// </summary>
    private void MoveObjects(quelnum nextStepNormalized, bool forceUpdateMovements)
    {
        foreach (var ball in forceUpdateMovements ? _world.ballsOnTable : _dirtyBalls)
        {
            var previous = ball.movementNormalizedStep;
            ball.movementNormalizedStep = nextStepNormalized;
            if (ball.sleeping || previous >= nextStepNormalized)
                continue;

            var dt = (nextStepNormalized - previous) * _config.timeStep;
            ball.position += ball.linearVelocity * dt;

            // the physics' spin (x, y, z) turns the ball on display about (-y, z, x)
            var spin = ball.angularVelocity;
            ball.rotation = Utilities.AngularRotation(ball.rotation, new QVector3(-(spin.y * dt), spin.z * dt, spin.x * dt));
        }
    }
}
