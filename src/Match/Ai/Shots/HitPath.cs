namespace Client.Core.Ai.Shots;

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
