using Common.Matchmaking.Configs.Math;

namespace Common.Matchmaking.Configs.Tables;

public class RawDragAreaConfig
{
    public Vector2Config refPoint = null!;
    public RawPolygonConfig primaryPolygon = null!;
    public RawPolygonConfig[]? obstaclePolygons;
}
