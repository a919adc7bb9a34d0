/*
 * Tests circles against the contents of one grid cell and proposes free positions, without moving
 * a ball. FindSuitableBallPlace gathers one shifted candidate per overlapped thing, tests each
 * again and takes the nearest free one. FindInitialBallPlace instead searches rings that widen up
 * to the table's diagonal. Both rely on the world's grid being up to date, and the first reuses a
 * shared list, so calls on one finder must not overlap.
 */
using Quelnum;

namespace Billiard.Physics.Placement;

/// <summary>Finds where a ball may stand without overlapping another ball, a cushion or a pocket.</summary>
public sealed class BallPlaceFinder(World world)
{
    // extra room that a ball gets when it comes back to the table, as a share of its radius
    public static readonly quelnum InitialPlaceFreeSpaceOffsetRadiusPercent = (quelnum)0.5f;

    // extra room that it gets in every test, and a little more when it is moved off something
    public static readonly quelnum FreeSpaceOffset = (quelnum)0.0001f;
    /// <summary>
    /// Without this surplus a shifted place would lie exactly at the limit of the second test,
    /// where rounding could make it count as an overlap.
    /// </summary>
    public static readonly quelnum NearPlaceOffset = (quelnum)0.0001f;

    /// <summary>
    /// Refilled by each FindShiftedPlaces call, so its contents matter only within one search.
    /// </summary>
    private readonly List<QVector2> _shiftedPlacesToCheck = new(8);

    public bool FindSuitableBallPlace(QVector2 targetPosition, quelnum radius, out QVector2 result) =>
        FindSuitableBallPlace(null, targetPosition, radius, out result);

    /// <summary>
    /// The target itself, or the nearest place just off one of the things that it overlaps. A given ball is no obstacle
    /// to itself.
    /// </summary>
    public bool FindSuitableBallPlace(Ball? ball, QVector2 targetPosition, quelnum radius, out QVector2 result)
    {
        var freeRadius = radius + FreeSpaceOffset;
        FindShiftedPlaces(ball, targetPosition, radius, freeRadius);

        // Set in advance, so a failed search also hands back the target.
        result = targetPosition;
        // No candidate means that nothing overlapped the target, so it is free itself.
        if (_shiftedPlacesToCheck.Count == 0)
            return true;

        var found = false;
        var best = quelnum.MaxValue;
        // Moving off one obstacle may push the ball onto another, so each candidate is tested
        // against the whole cell. On equal distances the earlier one stays: balls come before
        // walls, and walls before pockets.
        foreach (var place in _shiftedPlacesToCheck)
        {
            if (CheckIntersection(ball, place, freeRadius))
                continue;
            var squaredDistance = (place - targetPosition).squaredLength;
            if (!(squaredDistance < best))
                continue;
            (result, best, found) = (place, squaredDistance, true);
        }
        return found;
    }

    /// <summary>
    /// The target or the first free place on rings around it. When the whole table is taken the target is reported.
    /// </summary>
    public QVector2 FindInitialBallPlace(QVector2 targetPosition, quelnum radius)
    {
        // With the share of 0.5, a radius of 0.03 is tested as 0.045, and the rings lie 0.09
        // apart.
        var freeRadius = radius + InitialPlaceFreeSpaceOffsetRadiusPercent * radius;
        if (!CheckIntersection(null, targetPosition, freeRadius))
            return targetPosition;

        var diameter = freeRadius * (quelnum)2f;
        var fullTurn = libm.pi * (quelnum)2f;
        var reach = GetTableDiagonal();
        for (var ring = diameter; ring <= reach; ring += diameter)
        {
            // Keeps neighbouring places about one diameter of arc apart. The first ring has a step
            // of 1 radian and 7 places, from 0 to 6; the second has a step of 0.5 and 13 places.
            var step = diameter / ring;
            for (var angle = quelnum.Zero; angle < fullTurn; angle += step)
            {
                var (sin, cos) = QMath.SinCos(angle);
                var place = targetPosition + new QVector2(cos * ring, sin * ring);
                // Large rings reach past the cushions, where a place may overlap nothing and still
                // be off the table.
                if (!CheckIntersection(null, place, freeRadius) && IsInFrontOfCushions(place))
                    return place;
            }
        }
        return targetPosition;
    }

