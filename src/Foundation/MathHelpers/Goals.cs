/*
 * Models progress toward a whole-number target as immutable goals, with int and long versions on
 * one generic base. AddProgress clamps a change to the goal's bounds and reports the part that
 * took effect as a delta. ApplyDelta and RevertDelta replay or undo such a delta, and throw
 * instead of clamping. GetRaw copies the three numbers into a plain holder, and GoalsRetriever
 * picks the goal class back from that holder's type argument.
 */
using System.Numerics;

namespace QuarnMobile.MathHelpers;

public interface IGoal
{
    bool achieved { get; }
    bool started { get; }
    float normalizedProgress { get; }

    IGoal ApplyDelta(IDelta delta);
    IRawGoal GetRaw();
    string TargetValueToString();
}

public interface IGoal<T> : IGoal
{
    T currentValue { get; }
    T targetValue { get; }

    /// <summary>Adds as much of the progress as the goal can take, which <paramref name="appliedDelta"/> tells.</summary>
    IGoal<T> AddProgress(T progress, out Delta<T> appliedDelta);
}

/// <summary>Progress between a start value and a target. Immutable: every change gives a new goal.</summary>
public abstract class Goal<TGoal, T>(T currentValue, T targetValue, T defaultValue) : IGoal<T>
    where TGoal : Goal<TGoal, T>
    where T : struct, IBinaryInteger<T>
{
    private readonly T _currentValue = currentValue;
    private readonly T _targetValue = targetValue;
    private readonly T _defaultValue = defaultValue;

    public T currentValue => _currentValue;
    public T targetValue => _targetValue;
    public bool achieved => _currentValue >= _targetValue;
    /// <summary>
    /// Strict, so a goal that still stands at its default value doesn't count as started.
    /// </summary>
    public bool started => _defaultValue < _currentValue;
    /// <summary>
    /// Measured from zero and not from the default value: 3 of 4 gives 0.75. The division is done
    /// in floats, so a zero target doesn't throw.
    /// </summary>
    public float normalizedProgress => float.CreateChecked(_currentValue) / float.CreateChecked(_targetValue);

    public TGoal AddProgress(T progress, out Delta<T> appliedDelta)
    {
        var sum = _currentValue + progress;
        // With current 8, target 10 and progress 5 the sum 13 is cut to 10; negative progress
        // stops at the default value in the same way.
        var newValue = sum <= _defaultValue ? _defaultValue : sum >= _targetValue ? _targetValue : sum;
        // Computed from the clamped value, so RevertDelta on the returned goal leads back to the
        // current value.
        appliedDelta = new Delta<T>(newValue - _currentValue);
        return Create(newValue, _targetValue, _defaultValue);
    }

    public TGoal ApplyDelta(Delta<T> delta) => ChangeTo(_currentValue + delta.value);

    public TGoal RevertDelta(Delta<T> delta) => ChangeTo(_currentValue - delta.value);

    public IRawGoal GetRaw() => new RawRawGoal<T> { currentValue = _currentValue, targetValue = _targetValue, defaultValue = _defaultValue };

    public string CurrentValueToString() => $"{_currentValue}";

    public string TargetValueToString() => $"{_targetValue}";

    /// <summary>
    /// Callers that know only the interface must pass a delta of the goal's own number type, or the
    /// cast throws.
    /// </summary>
    IGoal IGoal.ApplyDelta(IDelta delta) => ApplyDelta((Delta<T>)delta);

    IGoal<T> IGoal<T>.AddProgress(T progress, out Delta<T> appliedDelta) => AddProgress(progress, out appliedDelta);

    /// <summary>
    /// Lets the base class return the concrete goal type. It must pass the three values on
    /// unchanged, as they are already checked or clamped.
    /// </summary>
    protected abstract TGoal Create(T currentValue, T targetValue, T defaultValue);

    /// <summary>
    /// Both bounds are allowed: with default 0 and target 10, a result of 10 passes and 11 throws.
    /// </summary>
    private TGoal ChangeTo(T newValue) => newValue > _targetValue || newValue < _defaultValue
        ? throw new InvalidDeltaAppliedException<T>(_currentValue, _targetValue, _defaultValue)
        : Create(newValue, _targetValue, _defaultValue);
}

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

public interface IRawGoal;

public class RawRawGoal<T> : IRawGoal
{
    public T currentValue = default!;
    public T targetValue = default!;
    public T defaultValue = default!;
}

public static class GoalsRetriever
{
    /// <summary>
    /// Null matches neither type pattern, so it ends in the same exception as an unknown raw type.
    /// </summary>
    public static IGoal Retrieve(IRawGoal context) => context switch
    {
        RawRawGoal<int> raw => new IntGoal(raw),
        RawRawGoal<long> raw => new LongGoal(raw),
        _ => throw new ArgumentOutOfRangeException(nameof(context)),
    };

    /// <summary>
    /// T must match the number type in the raw goal: asking for long from a RawRawGoal of int fails
    /// in the cast.
    /// </summary>
    public static IGoal<T> Retrieve<T>(IRawGoal context) => (IGoal<T>)Retrieve(context);
}
