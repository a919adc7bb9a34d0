using System.Numerics;
using SkiaSharp;

namespace Common.Ui.Graphics;

/// <summary>Light over a sprite in the scene, which is one unit long and wide before its object's scale.</summary>
public sealed class ShineSprite() : BaseShineEffect(.3f)
{
    protected override SKRect GetPlace(Vector2 size) => SKRect.Create(-.5f, -.5f, 1, 1);
}
