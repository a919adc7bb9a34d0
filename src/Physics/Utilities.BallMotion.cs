/*
 * Predicts a ball's straight run from formulas, without a world or contacts. MoveBallToDistance
 * splits the run into a sliding and a rolling phase with constant decelerations. For each it asks
 * MoveBallTargetDistanceTime when the distance would be covered, cuts the phase at the earlier
 * event and lets MoveBallDeceleration work out the speeds and the way at that moment. The second
 * phase starts from the end values of the first.
 */
using Quelnum;

namespace Billiard.Physics;

public static partial class Utilities
{
    /// <summary>The time to cover a distance; the time to stop when the ball doesn't get that far.</summary>
    public static quelnum MoveBallTargetDistanceTime(quelnum velocity, quelnum deceleration, quelnum targetDistance)
    {
        // The squared speed left at the target; below 0 the ball stops short. With velocity 2 and
        // deceleration 1, a distance of 1.5 leaves 1 and takes time 1, while a distance of 3 gives
        // -2, is raised to 0 and yields the stopping time 2.
        var squaredEndVelocity = velocity * velocity - (quelnum)2f * deceleration * targetDistance;
        return (velocity - libm.sqrtf(QMath.Max(squaredEndVelocity, quelnum.Zero))) / deceleration;
    }

    public static void MoveBallDeceleration(
        quelnum linearDeceleration, quelnum angularDeceleration, quelnum time, quelnum linearVelocity, quelnum angularVelocity,
        out quelnum resultLinearVelocity, out quelnum resultAngularVelocity, out quelnum resultDistance)
    {
        var lostVelocity = linearDeceleration * time;
        resultLinearVelocity = linearVelocity - lostVelocity;
        resultAngularVelocity = angularVelocity - angularDeceleration * time;
        // Mean speed times time: from 2 to 1 in time 1 makes 1.5. Nothing stops at 0 here, so the
        // caller has to limit the time.
        resultDistance = ((quelnum)0.5f * lostVelocity + resultLinearVelocity) * time;
    }

    /// <summary>
    /// Slides and then rolls a ball along its line without simulating; false when it stops before the distance.
    /// </summary>
    public static bool MoveBallToDistance(
        in BilliardPhysicsConfig physicsConfig, quelnum targetDistance, quelnum ballRadius,
        QVector2 inputPosition, QVector2 inputLinearVelocity, QVector3 inputAngularVelocity,
        out QVector2 position, out QVector2 linearVelocity, out QVector3 angularVelocity, out quelnum reachedDistance)
    {
        var fiveSevenths = (quelnum)5f / (quelnum)7f;
        var fiveHalves = (quelnum)5f / (quelnum)2f;
        var squaredRadius = ballRadius * ballRadius;
        var rollingDeceleration = fiveSevenths * physicsConfig.angularDamping / ballRadius;
        var rollingSpinDeceleration = -fiveSevenths * physicsConfig.angularDamping / squaredRadius;
        var slidingDeceleration = physicsConfig.linearDamping + rollingDeceleration;
        var slidingSpinDeceleration = fiveHalves * physicsConfig.linearDamping / ballRadius + rollingSpinDeceleration;
        var verticalSpinDeceleration = fiveHalves * (physicsConfig.angularDampingSpin / squaredRadius);
        // How fast the slip at the cloth fades: friction slows the ball by linearDamping and
        // changes its spin by five halves of that at the surface, 3.5 times in all.
        var contactDeceleration = (quelnum.One + fiveHalves) * physicsConfig.linearDamping;

        var spin = new QVector2(inputAngularVelocity.x, inputAngularVelocity.y);
        var speed = inputLinearVelocity.length;
        var spinSpeed = spin.length;
        var direction = speed > quelnum.Zero
            ? new QVector2(inputLinearVelocity.x / speed, inputLinearVelocity.y / speed)
            : zeroVector;
        // A ball without spin borrows the direction of travel, so that the spin that friction
        // builds up has a line to act along.
        var spinDirection = spinSpeed > quelnum.Zero
            ? new QVector2(spin.x / spinSpeed, spin.y / spinSpeed)
            : direction;

        // the ball slides until its surface rests on the cloth
        var slidingTime = (inputLinearVelocity + spin * ballRadius).length / contactDeceleration;
        var targetTime = MoveBallTargetDistanceTime(speed, slidingDeceleration, targetDistance);
        var time = QMath.Min(slidingTime, targetTime);
        MoveBallDeceleration(
            slidingDeceleration, slidingSpinDeceleration, time, speed, spinSpeed,
            out var endSpeed, out var endSpinSpeed, out reachedDistance);
        // The spin about the vertical fades on its own and stops at 0; it doesn't bend the path.
        var endVerticalSpin = MoveTowards(inputAngularVelocity.z, quelnum.Zero, verticalSpinDeceleration * time);

        var reached = targetTime < slidingTime;
        if (reached)
        {
            reachedDistance = targetDistance;
        }
        else
        {
            targetTime = MoveBallTargetDistanceTime(endSpeed, rollingDeceleration, targetDistance - reachedDistance);
            var stopTime = endSpeed / rollingDeceleration;
            time = QMath.Min(stopTime, targetTime);
            MoveBallDeceleration(
                rollingDeceleration, rollingSpinDeceleration, time, endSpeed, endSpinSpeed,
                out endSpeed, out endSpinSpeed, out var rolledDistance);
            endVerticalSpin = MoveTowards(endVerticalSpin, quelnum.Zero, verticalSpinDeceleration * time);
            reachedDistance += rolledDistance;
            // When the way is too long, both times come from the same division and are equal, so
            // the strict comparison gives false. A ball that stops exactly at the target counts as
            // not reaching it either.
            reached = targetTime < stopTime;
        }

        var endSpin = spin + spinDirection * (endSpinSpeed - spinSpeed);
        // The whole way lies along the starting direction; a ball without speed has a zero
        // direction and stays where it is.
        position = inputPosition + direction * reachedDistance;
        linearVelocity = inputLinearVelocity + direction * (endSpeed - speed);
        angularVelocity = new QVector3(endSpin.x, endSpin.y, endVerticalSpin);
        return reached;
    }
}
