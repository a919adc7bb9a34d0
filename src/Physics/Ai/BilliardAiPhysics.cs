/*
 * Finds a cone in two stages: tangents to the target ball or the pocket's mouth give the full
 * cone, then its left and right edges are cast across the table and BilliardAiPhysicsHelpers moves
 * them past the obstacles they meet. ResetTableConfig prepares the cushions and pockets; SetBalls
 * and SetObstacleBallsRadiusModifier supply the rest and have to be called before the first query.
 * A query first fills the ignore buffers through IgnoreOnly, and the casts then overwrite the
 * intersection buffers.
 */
using Quelnum;

namespace Billiard.Physics.Ai;

/// <summary>
/// The bot's questions about the table: in which directions a ball reaches a pocket or another ball without touching
/// anything on the way. Nothing is simulated; every answer comes from casts and tangents. The buffers are shared by all
/// queries, so one must end before the next begins.
/// </summary>
public sealed partial class BilliardAiPhysics
{
    /// <summary>
    /// What the queries need to know about one pocket, worked out once in ResetTableConfig. The
    /// segment arrays hold indices into the segments of the wall that is their key.
    /// </summary>
    public sealed class PocketInfo(Pocket pocket, PocketInfo.BasePocketOverride? pocketOverride, Dictionary<Wall, int[]> entryWallSegments)
    {
        public readonly Pocket pocket = pocket;

        // absent unless the pocket lies between exactly two cushions
        public readonly BasePocketOverride? pocketOverride = pocketOverride;

        public readonly Dictionary<Wall, int[]> entryWallSegments = entryWallSegments;

        /// <summary>
        /// A further kind of mouth needs its own case in GetFullBallToPocketDirectionsCone, which
        /// throws on kinds it doesn't know; FindClosePocketId answers null for them.
        /// </summary>
        public abstract class BasePocketOverride;

        /// <summary>The pocket's mouth is the line between two points.</summary>
        public sealed class LinePocketOverride(QVector2 point1, QVector2 point2) : BasePocketOverride
        {
            public readonly QVector2 point1 = point1;
            public readonly QVector2 point2 = point2;
        }
    }

    /// <summary>
    /// Keyed by the pocket's id, not by its place in the world's list.
    /// </summary>
    private readonly Dictionary<int, PocketInfo> _pocketInfos = [];
    /// <summary>
    /// Results of the latest cast. The shrinking loops run over these two lists, so no cast into
    /// the same list may start inside such a loop.
    /// </summary>
    private readonly List<Wall> _wallIntersectionsBuffer = new(2);
    private readonly List<Ball> _ballIntersectionsBuffer = new(4);
    /// <summary>
    /// Compared with externalId. The moving ball belongs in here, or it would stand in its own way.
    /// </summary>
    private readonly List<int> _ignoreBallIdsBuffer = new(2);
    private readonly List<int> _ignoreWallIdsBuffer = new(1);
    private List<Wall> _phyWalls = [];
    /// <summary>
    /// The caller's own list, not a copy: balls that are added to it or removed from it later show
    /// up in the next query.
    /// </summary>
    private List<Ball> _ballsOnTable = [];
    /// <summary>
    /// Holds the type's default until it is set, so set it before asking about obstacles.
    /// </summary>
    private quelnum _obstacleBallsRadiusModifier;

    public BilliardAiPhysics(BilliardTableConfig tableConfig, World world) => ResetTableConfig(tableConfig, world);

    /// <summary>
    /// Can be called again for another table; the balls and the radius modifier stay as they were.
    /// </summary>
    public void ResetTableConfig(BilliardTableConfig tableConfig, World world)
    {
        _phyWalls = world.walls;
        // Without this a second call would fail, since Add throws on an id that is already there.
        _pocketInfos.Clear();
        for (var i = 0; i < world.pockets.Count; i++)
        {
            // World and configuration are matched by index, so both must list the pockets in the
            // same order, and the configuration must not be shorter.
            var pocket = world.pockets[i];
            var entryWalls = new Dictionary<Wall, int[]>();
            var gatePoints = new List<QVector2>(2);
            foreach (var (wallIndex, segments) in tableConfig.pockets[i].entryWallSegments)
            {
                // wallIndex is a position in the world's wall list, not a wall id. The Wall taken
                // from that list becomes the key, and the casts later hand back walls from the
                // same list for the lookup.
                entryWalls.Add(_phyWalls[wallIndex], segments);
                gatePoints.Add(GetGatePoint(_phyWalls[wallIndex], pocket.position));
            }
            // With one or three entry cushions there is no mouth line, and the queries aim at the
            // pocket's circle instead.
            var gate = gatePoints.Count == 2 ? new PocketInfo.LinePocketOverride(gatePoints[0], gatePoints[1]) : null;
            _pocketInfos.Add(pocket.id, new PocketInfo(pocket, gate, entryWalls));
        }
    }

