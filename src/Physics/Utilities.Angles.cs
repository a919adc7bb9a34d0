/*
 * Angle arithmetic, rotations and aiming directions for the table plane. The first group wraps and
 * blends angles in degrees, with LerpAngle built on DeltaAngle and that on Repeat. The tangent
 * methods turn a circle to be passed into directions: the circle-to-circle case reduces to the
 * point-to-circle one by adding the radii. All methods are pure functions of their arguments, and
 * left and right are meant as seen from the starting point.
 */
using Quelnum;

namespace Billiard.Physics;

public static partial class Utilities
{
    public static quelnum AngleRad(QVector2 from, QVector2 to) => QVector2.AngleRadians(from, to);

    public static quelnum Angle(QVector2 from, QVector2 to) => QVector2.AngleDegrees(from, to);

    public static quelnum SignedAngle(QVector2 from, QVector2 to) => QVector2.SignedAngleDegrees(from, to);

    public static quelnum Repeat(quelnum t, quelnum length) => QMath.Repeat(t, length);

    /// <summary>
    /// The shortest turn from current to target, above -180 and up to 180. From 350 to 10 the
    /// difference of -340 wraps to 20; from 10 to 350 it is 340, which becomes -20.
    /// </summary>
    public static quelnum DeltaAngle(quelnum current, quelnum target)
    {
        var delta = Repeat(target - current, circleDergess);
        return delta > halfCircleDergess ? delta - circleDergess : delta;
    }

    /// <summary>
    /// Goes the short way round, and t is held between 0 and 1. The result isn't wrapped: halfway
    /// from 350 to 10 gives 360, not 0.
    /// </summary>
    public static quelnum LerpAngle(quelnum a, quelnum b, quelnum t) => a + DeltaAngle(a, b) * QMath.Saturate(t);

    /// <summary>The direction of the cue at this angle: 0 points left, 90 up.</summary>
    public static QVector2 GetAngleDegDirection(quelnum angle)
    {
        // The factor is pi / 180. The negated cosine makes the angle run clockwise from the left,
        // so 180 points right.
        var radians = angle * (quelnum)0.017453292f;
        return QVector2.Normalize(new QVector2(-libm.cosf(radians), libm.sinf(radians)));
    }

    /// <summary>
    /// Turns counter-clockwise for a positive angle: (1, 0) by a quarter turn gives (0, 1).
    /// </summary>
    public static QVector2 Rotate(QVector2 v, quelnum angleRad)
    {
        var (sin, cos) = QMath.SinCos(angleRad);
        return new QVector2(v.x * cos - v.y * sin, v.x * sin + v.y * cos);
    }

    public static QVector2 ClampMagnitude(QVector2 vector, quelnum maxLength) => QVector2.ClampMagnitude(vector, maxLength);

    public static quelnum MoveTowards(quelnum current, quelnum target, quelnum maxDelta) =>
        QMath.MoveTowards(current, target, maxDelta);

    /// <summary>Turns an orientation about the axis angularRotation by its length.</summary>
    public static QQuaternion AngularRotation(QQuaternion quaternion, QVector3 angularRotation)
    {
        var angle = angularRotation.length;
        // A rotation this short has no usable axis; at length 0 all four components below would be
        // 0 and couldn't be normalised.
        if (angle < (quelnum)1e-6f)
            return quaternion;

        // the length stays in all four components; normalising takes it out
        var (sin, cos) = QMath.SinCos(angle * (quelnum)0.5f);
        var turn = new QQuaternion(angularRotation.x * sin, angularRotation.y * sin, angularRotation.z * sin, angle * cos);
        // Quaternion products depend on their order, so the new turn has to stay on the left.
        return QQuaternion.Normalize(turn * quaternion);
    }

    /// <summary>The directions from a point that touch a circle.</summary>
    public static void GetPointToCircleTangents(
        QVector2 point, QVector2 center, quelnum radius,
        out QVector2 leftTangentDirection, out QVector2 rightTangentDirection, out quelnum tangentLength)
    {
        var toCenter = center - point;
        var squaredDistance = toCenter.squaredLength;
        var distance = libm.sqrtf(squaredDistance);
        var direction = new QVector2(toCenter.x / distance, toCenter.y / distance);

        QVector2 forward, side;
        if (distance < radius)
        {
            // From inside the circle there is no tangent. The length is 0 and the directions stand
            // square to the line to the centre.
            tangentLength = quelnum.Zero;
            forward = zeroVector;
            side = new QVector2(direction.y, -direction.x);
        }
        else
        {
            var squaredRadius = radius * radius;
            // The distance was rounded by the root, so the difference can fall just below 0 near
            // the rim; Abs keeps the root real.
            tangentLength = libm.sqrtf(quelnum.Abs(squaredDistance - squaredRadius));
            // How far along the line to the centre the chord between the touching points lies. For
            // distance 5 and radius 3 it is 3.2 and the tangent 4 long, so forward is 0.8, side
            // 0.6 and both directions have length 1.
            var chordDistance = distance - squaredRadius / distance;
            var sine = radius / distance;
            forward = new QVector2(direction.x * chordDistance / tangentLength, direction.y * chordDistance / tangentLength);
            side = new QVector2(direction.y * sine, -direction.x * sine);
        }
        leftTangentDirection = forward - side;
        rightTangentDirection = forward + side;
    }

    /// <summary>
    /// Shrinks the first circle to a point and grows the second by its radius: a ball sent along a
    /// tangent then just grazes the other.
    /// </summary>
    public static void GetCircleToCircleCrossTangents(
        QVector2 center1, quelnum radius1, QVector2 center2, quelnum radius2,
        out QVector2 leftTangentDirection, out QVector2 rightTangentDirection, out quelnum tangentLength) =>
        GetPointToCircleTangents(
            center1, center2, radius1 + radius2, out leftTangentDirection, out rightTangentDirection, out tangentLength);

    /// <summary>The directions in which a circle just passes between two points; zero vectors when it can't.</summary>
    public static void GetCircleToLinePointsDirectionsWithOffset(
        QVector2 circlePosition, quelnum circleRadius, QVector2 linePoint1, QVector2 linePoint2,
        out QVector2 leftDirection, out QVector2 rightDirection)
    {
        // Orders the points as seen from the circle: b is the left one, a the right one.
        var swapped = IsPointOnLeftSide(circlePosition, linePoint2, linePoint1);
        var a = swapped ? linePoint2 : linePoint1;
        var b = swapped ? linePoint1 : linePoint2;
        leftDirection = rightDirection = zeroVector;

        var inwards = QVector2.Normalize(a - b);
        var toCircle = circlePosition - b;
        var angle = AngleRad(inwards, toCircle);
        var cos = libm.cosf(quelnum.Abs(libm.acosf(circleRadius / toCircle.length) - angle));
        if (cos <= quelnum.Epsilon)
            return;
        var left = QVector2.Normalize(b + inwards * (circleRadius / cos) - circlePosition);

        inwards = QVector2.Normalize(b - a);
        toCircle = circlePosition - a;
        angle = AngleRad(inwards, toCircle);
        cos = libm.cosf(quelnum.Abs(angle - libm.acosf(circleRadius / toCircle.length)));
        if (cos <= quelnum.Epsilon)
            return;

        // Set only after both sides passed their test, so the caller gets two directions or two
        // zero vectors.
        leftDirection = left;
        rightDirection = QVector2.Normalize(a + inwards * (circleRadius / cos) - circlePosition);
    }
}
