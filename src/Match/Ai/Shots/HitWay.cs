using System.Numerics;
using Billiard.Physics.Ai;

namespace Client.Core.Ai.Shots;

/// <summary>A way over balls and cushions, and the cone of cue directions that leads along it.</summary>
public sealed class HitWay
{
    public readonly HitPath path = new();
    public DirectionsCone cueHitDirectionsCone;

    /// <summary>Where the cue ball is hit; with the ball in hand it is put there first.</summary>
    public Vector2 cueBallPosition;
    public HitWayType type;

    public enum HitWayType
    {
        CueBallPlacing = 0,
        BallPocket = 1,
        BallBallPocket = 2,
        WallBallPocket = 3,
        BallWallPocket = 4,
        ToContact = 5,
        WallToContact = 6,
        Random = 7,
        BreakTriangle = 8,
        CloseToPocket = 9,
    }
}
