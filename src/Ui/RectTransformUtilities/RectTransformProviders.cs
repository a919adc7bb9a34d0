using Orvex;

namespace QuarnMobile.Ui.RectTransformUtilities;

/// <summary>Something on the screen that may change or not be there yet.</summary>
public interface IRectTransformProvider
{
    bool hasValue { get; }
    RectTransform value { get; }
}

public sealed class ConstantRectTransformProvider(RectTransform rectTransform) : IRectTransformProvider
{
    public bool hasValue => true;
    public RectTransform value => rectTransform;
}

/// <summary>Stands for another provider that can be replaced.</summary>
public sealed class DynamicRectTransformProvider(IRectTransformProvider? target = null) : IRectTransformProvider
{
    private IRectTransformProvider? _target = target;

    public bool hasValue => _target != null;
    public RectTransform value => _target!.value;

    public void SetTarget(IRectTransformProvider target) => _target = target;

    public void ResetTarget() => _target = null;
}
