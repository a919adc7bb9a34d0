using System.Diagnostics.CodeAnalysis;
using Orvex;
using TextFormatting;

namespace Common.Ui.Widgets;

/// <summary>A progress bar that can change its colour and its length.</summary>
public class ProgressBarWidget : KelvoBehavior
{
    public const float MinFilling = 0;
    public const float MaxFilling = 1;

    private RectTransform _rectTransform;
    private Graphic _fill;
    private float _value;
    private bool _dirty;

    public event Action? onValueChanged;

    [SuppressMessage("Style", "IDE1006")]
    public float Value => _value;

    /// <summary>The fill stands in the area of the full bar.</summary>
    public void SetUp(RectTransform rectTransform, Graphic fill) => (_rectTransform, _fill) = (rectTransform, fill);

    public void SetFilling(float normValue)
    {
        _value = Math.Clamp(normValue, MinFilling, MaxFilling);
        _dirty = true;
    }

    /// <param name="count">Gets the two numbers as a fraction.</param>
    public void SetProgress(long current, long max, Text count)
    {
        SetFilling((float)current / max);
        count.text = NumberHelpers.FormatFractionalNumber(current, max);
    }

    /// <summary>Shows the value at once.</summary>
    public void ForceSetFilling(float normValue)
    {
        _value = Math.Clamp(normValue, MinFilling, MaxFilling);
        Apply();
    }

    public void SetWidth(float width) => _rectTransform.SetSize(RectAxis.Horizontal, width);

    public void SetColor(Color color) => _fill.color = color;

    protected override void OnLateUpdate()
    {
        if (!_dirty)
            return;
        _dirty = false;
        Apply();
    }

    private void Apply()
    {
        _fill.rect.anchorMax = _fill.rect.anchorMax with { X = _value };
        onValueChanged?.Invoke();
    }
}
