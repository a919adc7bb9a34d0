/*
 * Closes the generic goal over long; the other constructors chain to the primary one, and Create
 * gives the base class its new instances.
 */
namespace QuarnMobile.MathHelpers;

public sealed class LongGoal(long currentValue, long targetValue, long defaultValue = 0) : Goal<LongGoal, long>(currentValue, targetValue, defaultValue)
{
    public LongGoal(long targetValue) : this(0, targetValue)
    {
    }

    public LongGoal(RawRawGoal<long> raw) : this(raw.currentValue, raw.targetValue, raw.defaultValue)
    {
    }

    protected override LongGoal Create(long currentValue, long targetValue, long defaultValue) => new(currentValue, targetValue, defaultValue);
}
