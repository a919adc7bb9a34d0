using Common.Core.Configuration.Table;
using Common.DataTypes;

namespace Client.Core.Shots;

/// <summary>Recognises how a ball was potted.</summary>
public static class TrickShots
{
    public static IEnumerable<TrickShot> Find(ShotLog shot, int cueBallId, int ballId, PocketAdjacentWallsConfigModel.AdjacentWalls pocketWalls)
    {
        if (IsKiss(shot, cueBallId, ballId))
            yield return TrickShot.KissShot;

        if (shot.ballCollisions.Find(collision => ShotLog.GetOtherBall(collision, cueBallId) == ballId) is { } contact)
        {
            if (shot.firstTouchedBallId != ballId)
                yield return TrickShot.CaromShot;
            if (shot.wallCollisions.Exists(wall => wall.ballId == cueBallId && wall.globalId < contact.globalId))
                yield return TrickShot.KickShot;
        }

        if (shot.wallCollisions.Exists(wall =>
            wall.ballId == ballId && wall.wallId != pocketWalls.wall1Id && wall.wallId != pocketWalls.wall2Id))
            yield return TrickShot.BankShot;
    }

    private static bool IsKiss(ShotLog shot, int cueBallId, int ballId) => shot.ballCollisions.Exists(
        collision => ShotLog.GetOtherBall(collision, ballId) is { } other && other != cueBallId);
}
