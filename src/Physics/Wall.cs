/*
 * Builds a cushion from a chain of points, one segment between neighbours, with a box around them
 * all.
 */
using Quelnum;

namespace Billiard.Physics;

/// <summary>A cushion.</summary>
public sealed class Wall
{
    public readonly int id;
    public readonly WallSegment[] segments;
    public readonly List<QVector2> points;
    public readonly AABB aabb;

    public Wall(IReadOnlyList<QVector2> points, IReadOnlyList<quelnum> roundnesses, int id)
    {
        this.id = id;
        this.points = [.. points];
        // Four points give three segments, so at least three roundnesses are needed.
        segments = new WallSegment[points.Count - 1];
        // Starts at a real point, so the box doesn't stretch to the origin.
        aabb = new AABB(points[0], points[0]);
        for (var i = 0; i < segments.Length; i++)
        {
            segments[i] = new WallSegment(points[i], points[i + 1], roundnesses[i]);
            aabb = Utilities.ExpandAABB(aabb, segments[i].aabb);
        }
    }
}
