/*
 * Finds where the centre of a circle can lie so that it touches two circles, or a circle and a
 * wall. The circle to be placed shrinks to its centre and its radius is added to the obstacles, so
 * each search looks for crossings of circles with circles or with shifted lines. A wall's segments
 * are walked in order, with corners as circles of radius zero, and ResultPair gathers the finds.
 * The corner tests need Utilities.Perpendicular of flatNormal to point from a segment's start to
 * its end.
 */
using Quelnum;

namespace Billiard.Physics.Placement;

/// <summary>Where a circle touches two things at once.</summary>
public static class BallPlacingHelpers
{
    public struct ResultPair
    {
        public bool hasPosition1;
        public bool hasPosition2;
        public QVector2 position1;
        public QVector2 position2;

        /// <summary>True when the pair is full.</summary>
        public bool AddResult(QVector2 position)
        {
            // A default pair is empty, and finds fill position1 before position2. Callers stop at
            // true, because a further call would overwrite position2.
            if (!hasPosition1)
            {
                hasPosition1 = true;
                position1 = position;
                return false;
            }
            hasPosition2 = true;
            position2 = position;
            return true;
        }
    }

    private static readonly QVector2 _nowhere = new(quelnum.NaN, quelnum.NaN);

    public static bool GetCirclePositionsNextToTwoCircles(
        quelnum placingCircleRadius, QVector2 circlePosition1, quelnum circleRadius1, QVector2 circlePosition2, quelnum circleRadius2,
        out QVector2 position1, out QVector2 position2) =>
        IntersectCircles(
            circlePosition1, circleRadius1 + placingCircleRadius, circlePosition2, circleRadius2 + placingCircleRadius,
            out position1, out position2);

    /// <summary>At most two positions, on the front side of the wall.</summary>
    public static ResultPair GetCirclePositionsNextToCircleAndWall(
        quelnum placingCircleRadius, QVector2 circlePosition, quelnum circleRadius, Wall wall)
    {
        var result = new ResultPair();
        var checkCorner = true;
        for (var i = 0; i < wall.segments.Length; i++)
        {
            var segment = wall.segments[i];
            // The centre of a touching circle lies one radius off the wall, on the side to which
            // flatNormal points.
            var offset = segment.flatNormal * placingCircleRadius;
            var start = segment.startPosition + offset;
            var end = segment.endPosition + offset;
            if (!IntersectLineWithCircle(circlePosition, circleRadius + placingCircleRadius, start, end, out var t1, out var t2))
                continue;

            var along = end - start;
            if (IsOnSegment(t1) && result.AddResult(start + along * t1))
                return result;
            if (IsOnSegment(t2) && result.AddResult(start + along * t2))
                return result;

            // A crossing before the start means that the circle reaches around this corner.
            // checkCorner adds that the last crossed segment was crossed beyond its end, or that
            // there is none yet.
            if (checkCorner && (t1 < quelnum.Zero || t2 < quelnum.Zero)
                && GetCirclePositionsNextToTwoCircles(
                    placingCircleRadius, circlePosition, circleRadius, segment.startPosition, quelnum.Zero, out var first, out var second))
            {
                var previous = i > 0 ? wall.segments[i - 1] : null;
                if (IsAtCorner(first, previous, segment) && result.AddResult(first))
                    return result;
                if (IsAtCorner(second, previous, segment) && result.AddResult(second))
                    return result;
            }
            checkCorner = t1 > quelnum.One || t2 > quelnum.One;
        }

        // The wall needs at least one segment, or this index throws. No segment follows the last
        // end, so only the last segment's own direction is tested there.
        var last = wall.segments[^1];
        if (checkCorner
            && GetCirclePositionsNextToTwoCircles(
                placingCircleRadius, circlePosition, circleRadius, last.endPosition, quelnum.Zero, out var endFirst, out var endSecond))
        {
            if (IsPast(endFirst, last.endPosition, last) && result.AddResult(endFirst))
                return result;
            if (IsPast(endSecond, last.endPosition, last))
                result.AddResult(endSecond);
        }
        return result;
    }

