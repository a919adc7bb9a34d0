/*
 * Builds, joins and compares the axis-aligned boxes that enclose balls and cushions, so that
 * distant pairs can be ruled out cheaply.
 */
using Quelnum;

namespace Billiard.Physics;

public static partial class Utilities
{
    public static AABB CircleAABB(QVector2 position, quelnum radius) => new(
        new QVector2(position.x - radius, position.y - radius),
        new QVector2(position.x + radius, position.y + radius));

    /// <summary>
    /// Covers the whole way between the two positions, whichever comes first.
    /// </summary>
    public static AABB MovingCircleAABB(QVector2 pos1, QVector2 pos2, quelnum radius) => new(
        new QVector2(QMath.Min(pos1.x, pos2.x) - radius, QMath.Min(pos1.y, pos2.y) - radius),
        new QVector2(QMath.Max(pos1.x, pos2.x) + radius, QMath.Max(pos1.y, pos2.y) + radius));

    /// <summary>
    /// The smallest box around both, including any gap: 0 to 1 and 3 to 4 give 0 to 4.
    /// </summary>
    public static AABB ExpandAABB(AABB a, AABB b) => new(
        new QVector2(QMath.Min(a.min.x, b.min.x), QMath.Min(a.min.y, b.min.y)),
        new QVector2(QMath.Max(a.max.x, b.max.x), QMath.Max(a.max.y, b.max.y)));

    public static AABB ExpandAABB(AABB a, QVector2 point) => ExpandAABB(a, new AABB(point, point));

    /// <summary>Boxes that only touch overlap too.</summary>
    public static bool AABBvsAABB(in AABB a, in AABB b) =>
        !(a.max.x < b.min.x || a.min.x > b.max.x || a.max.y < b.min.y || a.min.y > b.max.y);

    /// <summary>
    /// Shared edges still count as contained, so a box contains itself.
    /// </summary>
    public static bool AABBContainsAABB(in AABB a, in AABB b) =>
        !(a.max.x < b.max.x || a.min.x > b.min.x || a.max.y < b.max.y || a.min.y > b.min.y);
}
