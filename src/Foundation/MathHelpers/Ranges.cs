/*
 * Covers ranges of comparable values, interpolation between bounds, and mapping through a table of
 * points. The range classes check the order of their bounds on construction, also when built from
 * the raw forms, so their tests can rely on it. Remapper finds the two points around a value, gets
 * its relative position with InverseLerp and carries that to the targets with Lerp. Both steps
 * clamp, so a mapped value stays between the two targets.
 */
namespace QuarnMobile.MathHelpers;

using Math = System.Math;

public interface IRange<in T>
{
    bool InTheRange(T value);
}

/// <summary>A closed range: both bounds belong to it.</summary>
public class Range<T> : IRange<T> where T : IComparable<T>
{
    private readonly T _min;
    private readonly T _max;

    public Range(T min, T max)
    {
        // Equal bounds pass and make a range that holds one value.
        if (min.CompareTo(max) > 0)
            throw new ArgumentOutOfRangeException($"min ({min})", $"Must be less than max ({max}).") { Data = { ["Min"] = min, ["Max"] = max } };
        _min = min;
        _max = max;
    }

    public Range(RangeRaw<T> raw) : this(raw.min, raw.max)
    {
    }

    public T min => _min;
    public T max => _max;

    public virtual bool InTheRange(T value) => value.CompareTo(_min) >= 0 && value.CompareTo(_max) <= 0;
}

/// <summary>The stored and sent form of a range, not yet checked.</summary>
[Serializable]
public class RangeRaw<T>
{
    public T min = default!;
    public T max = default!;
}

/// <summary>A range whose borders each belong to it or not.</summary>
public class FlexibleRange<T> : IRange<T> where T : IComparable<T>
{
    private readonly Border _left;
    private readonly Border _right;

    public FlexibleRange(Border leftBorder, Border rightBorder) : this(leftBorder, rightBorder, nameof(leftBorder), nameof(rightBorder))
    {
    }

    public FlexibleRange(FlexibleRangeRaw<T> raw) : this(raw.left, raw.right, nameof(raw.left), nameof(raw.right))
    {
    }

    /// <summary>
    /// Both public constructors end here. The two names serve only the error text, so that it
    /// speaks of the parameters or raw fields the caller used.
    /// </summary>
    private FlexibleRange(Border left, Border right, string leftName, string rightName)
    {
        // Equal borders pass; if either of them is excluded, the range then holds no value.
        if (left.value.CompareTo(right.value) > 0)
        {
            throw new ArgumentOutOfRangeException($"{leftName} ({left.value})", $"Must be less than {rightName} ({right.value}).")
            {
                Data = { ["Left"] = left.value, ["Right"] = right.value },
            };
        }
        _left = left;
        _right = right;
    }

    public Border left => _left;
    public Border right => _right;

    public virtual bool InTheRange(T value) => CheckLeftBorder(value) && CheckRightBorder(value);

    public bool CheckLeftBorder(T value) => Check(_left.type, value.CompareTo(_left.value));

    /// <summary>
    /// The operands are swapped compared with the left check, so that a positive distance means
    /// inside on both sides and Check can serve both.
    /// </summary>
    public bool CheckRightBorder(T value) => Check(_right.type, _right.value.CompareTo(value));

    /// <summary>
    /// Only the border itself gives distance 0, so the type matters just there: with an excluded
    /// left border at 5, 5 fails and 6 passes.
    /// </summary>
    private static bool Check(BorderType type, int distance) => type switch
    {
        BorderType.Included => distance >= 0,
        BorderType.Excluded => distance > 0,
        _ => throw new ArgumentOutOfRangeException($"FlexibleRange: unhandled border type {type}"),
    };

    public struct Border
    {
        public T value;
        public BorderType type;
    }
}

/// <summary>The stored and sent form of a flexible range, not yet checked.</summary>
[Serializable]
public class FlexibleRangeRaw<T> where T : IComparable<T>
{
    public FlexibleRange<T>.Border left;
    public FlexibleRange<T>.Border right;
}

public enum BorderType
{
    /// <summary>
    /// Being 0, this is the type of a Border whose type was never set.
    /// </summary>
    Included = 0,
    Excluded = 1,
}

