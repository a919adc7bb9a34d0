using System.Numerics;
using SkiaSharp;

namespace Orvex;

/// <summary>Catches pointers on its rect without showing anything.</summary>
public sealed class TouchArea : Graphic
{
    protected override void Draw(SKCanvas canvas, Vector2 size) { }
}
