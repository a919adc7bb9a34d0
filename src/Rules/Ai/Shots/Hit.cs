using System.Numerics;
using Billiard.Physics.Ai;

namespace Client.Core.Ai.Shots;

/// <summary>A shot that can be played.</summary>
public sealed record Hit(HitWay hitWay, HitParameters hitParameters, float complexity, bool toPocketHit)
{
    public int? pocketId => hitWay.path.nodes.OfType<HitPathPocketNode>().FirstOrDefault()?.pocketId;
}

/// <summary>The force is that of the cue; the hit position is the spin.</summary>
public readonly record struct HitParameters(float force, Vector2 hitPosition, Vector2 direction);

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

public sealed class HitPath
{
    /// <summary>In the order of travel, without the cue ball.</summary>
    public readonly List<IHitPathNode> nodes = [];
    public bool toPocket;
    public bool overWall;

    public void Clear()
    {
        nodes.Clear();
        (toPocket, overWall) = (false, false);
    }
}

public interface IHitPathNode;

public sealed class HitPathBallNode : IHitPathNode
{
    public int ballId;
}

public sealed class HitPathWallNode : IHitPathNode
{
    public int wallId;
    public int segmentIndex;

    /// <summary>From here the ball that goes over the cushion seems to come.</summary>
    public Vector2 reflectedBallPosition;
}

public sealed class HitPathPocketNode : IHitPathNode
{
    public int pocketId;
}
