/*
 * Finds how far a ray or a moving circle travels before it touches a circle, a segment, a polyline
 * or a wall piece, and whether a point lies inside a polygon. A moving circle is reduced to a ray
 * from its centre: the obstacle is shifted by the circle's start and grown by its radius, or
 * shrunk when the circle moves inside it. The segment and wall tests share helpers that take the
 * best distance and contact point so far by ref and replace them only with something nearer or
 * with an overlap. Directions must have length 1, since the formulas use them without normalizing.
 */
using Quelnum;

namespace Billiard.Physics;

/// <summary>
/// Casts of a ray or of a moving circle: the distance to the first contact along a unit direction. The ray functions
/// take obstacles relative to the ray's origin. Grouping and operand order decide the bits that the server compares.
/// </summary>
public static class Raycasts
{
    /// <summary>
    /// Solves for the near crossing of ray and circle. With the circle at (5, 3), radius 5 and
    /// direction (1, 0), along is 5, the squared half chord is 25 - (34 - 25) = 16, and the
    /// distance is 5 - 4 = 1.
    /// </summary>
    public static bool RayOnCircle(QVector2 circlePos, quelnum circleRadius, QVector2 rayDirectionNormalized, out quelnum distance)
    {
        distance = quelnum.Zero;
        var along = QVector2.Dot(circlePos, rayDirectionNormalized);
        // A centre behind the origin is a miss even when the origin lies inside the circle, so
        // overlapping circles that move apart do not collide.
        if (along < quelnum.Zero)
            return false;

        var squaredDistance = circlePos.squaredLength;
        var squaredRadius = circleRadius * circleRadius;
        // The origin is already inside and heading towards the centre: a hit at distance zero.
        // Without this exit the near root would be negative and the hit would be lost.
        if (squaredDistance < squaredRadius)
            return true;

        var squaredHalfChord = squaredRadius + -(squaredDistance - along * along);
        // A negative value means that the line passes outside the circle, and it must not reach
        // the square root.
        if (squaredHalfChord < quelnum.Zero)
            return false;

        distance = along - libm.sqrtf(squaredHalfChord);
        // From outside the circle the near root can fall below zero only by rounding, and that
        // counts as a miss.
        return distance >= quelnum.Zero;
    }

    /// <summary>
    /// Gives only yes or no, without a square root: the centre must not be behind the origin, and
    /// its distance to the ray's line must not exceed the radius, so a graze counts as a hit.
    /// </summary>
    public static bool RayOnCircle(QVector2 circlePos, quelnum circleRadius, QVector2 rayDirectionNormalized) =>
        !(QVector2.Dot(circlePos, rayDirectionNormalized) < quelnum.Zero)
        && quelnum.Abs(Utilities.DistanceToLineSigned(rayDirectionNormalized, circlePos)) <= circleRadius;

    /// <summary>The ray starts inside the circle and leaves it.</summary>
    public static bool RayOnCircleInverted(QVector2 circlePos, quelnum circleRadius, QVector2 rayDirectionNormalized, out quelnum distance)
    {
        // Takes the far root, where the ray leaves the circle. With the centre at (0, 3), radius 5
        // and direction (1, 0), along is 0, the squared half chord is 25 - 9 = 16, and the
        // distance is 4.
        distance = quelnum.Zero;
        var along = QVector2.Dot(circlePos, rayDirectionNormalized);
        var squaredHalfChord = circleRadius * circleRadius + -(circlePos.squaredLength - along * along);
        if (squaredHalfChord < quelnum.Zero)
            return false;

        distance = along + libm.sqrtf(squaredHalfChord);
        // An origin up to 0.01 past the rim still counts as a hit. The distance is not clamped, so
        // callers can receive a slightly negative one.
        return distance >= (quelnum)(-0.01f);
    }

