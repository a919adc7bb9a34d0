/*
 * Contract for testing whether a value belongs to a range.
 */
namespace QuarnMobile.MathHelpers;

public interface IRange<in T>
{
    bool InTheRange(T value);
}
