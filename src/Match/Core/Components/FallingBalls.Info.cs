/*
 * Plans a ball's whole fall in a single call, as data for playback. Get converts positions and
 * velocities to scene space, picks the rim point by whether the line of travel crosses the pocket,
 * and chains three phases, each adding its duration to the end time of the last. Project supplies
 * the miss distance that decides the case, and GetFallingAngle sets how far the ball swings.
 */
using System.Numerics;
using Common.Core.Helpers;
using Common.Core.Visualizers.Table;
using QuarnMobile.MathHelpers;
using Quelnum;

namespace Common.Core.Components.FallingBalls;

using BilliardBall = BilliardBall.BilliardBall;
using LinearMovementInfo = FallingBallInfo.LinearMovementInfo;

/// <summary>A ball on its way into a pocket, in the scene. All times count from the drop, so each phase ends later than the one before.</summary>
public class FallingBallInfo
{
    public BilliardBall ball = null!;
    public int pocketId;
    public Vector3 angularVelocity;
    /// <summary>
    /// Left at zero by the factory, since the fall begins at the drop.
    /// </summary>
    public float spentTime;
    /// <summary>
    /// Keeps zero positions and zero time when the ball's line misses the pocket, so check the time
    /// before using the points.
    /// </summary>
    public LinearMovementInfo toWallMovementInfo = null!;
    public RotationMovementInfo rotationMovementInfo = null!;
    public LinearMovementInfo underTableMovementInfo = null!;

    public class LinearMovementInfo
    {
        public Vector3 startPosition;
        public Vector3 endPosition;
        public float time;
    }

    public class RotationMovementInfo
    {
        public Vector3 pocketPosition;
        public Vector3 startBallPosition;

        /// <summary>In degrees, signed.</summary>
        public float angle;

        /// <summary>How far outside the pocket's rim the swing begins.</summary>
        public float additionalMagnitude;
        public float time;
    }
}

/// <summary>
/// Works out how a ball drops: it rolls on to the pocket's rim, swings down around the pocket's centre, and moves to its
/// place under the table.
/// </summary>
public sealed class FallingBallsInfoFactory(IPockets pockets)
{
    private readonly PocketsConfig _pocketsConfig = pockets.pocketsConfig;

    public FallingBallInfo Get(BilliardBall billiardBall, int pocketId, Vector3 pocketPhysicsPosition, float pocketPhysicsRadius,
        QVector2 ballPosition, QVector2 ballLinearVelocity, QVector3 ballAngularVelocity)
    {
        var underTable = pockets.GetUnderTablePosition(pocketId);
        var pocket = new Vector2(pocketPhysicsPosition.X, pocketPhysicsPosition.Y).ToOrvexPos();
        var ball = ballPosition.ToOrvexPos();
        var velocity = ballLinearVelocity.ToOrvexVelocity();
        var toPocket = pocket - ball;
        var rollRadius = pocketPhysicsRadius - billiardBall.radius;
        var minSpeed = _pocketsConfig.minFallingVelocityMagnitude;

        var entryAngle = VectorUtilities.Angle(toPocket, velocity);
        // Must come before the sign is applied, because the swing's size is looked up by the
        // unsigned angle; the sign only picks the direction later.
        var fallingAngle = GetFallingAngle(entryAngle);
        if (Vector3.Cross(toPocket, velocity).Y < 0)
            entryAngle = -entryAngle;

        var toWall = new LinearMovementInfo();
        var additionalMagnitude = 0f;
        Vector3 rimPoint;

        var along = Project(toPocket, velocity);
        // How far the straight path passes from the pocket's centre. For a ball at rest the
        // projection is zero, so this is its full distance to the centre.
        var missDistance = (toPocket - along).Length();
        if (missDistance > pocketPhysicsRadius)
        {
            // The line never meets the pocket, so there is no roll. The swing starts on the ball's
            // side of the pocket, and the leftover gap is passed on: 7 from the centre with a roll
            // radius of 4 leaves 3.
            rimPoint = pocket + (-toPocket).Normalized() * rollRadius;
            additionalMagnitude = toPocket.Length() - rollRadius;
        }
        else
        {
            // Way to the point nearest the centre, plus half the chord through the pocket, less
            // the ball's radius. A pocket radius of 5 and a miss of 3 give a half chord of 4; with
            // 6 along the path and a ball radius of 1, the ball rolls 9.
            var distance = along.Length() - billiardBall.radius
                + MathF.Sqrt(pocketPhysicsRadius * pocketPhysicsRadius - missDistance * missDistance);
            rimPoint = ball + velocity.Normalized() * distance;
            toWall.startPosition = ball;
            toWall.endPosition = rimPoint;
            // A slower ball is timed at minSpeed, which keeps the time from growing without bound
            // as the speed nears zero.
            toWall.time = distance / MathF.Max(minSpeed, velocity.Length());
            // Takes off the angle between the way to the pocket and the way rolled, stopping at
            // zero. With 30 degrees between them, a swing of 90 becomes 60 and a swing of 20
            // becomes 0.
            fallingAngle -= MathF.Min(180 - VectorUtilities.Angle(-toPocket, rimPoint - ball), fallingAngle);
        }

        // Arc length over minSpeed, added to the end of the roll. A radius of 2, 90 degrees and a
        // minSpeed of 1 add about 3.14.
        var rotationEnd = toWall.time + pocketPhysicsRadius * MathF.Tau * fallingAngle / 360 / minSpeed;
        // Already at the final height, so the last phase moves the ball only sideways.
        var underTableStart = pocket with { Y = underTable.Y };
        return new FallingBallInfo
        {
            ball = billiardBall,
            pocketId = pocketId,
            angularVelocity = ballAngularVelocity.ToOrvexAngularVelocity(),
            toWallMovementInfo = toWall,
            rotationMovementInfo = new FallingBallInfo.RotationMovementInfo
            {
                pocketPosition = pocket,
                startBallPosition = rimPoint,
                angle = entryAngle > 0 ? -fallingAngle : fallingAngle,
                additionalMagnitude = additionalMagnitude,
                time = rotationEnd,
            },
            underTableMovementInfo = new LinearMovementInfo
            {
                startPosition = underTableStart,
                endPosition = underTable,
                time = rotationEnd + (underTable - underTableStart).Length() / minSpeed,
            },
        };
    }

    /// <summary>
    /// Places the entry angle within its configured range, bends that share by the curve, and
    /// spreads the result over the falling range. If the curve returns 0.5, a falling range of 40
    /// to 80 gives 60 degrees.
    /// </summary>
    private float GetFallingAngle(float entryAngle)
    {
        var (min, max) = (_pocketsConfig.minEntryAngle, _pocketsConfig.maxEntryAngle);
        var fall = _pocketsConfig.rotationFallingAngleByEntryAngleCurve.Evaluate(Ranges.InverseLerp(min, max, entryAngle));
        return Ranges.Lerp(_pocketsConfig.minFallingAngle, _pocketsConfig.maxFallingAngle, fall);
    }

    /// <summary>
    /// Gives the part of vector that lies along onto: (3, 0, 4) onto (2, 0, 0) is (3, 0, 0). A zero
    /// onto returns zero instead of dividing by zero.
    /// </summary>
    private static Vector3 Project(Vector3 vector, Vector3 onto)
    {
        var squaredLength = onto.LengthSquared();
        return squaredLength < float.Epsilon ? Vector3.Zero : onto * (Vector3.Dot(vector, onto) / squaredLength);
    }
}
