/*
 * Basic vectors and plane geometry on which the other helpers build. The side tests and signed
 * distances all rest on the cross product, which is positive to the left of a direction, so their
 * signs agree.
 */
using Quelnum;

namespace Billiard.Physics;

/// <summary>
/// The geometry that stepping, aiming, placement and the bot share. Angles are in degrees unless the name says
/// otherwise. Grouping and operand order decide the bits that the server compares.
/// </summary>
public static partial class Utilities
{
    public static readonly QVector2 zeroVector = default;
    public static readonly QVector2 oneVector = new(quelnum.One, quelnum.One);
    public static readonly QVector2 upVector = new(quelnum.Zero, quelnum.One);
    public static readonly QVector2 downVector = new(quelnum.Zero, quelnum.MinusOne);
    public static readonly QVector2 leftVector = new(quelnum.MinusOne, quelnum.Zero);
    public static readonly QVector2 rightVector = new(quelnum.One, quelnum.Zero);
    public static readonly quelnum circleDergess = (quelnum)360;
    public static readonly quelnum halfCircleDergess = (quelnum)180;

    /// <summary>
    /// A point exactly on the line isn't on the left. For the vector (1, 0), the point (0, 1) gives
    /// 1 and is.
    /// </summary>
    public static bool IsPointOnLeftSide(QVector2 vector, QVector2 point) => QVector2.Cross(vector, point) > quelnum.Zero;

    public static bool IsPointOnLeftSide(QVector2 lineStart, QVector2 lineEnd, QVector2 point) =>
        IsPointOnLeftSide(lineEnd - lineStart, point - lineStart);

    /// <summary>
    /// The line runs through the origin and must have length 1, or the distance is scaled by its
    /// length.
    /// </summary>
    public static quelnum DistanceToLineSigned(QVector2 lineNormalized, QVector2 point) => QVector2.Cross(lineNormalized, point);

    public static quelnum DistanceToLineSigned(QVector2 p1, QVector2 p2, QVector2 point) =>
        DistanceToLineSigned(QVector2.Normalize(p2 - p1), point - p1);

    public static QVector2 Perpendicular(QVector2 vector) => new(-vector.y, vector.x);

    /// <summary>
    /// Abs makes the order of the corners irrelevant; corners on one line give 0.
    /// </summary>
    public static quelnum TriangleArea(QVector2 p1, QVector2 p2, QVector2 p3) =>
        quelnum.Abs((p1.x * (p2.y - p3.y) + p2.x * (p3.y - p1.y) + p3.x * (p1.y - p2.y)) * (quelnum)0.5f);

    /// <summary>
    /// The tolerance grows with the larger value, about 0.001 at 1000; the second term keeps it
    /// above 0 near zero, so equal values pass.
    /// </summary>
    public static bool Approximately(quelnum a, quelnum b) =>
        quelnum.Abs(b - a) < QMath.Max(
            (quelnum)1e-6f * QMath.Max(quelnum.Abs(a), quelnum.Abs(b)),
            quelnum.Epsilon * (quelnum)8f);

    /// <summary>True when the two balls are apart.</summary>
    public static bool CircleVsCircleOptimized(Ball a, Ball b)
    {
        var reach = a.radius + b.radius;
        // Comparing squares avoids a root. Balls that exactly touch aren't apart.
        return reach * reach < (a.position - b.position).squaredLength;
    }
}
