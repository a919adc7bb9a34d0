using System.Numerics;
using Art.Table.Hud;
using Orvex;
using SkiaSharp;

namespace Common.Core.Hud;

/// <summary>The time left of a turn, around the picture of the player.</summary>
public sealed class TurnRingPicture : Graphic
{
    // as fine as the ring's movement can be seen
    private const int Steps = 800;

    private readonly TurnRing _ring = new();
    private float _fillAmount = 1;

    public TurnRingPicture() => raycastTarget = false;

    /// <summary>From 0 to 1.</summary>
    public float fillAmount
    {
        get => _fillAmount;
        set
        {
            var rounded = MathF.Round(value * Steps) / Steps;
            if (_fillAmount == rounded)
                return;
            _fillAmount = rounded;
            SetDirty();
        }
    }

    protected override void Draw(SKCanvas canvas, Vector2 size) => _ring.Draw(canvas, _fillAmount, (SKColor)color);

    protected override void OnDestroyed() => _ring.Dispose();
}
