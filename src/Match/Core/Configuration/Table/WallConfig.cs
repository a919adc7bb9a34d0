using System.Numerics;

namespace Common.Core.Configuration.Table;

/// <summary>A line of cushions: its start, then the end of each segment.</summary>
public class WallConfig
{
    public Vector2 startPoint;
    public WallSegmentConfig[] segments = [];
}
