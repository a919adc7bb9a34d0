/*
 * Finds what the current ball's straight line meets first and what follows from that contact.
 * GetNextCollision casts the ball against cushions, pockets and the balls in _predictBalls. Its
 * result goes to CalculateCollision for the bounce and the next ball, and to GetBounceLength for
 * the length of the bounce line. They work on _currentBall and _predictConfig, which must be set
 * first, and a ball's bodyIndex holds only until a ball is removed from _predictBalls.
 */
using Billiard.Physics.Stepping;
using Quelnum;

namespace Billiard.Physics.Prediction;

public sealed partial class PredictCalculator
{
    // how far a line goes that meets nothing
    private static quelnum infinityDistance => (quelnum)100f;

    /// <summary>What the current ball meets first. Cushions and pockets win ties against balls.</summary>
    private PredictCollision GetNextCollision()
    {
        GetCollisionWithStatic(out var bodyType, out var bodyIndex, out var contactPoint, out var nearest);
        for (var i = 0; i < _predictBalls.Count; i++)
            if (MeetsBall(i, out var distance) && distance < nearest)
                (bodyType, bodyIndex, contactPoint, nearest) = (PredictCollision.BodyType.Ball, i, default, distance);

        // bodyIndex is still -1 when nothing was met. The distance then stays at quelnum.MaxValue,
        // while the line is drawn over infinityDistance.
        if (bodyIndex >= 0)
            return GetCollision(bodyType, bodyIndex, contactPoint, nearest);
        return new PredictCollision
        {
            bodyType = PredictCollision.BodyType.Infinity,
            distance = nearest,
            ballPosition = _currentBall.position + _currentBall.predictDirection * infinityDistance,
        };
    }

    private PredictCollision GetCollision(PredictCollision.BodyType bodyType, int bodyIndex, QVector2 contactPoint, quelnum distance) => new()
    {
        bodyType = bodyType,
        bodyIndex = bodyIndex,
        contactPoint = contactPoint,
        distance = distance,
        ballPosition = _currentBall.position + _currentBall.predictDirection * distance,
    };

    private bool MeetsBall(int index, out quelnum distance) => Raycasts.CircleOnCircle(
        _currentBall.position, _currentBall.radius, _predictBalls[index].position, _predictBalls[index].radius,
        _currentBall.predictDirection, out distance);

    private void GetCollisionWithStatic(
        out PredictCollision.BodyType bodyType, out int bodyIndex, out QVector2 contactPoint, out quelnum nearest)
    {
        bodyType = PredictCollision.BodyType.Wall;
        bodyIndex = -1;
        contactPoint = default;
        nearest = quelnum.MaxValue;
        // Only a contact point ahead of the centre counts, so a ball that touches a cushion and
        // leaves it or runs along it does not meet it again. The negated test lets a NaN product
        // pass.
        for (var i = 0; i < _world.walls.Count; i++)
            foreach (var segment in _world.walls[i].segments)
                if (Raycasts.CircleOnWallSegment(
                        _currentBall.position, _currentBall.radius, segment, _currentBall.predictDirection, out var distance, out var point)
                    && !(QVector2.Dot(_currentBall.predictDirection, point - _currentBall.position) <= quelnum.Zero)
                    && distance < nearest)
                    (bodyIndex, contactPoint, nearest) = (i, point, distance);

        // Pockets are cast with a detection radius of their own instead of the ball's.
        // contactPoint keeps the last cushion's point when a pocket wins, so it has meaning for
        // Wall alone.
        for (var i = 0; i < _world.pockets.Count; i++)
        {
            var pocket = _world.pockets[i];
            if (Raycasts.CircleOnCircle(
                    _currentBall.position, BilliardPhysics.BallToPocketCollisionDetectRadius, pocket.position, pocket.radius,
                    _currentBall.predictDirection, out var distance)
                && distance < nearest)
                (bodyType, bodyIndex, nearest) = (PredictCollision.BodyType.Pocket, i, distance);
        }
    }

