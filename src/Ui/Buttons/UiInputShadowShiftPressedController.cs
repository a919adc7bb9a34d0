using System.Numerics;
using Orvex;

namespace Common.Ui.Buttons;

/// <summary>An element that is pressed down hides its shadow.</summary>
public sealed class UiInputShadowShiftPressedController : BasePressedViewController
{
    private Shadow? _shadow;
    private Vector2 _initialShadowEffectDistance;

    /// <summary>The shadow beside it, unless another is set.</summary>
    public Shadow shadow
    {
        get => _shadow ??= GetOrAdd<Shadow>();
        set => _shadow = value;
    }

    protected override void OnCreated() => _initialShadowEffectDistance = shadow.effectDistance;

    protected override void Apply(float normalizedValue) => shadow.effectDistance = _initialShadowEffectDistance * (1 - normalizedValue);
}
