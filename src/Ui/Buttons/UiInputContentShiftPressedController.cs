using System.Numerics;
using Orvex;

namespace Common.Ui.Buttons;

/// <summary>Moves the content of an element under the finger.</summary>
public sealed class UiInputContentShiftPressedController : BasePressedViewController
{
    private Vector2 _pressedButtonShift = new(0, -5);
    private RectTransform _viewNode = null!;
    private Vector2 _origin;

    public void SetUp(RectTransform viewNode, Vector2 pressedButtonShift)
        => (_viewNode, _pressedButtonShift) = (viewNode, pressedButtonShift);

    /// <summary>To be called after the content was moved by others.</summary>
    public void RefreshOrigin() => _origin = _viewNode.anchoredPosition;

    protected override void OnCreated() => RefreshOrigin();

    protected override void Apply(float normalizedValue) => _viewNode.anchoredPosition = _origin + _pressedButtonShift * normalizedValue;
}