    /// <summary>
    /// Two circles touch when their centres are as far apart as the sum of the radii, so the first
    /// shrinks to a point and the second grows by its radius.
    /// </summary>
    public static bool CircleOnCircle(
        QVector2 circle1Pos, quelnum circle1Radius, QVector2 circle2Pos, quelnum circle2Radius, QVector2 rayDirectionNormalized,
        out quelnum distance) =>
        RayOnCircle(circle2Pos - circle1Pos, circle1Radius + circle2Radius, rayDirectionNormalized, out distance);

    /// <summary>
    /// Adds the point of touch on the first circle's rim, facing the second. With radii 1, centres
    /// (0, 0) and (5, 0) and direction (1, 0), the distance is 3, the first centre stops at (3, 0)
    /// and the contact is (4, 0). The point is filled in on a miss too, so it means a contact only
    /// when the result is true.
    /// </summary>
    public static bool CircleOnCircle(
        QVector2 circle1Pos, quelnum circle1Radius, QVector2 circle2Pos, quelnum circle2Radius, QVector2 rayDirectionNormalized,
        out quelnum distance, out QVector2 contactPoint)
    {
        var hit = CircleOnCircle(circle1Pos, circle1Radius, circle2Pos, circle2Radius, rayDirectionNormalized, out distance);
        var position = circle1Pos + rayDirectionNormalized * distance;
        contactPoint = position + QVector2.Normalize(circle2Pos - position) * circle1Radius;
        return hit;
    }

    public static bool CircleOnCircle(
        QVector2 circle1Pos, quelnum circle1Radius, QVector2 circle2Pos, quelnum circle2Radius, QVector2 rayDirectionNormalized) =>
        RayOnCircle(circle2Pos - circle1Pos, circle1Radius + circle2Radius, rayDirectionNormalized);

    /// <summary>The first circle moves inside the second until it touches its rim.</summary>
    public static bool CircleOnInvertedCircle(
        QVector2 circle1Pos, quelnum circle1Radius, QVector2 circle2Pos, quelnum circle2Radius, QVector2 rayDirectionNormalized,
        out quelnum distance, out QVector2 contactPoint)
    {
        var center = circle2Pos - circle1Pos;
        // The inner circle's centre can go only this far from the outer centre. With radii 1 and 5
        // and a common centre, reach is 4: the distance is 4, and the contact lies on the outer
        // rim, 5 from the centre.
        var reach = circle2Radius - circle1Radius;
        if (RayOnCircleInverted(center, reach, rayDirectionNormalized, out distance))
        {
            var position = circle1Pos + rayDirectionNormalized * distance;
            contactPoint = circle2Pos + QVector2.Normalize(position - circle2Pos) * circle2Radius;
            return true;
        }

        // No exit was found ahead, so the start position is judged instead. The contact becomes
        // the rim point nearest to the first circle, at distance zero.
        contactPoint = circle2Pos + QVector2.Normalize(circle1Pos - circle2Pos) * circle2Radius;
        distance = quelnum.Zero;
        // Counts as touching when the first centre lies in the ring between reach and the outer
        // radius, both included. Squared lengths spare the square root.
        var touchesRim = center.squaredLength >= reach * reach && center.squaredLength <= circle2Radius * circle2Radius;
        return touchesRim;
    }

