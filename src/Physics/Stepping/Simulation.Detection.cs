/*
 * The broad phase gathers candidates for the balls in _dirtyBalls, and the narrow phase turns them
 * into contacts with a time of impact. FindNextToi then yields the earliest time, and
 * FindCollisions copies the contacts around a given time into the lists that ApplyCollisions works
 * through. Times are fractions of the fixed step, so 1 is its end. The phases only append to their
 * lists, so these must be emptied before they are filled anew, while RemoveDirtyContacts drops
 * contacts whose balls have bounced.
 */
using Quelnum;

namespace Billiard.Physics.Stepping;

// Finding contacts: candidates by their boxes first, then the time of impact by ray casts.
public sealed partial class Simulation
{
    /// <summary>
    /// Contacts closer together than this count as simultaneous and are resolved in one go.
    /// </summary>
    private static quelnum sameTimeWindow => quelnum.FromRaw(0x38d1b717); // 0.0001
    private static quelnum contactPointOffset => quelnum.FromRaw(0x38d1b717); // 0.0001

    private void CollisionDetectionBroadPhase()
    {
        foreach (var ball in _dirtyBalls)
        {
            // Only this one cell is searched, so a ball or wall can be found only if it is listed
            // here.
            var cell = _world.spatialGrid.GetCell(ball.cellCoordinates);
            // If balls 3 and 7 are both searched, 3 reports the pair and 7 skips it; if 3 is not
            // dirty, 7 reports it. This needs collisionsDirty to agree with _dirtyBalls: a ball
            // flagged but not listed would lose its pairs with younger balls.
            foreach (var other in cell.balls)
            {
                // a pair of two searched balls is found from the side of the older one
                if (other.internalId == ball.internalId || (other.internalId < ball.internalId && other.collisionsDirty))
                    continue;
                if (Utilities.AABBvsAABB(ball.aabb, other.aabb) && Approach(ball, other))
                    _broadContactsBalls.Add(new BroadContactBall(ball, other));
            }
            // Walls and pockets are not tested for approach here; the narrow phase does that.
            if (cell.walls != null)
                foreach (var wall in cell.walls)
                    if (Utilities.AABBvsAABB(ball.aabb, wall.aabb))
                        _broadContactsWalls.Add(new BroadContactWall(ball, wall));
            if (cell.pockets != null)
                foreach (var pocket in cell.pockets)
                    if (Utilities.AABBvsAABB(ball.aabb, pocket.aabb))
                        _broadContactsPockets.Add(new BroadContactPocket(ball, pocket));
        }
    }

    /// <summary>
    /// Balls that separate or keep their distance cannot meet. Equal velocities give zero and are
    /// dropped too, so the ray cast has a relative direction to follow.
    /// </summary>
    private static bool Approach(Ball ball, Ball other) =>
        !(QVector2.Dot(ball.linearVelocity - other.linearVelocity, other.position - ball.position) <= quelnum.Zero);

    private void CollisionDetectionNarrowPhase()
    {
        foreach (var (ball1, ball2) in _broadContactsBalls)
        {
            // With the relative velocity ball 2 can be taken as standing still, which reduces two
            // moving circles to one cast.
            var velocity = ball1.linearVelocity - ball2.linearVelocity;
            if (!Raycasts.CircleOnCircle(ball1.position, ball1.radius, ball2.position, ball2.radius, QVector2.Normalize(velocity), out var distance))
                continue;
            var toi = TimeOfImpact(velocity, distance);
            // The contact point stays at its default, because ApplyBallContact works from the two
            // centres.
            if (toi <= quelnum.One)
                _narrowContactsBalls.Add(new NarrowContactBall(ball1, ball2, default, toi));
        }

        foreach (var (ball, wall) in _broadContactsWalls)
            FindWallContact(ball, wall);

        foreach (var (ball, pocket) in _broadContactsPockets)
        {
            var velocity = ball.linearVelocity;
            // A fixed radius replaces the ball's own here, so it decides how far over the pocket's
            // edge a ball must be to drop.
            if (!Raycasts.CircleOnCircle(ball.position, BilliardPhysics.BallToPocketCollisionDetectRadius, pocket.position, pocket.radius, QVector2.Normalize(velocity), out var distance))
                continue;
            if (!(QVector2.Dot(velocity, pocket.position - ball.position) > quelnum.Zero))
                continue;
            var toi = TimeOfImpact(velocity, distance);
            if (toi <= quelnum.One)
                _narrowContactsPockets.Add(new NarrowContactPocket(ball, pocket, default, toi));
        }
    }

