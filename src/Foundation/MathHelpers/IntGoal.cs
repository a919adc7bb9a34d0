/*
 * Closes the generic goal over int; the other constructors chain to the primary one, and Create
 * gives the base class its new instances.
 */
namespace QuarnMobile.MathHelpers;

public sealed class IntGoal(int currentValue, int targetValue, int defaultValue = 0) : Goal<IntGoal, int>(currentValue, targetValue, defaultValue)
{
    public IntGoal(int targetValue) : this(0, targetValue)
    {
    }

    public IntGoal(RawRawGoal<int> raw) : this(raw.currentValue, raw.targetValue, raw.defaultValue)
    {
    }

    protected override IntGoal Create(int currentValue, int targetValue, int defaultValue) => new(currentValue, targetValue, defaultValue);
}