    public void SetBalls(List<Ball> ballsOnTable) => _ballsOnTable = ballsOnTable;

    /// <summary>
    /// Scales the obstacle balls' radius in the casts, and the moving ball's in the direct queries.
    /// With 0.9 and two balls of radius 10, a direct query's cast sees an obstacle from 18 between
    /// the centres instead of 20.
    /// </summary>
    public void SetObstacleBallsRadiusModifier(quelnum modifier) => _obstacleBallsRadiusModifier = modifier;

    /// <summary>The pocket in whose mouth a ball lies, if any.</summary>
    public int? FindClosePocketId(QVector2 ballPosition)
    {
        PocketInfo? closest = null;
        var best = quelnum.MaxValue;
        foreach (var info in _pocketInfos.Values)
        {
            // Squared distances order the pockets just as well and save the root.
            var squaredDistance = (info.pocket.position - ballPosition).squaredLength;
            if (closest == null || squaredDistance < best)
                (closest, best) = (info, squaredDistance);
        }

        // Just the nearest pocket is examined. If it has no mouth line the answer is null, even
        // when the ball lies right beside it.
        if (closest?.pocketOverride is not PocketInfo.LinePocketOverride gate)
            return null;
        // Which side is left depends on the order of the two gate points, so the ball's side is
        // compared with the pocket's instead of with a fixed value.
        var ballSide = Utilities.IsPointOnLeftSide(gate.point1, gate.point2, ballPosition);
        var pocketSide = Utilities.IsPointOnLeftSide(gate.point1, gate.point2, closest.pocket.position);
        return ballSide == pocketSide ? closest.pocket.id : null;
    }

    public DirectionsCone GetBallToPocketDirectionsCone(Ball hitBall, Pocket pocket, BilliardAiPhysicsDebug? debug)
    {
        IgnoreOnly(hitBall.externalId);
        var info = _pocketInfos[pocket.id];
        var fullCone = GetFullBallToPocketDirectionsCone(hitBall.position, hitBall.radius, info);
        // A collapsed cone can't be widened by obstacles, so the casts are spared. The debug cones
        // are not written in this case.
        if (fullCone.collapsed)
            return fullCone;

        // Must follow IgnoreOnly, which empties the wall buffer. The entry cushions are left out
        // as a whole here, in contrast to the cushion shot, where their segments are sorted into
        // entry and obstacle.
        foreach (var wall in info.entryWallSegments.Keys)
            _ignoreWallIdsBuffer.Add(wall.id);
        // The full cone was built with the true radius; obstacles are tested with the scaled one.
        return GetShrunkenBallToPocketDirectionsCone(
            hitBall.position, hitBall.radius * _obstacleBallsRadiusModifier, info, fullCone, _ignoreBallIdsBuffer, _ignoreWallIdsBuffer, debug);
    }

    public static DirectionsCone GetFullBallToPocketDirectionsCone(
        QVector2 hitBallPosition, quelnum hitBallRadius, PocketInfo targetPocketInfo)
    {
        QVector2 left, right;
        switch (targetPocketInfo.pocketOverride)
        {
            case PocketInfo.LinePocketOverride gate:
                Utilities.GetCircleToLinePointsDirectionsWithOffset(
                    hitBallPosition, hitBallRadius, gate.point1, gate.point2, out left, out right);
                break;
            case null:
                var pocket = targetPocketInfo.pocket;
                // The ball's centre has to come within this radius of the pocket's centre. With a
                // pocket of 60 and a ball of 30 that is 30 plus the detection radius.
                var pocketRadius = pocket.radius - hitBallRadius + BilliardPhysics.BallToPocketCollisionDetectRadius;
                Utilities.GetCircleToCircleCrossTangents(
                    hitBallPosition, hitBallRadius, pocket.position, pocketRadius, out left, out right, out _);
                break;
            default:
                throw new ArgumentOutOfRangeException(nameof(targetPocketInfo));
        }
        // The constructor collapses the cone when left does not lie counter-clockwise from right.
        return new DirectionsCone(left, right);
    }

