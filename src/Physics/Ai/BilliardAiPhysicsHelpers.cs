/*
 * Holds the geometry that moves a cone's edges, without any state of its own. A Shrink function
 * works out a new direction, either a tangent past the obstacle or the line to a point where the
 * ball touches obstacle and target at once, and hands it to Clamp, which changes the caller's
 * cone. The caller has to look at collapsed afterwards. GetBallToTargetBallHitPositions goes the
 * other way: from the directions wanted for the target ball back to where the striking ball must
 * stand.
 */
using Billiard.Physics.Placement;
using Quelnum;

namespace Billiard.Physics.Ai;

/// <summary>
/// Each Shrink function moves one edge of a cone inwards past one obstacle. A debug list receives the points that the
/// new edge passes.
/// </summary>
public static class BilliardAiPhysicsHelpers
{
    // keeps a ball that is sent along an edge clear of the obstacle
    public static readonly quelnum CollisionSafeDistance = (quelnum)0.0001f;

    public static void ShrinkBallToPocketConeDirectionByBall(
        QVector2 hitBallPosition, quelnum hitBallRadius, Ball obstacleBall,
        ref DirectionsCone cone, ConeSide side, List<QVector2>? testPositions)
    {
        // Adding both radii turns the moving ball into a point, so a plain tangent is enough. All
        // directions between the old edge and that tangent are dropped, even those that would pass
        // the obstacle on its far side.
        var direction = GetTangent(
            hitBallPosition, obstacleBall.position, hitBallRadius + CollisionSafeDistance + obstacleBall.radius, side, out var length);
        Clamp(ref cone, side, direction, hitBallPosition + direction * length, testPositions);
    }

    /// <summary>
    /// A cushion narrows a cone by its corners. Segments that form the pocket's entry don't count; beside them the ball
    /// passes the end of the jaw.
    /// </summary>
    public static void ShrinkBallToPocketConeDirectionByWall(
        QVector2 hitBallPosition, quelnum hitBallRadius, Wall wall, int[]? entrySegments,
        ref DirectionsCone cone, ConeSide side, List<QVector2>? testPositions)
    {
        // The new edge is collected over all corners and clamped once at the end. Later corners
        // are measured against the edge as earlier ones have moved it.
        var edge = cone.GetEdge(side);
        var length = quelnum.Zero;
        var first = true;
        for (var i = 0; i < wall.segments.Length; i++)
        {
            if (IsEntry(i))
                continue;

            var segment = wall.segments[i];
            // Neighbouring segments share a corner, so a start is tested just for the first
            // segment that counts. With three segments and entry 2, segment 0 tests its start and
            // end; segment 1 skips its start and tries the jaw at the start of segment 2, falling
            // back to its own end; segment 2 is skipped.
            if (!(IsEntry(i - 1) && TryJaw(wall.segments[i - 1].endPosition, wall.segments[i - 1].flatNormal)) && first)
                TryCorner(segment.startPosition);
            if (!(IsEntry(i + 1) && TryJaw(wall.segments[i + 1].startPosition, wall.segments[i + 1].flatNormal)))
                TryCorner(segment.endPosition);
            first = false;
        }
        Clamp(ref cone, side, edge, edge * length + hitBallPosition, testPositions);

        // Also answers for -1 and for the index after the last segment. Neither is a listed entry,
        // so the neighbour access above stays within the array.
        bool IsEntry(int index) => entrySegments != null && Array.IndexOf(entrySegments, index) >= 0;

        bool TryJaw(QVector2 jaw, QVector2 normal)
        {
            // One radius off the jaw's end is where the ball's centre passes when it slides along
            // the jaw. This holds just for a ball in front of the jaw's face; otherwise the end is
            // treated as an ordinary corner.
            var toJaw = jaw + normal * hitBallRadius - hitBallPosition;
            if (!(QVector2.Dot(toJaw, normal) < quelnum.Zero))
                return false;
            var distance = toJaw.length;
            Take(Divide(toJaw, distance), distance);
            return true;
        }

        void TryCorner(QVector2 corner)
        {
            if (IsWithinReach(edge, corner - hitBallPosition, hitBallRadius, side))
                Take(GetTangent(hitBallPosition, corner, hitBallRadius + CollisionSafeDistance, side, out var distance), distance);
        }

        void Take(QVector2 direction, quelnum distance)
        {
            // Takes a direction just when it lies further inside: to the left of a right edge, or
            // not to the left of a left edge.
            if (Utilities.IsPointOnLeftSide(edge, direction) == (side == ConeSide.Right))
                (edge, length) = (direction, distance);
        }
    }

