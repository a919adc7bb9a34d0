using Orvex;
using TextFormatting;

namespace Common.Core.Common.Ui.Utilities;

/// <summary>Also says how many of how many there are.</summary>
public sealed class ProgressBarCounterAnimationWidget : ProgressBarAnimationWidget
{
    private long _missionProgressTarget;

    /// <summary>In the bar, unless it stands elsewhere.</summary>
    public Text progressText
    {
        get => field ??= GetComponentInChildren<Text>(true)!;
        set;
    }

    public override void Fill(long currentValue, long targetValue, long maxValue)
    {
        _missionProgressTarget = maxValue;
        base.Fill(currentValue, targetValue, maxValue);
        SetValue(currentValue, 0);
    }

    public void SetValue(long value, float t)
    {
        SetValue(t);
        progressText.text = NumberHelpers.FormatFractionalNumber(value, _missionProgressTarget);
    }

    protected override void OnValueChanged(long value, float t) => SetValue(value, t);
}
