using Billiard.Physics.Results;
using Quelnum;

namespace Billiard.Physics.Stepping;

// What contacts, cloth and time do to the balls.
public sealed partial class Simulation
{
    private static quelnum slidingLimit => quelnum.FromRaw(0x3a83126f); // 0.001
    private static quelnum rollingLimit => quelnum.FromRaw(0x38d1b717); // 0.0001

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
        if (ball2.freeze >= 1)
        {
            Collisions.CircleWithFrozenCircle(ball1.position, ball1.linearVelocity, ball2.position, _config.ballFrozenBallRecoveryFactor,
                out ball1.linearVelocity, out intensity);
            frozen = ball2;
        }
        else if (ball1.freeze >= 1)
        {
            Collisions.CircleWithFrozenCircle(ball2.position, ball2.linearVelocity, ball1.position, _config.ballFrozenBallRecoveryFactor,
                out ball2.linearVelocity, out intensity);
            frozen = ball1;
        }
        else
        {
            Collisions.CircleWithCircle(ball1.position, ball1.linearVelocity, ball2.position, ball2.linearVelocity, _config.ballBallRecoveryFactor,
                out ball1.linearVelocity, out ball2.linearVelocity, out intensity);
        }

        if (frozen != null)
            frozen.freeze--;
        ball1.sleeping = false;
        ball2.sleeping = false;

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
        ball.sleeping = true;
        _dirtyBalls.Remove(ball);

        _simulationResult.pocketEvents?.Add(new PocketEvent
        {
            globalId = _eventIdGenerator.GetId(),
            time = eventTime,
            ballId = ball.externalId,
            pocketId = contact.contactBody.id,
            ballInfo = ball.info,
        });
    }

    private void ApplyDampings()
    {
        foreach (var ball in _world.ballsOnTable)
            if (!ball.sleeping)
                ApplyDamping(ball);
    }

    private void ApplyDamping(Ball ball)
    {
        var fiveHalves = (quelnum)5 / (quelnum)2;
        var fiveSevenths = (quelnum)5 / (quelnum)7;
        var v = ball.linearVelocity;
        var w = ball.angularVelocity;
        var r = ball.radius;

        // the cloth brakes the point of the ball that slides over it
        var contactVelocity = new QVector2(v.x + w.x * r, v.y + w.y * r);
        var contactSpeed = contactVelocity.length;
        if (contactSpeed > slidingLimit)
        {
            var friction = QMath.Min(contactSpeed, _config.linearDamping * _config.timeStep);
            var change = new QVector2(contactVelocity.x / contactSpeed * friction, contactVelocity.y / contactSpeed * friction);
            var spinChange = QVector2.ClampMagnitude(
                new QVector2(change.x * fiveHalves / r, change.y * fiveHalves / r),
                (contactSpeed - friction) / r);
            v -= change;
            w -= new QVector3(spinChange.x, spinChange.y, quelnum.Zero);
        }

        var speed = v.length;
        if (speed > rollingLimit)
        {
            var direction = new QVector2(v.x / speed, v.y / speed);
            var resistance = QMath.Min(speed, fiveSevenths * _config.angularDamping / r * _config.timeStep);
            v = QVector2.ClampMagnitude(v, speed - resistance);
            w = new QVector3(w.x + direction.x * resistance / r, w.y + direction.y * resistance / r, w.z);
        }

        var spinResistance = fiveHalves * (_config.angularDampingSpin / (r * r)) * _config.timeStep;
        ball.linearVelocity = v;
        ball.angularVelocity = new QVector3(w.x, w.y, QMath.MoveTowards(w.z, quelnum.Zero, quelnum.Abs(spinResistance)));
    }

    private void ApplySleeping()
    {
        var sleeping = true;
        foreach (var ball in _world.ballsOnTable)
        {
            if (!ball.sleeping && SummedSpeed(ball) < _config.sleepVelocityTreshold)
                ball.Rest(ball.position);
            sleeping &= ball.sleeping;
        }
        _world.sleeping = sleeping;
    }

    private static quelnum SummedSpeed(Ball ball)
    {
        var (v, w, r) = (ball.linearVelocity, ball.angularVelocity, ball.radius);
        return quelnum.Abs(v.x) + quelnum.Abs(v.y) + quelnum.Abs(w.x * r) + quelnum.Abs(w.y * r) + quelnum.Abs(w.z * r);
    }
}
