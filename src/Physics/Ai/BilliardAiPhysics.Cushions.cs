/*
 * Answers cushion-shot questions by replacing the ball with its mirror image behind the cushion.
 * GetWallReflectedBallPosition makes that image, the two GetReflected queries find a cone from it
 * through the shared ignore buffers, and GetConeToWallReflectedCone turns the result back into
 * directions for the real ball. ShrinkBallToReflectionWallCone narrows a cone by the obstacles
 * that the real ball meets. WillTargetBeReached stands apart: it uses no buffers and follows speed
 * instead of cones along a chain of balls.
 */
using Billiard.Physics.Stepping;
using Quelnum;

namespace Billiard.Physics.Ai;

// Shots off a cushion: the ball is mirrored in the cushion, and from there the way is straight.
public sealed partial class BilliardAiPhysics
{
    /// <summary>False for a ball behind the line that its centre follows along the cushion.</summary>
    public static bool GetWallReflectedBallPosition(
        QVector2 ballPosition, quelnum ballRadius, WallSegment wallSegment, out QVector2 reflectedPosition)
    {
        var normal = wallSegment.flatNormal;
        // The mirror line is the cushion moved inwards by one radius, because the centre turns
        // there. With normal (0, 1), start (0, 0), radius 1 and a ball at (3, 5), toBall is (3,
        // 4), its reflection (3, -4) and the image (3, -3).
        var linePoint = wallSegment.startPosition + normal * ballRadius;
        var toBall = ballPosition - linePoint;
        var inFront = !(QVector2.Dot(toBall, normal) < quelnum.Zero);
        reflectedPosition = inFront ? QVector2.Reflect(toBall, normal) + linePoint : ballPosition;
        return inFront;
    }

    public DirectionsCone GetReflectedBallToBallDirectionsCone(
        int hitBallId, QVector2 reflectedHitBallPosition, quelnum hitBallRadius, Ball targetBall, int wallId, BilliardAiPhysicsDebug? debug)
    {
        // IgnoreOnly empties both buffers, so the cushion has to be added after it. The obstacle
        // modifier is not applied to the moving ball's radius here.
        IgnoreOnly(hitBallId, targetBall.externalId);
        _ignoreWallIdsBuffer.Add(wallId);
        return GetBallToBallDirectionsCone(reflectedHitBallPosition, hitBallRadius, hitBallRadius, targetBall, debug);
    }

    public DirectionsCone GetReflectedBallToPocketDirectionsCone(
        int hitBallId, QVector2 reflectedHitBallPosition, quelnum hitBallRadius, Pocket pocket, int wallId, BilliardAiPhysicsDebug? debug)
    {
        // Just the mirroring cushion is left out; the pocket's entry cushions stay in the cast and
        // are judged segment by segment.
        IgnoreOnly(hitBallId);
        _ignoreWallIdsBuffer.Add(wallId);
        var info = _pocketInfos[pocket.id];
        var fullCone = GetFullBallToPocketDirectionsCone(reflectedHitBallPosition, hitBallRadius, info);
        return GetShrunkenBallToPocketDirectionsCone(
            reflectedHitBallPosition, hitBallRadius, info, fullCone, _ignoreBallIdsBuffer, _ignoreWallIdsBuffer, debug);
    }

    /// <summary>The directions in which the real ball follows a cone that was found from its mirrored position.</summary>
    public static DirectionsCone GetConeToWallReflectedCone(
        Ball hitBall, WallSegment wallSegment, QVector2 reflectedBallPosition, DirectionsCone reflectedCone)
    {
        var offset = wallSegment.flatNormal * hitBall.radius;
        var toStart = wallSegment.startPosition + offset - reflectedBallPosition;
        var toEnd = wallSegment.endPosition + offset - reflectedBallPosition;
        // Seen from the image, the cushion's end has to lie counter-clockwise from its start; the
        // clamps then drop directions that miss the cushion.
        reflectedCone.ClampLeftDirection(QVector2.Normalize(toEnd));
        reflectedCone.ClampRightDirection(QVector2.Normalize(toStart));
        if (reflectedCone.collapsed)
            return DirectionsCone.Zero;

        // the mirror swaps left and right
        return new DirectionsCone(AimAt(reflectedCone.right), AimAt(reflectedCone.left));

        QVector2 AimAt(QVector2 edge)
        {
            // An edge that doesn't meet the line gets the end towards which it leans.
            if (!Raycasts.GetRayOnLineRelativeIntersectionPoint(toStart, toEnd, edge, out var fraction))
                fraction = QVector2.Dot(toEnd - toStart, edge) >= quelnum.Zero ? quelnum.One : quelnum.Zero;
            var point = QVector2.Lerp(toStart, toEnd, QMath.Saturate(fraction));
            // From the image (3, -3), an edge through (5, 1) becomes (2, -4) for the real ball at
            // (3, 5), before normalising.
            return QVector2.Normalize(point + reflectedBallPosition - hitBall.position);
        }
    }

    /// <summary>Narrows a cone towards a cushion by what stands in the way.</summary>
    public DirectionsCone ShrinkBallToReflectionWallCone(
        Ball hitBall, int wallId, DirectionsCone fullDirectionsCone, BilliardAiPhysicsDebug? debug)
    {
        IgnoreOnly(hitBall.externalId);
        _ignoreWallIdsBuffer.Add(wallId);
        // Without a target ball and with the largest distances, obstacles count however far away
        // they are.
        return GetBallToBallDirectionsCone(
            hitBall.position, hitBall.radius, null, fullDirectionsCone, quelnum.MaxValue, quelnum.MaxValue,
            _ignoreBallIdsBuffer, _ignoreWallIdsBuffer, debug);
    }

    /// <summary>Whether a shot without spin carries each ball to the next and the last one over the given distance.</summary>
    public static bool WillTargetBeReached(
        in BilliardPhysicsConfig physicsConfig, IReadOnlyDictionary<int, Ball> externalBallIds, IReadOnlyList<int> ballsIdsOnWay,
        QVector2 cueBallPosition, quelnum cueBallRadius, quelnum lastBallTargetDistance, quelnum hitSpeed, QVector2 hitDirection)
    {
        // With two ids there are three moves: cue ball to first ball, first to second, then the
        // second over the last distance. An empty list tests the cue ball alone. Other balls in
        // between are not looked at, and hitDirection must have length one for hitSpeed to be the
        // speed.
        var (position, radius) = (cueBallPosition, cueBallRadius);
        var velocity = hitDirection * hitSpeed;
        var direction = hitDirection;
        for (var i = 0; i < ballsIdsOnWay.Count; i++)
        {
            var ball = externalBallIds[ballsIdsOnWay[i]];
            if (!Raycasts.CircleOnCircle(position, radius, ball.position, ball.radius, direction, out var distance)
                || !Utilities.MoveBallToDistance(
                    physicsConfig, distance, radius, position, velocity, default, out var arrival, out var arrivalVelocity, out _, out _))
                return false;

            // The struck ball takes over: its velocity after the impact, its position and its
            // radius start the next leg, again without spin.
            Collisions.CircleWithIdleCircle(
                arrival, arrivalVelocity, ball.position, physicsConfig.ballBallRecoveryFactor, out _, out velocity, out _);
            (position, radius) = (ball.position, ball.radius);
            direction = QVector2.Normalize(velocity);
        }
        return Utilities.MoveBallToDistance(
            physicsConfig, lastBallTargetDistance, radius, position, velocity, default, out _, out _, out _, out _);
    }
}