    /// <summary>What becomes of the current ball and what it sets in motion; false when the chain ends here.</summary>
    private bool CalculateCollision(in PredictCollision collision, bool reached, out QVector2 bounceDirection, out CurrentPredictBall nextBall)
    {
        bounceDirection = default;
        nextBall = default;
        if (collision.bodyType == PredictCollision.BodyType.Wall && _predictConfig.wallPredict)
            bounceDirection = GetWallBounce(collision);
        if (collision.bodyType != PredictCollision.BodyType.Ball)
            return false;

        var obstacle = _predictBalls[collision.bodyIndex];
        nextBall.externalId = obstacle.externalId;
        nextBall.position = obstacle.position;
        nextBall.radius = obstacle.radius;
        // A frozen ball is not set in motion: nextBall keeps a zero velocity and direction, and
        // the chain still passes on to it.
        if (obstacle.isFrozen)
        {
            if (_predictConfig.wallPredict)
                Collisions.CircleWithFrozenCircle(
                    collision.ballPosition, _currentBall.predictDirection, obstacle.position, _physicsConfig.ballFrozenBallRecoveryFactor,
                    out bounceDirection, out _);
            return true;
        }

        // The real velocity, at the place to which MoveCurrentBall brought the ball, gives the
        // struck ball its speed, and only when the ball gets there. The second call uses the unit
        // direction at the contact, so the lines can be drawn for a ball that stops short or has
        // no speed.
        if (reached)
            Collisions.CircleWithIdleCircle(
                _currentBall.position, _currentBall.linearVelocity, obstacle.position, _physicsConfig.ballBallRecoveryFactor,
                out _, out nextBall.linearVelocity, out _);
        Collisions.CircleWithIdleCircle(
            collision.ballPosition, _currentBall.predictDirection, obstacle.position, _physicsConfig.ballBallRecoveryFactor,
            out bounceDirection, out var obstacleVelocity, out _);
        nextBall.predictLength = obstacleVelocity.length;
        nextBall.predictDirection = new QVector2(
            obstacleVelocity.x / nextBall.predictLength, obstacleVelocity.y / nextBall.predictLength);
        return true;
    }

    private QVector2 GetWallBounce(in PredictCollision collision)
    {
        QVector2 velocityAfter;
        // The normal points from the cushion to the ball's centre. The unit direction goes in as
        // the velocity, and the outcome is returned without normalizing, so its length need not be
        // one.
        var normal = QVector2.Normalize(collision.ballPosition - collision.contactPoint);
        if (_predictConfig.wallFriction)
            Collisions.RotatingCircleWithWall(
                _currentBall.predictDirection, _currentBall.angularVelocity, _currentBall.radius, normal,
                _physicsConfig.ballWallRecoveryFactor, _physicsConfig.wallFriction, out velocityAfter, out _, out _);
        else
            Collisions.CircleWithWall(_currentBall.predictDirection, normal, out velocityAfter);
        return velocityAfter;
    }

    /// <summary>Short after a straight shot, long after a thin cut, and never beyond the struck ball.</summary>
    private quelnum GetBounceLength(in PredictCollision collision, QVector2 before, QVector2 after, QVector2 nextDirection)
    {
        // Has to run while the struck ball is still in _predictBalls, before GoOnWith removes it.
        var range = _predictConfig.bouncePredictLenghtRange;
        switch (collision.bodyType)
        {
            case PredictCollision.BodyType.Wall:
            case PredictCollision.BodyType.Ball when _predictBalls[collision.bodyIndex].isFrozen:
                return _predictConfig.wallPredict ? range.max : quelnum.Zero;
            case PredictCollision.BodyType.Ball:
                var obstacle = _predictBalls[collision.bodyIndex];
                return CalculateBouncePredictionLength(before, after, nextDirection, obstacle.position - collision.ballPosition, obstacle.radius);
            default:
                return quelnum.Zero;
        }
    }

    private quelnum CalculateBouncePredictionLength(
        QVector2 before, QVector2 after, QVector2 nextDirection, QVector2 obstaclePosition, quelnum obstacleRadius)
    {
        // The cut is the angle between the shot and the struck ball's way as a share of 90
        // degrees: 45 degrees in a range from 1 to 5 gives 1 + 4 * 0.5 = 3. The ray starts at the
        // origin, so obstaclePosition has to be relative to the contact position.
        var length = Interpolate(_predictConfig.bouncePredictLenghtRange, GetCut(before, nextDirection));
        return Raycasts.RayOnCircle(obstaclePosition, obstacleRadius, QVector2.Normalize(after), out var distance)
            ? QMath.Min(length, distance)
            : length;
    }
}
