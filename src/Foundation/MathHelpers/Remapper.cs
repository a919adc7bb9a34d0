/*
 * Maps a value by finding the points on either side of it and interpolating between their targets.
 * The overloads of Remap unpack the interval, then the points, down to the one that works on four
 * floats. The list must already be sorted by source, since the searches don't check it.
 */
namespace QuarnMobile.MathHelpers;

/// <summary>Maps values through points that are sorted by their source, linearly between them.</summary>
public static class Remapper
{
    public static float Remap(float parameterValue, IReadOnlyList<PointAssociation> sortedPoints) =>
        Remap(FindRemapIntervalBySourceValue(parameterValue, sortedPoints), parameterValue);

    public static float Remap(IntervalAssociation interval, float sourceValue) =>
        Remap(interval.lowerPointAssociation, interval.upperPointAssociation, sourceValue);

    public static float Remap(PointAssociation lowerPoint, PointAssociation upperPoint, float sourceValue) =>
        Remap(lowerPoint.source, upperPoint.source, lowerPoint.target, upperPoint.target, sourceValue);

    /// <summary>
    /// For sources 2 and 6 with targets 0 and 100, the value 3 is a quarter of the way and gives
    /// 25. Values outside the sources are clamped to a target.
    /// </summary>
    public static float Remap(float sourceLowerPoint, float sourceUpperPoint, float targetLowerPoint, float targetUpperPoint, float sourceValue) =>
        Ranges.Lerp(targetLowerPoint, targetUpperPoint, Ranges.InverseLerp(sourceLowerPoint, sourceUpperPoint, sourceValue));

    public static IntervalAssociation FindRemapIntervalBySourceValue(float sourceValue, IReadOnlyList<PointAssociation> sortedPoints) => new()
    {
        lowerPointAssociation = GetLowerPointOfInterval(sourceValue, sortedPoints),
        upperPointAssociation = GetUpperPointOfInterval(sourceValue, sortedPoints),
    };

    /// <summary>
    /// Throws if the value is below the first source or the list is empty.
    /// </summary>
    public static PointAssociation GetLowerPointOfInterval(float value, IReadOnlyList<PointAssociation> sortedPoints) =>
        sortedPoints.Last(point => point.source <= value);

    /// <summary>
    /// Throws if the value is above the last source or the list is empty.
    /// </summary>
    public static PointAssociation GetUpperPointOfInterval(float value, IReadOnlyList<PointAssociation> sortedPoints) =>
        sortedPoints.First(point => point.source >= value);

    [Serializable]
    public class PointAssociation
    {
        public float source;
        public float target;
    }

    public class IntervalAssociation
    {
        public PointAssociation lowerPointAssociation = null!;
        public PointAssociation upperPointAssociation = null!;
    }
}
