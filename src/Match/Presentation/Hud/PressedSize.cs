/*
 * Scales the rect evenly from 1 at rest to .95 when fully pressed, and leaves z at 1.
 */
using System.Numerics;
using Common.Ui.Buttons;

namespace Common.Core.Hud;

/// <summary>Shrinks a little under the finger.</summary>
public sealed class PressedSize : BasePressedViewController
{
    private const float Shrinking = .05f;

    protected override void Apply(float normalizedValue) => rect.localScale = new Vector3(new Vector2(1 - Shrinking * normalizedValue), 1);
}
