/*
 * Adds two deltas of the same type into a new one, such as 2 and 3 into 5, and leaves both as they
 * were.
 */
namespace QuarnMobile.MathHelpers;

public static class DeltasMerger
{
    public static IDelta Merge(IDelta left, IDelta right)
    {
        if (left.GetType() != right.GetType())
            throw new Exception("Cannot merge deltas of different types");
        // Equal types other than int and long pass the check above and throw here.
        return (left, right) switch
        {
            (Delta<int> a, Delta<int> b) => new Delta<int>(a.value + b.value),
            (Delta<long> a, Delta<long> b) => new Delta<long>(a.value + b.value),
            _ => throw new ArgumentOutOfRangeException(nameof(left)),
        };
    }
}