    private quelnum FindNextToi()
    {
        // Starting from 1 makes the end of the step the answer when no contact comes earlier.
        var toi = quelnum.One;
        toi = EarliestToi(_narrowContactsBalls, toi);
        toi = EarliestToi(_narrowContactsWalls, toi);
        return EarliestToi(_narrowContactsPockets, toi);
    }

    /// <summary>
    /// For a time of 0.25 a contact at 0.25005 is taken and one at 0.2502 has to wait. There is no
    /// lower bound, so a resolved contact that remained in the narrow lists would be taken again.
    /// </summary>
    private void FindCollisions(quelnum stepNormalized)
    {
        var end = stepNormalized + sameTimeWindow;
        CopyContactsBefore(end, _narrowContactsBalls, _collisionContactsBalls);
        CopyContactsBefore(end, _narrowContactsWalls, _collisionContactsWalls);
        CopyContactsBefore(end, _narrowContactsPockets, _collisionContactsPockets);
    }

    /// <summary>
    /// Moves the kept contacts forward in place and cuts off the tail. Their order survives, which
    /// matters because contacts are applied one after another and each affects the next.
    /// </summary>
    private static void RemoveDirtyContacts<T>(List<T> contacts) where T : struct, INarrowContact
    {
        var kept = 0;
        for (var i = 0; i < contacts.Count; i++)
            if (!contacts[i].BallCollisionsDirty())
                contacts[kept++] = contacts[i];
        contacts.RemoveRange(kept, contacts.Count - kept);
    }

    private static quelnum EarliestToi<T>(List<T> contacts, quelnum toi) where T : struct, INarrowContact
    {
        foreach (var contact in contacts)
            if (contact.toi < toi)
                toi = contact.toi;
        return toi;
    }

    private static void CopyContactsBefore<T>(quelnum end, List<T> contacts, List<T> collisions) where T : struct, INarrowContact
    {
        foreach (var contact in contacts)
            if (contact.toi < end)
                collisions.Add(contact);
    }

    /// <summary>
    /// Adds the share of the step needed for the distance to the time already reached: from 0.5, a
    /// distance of 0.1 at speed 2 with a time step of 0.1 gives 0.5 + 0.5 = 1, which still counts.
    /// The positions must therefore be those at _stepNormalized.
    /// </summary>
    private quelnum TimeOfImpact(QVector2 velocity, quelnum distance) =>
        _stepNormalized + distance / (velocity.length * _config.timeStep);

    /// <summary>A wall gives at most one contact: that of its segment that is met first.</summary>
    private void FindWallContact(Ball ball, Wall wall)
    {
        var direction = QVector2.Normalize(ball.linearVelocity);
        // Stays above 1 if no segment is hit, so the check after the loop adds nothing. On equal
        // times the earlier segment wins.
        var best = quelnum.MaxValue;
        var bestPoint = default(QVector2);
        foreach (var segment in wall.segments)
        {
            if (!Utilities.AABBvsAABB(ball.aabb, segment.aabb))
                continue;
            if (!FindSegmentContact(ball, segment, direction, out var distance, out var contactPoint))
                continue;
            var toi = TimeOfImpact(ball.linearVelocity, distance);
            if (toi <= quelnum.One && toi < best)
                (best, bestPoint) = (toi, contactPoint);
        }
        if (best <= quelnum.One)
            _narrowContactsWalls.Add(new NarrowContactWall(ball, wall, bestPoint, best));
    }

    private static bool FindSegmentContact(Ball ball, WallSegment segment, QVector2 direction, out quelnum distance, out QVector2 contactPoint)
    {
        // A hit counts only while the ball moves towards the contact point; gliding along it or
        // leaving it gives zero or less.
        if (!Raycasts.CircleOnWallSegment(ball.position, ball.radius, segment, direction, out distance, out contactPoint)
            || QVector2.Dot(ball.linearVelocity, contactPoint - ball.position) <= quelnum.Zero)
            return false;

        // an inward arc is touched a hair behind its rim
        if (!segment.isFlat && !(segment.roundness > quelnum.Zero))
            contactPoint += direction * contactPointOffset;
        return true;
    }
}
