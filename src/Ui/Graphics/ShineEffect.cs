using System.Numerics;
using SkiaSharp;

namespace Common.Ui.Graphics;

/// <summary>Light over a graphic of the interface.</summary>
public sealed class ShineEffect() : BaseShineEffect(90)
{
    protected override SKPoint FindCenter(Vector2 size) => new(size.X / 2 * (1 + shineOffset), size.Y / 2);
}
