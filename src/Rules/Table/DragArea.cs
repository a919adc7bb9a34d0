using System.Numerics;
using Quelnum;

namespace Common.Core.Configuration.Table;

/// <summary>Where a ball may be placed by hand: inside the primary polygon and outside every obstacle.</summary>
public class DragArea
{
    /// <summary>A point inside, from which a ball that lies outside is looked for.</summary>
    public Vector2 refPoint;
    public PolygonConfig primaryPolygon = null!;
    public PolygonConfig[]? obstaclePolygons;
}

public class PolygonConfig
{
    public Vector2[] points = [];
}

public static class TableConfigExtensions
{
    /// <summary>Whether a ball's centre may be there.</summary>
    public static bool Contains(this DragArea area, QVector2 point) =>
        area.primaryPolygon.Contains(point)
        && !(area.obstaclePolygons?.Any(obstacle => obstacle.Contains(point)) ?? false);

    /// <summary>Counts the edges to the right of the point. The order of the operations decides which side a border belongs to.</summary>
    public static bool Contains(this PolygonConfig polygon, QVector2 point)
    {
        var points = polygon.points;
        CheckPoints(points);
        var isInside = false;
        for (var i = 0; i < points.Length; i++)
        {
            var start = (QVector2)points[i];
            var end = (QVector2)points[(i + 1) % points.Length];
            if (point.y < start.y != point.y < end.y
                && point.x < start.x + (point.y - start.y) * (end.x - start.x) / (end.y - start.y))
                isInside = !isInside;
        }
        return isInside;
    }

    public static List<(Vector2 start, Vector2 end)> ToSegments(this PolygonConfig polygon)
    {
        var points = polygon.points;
        CheckPoints(points);
        return [.. points.Select((point, i) => (point, points[(i + 1) % points.Length]))];
    }

    public static List<(Vector2 start, Vector2 end)> ToSegments(this DragArea area) =>
        [.. area.primaryPolygon.ToSegments(), .. (area.obstaclePolygons ?? []).SelectMany(ToSegments)];

    private static void CheckPoints(Vector2[] points)
    {
        if (points.Length < 3)
            throw new InvalidOperationException("polygon mast contain at list 3 points");
    }
}
