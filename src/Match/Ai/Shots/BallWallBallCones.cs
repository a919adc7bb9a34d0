/*
 * Builds the way over a cushion segment step by step: mirror the hit ball, take the cone from its
 * image to the target, carry that cone back to the wall, then narrow it for the ball's own run
 * there. Each step needs the result of the one before. A failed step gives null, which the base
 * class keeps like any other answer.
 */
namespace Client.Core.Ai.Shots;

/// <summary>The ways from ball to ball over a part of a cushion; none where there is no such way.</summary>
public sealed class BallWallBallCones(int ballsCount, int wallsCount)
    : ConesCache<(int hitBall, int wall, int segment, int targetBall), DirectionsConeWallReflected?>(ballsCount * wallsCount * ballsCount)
{
    public DirectionsConeWallReflected? Get(int hitBallId, int wallId, int segmentIndex, int targetBallId) =>
        Get((hitBallId, wallId, segmentIndex, targetBallId));

    protected override DirectionsConeWallReflected? GetNewCones((int hitBall, int wall, int segment, int targetBall) key)
    {
        var (hitBall, wall, segment, targetBall) = key;
        if (!physics.GetWallReflectedBallPosition(hitBall, wall, segment, obstacleRadiusModifier, out var image))
            return null;
        var toTarget = physics.GetReflectedBallToBallDirectionsCone(hitBall, image, targetBall, wall, obstacleRadiusModifier);
        if (toTarget.collapsed)
            return null;
        var toWall = physics.GetConeToWallReflectedCone(hitBall, wall, segment, image, toTarget, obstacleRadiusModifier);
        if (toWall.collapsed)
            return null;
        toWall = physics.ShrinkBallToReflectionWallCone(hitBall, wall, toWall, obstacleRadiusModifier);
        // Narrowing can close the cone as well, so it is tested once more.
        return toWall.collapsed ? null : new DirectionsConeWallReflected(image, toTarget, toWall);
    }
}