    /// <summary>The crossings as fractions of the way from start to end, the smaller first.</summary>
    public static bool IntersectLineWithCircle(
        QVector2 circlePosition, quelnum circleRadius, QVector2 startPoint, QVector2 endPoint,
        out quelnum normalizedLinePosition1, out quelnum normalizedLinePosition2)
    {
        // Solves |toStart + t * direction|^2 = circleRadius^2 for t. A circle of radius 5 at (0,
        // 0) and a line from (-10, 0) to (10, 0) give a = 400, b = -400, c = 75 and a root of 200,
        // so t is 0.25 and 0.75. Start and end must differ, since a divides.
        var direction = endPoint - startPoint;
        var toStart = startPoint - circlePosition;
        var a = direction.squaredLength;
        var b = (quelnum)2f * QVector2.Dot(direction, toStart);
        var c = toStart.squaredLength - circleRadius * circleRadius;
        var discriminant = b * b - (quelnum)4f * a * c;
        if (discriminant < quelnum.Zero)
        {
            normalizedLinePosition1 = normalizedLinePosition2 = quelnum.NaN;
            return false;
        }

        var root = libm.sqrtf(discriminant);
        var plus = (-b + root) / ((quelnum)2f * a);
        var minus = (-b - root) / ((quelnum)2f * a);
        var swapped = minus > plus;
        normalizedLinePosition1 = swapped ? plus : minus;
        normalizedLinePosition2 = swapped ? minus : plus;
        return true;
    }

    /// <summary>A circle inside the other passes as crossing it and gives positions that are no numbers.</summary>
    public static bool IntersectCircles(
        QVector2 circlePosition1, quelnum circleRadius1, QVector2 circlePosition2, quelnum circleRadius2,
        out QVector2 position1, out QVector2 position2)
    {
        var (c1, r1, c2, r2) = (circlePosition1, circleRadius1, circlePosition2, circleRadius2);
        var squaredDistance = (c2 - c1).squaredLength;
        if (squaredDistance > (r1 + r2) * (r1 + r2))
        {
            position1 = position2 = _nowhere;
            return false;
        }

        var two = (quelnum)2f;
        // The crossings lie at right angles to the line between the centres: f moves their middle
        // from the midpoint toward c2 when r1 is the larger, and b sets how far apart they are.
        // Circles of radius 5 at (0, 0) and (6, 0) give f = 0 and b = 4 / 3, hence (3, -4) and (3,
        // 4).
        var k = r1 * r1 - r2 * r2;
        var f = k / (two * squaredDistance);
        var g = two * (r1 * r1 + r2 * r2) / squaredDistance - k * k / (squaredDistance * squaredDistance);
        var b = libm.sqrtf(g + quelnum.MinusOne);

        var center = new QVector2(
            (c1.x + c2.x) / two + f * (c2.x - c1.x),
            (c1.y + c2.y) / two + f * (c2.y - c1.y));
        var offset = new QVector2(
            b * (c2.y - c1.y) / two,
            b * (c1.x - c2.x) / two);
        position1 = center + offset;
        position2 = center - offset;
        return true;
    }

    private static bool IsOnSegment(quelnum t) => t >= quelnum.Zero && t <= quelnum.One;

    /// <summary>
    /// A position belongs to the corner when it lies before this segment's start and past the
    /// previous one's end. A NaN position from IntersectCircles fails the comparison and drops out.
    /// </summary>
    private static bool IsAtCorner(QVector2 position, WallSegment? previous, WallSegment segment) =>
        Along(position, segment.startPosition, segment) <= quelnum.Zero
        && (previous == null || IsPast(position, segment.startPosition, previous));

    private static bool IsPast(QVector2 position, QVector2 corner, WallSegment segment) =>
        Along(position, corner, segment) >= quelnum.Zero;

    private static quelnum Along(QVector2 position, QVector2 corner, WallSegment segment) =>
        QVector2.Dot(position - corner, Utilities.Perpendicular(segment.flatNormal));
}
