/*
 * Derives trick shots from the collisions logged for one shot and one ball. The checks are
 * independent, so one pot can yield several kinds. Results are lazy: the log is read during
 * enumeration, so it should be complete by then.
 */
using Common.Core.Configuration.Table;
using Common.DataTypes;

namespace Client.Core.Shots;

/// <summary>Recognises how a ball was potted.</summary>
public static class TrickShots
{
    public static IEnumerable<TrickShot> Find(ShotLog shot, int cueBallId, int ballId, PocketAdjacentWallsConfigModel.AdjacentWalls pocketWalls)
        => Find(shot, cueBallId, ballId, [pocketWalls.wall1Id, pocketWalls.wall2Id]);

    /// <param name="pocketWallIds">A ball that only rattles between these hasn't been banked.</param>
    public static IEnumerable<TrickShot> Find(ShotLog shot, int cueBallId, int ballId, int[] pocketWallIds)
    {
        if (IsKiss(shot, cueBallId, ballId))
            yield return TrickShot.KissShot;

        // The first contact in the log between the cue ball and this ball; carom and kick are
        // judged against it.
        if (shot.ballCollisions.Find(collision => ShotLog.GetOtherBall(collision, cueBallId) == ballId) is { } contact)
        {
            if (shot.firstTouchedBallId != ballId)
                yield return TrickShot.CaromShot;
            // Only a cushion hit before that contact counts, which relies on ids that rise across
            // wall and ball events alike.
            if (shot.wallCollisions.Exists(wall => wall.ballId == cueBallId && wall.globalId < contact.globalId))
                yield return TrickShot.KickShot;
        }

        if (shot.wallCollisions.Exists(wall => wall.ballId == ballId && !pocketWallIds.Contains(wall.wallId)))
            yield return TrickShot.BankShot;
    }

    /// <summary>
    /// Any contact with a ball other than the cue ball counts, whether before or after the cue
    /// ball's own.
    /// </summary>
    private static bool IsKiss(ShotLog shot, int cueBallId, int ballId) => shot.ballCollisions.Exists(
        collision => ShotLog.GetOtherBall(collision, ballId) is { } other && other != cueBallId);
}
