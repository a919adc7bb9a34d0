using System.Numerics;
using SkiaSharp;

namespace Common.Ui.Graphics;

/// <summary>Light over a graphic of the interface.</summary>
public sealed class ShineEffect() : BaseShineEffect(90)
{
    protected override SKRect GetPlace(Vector2 size) => SKRect.Create(size.X, size.Y);
}
