namespace Common.Matchmaking.Helpers;

public static class MathHelper
{
    /// <summary>Counts the edges to the right of the point; what lies on a left edge is inside, on a right one outside.</summary>
    public static bool ContainsPointInPolygon<T>(IReadOnlyList<T> polygon, T point, Func<T, float> getX, Func<T, float> getY)
    {
        var (x, y) = (getX(point), getY(point));
        var isInside = false;
        for (var i = 0; i < polygon.Count; i++)
        {
            var (start, end) = (polygon[i], polygon[(i + 1) % polygon.Count]);
            if (y < getY(start) != y < getY(end)
                && x < getX(start) + (getX(end) - getX(start)) * (y - getY(start)) / (getY(end) - getY(start)))
                isInside = !isInside;
        }
        return isInside;
    }
}