    /// <summary>
    /// Searches only the cell that holds the centre, so the answer depends on what the grid lists
    /// there. Passing null excludes no ball.
    /// </summary>
    public bool CheckIntersection(Ball? ball, QVector2 circlePosition, quelnum circleRadius)
    {
        var cell = world.spatialGrid.GetCell(world.spatialGrid.GetCellCoordinatesByPosition(circlePosition));
        foreach (var other in cell.balls)
            if (other != ball && CheckIntersectionCircleWitCircle(circlePosition, circleRadius, other.position, other.radius))
                return true;
        if (cell.walls != null)
            foreach (var wall in cell.walls)
                if (CheckIntersectionCircleWithWall(circlePosition, circleRadius, wall))
                    return true;
        if (cell.pockets != null)
            foreach (var pocket in cell.pockets)
                if (CheckIntersectionCircleWitCircle(circlePosition, circleRadius, pocket.position, GetPocketRadius(pocket, circleRadius)))
                    return true;
        return false;
    }

    /// <summary>Touching circles don't overlap.</summary>
    public static bool CheckIntersectionCircleWitCircle(QVector2 position1, quelnum radius1, QVector2 position2, quelnum radius2)
    {
        // Comparing squares avoids a square root. The sum must not be negative, or its square
        // would report a false overlap.
        var reach = radius2 + radius1;
        return (position2 - position1).squaredLength < reach * reach;
    }

    /// <summary>
    /// Tests the area within one radius of each segment: circles around both ends and a rectangle
    /// reaching the radius to either side. With radius 0.03 and a segment from (0, 0) to (1, 0),
    /// the rectangle catches (0.5, 0.02), and the end circle catches (1.02, 0.01), about 0.022
    /// away.
    /// </summary>
    public static bool CheckIntersectionCircleWithWall(QVector2 circlePosition, quelnum circleRadius, Wall wall)
    {
        foreach (var segment in wall.segments)
        {
            if (CheckIntersectionCircleWitCircle(circlePosition, circleRadius, segment.startPosition, quelnum.Zero)
                || CheckIntersectionCircleWitCircle(circlePosition, circleRadius, segment.endPosition, quelnum.Zero))
                return true;

            var offset = segment.flatNormal * circleRadius;
            if (Raycasts.IsPointInsideRect(
                circlePosition,
                segment.startPosition + offset, segment.endPosition + offset, segment.endPosition - offset, segment.startPosition - offset))
                return true;
        }
        return false;
    }

    /// <summary>
    /// Places the centre on the line between both centres, exactly the sum of the radii from the
    /// circle. With the position at (0, 0), the circle at (0.04, 0) and both radii 0.03, the result
    /// is (-0.02, 0).
    /// </summary>
    public static QVector2 GetNearestPositionToCircle(
        QVector2 position, quelnum positionRadius, QVector2 circlePosition, quelnum circleRadius)
    {
        var toCircle = circlePosition - position;
        // Centres that practically coincide give no direction to normalise, so a fixed one is
        // used.
        var direction = toCircle.squaredLength < quelnum.Epsilon ? Utilities.rightVector : QVector2.Normalize(toCircle);
        return circlePosition - direction * (positionRadius + circleRadius);
    }

    /// <summary>
    /// Collects a candidate for each segment that the position projects onto, and for corners where
    /// no adjoining segment does. If two segments are both missed, the candidates are the first
    /// start, the shared corner and the last end. A wall without segments yields the default
    /// vector.
    /// </summary>
    public static QVector2 GetNearestPositionToWall(QVector2 position, quelnum positionRadius, Wall wall)
    {
        var best = quelnum.MaxValue;
        var result = default(QVector2);
        // Starts as true so that the wall's very first point can count as a corner.
        var previousOff = true;
        for (var i = 0; i < wall.segments.Length; i++)
        {
            var segment = wall.segments[i];
            if (GetPointOnWallSegment(position, segment, out var point))
            {
                // The offset follows flatNormal, so a position behind the segment is also brought
                // to the side that the normal faces.
                TakeNearer(point + segment.flatNormal * positionRadius);
                previousOff = false;
                continue;
            }

            if (previousOff)
                TakeNearer(GetNearestPositionToCircle(position, positionRadius, segment.startPosition, quelnum.Zero));
            if (i == wall.segments.Length - 1)
                TakeNearer(GetNearestPositionToCircle(position, positionRadius, segment.endPosition, quelnum.Zero));
            previousOff = true;
        }
        return result;

        void TakeNearer(QVector2 candidate)
        {
            // Measures how far the ball would have to move, not its distance from the wall.
            var squaredDistance = (candidate - position).squaredLength;
            if (squaredDistance < best)
                (best, result) = (squaredDistance, candidate);
        }
    }

