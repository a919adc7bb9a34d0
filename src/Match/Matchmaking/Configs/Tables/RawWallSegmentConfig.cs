using Common.Matchmaking.Configs.Math;

namespace Common.Matchmaking.Configs.Tables;

public class RawWallSegmentConfig
{
    public Vector2Config point = null!;
    public bool isCurved;
    public float curvature;

    /// <summary>The bot may bank balls off it.</summary>
    public bool aiReflections;

    /// <summary>Belongs to a pocket's mouth.</summary>
    public bool aiPocketWall;
}
