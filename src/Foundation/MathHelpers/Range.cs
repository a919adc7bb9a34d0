/*
 * Holds two bounds and tests whether a value lies between them. The raw constructor chains to the
 * checking one, which throws if the minimum is above the maximum; equal bounds pass and leave one
 * value.
 */
namespace QuarnMobile.MathHelpers;

/// <summary>A closed range: both bounds belong to it.</summary>
public class Range<T> : IRange<T> where T : IComparable<T>
{
    private readonly T _min;
    private readonly T _max;

    public Range(T min, T max)
    {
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
