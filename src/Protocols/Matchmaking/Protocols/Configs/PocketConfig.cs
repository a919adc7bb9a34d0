using Common.Matchmaking.Protocols.Math;

namespace Common.Matchmaking.Protocols.Configs;

public sealed class PocketConfig
{
    public int id;
    public required Vector2 position;
    public uint radius;

    /// <summary>Segments at the mouth of the pocket, by the id of their wall.</summary>
    public required Dictionary<int, int[]> entryWallSegments;

    public bool ignoreWallCollisionForCones;
}