    /// <summary>A ray that meets the line beyond the segment is a miss, yet gives the point where it does.</summary>
    public static bool RayOnLineSegmentWithNormal(
        QVector2 point1, QVector2 point2, QVector2 segmentNormal, QVector2 rayDirectionNormalized,
        out quelnum distance, out QVector2 contactPoint)
    {
        distance = quelnum.Zero;
        contactPoint = default;
        var approach = QVector2.Dot(segmentNormal, rayDirectionNormalized);
        // The ray runs parallel to the line, and the division below would have a zero divisor.
        if (approach == quelnum.Zero)
            return false;

        // Numerator and divisor both contain the normal, so its sign and length cancel out. For a
        // line through (-1, 2) with normal (0, 1) and direction (0, 1) this is 2 / 1 = 2.
        var distanceToLine = QVector2.Dot(segmentNormal, point1) / approach;
        if (distanceToLine < quelnum.Zero)
            return false;

        // Set before the range test, so it is filled even when the segment is missed, while
        // distance then stays zero. It is relative to the ray's origin.
        contactPoint = rayDirectionNormalized * distanceToLine;
        var segment = point2 - point1;
        // Compares the unnormalized projection with the squared length, so no square root is
        // needed. For ends (-1, 2) and (1, 2) and contact (0, 2) it is 2, within 0 to 4. Both ends
        // count as part of the segment.
        var along = QVector2.Dot(contactPoint - point1, segment);
        if (along < quelnum.Zero || along > segment.squaredLength)
            return false;

        distance = distanceToLine;
        return true;
    }

    public static bool RayOnLineSegment(
        QVector2 point1, QVector2 point2, QVector2 rayDirectionNormalized, out quelnum distance, out QVector2 contactPoint) =>
        RayOnLineSegmentWithNormal(point1, point2, NormalOf(point1, point2), rayDirectionNormalized, out distance, out contactPoint);

    /// <summary>The segment counts as seen from the side of its normal; its ends are points.</summary>
    public static bool CircleOnLineSegmentWithNormal(
        QVector2 circlePos, quelnum circleRadius, QVector2 point1, QVector2 point2, QVector2 segmentNormal, QVector2 rayDirectionNormalized,
        out quelnum distance, out QVector2 contactPoint)
    {
        // Infinity lets the first contact found win the comparisons in the helpers. On a miss
        // distance stays infinite and contactPoint stays default.
        distance = quelnum.PositiveInfinity;
        contactPoint = default;
        var hit = CircleOnHalfOpenSegment(
            circlePos, circleRadius, point1, point2, segmentNormal, rayDirectionNormalized, ref distance, ref contactPoint);
        // The call stands before || hit so that it is made in every case; swapped, a hit on the
        // side would skip an end that may be nearer.
        return CircleOnPoint(circlePos, circleRadius, point2, rayDirectionNormalized, ref distance, ref contactPoint) || hit;
    }

    public static bool CircleOnLineSegment(
        QVector2 circlePos, quelnum circleRadius, QVector2 point1, QVector2 point2, QVector2 rayDirectionNormalized,
        out quelnum distance, out QVector2 contactPoint) =>
        CircleOnLineSegmentWithNormal(
            circlePos, circleRadius, point1, point2, NormalOf(point1, point2), rayDirectionNormalized, out distance, out contactPoint);

    /// <summary>
    /// Keeps the nearest contact along an open chain of points; the last point is not joined to the
    /// first. Each segment tests only its first end, so a shared corner is tested once and the
    /// final point after the loop. A single point is tested alone, and an empty list throws at
    /// points[^1].
    /// </summary>
    public static bool CircleOnLineSegments(
        QVector2 circlePos, quelnum circleRadius, IReadOnlyList<QVector2> points, QVector2 rayDirectionNormalized,
        out quelnum distance, out QVector2 contactPoint)
    {
        distance = quelnum.PositiveInfinity;
        contactPoint = default;
        var hit = false;
        for (var i = 0; i < points.Count - 1; i++)
        {
            var normal = NormalOf(points[i], points[i + 1]);
            // The |= operator does not short-circuit, so later segments are still searched for a
            // nearer contact after a hit.
            hit |= CircleOnHalfOpenSegment(
                circlePos, circleRadius, points[i], points[i + 1], normal, rayDirectionNormalized, ref distance, ref contactPoint);
        }
        return CircleOnPoint(circlePos, circleRadius, points[^1], rayDirectionNormalized, ref distance, ref contactPoint) || hit;
    }

