using Orvex;

namespace Common.Core.UI.InputHandlers;

/// <summary>
/// Takes short spikes out of one coordinate: its output moves toward a level only after the finger has held at least
/// that level for the whole delay.
/// </summary>
public sealed class InputFilter
{
    private const float FrameMilliseconds = 15.666668f;

    private readonly Frame _frame;
    private readonly List<FilterValue> _values;
    private readonly float _delay;
    private float _lastValue;
    private bool _haveNewValues;

    public InputFilter(float delayMilliseconds, Frame frame)
    {
        _frame = frame;
        _delay = delayMilliseconds / 1000;
        _values = new List<FilterValue>((int)MathF.Ceiling(delayMilliseconds / FrameMilliseconds) + 1);
    }

    public void AddValue(float value)
    {
        if (_values.Count == 0)
            _lastValue = value;
        _values.Add(new FilterValue(value, _frame.realtimeSinceStartup));
        ProcessValues();
    }

    public float GetValue()
    {
        ProcessValues();
        return _lastValue;
    }

    public bool HaveNewValues() => _haveNewValues;

    public void Clear() => _values.Clear();

    private void ProcessValues()
    {
        var last = FindLastHeld();
        if (last < 0)
            return;
        var lowest = float.MaxValue;
        var highest = float.MinValue;
        for (var i = last; i < _values.Count; i++)
        {
            lowest = MathF.Min(lowest, _values[i].value);
            highest = MathF.Max(highest, _values[i].value);
        }
        _lastValue = _values[last].value > _lastValue ? MathF.Max(lowest, _lastValue) : MathF.Min(highest, _lastValue);
        _haveNewValues = true;
        _values.RemoveRange(0, last + 1);
    }

    /// <summary>The newest sample that is as old as the delay.</summary>
    private int FindLastHeld()
    {
        var end = _frame.realtimeSinceStartup - _delay;
        var last = -1;
        while (last + 1 < _values.Count && _values[last + 1].time <= end)
            last++;
        return last;
    }

    private readonly record struct FilterValue(float value, float time);
}
