using Common.Ui.Widgets;

namespace Common.Core.Common.Ui.Utilities;

/// <summary>Fills the bar beside it.</summary>
public class ProgressBarAnimationWidget : BaseCounterAnimationWidget
{
    private ProgressBarWidget? _progressBarWidget;
    private float _minFilling;
    private float _maxFilling;

    public virtual void Fill(long currentValue, long targetValue, long maxValue)
    {
        PrepareAnimation(currentValue, targetValue);
        _minFilling = (float)currentValue / maxValue;
        _maxFilling = (float)targetValue / maxValue;
        SetValue(0);
    }

    public void SetValue(float t) => (_progressBarWidget ??= GetComponent<ProgressBarWidget>()!)
        .SetFilling(_minFilling + Math.Clamp(t, 0, 1) * (_maxFilling - _minFilling));

    protected override void OnValueChanged(long value, float t) => SetValue(t);
}
