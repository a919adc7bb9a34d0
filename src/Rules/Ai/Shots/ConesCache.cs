using Billiard.Physics;
using Billiard.Physics.Ai;
using Quelnum;

namespace Client.Core.Ai.Shots;

/// <summary>Asks the physics for each cone once, as long as the table doesn't change.</summary>
public abstract class ConesCache<TKey, TCones>(int capacity) where TKey : struct
{
    private readonly Dictionary<TKey, TCones> _cones = new(capacity);

    protected BilliardPhysics physics { get; private set; } = null!;
    protected quelnum obstacleRadiusModifier { get; private set; }

    /// <summary>Starts anew.</summary>
    public void Setup(BilliardPhysics physics, quelnum obstacleRadiusModifier)
    {
        (this.physics, this.obstacleRadiusModifier) = (physics, obstacleRadiusModifier);
        _cones.Clear();
    }

    protected TCones Get(TKey key)
    {
        if (!_cones.TryGetValue(key, out var cones))
            _cones.Add(key, cones = GetNewCones(key));
        return cones;
    }

    protected abstract TCones GetNewCones(TKey key);
}

/// <summary>The directions in which a ball reaches another unhindered.</summary>
public sealed class BallToBallCones(int ballsCount)
    : ConesCache<(int hitBall, int targetBall), DirectionsCone>(ballsCount * ballsCount)
{
    public DirectionsCone Get(int hitBallId, int targetBallId) => Get((hitBallId, targetBallId));

    protected override DirectionsCone GetNewCones((int hitBall, int targetBall) key) =>
        physics.GetBallToBallDirectionsCone(key.hitBall, key.targetBall, obstacleRadiusModifier);
}

/// <summary>The directions in which a ball runs into a pocket unhindered.</summary>
public sealed class BallToPocketCones(int ballsCount, int pocketsCount)
    : ConesCache<(int ball, int pocket), DirectionsCone>(ballsCount * pocketsCount)
{
    public DirectionsCone Get(int ballId, int pocketId) => Get((ballId, pocketId));

    protected override DirectionsCone GetNewCones((int ball, int pocket) key) =>
        physics.GetBallToPocketDirectionsCone(key.ball, key.pocket, obstacleRadiusModifier);
}

/// <summary>
/// The way from a ball over a cushion to another: straight from the ball's mirror image to the target, and from the ball
/// itself to the cushion.
/// </summary>
public readonly record struct DirectionsConeWallReflected(
    QVector2 reflectedBallPosition, DirectionsCone toTargetCone, DirectionsCone toWallCone);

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
        return toWall.collapsed ? null : new DirectionsConeWallReflected(image, toTarget, toWall);
    }
}
