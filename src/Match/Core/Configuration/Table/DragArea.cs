using System.Numerics;

namespace Common.Core.Configuration.Table;

/// <summary>Where a ball may be placed by hand: inside the primary polygon and outside every obstacle.</summary>
public class DragArea
{
    /// <summary>A point inside, from which a ball that lies outside is looked for.</summary>
    public Vector2 refPoint;
    public PolygonConfig primaryPolygon = null!;
    public PolygonConfig[]? obstaclePolygons;
}
