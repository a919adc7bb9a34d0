/*
 * Resolves the collected contacts in a fixed order: balls, then walls, then pockets. Each handler
 * takes the new velocities from Collisions and writes them straight into the balls, so a different
 * order would give different results. Afterwards it sets the sleeping flags and records an event
 * if the result has a list for it. The balls must already stand where they touch, since the
 * normals are computed from their current positions.
 */
using Billiard.Physics.Results;
using Quelnum;

namespace Billiard.Physics.Stepping;

// What contacts do to the balls.
public sealed partial class Simulation
{
    /// <summary>Each contact reads the velocities that the contacts before it left.</summary>
    private void ApplyCollisions()
    {
        foreach (var contact in _collisionContactsBalls)
            ApplyBallContact(contact);
        foreach (var contact in _collisionContactsWalls)
            ApplyWallContact(contact);
        foreach (var contact in _collisionContactsPockets)
            ApplyPocketContact(contact);
    }

    private void ApplyBallContact(in NarrowContactBall contact)
    {
        var (ball1, ball2) = (contact.ball1, contact.ball2);
        quelnum intensity;
        Ball? frozen = null;
        // Ball 2 is checked first, so if both are frozen only ball 2 counts as immovable and uses
        // up a freeze, while ball 1 bounces off.
        if (ball2.freeze >= 1)
        {
            Collisions.CircleWithFrozenCircle(ball1.position, ball1.linearVelocity, ball2.position, _config.ballFrozenBallRecoveryFactor,
                out ball1.linearVelocity, out intensity);
            frozen = ball2;
        }
        else if (ball1.freeze >= 1)
        {
            // The roles are swapped, because the formula expects the moving ball as circle 1.
            Collisions.CircleWithFrozenCircle(ball2.position, ball2.linearVelocity, ball1.position, _config.ballFrozenBallRecoveryFactor,
                out ball2.linearVelocity, out intensity);
            frozen = ball1;
        }
        else
        {
            Collisions.CircleWithCircle(ball1.position, ball1.linearVelocity, ball2.position, ball2.linearVelocity, _config.ballBallRecoveryFactor,
                out ball1.linearVelocity, out ball2.linearVelocity, out intensity);
        }

        // Lowered before the event is built, which thus reports the new count. A ball with freeze
        // 1 still stands firm in this hit and moves in the next.
        if (frozen != null)
            frozen.freeze--;
        ball1.sleeping = false;
        ball2.sleeping = false;

        // Without a list the whole argument is skipped, so no id is drawn from the generator for
        // an event that is not recorded.
        _simulationResult.ballCollisionEvents?.Add(new BallCollisionEvent
        {
            globalId = _eventIdGenerator.GetId(),
            time = eventTime,
            collisionIntense = intensity,
            contactPoint = contact.contactPoint,
            ball1Id = ball1.externalId,
            ball2Id = ball2.externalId,
            freezeChange = frozen == null ? null : new BallCollisionEvent.FreezeChange { ballId = frozen.externalId, newFreezeCount = frozen.freeze },
        });
    }

    private void ApplyWallContact(in NarrowContactWall contact)
    {
        var ball = contact.ball;
        // Points from the cushion to the ball's centre, as RotatingCircleWithWall requires.
        var normal = QVector2.Normalize(ball.position - contact.contactPoint);
        Collisions.RotatingCircleWithWall(ball.linearVelocity, ball.angularVelocity, ball.radius, normal, _config.ballWallRecoveryFactor, _config.wallFriction,
            out ball.linearVelocity, out ball.angularVelocity, out var intensity);
        ball.sleeping = false;

        _simulationResult.wallCollisionEvents?.Add(new WallCollisionEvent
        {
            globalId = _eventIdGenerator.GetId(),
            time = eventTime,
            collisionIntense = intensity,
            contactPoint = contact.contactPoint,
            ballId = ball.externalId,
            wallId = contact.wall.id,
        });
    }

    private void ApplyPocketContact(in NarrowContactPocket contact)
    {
        var ball = contact.ball;
        _world.TakeOffTable(ball);
        // Pockets come last, so no bounce from the same batch can wake the ball again.
        ball.sleeping = true;
        // Keeps the pocketed ball out of the next search for contacts.
        _dirtyBalls.Remove(ball);

        // The ball's info is read after TakeOffTable and shows the state that it left.
        _simulationResult.pocketEvents?.Add(new PocketEvent
        {
            globalId = _eventIdGenerator.GetId(),
            time = eventTime,
            ballId = ball.externalId,
            pocketId = contact.contactBody.id,
            ballInfo = ball.info,
        });
    }
}
