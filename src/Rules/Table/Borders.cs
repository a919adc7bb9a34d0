using System.Numerics;
using Common.Core.Configuration.Table;
using Common.Core.Helpers;
using Quelnum;

namespace Common.Core.Components.DraggingBall;

/// <summary>Keeps a ball in hand inside its area.</summary>
public static class Borders
{
    private const float Tolerance = 0.0001f;
    private const float DistanceFromBorder = 0.001f;

    /// <summary>Where a ball that lies there is picked up.</summary>
    public static QVector2 PickUp(this DragArea area, QVector2 position) => KeepInside(area, (QVector2)area.refPoint, position);

    /// <summary>As near to the target as the ball gets.</summary>
    public static QVector2 Drag(this DragArea area, QVector2 from, QVector2 to) =>
        KeepInside(area, from, to) is var position && area.Contains(position) ? position : from;

    /// <summary>
    /// Stops a movement at the first border in the list that it crosses, and lets the rest of it slide along that
    /// border, at most to its end. A replay on the server must come to the same point: the slide's odd length stays.
    /// </summary>
    public static Vector2 ClampPointBySegments(Vector2 previous, Vector2 next, List<(Vector2 start, Vector2 end)> segments)
    {
        foreach (var (start, end) in segments)
            if (SegmentsIntersection(previous, next, start, end) is { } crossing)
                return Slide(crossing, next - crossing, start - crossing, end - crossing)
                    + (previous - next).Normalized() * DistanceFromBorder;
        return next;
    }

    public static Vector2? SegmentsIntersection(Vector2 p1, Vector2 p2, Vector2 q1, Vector2 q2)
    {
        if (PointOnSegment(p1, q1, q2, Tolerance))
            return p1;
        if (PointOnSegment(p2, q1, q2, Tolerance))
            return p2;

        var r = p2 - p1;
        var s = q2 - q1;
        var offset = p1 - q1;
        var denominator = r.Y * s.X - r.X * s.Y;

        // parallel lines divide by zero, and neither infinity nor NaN lies within a segment
        var t = (offset.X * s.Y - offset.Y * s.X) / denominator;
        if (MathF.Abs(t) < Tolerance)
            return p1;
        if (MathF.Abs(t - 1) < Tolerance)
            return p2;
        if (!(t >= 0 && t <= 1))
            return null;

        var u = (r.Y * offset.X - r.X * offset.Y) / denominator;
        if (MathF.Abs(u) < Tolerance)
            return q1;
        if (MathF.Abs(u - 1) < Tolerance)
            return q2;
        if (!(u >= 0 && u <= 1))
            return null;
        return p1 + r * t;
    }

    public static bool PointOnSegment(Vector2 point, Vector2 start, Vector2 end, float tolerance) =>
        (point - start).Length() + (point - end).Length() - (end - start).Length() <= tolerance;

    private static QVector2 KeepInside(DragArea area, QVector2 from, QVector2 to) =>
        area.Contains(to) ? to : (QVector2)ClampPointBySegments((Vector2)from, (Vector2)to, area.ToSegments());

    private static Vector2 Slide(Vector2 crossing, Vector2 rest, Vector2 toStart, Vector2 toEnd)
    {
        if (rest.Length() <= float.Epsilon)
            return crossing;
        var towardStart = toStart.Length() > float.Epsilon ? Vector2.Dot(rest, toStart) : -Vector2.Dot(rest, toEnd);
        var way = towardStart > 0 ? toStart : toEnd;
        return crossing + way.Normalized() * MathF.Min(MathF.Abs(towardStart), way.Length());
    }
}
