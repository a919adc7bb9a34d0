namespace Client.Ui.Roads;

/// <summary>Where points lie on a road: a stop's own at its middle, and evenly from one middle to the next.</summary>
/// <param name="stops">In the order of their points.</param>
/// <param name="start">The place of no points.</param>
public sealed class RoadScale(IReadOnlyList<(int points, float middle)> stops, float start)
{
    public float length => stops[^1].middle;

    /// <summary>From one stop to the next, on average.</summary>
    public float pitch => length / stops.Count;

    public float MiddleOf(int index) => stops[index].middle;

    public float PlaceOf(int points)
    {
        var (from, to) = Stretch(stop => stop.points > points);
        return points >= to.points ? to.middle : float.Lerp(from.middle, to.middle, Math.Max(0f, points - from.points) / (to.points - from.points));
    }

    public float PointsAt(float place)
    {
        var (from, to) = Stretch(stop => stop.middle > place);
        return float.Lerp(from.points, to.points, Math.Clamp((place - from.middle) / (to.middle - from.middle), 0, 1));
    }

    private ((int points, float middle) from, (int points, float middle) to) Stretch(Func<(int points, float middle), bool> isAhead)
    {
        var next = 0;
        while (next < stops.Count - 1 && !isAhead(stops[next]))
            next++;
        return (next == 0 ? (0, start) : stops[next - 1], stops[next]);
    }
}
