using System.Numerics;

namespace Client.Core.Ai.Shots;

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
