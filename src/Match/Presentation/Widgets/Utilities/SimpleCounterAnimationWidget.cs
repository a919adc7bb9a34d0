using Orvex;

namespace Common.Core.Common.Ui.Utilities;

/// <summary>Counts in the text beside it.</summary>
public sealed class SimpleCounterAnimationWidget : BaseCounterAnimationWidget
{
    private Text? _text;

    public Func<long, string> format { get; set; } = static value => $"{value}";

    public void SetValue(long value) => (_text ??= GetOrAdd<Text>()).text = format(value);

    public override void PrepareAnimation(long valueFrom, long valueTo)
    {
        base.PrepareAnimation(valueFrom, valueTo);
        SetValue(valueFrom);
    }

    protected override void OnValueChanged(long value, float t) => SetValue(value);
}