    /// <summary>An obstacle beside the target counts only up to where the ball touches both.</summary>
    public static void ShrinkBallToBallConeDirectionByBall(
        QVector2 hitBallPosition, quelnum hitBallRadius, Ball? targetBall, quelnum distanceToTarget, Ball obstacleBall,
        ref DirectionsCone cone, ConeSide side, List<QVector2>? testPositions, quelnum obstacleBallsRadiusModifier)
    {
        // Lengths are compared as squares, and a root is taken just for the contact that is used.
        var squaredDistance = distanceToTarget * distanceToTarget;
        var contact = Utilities.zeroVector;
        var obstacleRadius = obstacleBall.radius * obstacleBallsRadiusModifier;
        if (targetBall != null && BallPlacingHelpers.GetCirclePositionsNextToTwoCircles(
            hitBallRadius, obstacleBall.position, obstacleRadius + CollisionSafeDistance, targetBall.position, targetBall.radius,
            out var position1, out var position2))
        {
            var (contact1, contact2) = (position1 - hitBallPosition, position2 - hitBallPosition);
            // The ball can touch both on either side of the line between them; the nearer place is
            // the one it reaches first.
            contact = contact1.squaredLength < contact2.squaredLength ? contact1 : contact2;
            squaredDistance = contact.squaredLength;
        }

        var tangent = GetTangent(
            hitBallPosition, obstacleBall.position, hitBallRadius + CollisionSafeDistance + obstacleRadius, side, out var tangentLength);
        // If the contact comes before the tangent point, the ball meets the target before it has
        // to clear the obstacle. With a contact 3 away and a tangent of length 4, 9 is less than
        // 16, so the edge goes through the contact and cuts less from the cone.
        if (squaredDistance < tangentLength * tangentLength)
            Clamp(ref cone, side, Divide(contact, libm.sqrtf(squaredDistance)), contact + hitBallPosition, testPositions);
        else
            Clamp(ref cone, side, tangent, hitBallPosition + tangent * tangentLength, testPositions);
    }

    public static void ShrinkBallToBallConeDirectionByWall(
        QVector2 hitBallPosition, quelnum hitBallRadius, Ball? targetBall, quelnum distanceToTarget, Wall wall,
        ref DirectionsCone cone, ConeSide side, List<QVector2>? testPositions, quelnum obstacleBallsRadiusModifier)
    {
        var squaredDistance = distanceToTarget * distanceToTarget;
        // Starts equal to the target's distance, so that the comparison at the end can tell
        // whether anything was found.
        var squaredTangentLength = squaredDistance;
        var edge = cone.GetEdge(side);
        // One round more than there are segments: the first start, then every end. This relies on
        // each segment beginning where the one before it ends.
        for (var i = 0; i <= wall.segments.Length; i++)
        {
            var corner = i == 0 ? wall.segments[0].startPosition : wall.segments[i - 1].endPosition;
            if (!IsWithinReach(edge, corner - hitBallPosition, hitBallRadius, side))
                continue;
            // A corner within reach pushes the edge further in, so the last one taken is the
            // innermost.
            edge = GetTangent(hitBallPosition, corner, hitBallRadius + CollisionSafeDistance, side, out var tangentLength);
            squaredTangentLength = tangentLength * tangentLength;
        }

        var contact = Utilities.zeroVector;
        if (targetBall != null)
        {
            var positions = BallPlacingHelpers.GetCirclePositionsNextToCircleAndWall(
                hitBallRadius, targetBall.position, targetBall.radius * obstacleBallsRadiusModifier, wall);
            if (positions.hasPosition1)
                TakeNearer(positions.position1 - hitBallPosition);
            if (positions.hasPosition2)
                TakeNearer(positions.position2 - hitBallPosition);
        }

        // The shorter way decides: a contact with target and cushion, or the tangent past a
        // corner. Equal values, as when no corner is in reach and no contact is nearer, leave the
        // cone alone.
        if (squaredDistance < squaredTangentLength)
            Clamp(ref cone, side, Divide(contact, libm.sqrtf(squaredDistance)), contact + hitBallPosition, testPositions);
        else if (squaredDistance > squaredTangentLength)
            Clamp(ref cone, side, edge, edge * libm.sqrtf(squaredTangentLength) + hitBallPosition, testPositions);

        void TakeNearer(QVector2 candidate)
        {
            if (candidate.squaredLength < squaredDistance)
                (contact, squaredDistance) = (candidate, candidate.squaredLength);
        }
    }