    /// <summary>Narrows a cone by what stands between ball and pocket, cushions first.</summary>
    public DirectionsCone GetShrunkenBallToPocketDirectionsCone(
        QVector2 hitBallPosition, quelnum hitBallRadius, PocketInfo targetPocketInfo, DirectionsCone fullDirectionsCone,
        List<int> ignoreBallIds, List<int> ignoreWallIds, BilliardAiPhysicsDebug? debug)
    {
        // One cone is carried through both rounds, so the right side starts from what the left
        // side has left over.
        var cone = fullDirectionsCone;
        foreach (var side in _sides)
        {
            var testPositions = GetTestPositions(debug, side);
            GetBallCastWithWallIntersections(
                hitBallPosition, hitBallRadius, cone.GetEdge(side), quelnum.MaxValue, ignoreWallIds, _wallIntersectionsBuffer);
            // The list is not sorted by distance. It needn't be, because a clamp moves an edge
            // inwards or not at all.
            foreach (var wall in _wallIntersectionsBuffer)
            {
                BilliardAiPhysicsHelpers.ShrinkBallToPocketConeDirectionByWall(
                    hitBallPosition, hitBallRadius, wall, targetPocketInfo.entryWallSegments.GetValueOrDefault(wall), ref cone, side, testPositions);
                if (cone.collapsed)
                    return cone;
            }

            // This cast runs along the edge as the cushions have left it, so it also finds balls
            // that stood beside the first edge but are in the way of the new one.
            GetBallCastWithBallIntersections(
                hitBallPosition, hitBallRadius, cone.GetEdge(side), quelnum.MaxValue, ignoreBallIds, _ballIntersectionsBuffer);
            foreach (var ball in _ballIntersectionsBuffer)
            {
                BilliardAiPhysicsHelpers.ShrinkBallToPocketConeDirectionByBall(
                    hitBallPosition, hitBallRadius, ball, ref cone, side, testPositions);
                if (cone.collapsed)
                    return cone;
            }
        }
        Report(debug, fullDirectionsCone, cone);
        return cone;
    }

    public DirectionsCone GetBallToBallDirectionsCone(Ball hitBall, Ball targetBall, BilliardAiPhysicsDebug? debug) =>
        GetBallToBallDirectionsCone(hitBall.externalId, hitBall.position, hitBall.radius, targetBall, debug);

    /// <summary>
    /// The position is passed apart from the id, so the question can be asked for a place where the
    /// ball doesn't lie yet; the id still keeps it from blocking itself.
    /// </summary>
    public DirectionsCone GetBallToBallDirectionsCone(
        int hitBallId, QVector2 hitBallPosition, quelnum hitBallRadius, Ball targetBall, BilliardAiPhysicsDebug? debug)
    {
        IgnoreOnly(hitBallId, targetBall.externalId);
        return GetBallToBallDirectionsCone(
            hitBallPosition, hitBallRadius, hitBallRadius * _obstacleBallsRadiusModifier, targetBall, debug);
    }

    /// <summary>Narrows a cone by what stands between the ball and its target, balls first.</summary>
    public DirectionsCone GetBallToBallDirectionsCone(
        QVector2 hitBallPosition, quelnum hitBallRadius, Ball? targetBall, DirectionsCone fullDirectionsCone,
        quelnum leftHitDistance, quelnum rightHitDistance,
        List<int> ignoreBallIds, List<int> ignoreWallIds, BilliardAiPhysicsDebug? debug)
    {
        var cone = fullDirectionsCone;
        foreach (var side in _sides)
        {
            // Obstacles beyond this distance are ignored, because by then the ball has already met
            // its target.
            var hitDistance = side == ConeSide.Left ? leftHitDistance : rightHitDistance;
            var testPositions = GetTestPositions(debug, side);
            GetBallCastWithBallIntersections(
                hitBallPosition, hitBallRadius, cone.GetEdge(side), hitDistance, ignoreBallIds, _ballIntersectionsBuffer);
            foreach (var ball in _ballIntersectionsBuffer)
            {
                BilliardAiPhysicsHelpers.ShrinkBallToBallConeDirectionByBall(
                    hitBallPosition, hitBallRadius, targetBall, hitDistance, ball, ref cone, side, testPositions, _obstacleBallsRadiusModifier);
                if (cone.collapsed)
                    return cone;
            }

            GetBallCastWithWallIntersections(
                hitBallPosition, hitBallRadius, cone.GetEdge(side), hitDistance, ignoreWallIds, _wallIntersectionsBuffer);
            // No check for a collapse is needed here: in a collapsed cone both edges are the same,
            // and a further clamp can't open it again.
            foreach (var wall in _wallIntersectionsBuffer)
                BilliardAiPhysicsHelpers.ShrinkBallToBallConeDirectionByWall(
                    hitBallPosition, hitBallRadius, targetBall, hitDistance, wall, ref cone, side, testPositions, _obstacleBallsRadiusModifier);
        }
        Report(debug, fullDirectionsCone, cone);
        return cone;
    }

