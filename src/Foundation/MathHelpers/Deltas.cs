/*
 * Represents changes of progress, converts them to and from a raw form and adds them up. GetRaw
 * wraps a delta's value in a RawDelta, DeltasRetriever turns that back into a delta, and
 * DeltasMerger sums two of them. Delta accepts any T, but the retriever and the merger know only
 * int and long, so another type needs a case in both.
 */
namespace QuarnMobile.MathHelpers;

public interface IDelta
{
    bool isSignificant { get; }

    IRawDelta GetRaw();
}

/// <summary>A change of a goal's progress.</summary>
public class Delta<T>(T value) : IDelta
{
    public Delta(RawDelta<T> raw) : this(raw.value)
    {
    }

    public T value { get; } = value;
    /// <summary>
    /// For numbers, 0 is not significant while -1 is.
    /// </summary>
    public virtual bool isSignificant => !EqualityComparer<T>.Default.Equals(value, default);

    public virtual IRawDelta GetRaw() => new RawDelta<T> { value = value };
}

public interface IRawDelta;

public class RawDelta<T> : IRawDelta
{
    public T value = default!;
}

public static class DeltasRetriever
{
    public static IDelta Retrieve(IRawDelta context) => context switch
    {
        RawDelta<int> raw => new Delta<int>(raw),
        RawDelta<long> raw => new Delta<long>(raw),
        _ => throw new ArgumentOutOfRangeException(nameof(context)),
    };
}

public static class DeltasMerger
{
    public static IDelta Merge(IDelta left, IDelta right)
    {
        // Compares exact types, so an int delta and a long delta throw instead of being widened.
        if (left.GetType() != right.GetType())
            throw new Exception("Cannot merge deltas of different types");
        return (left, right) switch
        {
            (Delta<int> a, Delta<int> b) => new Delta<int>(a.value + b.value),
            (Delta<long> a, Delta<long> b) => new Delta<long>(a.value + b.value),
            _ => throw new ArgumentOutOfRangeException(nameof(left)),
        };
    }
}

public class InvalidDeltaAppliedException<T> : Exception
{
    /// <summary>
    /// The values go into Data, so the message stays the same for each case.
    /// </summary>
    public InvalidDeltaAppliedException(T current, T target, T @default) : base("Invalid delta applied")
    {
        Data["Current"] = current;
        Data["Target"] = target;
        Data["Default"] = @default;
    }
}
