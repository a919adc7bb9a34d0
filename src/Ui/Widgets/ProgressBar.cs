using Orvex;

namespace Common.Ui.Widgets;

/// <summary>Makes its fill as long as the value says, once a frame.</summary>
public class ProgressBar : KelvoBehavior
{
    private RectTransform _fill;
    private float _value;
    private bool _dirty;

    public event Action? onValueChanged;

    /// <summary>The fill stands in the area of the full bar.</summary>
    public void SetUp(RectTransform fill) => _fill = fill;

    public void Set(float normValue)
    {
        _value = Math.Clamp(normValue, 0, 1);
        _dirty = true;
    }

    protected override void OnLateUpdate()
    {
        if (!_dirty)
            return;
        _dirty = false;
        _fill.anchorMax = _fill.anchorMax with { X = _value };
        onValueChanged?.Invoke();
    }
}
