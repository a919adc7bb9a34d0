using System.Numerics;
using Common.Ui.Buttons;

namespace Ui.Templates;

/// <summary>Shrinks a little under the finger. A face sinks instead, and a backdrop stays as it is.</summary>
public sealed class PressedSize : BasePressedViewController
{
    private const float MostShare = .05f;
    private const float MostUnits = 12;

    private Vector3 _restScale;
    private Vector3 _shownScale;

    protected override void Apply(float normalizedValue)
    {
        // whoever else has scaled it meanwhile has the say
        if (rect.localScale != _shownScale)
            _restScale = rect.localScale;
        var isStill = normalizedValue == 0 || GetComponent<ButtonFace>() != null || engine.pointer.IsBackdrop(sceneObject);
        var share = isStill ? 0 : normalizedValue * Math.Min(MostShare, MostUnits / Math.Max(rect.size.X, rect.size.Y));
        rect.localScale = _shownScale = _restScale * new Vector3(1 - share, 1 - share, 1);
    }
}
