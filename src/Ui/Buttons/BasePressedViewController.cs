using Orvex;

namespace Common.Ui.Buttons;

/// <summary>Shows on some part of an element how far the element is pressed.</summary>
public abstract class BasePressedViewController : KelvoBehavior
{
    private UiInputPressedController? _uiInputPressedController;

    /// <summary>The controller beside it, unless another one is to be followed.</summary>
    public UiInputPressedController uiInputPressedController
    {
        get => _uiInputPressedController ??= GetOrAdd<UiInputPressedController>();
        set => _uiInputPressedController = value;
    }

    protected override void OnEnabled()
    {
        Refresh();
        uiInputPressedController.onNormalizeValueChanged += Refresh;
    }

    protected override void OnDisabled() => uiInputPressedController.onNormalizeValueChanged -= Refresh;

    protected abstract void Apply(float normalizedValue);

    private void Refresh() => Apply(uiInputPressedController.normalizedValue);
}
