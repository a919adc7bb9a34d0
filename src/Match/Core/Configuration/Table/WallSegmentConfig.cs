using System.Numerics;

namespace Common.Core.Configuration.Table;

public class WallSegmentConfig
{
    public Vector2 point;
    public bool isCurved;
    public float curvature;

    /// <summary>The bot may bank balls off it.</summary>
    public bool aiReflections;

    /// <summary>Belongs to a pocket's mouth.</summary>
    public bool aiPocketWall;
}
