/*
 * Describes where a ball may be dragged: one main polygon, less any obstacles.
 */
using Common.Matchmaking.Protocols.Math;

namespace Common.Matchmaking.Protocols.Configs;

public sealed class DragAreaConfig
{
    public required Vector2 refPoint;
    public required PolygonConfig primaryPolygon;
    public PolygonConfig[]? obstaclePolygons;
}