    /// <summary>
    /// Where the striking ball's centre must be at contact, as offsets from where it is now, to send the target ball
    /// into a cone; false when it can't get there.
    /// </summary>
    public static bool GetBallToTargetBallHitPositions(
        QVector2 hitBallPosition, quelnum hitBallRadius, QVector2 targetBallPosition, quelnum targetBallRadius,
        DirectionsCone targetBallDirectionsCone, BilliardAiPhysicsDebug? debug, out QVector2 leftHitPosition, out QVector2 rightHitPosition)
    {
        // At contact the striking ball's centre lies on a circle of this radius around the target.
        var reach = hitBallRadius + targetBallRadius;
        var toTarget = targetBallPosition - hitBallPosition;
        Utilities.GetPointToCircleTangents(hitBallPosition, targetBallPosition, reach, out var left, out var right, out var length);

        // directions from the target's centre to the striking ball's
        var reachable = new DirectionsCone(Divide(right * length - toTarget, reach), Divide(left * length - toTarget, reach));
        // The target leaves straight away from the striking ball, so the wanted directions are
        // turned by half a turn, which keeps left and right in order.
        var required = new DirectionsCone(-targetBallDirectionsCone.left, -targetBallDirectionsCone.right);
        var cone = required;
        cone.ClampLeftDirection(reachable.left);
        cone.ClampRightDirection(reachable.right);
        if (debug != null)
        {
            debug.fullCone = required;
            debug.shrunkenCone = cone;
        }

        // Back to the striking ball's view, so the sides change places once more. For a wanted
        // direction of (1, 0) in the example above, (-1, 0) * 3 + (5, 0) puts the centre at (2,
        // 0).
        leftHitPosition = cone.right * reach + toTarget;
        rightHitPosition = cone.left * reach + toTarget;
        if (Utilities.IsPointOnLeftSide(leftHitPosition, rightHitPosition))
            (leftHitPosition, rightHitPosition) = (rightHitPosition, leftHitPosition);
        return !cone.collapsed;
    }

    private static QVector2 Divide(QVector2 vector, quelnum divisor) => new(vector.x / divisor, vector.y / divisor);

    private static void Clamp(ref DirectionsCone cone, ConeSide side, QVector2 direction, QVector2 testPosition, List<QVector2>? testPositions)
    {
        // The cone refuses a direction outside its edge, and then no point is recorded. A clamp
        // that collapses the cone does count as a move.
        if (side == ConeSide.Left ? cone.ClampLeftDirection(direction) : cone.ClampRightDirection(direction))
            testPositions?.Add(testPosition);
    }

    // the tangent on the cone's side of the circle
    private static QVector2 GetTangent(QVector2 position, QVector2 center, quelnum radius, ConeSide side, out quelnum length)
    {
        Utilities.GetPointToCircleTangents(position, center, radius, out var left, out var right, out length);
        // What remains of the cone lies to the right of an obstacle at its left edge, hence the
        // opposite tangent.
        return side == ConeSide.Left ? right : left;
    }

    // a corner that the ball would touch on its way along the edge, or that lies inside the cone
    private static bool IsWithinReach(QVector2 edge, QVector2 toCorner, quelnum hitBallRadius, ConeSide side)
    {
        var distance = Utilities.DistanceToLineSigned(edge, toCorner);
        // The distance is positive to the left. For a left edge and a limit of 30, a corner 20 to
        // the left counts, one 50 to the left doesn't, and one 50 to the right gives -50 and
        // counts.
        return (side == ConeSide.Left ? distance : -distance) < hitBallRadius + CollisionSafeDistance;
    }
}