public static class Ranges
{
    /// <summary>
    /// NaN fails both comparisons and is returned as it is.
    /// </summary>
    public static float Clamp01(float value) => value < 0 ? 0 : value > 1 ? 1 : value;

    /// <summary>
    /// The clamped t prevents extrapolation: from 10 to 20, a t of 1.5 gives 20.
    /// </summary>
    public static float Lerp(float a, float b, float t) => (b - a) * Clamp01(t) + a;

    /// <summary>Rounds the step to the nearest whole number, halves away from zero.</summary>
    public static long Lerp(long a, long b, float t) =>
        a + new Multiplier(Clamp01(t), Multiplier.Round.Basic).ApplyTo(b - a);

    /// <summary>
    /// The equality test avoids a division by zero. A descending pair works as well: 15 between 20
    /// and 10 gives 0.5.
    /// </summary>
    public static float InverseLerp(float a, float b, float value) => a == b ? 0 : Clamp01((value - a) / (b - a));

    /// <summary>Whether [x1, y1] and [x2, y2] overlap; touching counts only inclusively.</summary>
    public static bool Overlaps(long x1, long y1, long x2, long y2, bool inclusively)
    {
        if (y1 < x1 || y2 < x2)
            throw new Exception("Provided numbers do not form valid intervals");
        // The later start and the earlier end bound the common part: [1, 5] and [3, 8] share 3 to
        // 5. A start above the end means a gap.
        var start = Math.Max(x1, x2);
        var end = Math.Min(y1, y2);
        return inclusively ? start <= end : start < end;
    }

    /// <summary>
    /// Ticks carry no time zone, so all four times must be of the same kind.
    /// </summary>
    public static bool Overlaps(DateTime x1, DateTime y1, DateTime x2, DateTime y2, bool inclusively) =>
        Overlaps(x1.Ticks, y1.Ticks, x2.Ticks, y2.Ticks, inclusively);
}

/// <summary>Maps values through points that are sorted by their source, linearly between them.</summary>
public static class Remapper
{
    /// <summary>
    /// The value must lie between the first and last source; outside them, or with no points, the
    /// search throws.
    /// </summary>
    public static float Remap(float parameterValue, IReadOnlyList<PointAssociation> sortedPoints) =>
        Remap(FindRemapIntervalBySourceValue(parameterValue, sortedPoints), parameterValue);

    public static float Remap(IntervalAssociation interval, float sourceValue) =>
        Remap(interval.lowerPointAssociation, interval.upperPointAssociation, sourceValue);

    public static float Remap(PointAssociation lowerPoint, PointAssociation upperPoint, float sourceValue) =>
        Remap(lowerPoint.source, upperPoint.source, lowerPoint.target, upperPoint.target, sourceValue);

    /// <summary>
    /// With sources 0 and 10 and targets 100 and 200, a value of 4 is at 0.4 and gives 140.
    /// </summary>
    public static float Remap(float sourceLowerPoint, float sourceUpperPoint, float targetLowerPoint, float targetUpperPoint, float sourceValue) =>
        Ranges.Lerp(targetLowerPoint, targetUpperPoint, Ranges.InverseLerp(sourceLowerPoint, sourceUpperPoint, sourceValue));

    public static IntervalAssociation FindRemapIntervalBySourceValue(float sourceValue, IReadOnlyList<PointAssociation> sortedPoints) => new()
    {
        lowerPointAssociation = GetLowerPointOfInterval(sourceValue, sortedPoints),
        upperPointAssociation = GetUpperPointOfInterval(sourceValue, sortedPoints),
    };

    /// <summary>
    /// On an exact hit this and the upper search meet at the same source, so InverseLerp gives 0
    /// and the lower point's target is used. Of several points with that source, the last one
    /// decides.
    /// </summary>
    public static PointAssociation GetLowerPointOfInterval(float value, IReadOnlyList<PointAssociation> sortedPoints) =>
        sortedPoints.Last(point => point.source <= value);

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

public class NormalizationException : Exception
{
    /// <summary>
    /// The values go into Data and not the message; LogData copies them from there into its
    /// details.
    /// </summary>
    public NormalizationException(float min, float max, float value, float result) : base("Result is not a normalized value")
    {
        Data["Min"] = min;
        Data["Max"] = max;
        Data["Value"] = value;
        Data["Result"] = result;
    }
}
