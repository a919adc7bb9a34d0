/*
 * Rebuilds a delta from its raw form, choosing by the raw object's type; only int and long are
 * known.
 */
namespace QuarnMobile.MathHelpers;

public static class DeltasRetriever
{
    public static IDelta Retrieve(IRawDelta context) => context switch
    {
        RawDelta<int> raw => new Delta<int>(raw),
        RawDelta<long> raw => new Delta<long>(raw),
        _ => throw new ArgumentOutOfRangeException(nameof(context)),
    };
}
