/*
 * Draws a table's walls and pockets through BilliardGizmos, then the drag areas that are switched
 * on, then the racks. Later shapes cover earlier ones, so the balls of a rack stay visible over
 * the zones. Without a table nothing is drawn, racks included.
 */
using Common.Core.Billiard.Config.BallPositions;
using Common.Core.Configuration.Table;
using Orvex;
using SkiaSharp;

namespace Common.Core.Visualizers.Debugging;

/// <summary>Lays a table's configuration over its picture. Meant for whoever changes one of the two.</summary>
public sealed class TableColliderGizmos : SceneGraphic
{
    public TableConfig? tableConfigToDraw { get; set; }
    public bool drawFullTableDragArea { get; set; }
    public bool drawKitchenDragArea { get; set; }

    /// <summary>Racks.</summary>
    public IReadOnlyList<(BasePositionsConfig positions, Color color)> ballPositionsToDraw { get; set; } = [];

    protected override void Draw(SKCanvas canvas)
    {
        if (tableConfigToDraw == null)
            return;
        var gizmos = new BilliardGizmos(canvas);
        gizmos.DrawTableWithShapes(tableConfigToDraw);
        if (drawFullTableDragArea)
            gizmos.DrawTableZonesWithShapes(tableConfigToDraw.dragAreaFullTablePolygon);
        if (drawKitchenDragArea)
            gizmos.DrawTableZonesWithShapes(tableConfigToDraw.dragAreaKitchenPolygon);
        // Positions are asked for anew in each Draw, with the engine's random source, rather than
        // kept from the draw before.
        foreach (var (positions, color) in ballPositionsToDraw)
            foreach (var position in positions.GetPositions(engine.random))
                gizmos.DrawDiscArea(position, positions.GetRadius(), color);
    }
}