    /// <summary>A straight or rounded piece of a cushion. Of a rounded one's circle only the part beyond the chord is there.</summary>
    public static bool CircleOnWallSegment(
        QVector2 circlePos, quelnum circleRadius, WallSegment segment, QVector2 rayDirectionNormalized,
        out quelnum distance, out QVector2 contactPoint)
    {
        if (segment.isFlat)
        {
            return CircleOnLineSegmentWithNormal(
                circlePos, circleRadius, segment.startPosition, segment.endPosition, segment.flatNormal, rayDirectionNormalized,
                out distance, out contactPoint);
        }

        // A positive roundness bulges towards the ball, which hits the circle from outside;
        // otherwise the ball moves inside the circle and meets its rim.
        var convex = segment.roundness > quelnum.Zero;
        var meetsCircle = convex
            ? CircleOnCircle(circlePos, circleRadius, segment.circleCenter, segment.circleRadius, rayDirectionNormalized, out distance, out contactPoint)
            : CircleOnInvertedCircle(circlePos, circleRadius, segment.circleCenter, segment.circleRadius, rayDirectionNormalized, out distance, out contactPoint);
        // The ends are not tried when the full circle is missed. Distance then holds what the
        // circle test left, not infinity.
        if (!meetsCircle)
            return false;

        // The contact must lie on the arc's side of the chord from end to start, and that side is
        // the opposite one for a concave piece.
        var meetsArc = Utilities.IsPointOnLeftSide(segment.endPosition, segment.startPosition, contactPoint) == convex;
        if (meetsArc && convex)
            return true;
        // The circle was met where the arc does not exist, so its distance is dropped; otherwise
        // it could beat a real contact with an end. A concave arc that was met keeps its distance,
        // and an end replaces it only if nearer.
        if (!meetsArc)
            distance = quelnum.PositiveInfinity;
        // Both results are stored first, so both ends are tried and the nearer one sets distance
        // and contactPoint.
        var meetsStart = CircleOnPoint(circlePos, circleRadius, segment.startPosition, rayDirectionNormalized, ref distance, ref contactPoint);
        var meetsEnd = CircleOnPoint(circlePos, circleRadius, segment.endPosition, rayDirectionNormalized, ref distance, ref contactPoint);
        return meetsArc || meetsStart || meetsEnd;
    }

    /// <summary>Where a ray from the origin crosses the line, as an unclamped fraction of the way between the points.</summary>
    public static bool GetRayOnLineRelativeIntersectionPoint(
        QVector2 point1, QVector2 point2, QVector2 rayDirectionNormalized, out quelnum normalizedIntersectionPoint)
    {
        var segment = point2 - point1;
        var direction = rayDirectionNormalized;
        // Zero when ray and line are parallel. For points (-1, 2) and (3, 2) and direction (0, 1)
        // it is 4, and the fraction is 1 / 4 = 0.25, which is the point (0, 2).
        var denominator = direction.y * segment.x - direction.x * segment.y;
        // The > binds tighter than ==, so the side of the line is compared with the sign of the
        // denominator.
        if (denominator != quelnum.Zero && Utilities.IsPointOnLeftSide(segment, point1) == denominator > quelnum.Zero)
        {
            normalizedIntersectionPoint = (direction.x * point1.y - direction.y * point1.x) / denominator;
            return true;
        }
        normalizedIntersectionPoint = quelnum.NaN;
        return false;
    }

    /// <summary>
    /// The point is inside when it lies on the same side of the three edges. Comparing with the
    /// first edge's answer, not with a fixed side, makes either winding work.
    /// </summary>
    public static bool IsPointInsideTriangle(QVector2 point, QVector2 p1, QVector2 p2, QVector2 p3)
    {
        var side = Utilities.IsPointOnLeftSide(point - p1, p2 - p1);
        return Utilities.IsPointOnLeftSide(point - p2, p3 - p2) == side
            && Utilities.IsPointOnLeftSide(point - p3, p1 - p3) == side;
    }