    /// <summary>The projection of a position on the segment's line; false when it lies beyond the segment.</summary>
    public static bool GetPointOnWallSegment(QVector2 position, WallSegment segment, out QVector2 point)
    {
        // The test below needs this direction to run from the segment's start to its end.
        var direction = Utilities.Perpendicular(segment.flatNormal);
        var along = QVector2.Dot(position - segment.startPosition, direction);
        point = segment.startPosition + direction * along;
        // The start counts as on the segment and the end doesn't: for a length of 2, along = 0
        // passes and along = 2 fails, since 4 < 4 is false. The point is set either way.
        return along >= quelnum.Zero && along * along < (segment.endPosition - segment.startPosition).squaredLength;
    }

    private void FindShiftedPlaces(Ball? ball, QVector2 targetPosition, quelnum radius, quelnum freeRadius)
    {
        _shiftedPlacesToCheck.Clear();
        // A radius of 0.03 is tested as 0.0301 but shifted as 0.0302.
        var shiftedRadius = freeRadius + NearPlaceOffset;
        var cell = world.spatialGrid.GetCell(world.spatialGrid.GetCellCoordinatesByPosition(targetPosition));
        foreach (var other in cell.balls)
            if (other != ball && CheckIntersectionCircleWitCircle(targetPosition, freeRadius, other.position, other.radius))
                _shiftedPlacesToCheck.Add(GetNearestPositionToCircle(targetPosition, shiftedRadius, other.position, other.radius));

        if (cell.walls != null)
            foreach (var wall in cell.walls)
                if (CheckIntersectionCircleWithWall(targetPosition, freeRadius, wall))
                    _shiftedPlacesToCheck.Add(GetNearestPositionToWall(targetPosition, shiftedRadius, wall));

        if (cell.pockets == null)
            return;
        foreach (var pocket in cell.pockets)
        {
            // Uses the plain radius, so the ball's size cancels out: a pocket of 0.06 overlaps
            // below 0.0651 between centres, and the candidate lies at 0.0652.
            var pocketRadius = GetPocketRadius(pocket, radius);
            if (CheckIntersectionCircleWitCircle(targetPosition, freeRadius, pocket.position, pocketRadius))
                _shiftedPlacesToCheck.Add(GetNearestPositionToCircle(targetPosition, shiftedRadius, pocket.position, pocketRadius));
        }
    }

    // a ball overlaps a pocket only when it would drop into it
    private static quelnum GetPocketRadius(Pocket pocket, quelnum ballRadius) =>
        pocket.radius - (ballRadius - BilliardPhysics.BallToPocketCollisionDetectRadius);

    /// <summary>
    /// Limits the ring search by the box around all the cushions; it needs at least one wall to
    /// start from.
    /// </summary>
    private quelnum GetTableDiagonal()
    {
        var box = world.walls[0].aabb;
        foreach (var wall in world.walls)
            box = Utilities.ExpandAABB(box, wall.aabb);
        return (box.max - box.min).length;
    }

    /// <summary>On the table the cushions fill more than half of the view all around; beyond them their angles cancel out.</summary>
    private bool IsInFrontOfCushions(QVector2 position)
    {
        var turn = quelnum.Zero;
        foreach (var wall in world.walls)
            foreach (var segment in wall.segments)
                turn += Utilities.SignedAngle(segment.startPosition - position, segment.endPosition - position);
        // The sign of the sum depends on which way round the cushions run, so only its size is
        // compared.
        return quelnum.Abs(turn) > Utilities.halfCircleDergess;
    }
}
