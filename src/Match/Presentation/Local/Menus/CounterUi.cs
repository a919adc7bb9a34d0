using Currencies;
using Orvex;

namespace Client.Core.Menus;

/// <summary>Counts from one number to another as an animation tells it.</summary>
public sealed class CounterUi : KelvoBehavior
{
    private Text _valueText = null!;
    private int _startValue;
    private int _targetValue;
    private int? _currentValue;

    public bool isActive { get; set; }

    /// <summary>How far it has counted, from 0 to 1.</summary>
    public float normalizedValue { get; set; }

    public void Set(int startValue, int targetValue)
    {
        _startValue = startValue;
        _targetValue = targetValue;
        _currentValue = null;
    }

    protected override void OnCreated() => _valueText = GetOrAdd<Text>();

    protected override void OnUpdate()
    {
        if (!isActive)
            return;
        var value = (int)MathF.Round(_startValue + (_targetValue - _startValue) * Math.Clamp(normalizedValue, 0, 1));
        if (value == _currentValue)
            return;
        _currentValue = value;
        Helpers.SetText(_valueText, value);
    }
}