    /// <summary>
    /// The corners must follow the outline in order, in either direction; a crossed order would
    /// test diagonals instead of edges.
    /// </summary>
    public static bool IsPointInsideRect(QVector2 point, QVector2 p1, QVector2 p2, QVector2 p3, QVector2 p4)
    {
        var side = Utilities.IsPointOnLeftSide(point - p1, p2 - p1);
        return Utilities.IsPointOnLeftSide(point - p2, p3 - p2) == side
            && Utilities.IsPointOnLeftSide(point - p3, p4 - p3) == side
            && Utilities.IsPointOnLeftSide(point - p4, p1 - p4) == side;
    }

    /// <summary>
    /// Walks the edges backwards, from each corner to the one before it. The first test takes the
    /// closing edge from poly[0] to the last corner, and the loop takes the rest. An empty list
    /// throws.
    /// </summary>
    public static bool IsPointInsideConvexPolygon(QVector2 point, IReadOnlyList<QVector2> poly)
    {
        var side = Utilities.IsPointOnLeftSide(point - poly[0], poly[^1] - poly[0]);
        for (var i = 1; i < poly.Count; i++)
            if (Utilities.IsPointOnLeftSide(point - poly[i], poly[i - 1] - poly[i]) != side)
                return false;
        return true;
    }

    /// <summary>The segment's side and its first end; the second end is left to the caller.</summary>
    private static bool CircleOnHalfOpenSegment(
        QVector2 circlePos, quelnum circleRadius, QVector2 point1, QVector2 point2, QVector2 normal, QVector2 direction,
        ref quelnum distance, ref QVector2 contactPoint)
    {
        // Moving the segment out by the radius lets the centre be cast as a ray. With the centre
        // at (0, 0), radius 1, segment y = 5, normal (0, -1) and direction (0, 1), the shifted
        // line is y = 4, the distance 4, and the contact, shifted back, (0, 5).
        var offset = normal * circleRadius;
        var hit = RayOnLineSegmentWithNormal(
            point1 - circlePos + offset, point2 - circlePos + offset, normal, direction, out var sideDistance, out var sidePoint);
        if (hit && sideDistance < distance)
        {
            contactPoint = sidePoint + circlePos - offset;
            distance = sideDistance;
        }

        // The centre is within one radius of the segment on either side, so the circle already
        // overlaps it. This counts whatever the direction of travel and replaces a contact found
        // earlier.
        if (IsPointInsideRect(circlePos, point1 + offset, point2 + offset, point2 - offset, point1 - offset))
        {
            var segment = point2 - point1;
            var along = QMath.Saturate(QVector2.Dot(circlePos - point1, segment) / segment.squaredLength);
            contactPoint = QVector2.Lerp(point1, point2, along);
            distance = quelnum.Zero;
            hit = true;
        }

        return CircleOnPoint(circlePos, circleRadius, point1, direction, ref distance, ref contactPoint) || hit;
    }

    /// <summary>
    /// Casts the centre at a circle of the same radius around the point. It returns true for a hit
    /// even when an earlier contact is nearer; the strict comparison keeps the earlier one on a
    /// tie.
    /// </summary>
    private static bool CircleOnPoint(
        QVector2 circlePos, quelnum circleRadius, QVector2 point, QVector2 direction, ref quelnum distance, ref QVector2 contactPoint)
    {
        if (!RayOnCircle(point - circlePos, circleRadius, direction, out var pointDistance))
            return false;
        if (pointDistance < distance)
        {
            contactPoint = point;
            distance = pointDistance;
        }
        return true;
    }

    /// <summary>
    /// Turns the direction from point1 to point2 by 90 degrees, (4, 0) becoming (0, -1), so the
    /// order of the points chooses the side that faces the ball.
    /// </summary>
    private static QVector2 NormalOf(QVector2 point1, QVector2 point2)
    {
        var segment = point2 - point1;
        return QVector2.Normalize(new QVector2(segment.y, -segment.x));
    }
}
