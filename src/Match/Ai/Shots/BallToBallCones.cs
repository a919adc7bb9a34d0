/*
 * Finds the cone from one ball to another through the physics and keeps it by the ordered pair, so
 * there and back are two entries. Setup has to come before Get.
 */
using Billiard.Physics.Ai;

namespace Client.Core.Ai.Shots;

/// <summary>The directions in which a ball reaches another unhindered.</summary>
public sealed class BallToBallCones(int ballsCount)
    : ConesCache<(int hitBall, int targetBall), DirectionsCone>(ballsCount * ballsCount)
{
    public DirectionsCone Get(int hitBallId, int targetBallId) => Get((hitBallId, targetBallId));

    protected override DirectionsCone GetNewCones((int hitBall, int targetBall) key) =>
        physics.GetBallToBallDirectionsCone(key.hitBall, key.targetBall, obstacleRadiusModifier);
}
