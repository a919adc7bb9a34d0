/*
 * Plain holder for a delta's value.
 */
namespace QuarnMobile.MathHelpers;

public class RawDelta<T> : IRawDelta
{
    public T value = default!;
}
