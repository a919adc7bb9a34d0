using System.Numerics;
using Orvex;

namespace Common.Ui.Buttons;

/// <summary>The same for a shadow that is a picture of its own: it goes back below the element.</summary>
public sealed class UiInputCustomShadowShiftPressedController : BasePressedViewController
{
    private RectTransform _shadowNode = null!;
    private Vector2 _effectDistance;
    private Vector2 _initialShadowEffectDistance;

    public void SetUp(RectTransform shadowNode, Vector2 effectDistance) => (_shadowNode, _effectDistance) = (shadowNode, effectDistance);

    protected override void OnCreated() => _initialShadowEffectDistance = _shadowNode.anchoredPosition - _effectDistance;

    protected override void Apply(float normalizedValue)
        => _shadowNode.anchoredPosition = _initialShadowEffectDistance + _effectDistance * (1 - normalizedValue);
}
