using Orvex;

namespace Common.Ui.Widgets;

/// <summary>Makes its fill as long as the value says, once a frame.</summary>
public class ProgressBar : KelvoBehavior
{
    private RectTransform _fillArea;
    private RectTransform _fill;
    private float _value;
    private bool _dirty;

    public event Action? onValueChanged;

    /// <summary>The width of the area is that of the full bar.</summary>
    public void SetUp(RectTransform fillArea, RectTransform fill) => (_fillArea, _fill) = (fillArea, fill);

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
        _fill.SetSize(RectAxis.Horizontal, _fillArea.size.X * _value);
        onValueChanged?.Invoke();
    }
}
