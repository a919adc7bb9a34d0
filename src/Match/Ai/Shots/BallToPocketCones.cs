using Billiard.Physics.Ai;

namespace Client.Core.Ai.Shots;

/// <summary>The directions in which a ball runs into a pocket unhindered.</summary>
public sealed class BallToPocketCones(int ballsCount, int pocketsCount)
    : ConesCache<(int ball, int pocket), DirectionsCone>(ballsCount * pocketsCount)
{
    public DirectionsCone Get(int ballId, int pocketId) => Get((ballId, pocketId));

    protected override DirectionsCone GetNewCones((int ball, int pocket) key) =>
        physics.GetBallToPocketDirectionsCone(key.ball, key.pocket, obstacleRadiusModifier);
}
