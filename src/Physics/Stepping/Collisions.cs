/*
 * Computes velocities and spins after a contact from those before it, without keeping any state.
 * Two moving balls are reduced to the case in which the second one rests; a frozen ball and a wall
 * are treated as immovable. Only the wall formula with rotation handles spin. Inputs are passed by
 * value, so a caller may name the same field as input and as out argument, which Simulation does.
 */
using Quelnum;

namespace Billiard.Physics.Stepping;

/// <summary>
/// What a contact does to velocities and spins. Grouping and operand order decide the bits that the server compares:
/// no expression here may be simplified.
/// </summary>
public static class Collisions
{
    private static quelnum fiveHalves => (quelnum)5 / (quelnum)2;
    private static quelnum twoSevenths => (quelnum)2 / (quelnum)7;
    private static quelnum fiveSevenths => (quelnum)5 / (quelnum)7;

    /// <summary>
    /// Solves the contact as seen from circle 2 and adds its velocity back afterwards. Head-on
    /// speeds of 3 and 1 with a recovery of 0.9 give a relative speed of 2, of which circle 2
    /// receives 1.8: the results are 1.2 and 2.8, and the sum stays 4.
    /// </summary>
    public static void CircleWithCircle(
        QVector2 circle1Pos, QVector2 circle1Velocity, QVector2 circle2Pos, QVector2 circle2Velocity, quelnum recoveryFactor,
        out QVector2 ball1VelocityAfter, out QVector2 ball2VelocityAfter, out quelnum collisionIntense)
    {
        CircleWithIdleCircle(circle1Pos, circle1Velocity - circle2Velocity, circle2Pos, recoveryFactor,
            out ball1VelocityAfter, out ball2VelocityAfter, out collisionIntense);
        ball1VelocityAfter += circle2Velocity;
        ball2VelocityAfter += circle2Velocity;
    }

    /// <summary>
    /// The push acts along the line of centres only, and circle 1 loses exactly what circle 2
    /// gains, as with equal masses. The intensity is the approach speed before the recovery factor.
    /// </summary>
    public static void CircleWithIdleCircle(
        QVector2 circle1Pos, QVector2 circle1Velocity, QVector2 circle2Pos, quelnum recoveryFactor,
        out QVector2 ball1VelocityAfter, out QVector2 ball2VelocityAfter, out quelnum collisionIntense)
    {
        var normal = QVector2.Normalize(circle2Pos - circle1Pos);
        collisionIntense = QVector2.Dot(circle1Velocity, normal);
        ball2VelocityAfter = normal * collisionIntense * recoveryFactor;
        ball1VelocityAfter = circle1Velocity - ball2VelocityAfter;
    }

    /// <summary>
    /// The part along the line of centres is reversed and weakened, the part across it is kept: (3,
    /// 4) against normal (1, 0) with recovery 0.5 becomes (-1.5, 4). Here the intensity already
    /// includes the recovery factor.
    /// </summary>
    public static void CircleWithFrozenCircle(
        QVector2 circle1Pos, QVector2 circle1Velocity, QVector2 circle2Pos, quelnum recoveryFactor,
        out QVector2 ball1VelocityAfter, out quelnum collisionIntense)
    {
        var normal = QVector2.Normalize(circle2Pos - circle1Pos);
        var tangent = QVector2.Normalize(new QVector2(-normal.y, normal.x));
        var alongTangent = QVector2.Dot(circle1Velocity, tangent);
        collisionIntense = QVector2.Dot(circle1Velocity, normal) * recoveryFactor;
        ball1VelocityAfter = normal * -collisionIntense + tangent * alongTangent;
    }

    /// <summary>A lossless reflection without spin, as the aiming lines show it.</summary>
    public static void CircleWithWall(QVector2 circleVelocity, QVector2 wallNormal, out QVector2 circleVelocityAfter)
    {
        // Here a is the speed into the wall and b the speed along it. Velocity (2, -3) on normal
        // (0, 1) gives a = 3 and b = -2, and so (2, 3).
        var inwards = -wallNormal;
        var a = QVector2.Dot(circleVelocity, inwards);
        var b = circleVelocity.x * inwards.y + circleVelocity.y * wallNormal.x;
        circleVelocityAfter = new QVector2(wallNormal.x * a + inwards.y * b, wallNormal.y * a + wallNormal.x * b);
    }

    /// <param name="wallNormal">Points from the contact to the ball's centre.</param>
    public static void RotatingCircleWithWall(
        QVector2 circleVelocity, QVector3 circleRotation, quelnum circleRadius, QVector2 wallNormal, quelnum recoveryFactor, quelnum wallFriction,
        out QVector2 circleVelocityAfter, out QVector3 circleRotationAfter, out quelnum collisionIntese)
    {
        var (nx, ny) = (wallNormal.x, wallNormal.y);
        // Negative while the ball approaches, hence the minus signs in the friction and in the
        // intensity.
        var normalSpeed = circleVelocity.x * nx + circleVelocity.y * ny;
        var tangentSpeed = circleVelocity.x * -ny + circleVelocity.y * nx;
        var normalSpin = circleRotation.x * nx + circleRotation.y * ny;
        var tangentSpin = circleRotation.x * -ny + circleRotation.y * nx;

        // friction takes off at most the speed with which the ball's surface slides along the cushion
        var surface = new QVector2(tangentSpeed + circleRotation.z * circleRadius, -normalSpin * circleRadius);
        var surfaceSpeed = surface.length;
        var friction = fiveHalves * -normalSpeed * wallFriction * (quelnum.One + recoveryFactor);
        var removedSpeed = QMath.Min(friction, surfaceSpeed);
        // The part of the slide that friction removes, in the slide's own direction: for surface
        // (3, 4) and friction 2 the rest is (1.8, 2.4) and the removed part (1.2, 1.6).
        var removed = surface - QVector2.ClampMagnitude(surface, surfaceSpeed - removedSpeed);

        // Both normal parts are measured along the reversed normal from here on. An approach of -2
        // with recovery 0.8 gives -1.6, which -nx and -ny turn into 1.6 away from the wall.
        var normalSpeedAfter = normalSpeed * recoveryFactor;
        // Velocity takes two sevenths of the removed slide and spin the other five, so together
        // they lower the surface speed by exactly that amount.
        var tangentSpeedAfter = tangentSpeed - removed.x * twoSevenths;
        var normalSpinAfter = -normalSpin - removed.y / circleRadius * fiveSevenths;
        var verticalSpinAfter = circleRotation.z - removed.x / circleRadius * fiveSevenths;

        circleVelocityAfter = new QVector2(
            -nx * normalSpeedAfter + -ny * tangentSpeedAfter,
            -ny * normalSpeedAfter + nx * tangentSpeedAfter);
        circleRotationAfter = new QVector3(
            -nx * normalSpinAfter + -ny * tangentSpin,
            -ny * normalSpinAfter + nx * tangentSpin,
            verticalSpinAfter);
        collisionIntese = -normalSpeed;
    }
}