    /// <summary>The walls that a ball meets within a distance; each segment counts as its chord.</summary>
    public void GetBallCastWithWallIntersections(
        QVector2 ballPosition, quelnum ballRadius, QVector2 castDirection, quelnum maxDistance, List<int> ignoreIds, List<Wall> intersections)
    {
        intersections.Clear();
        foreach (var wall in _phyWalls)
            if (!ignoreIds.Contains(wall.id) && Meets(wall))
                intersections.Add(wall);

        bool Meets(Wall wall)
        {
            // Segments that face the same way as the cast are skipped, as the ball would come from
            // behind them; those parallel to it are still tested. The first hit is enough, so a
            // wall enters the list once.
            foreach (var segment in wall.segments)
                if (!(QVector2.Dot(castDirection, segment.flatNormal) > quelnum.Zero)
                    && Raycasts.CircleOnLineSegmentWithNormal(
                        ballPosition, ballRadius, segment.startPosition, segment.endPosition, segment.flatNormal, castDirection,
                        out var distance, out _)
                    && distance <= maxDistance)
                    return true;
            return false;
        }
    }

    public void GetBallCastWithBallIntersections(
        QVector2 ballPosition, quelnum ballRadius, QVector2 castDirection, quelnum maxDistance, List<int> ignoreIds, List<Ball> intersections)
    {
        intersections.Clear();
        foreach (var ball in _ballsOnTable)
            if (!ignoreIds.Contains(ball.externalId)
                && Raycasts.RayOnCircle(
                    ball.position - ballPosition, ball.radius * _obstacleBallsRadiusModifier + ballRadius, castDirection, out var distance)
                && distance <= maxDistance)
                intersections.Add(ball);
    }

    private DirectionsCone GetBallToBallDirectionsCone(
        QVector2 hitBallPosition, quelnum hitBallRadius, quelnum castRadius, Ball targetBall, BilliardAiPhysicsDebug? debug)
    {
        // Seen from the ball, the target is a circle with the sum of both radii. With the centres
        // 5 apart and a sum of 3, the tangents are 4 long, and that becomes the distance limit for
        // both edges. The caller must have filled the ignore buffers.
        Utilities.GetPointToCircleTangents(
            Utilities.zeroVector, targetBall.position - hitBallPosition, targetBall.radius + hitBallRadius,
            out var left, out var right, out var hitDistance);
        return GetBallToBallDirectionsCone(
            hitBallPosition, castRadius, targetBall, new DirectionsCone(left, right), hitDistance, hitDistance,
            _ignoreBallIdsBuffer, _ignoreWallIdsBuffer, debug);
    }

    // the end away from the pocket of the cushion's piece nearest to it
    private static QVector2 GetGatePoint(Wall wall, QVector2 pocketPosition)
    {
        // A wall needs at least one segment, or this line throws.
        var nearest = wall.segments[0];
        var best = quelnum.MaxValue;
        foreach (var segment in wall.segments)
        {
            var direction = segment.endPosition - segment.startPosition;
            var middle = segment.startPosition + new QVector2(direction.x / (quelnum)2f, direction.y / (quelnum)2f);
            var distance = (middle - pocketPosition).length;
            if (distance < best)
                (nearest, best) = (segment, distance);
        }
        // For a pocket at (0, 0) and a segment from (1, 0) to (3, 0), the distances are 1 and 3,
        // so the end (3, 0) is the gate point. Equal distances give the end too.
        return (nearest.startPosition - pocketPosition).length > (nearest.endPosition - pocketPosition).length
            ? nearest.startPosition
            : nearest.endPosition;
    }

    private static readonly ConeSide[] _sides = [ConeSide.Left, ConeSide.Right];

    /// <summary>
    /// Null without a debug object, and the helpers then record nothing.
    /// </summary>
    private static List<QVector2>? GetTestPositions(BilliardAiPhysicsDebug? debug, ConeSide side) =>
        side == ConeSide.Left ? debug?.leftTestPositions : debug?.rightTestPositions;

    /// <summary>
    /// Reached when a query runs through both sides; one that stops early at a collapsed cone
    /// leaves the debug cones untouched.
    /// </summary>
    private static void Report(BilliardAiPhysicsDebug? debug, DirectionsCone fullCone, DirectionsCone shrunkenCone)
    {
        if (debug == null)
            return;
        debug.fullCone = fullCone;
        debug.shrunkenCone = shrunkenCone;
    }

    /// <summary>
    /// Starts each query with fresh buffers. Walls to be ignored are added by the caller
    /// afterwards, never before.
    /// </summary>
    private void IgnoreOnly(params ReadOnlySpan<int> ballIds)
    {
        _ignoreWallIdsBuffer.Clear();
        _ignoreBallIdsBuffer.Clear();
        _ignoreBallIdsBuffer.AddRange(ballIds);
    }
}
