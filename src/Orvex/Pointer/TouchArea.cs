using System.Numerics;
using SkiaSharp;

namespace Orvex;

/// Catches pointers on its rect without showing anything.
public sealed class TouchArea : Graphic
{
    protected override void Draw(SKCanvas canvas, Vector2 size) { }
}
