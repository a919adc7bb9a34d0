/*
 * Plain holder for a goal's three numbers.
 */
namespace QuarnMobile.MathHelpers;

public class RawRawGoal<T> : IRawGoal
{
    public T currentValue = default!;
    public T targetValue = default!;
    public T defaultValue = default!;
}
