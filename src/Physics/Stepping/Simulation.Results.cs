/*
 * Sets up the result at the start of a call and adds a knot to every ball's path when asked.
 * Whether a list is null is the switch for recording, here and in the contact handlers, so
 * PrepareResult has to run before anything is simulated.
 */
using Billiard.Physics.Results;
using Quelnum;

namespace Billiard.Physics.Stepping;

public sealed partial class Simulation
{
    // in fixed steps since the start of the call; contacts carry the time at which their sub-step began
    private quelnum eventTime => _step + _stepNormalized;

    private bool saveEvents => (_resultsMask & ResultsMask.Events) != 0;
    private bool saveBallPath => (_resultsMask & ResultsMask.BallPath) != 0;

    private void PrepareResult()
    {
        // Taken by reference so that the assignments below reach the field itself.
        ref var result = ref _simulationResult;
        result.stats = default;
        // Existing lists are cleared and used again, so their contents last only until the next
        // call.
        if (saveEvents)
        {
            (result.ballCollisionEvents ??= new List<BallCollisionEvent>(128)).Clear();
            (result.wallCollisionEvents ??= new List<WallCollisionEvent>(8)).Clear();
            (result.pocketEvents ??= new List<PocketEvent>(128)).Clear();
        }
        else
        {
            (result.ballCollisionEvents, result.wallCollisionEvents, result.pocketEvents) = (null, null, null);
        }

        if (!saveBallPath)
        {
            result.ballPaths = null;
            return;
        }
        (result.ballPaths ??= []).Clear();
        foreach (var ball in _world.balls)
            result.ballPaths.Add(new BallPath { ballId = ball.externalId, knots = [new BallKnot { time = quelnum.Zero, ballInfo = ball.info }] });
    }

    /// <summary>
    /// Paths and balls are matched by index alone, so the order of _world.balls must not change
    /// after PrepareResult.
    /// </summary>
    private void SaveBallPositions()
    {
        if (_simulationResult.ballPaths is not { } paths)
            return;
        for (var i = 0; i < paths.Count; i++)
            paths[i].knots.Add(new BallKnot { time = eventTime, ballInfo = _world.balls[i].info });
    }
}
