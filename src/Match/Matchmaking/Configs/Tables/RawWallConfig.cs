using Common.Matchmaking.Configs.Math;

namespace Common.Matchmaking.Configs.Tables;

/// <summary>A line of cushions: its start, then the end of each segment.</summary>
public class RawWallConfig
{
    public Vector2Config startPoint = null!;
    public RawWallSegmentConfig[] segments = [];
}
