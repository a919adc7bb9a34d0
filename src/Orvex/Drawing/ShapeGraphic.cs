using System.Numerics;
using SkiaSharp;

namespace Orvex;

/// <summary>A shape of the interface. Its origin is the middle of the rect, y up.</summary>
public sealed class ShapeGraphic : Graphic
{
    /// <summary>Without a shape it fills its rect.</summary>
    public Shape? shape { get; set => Set(ref field, value); }

    public ShapeStyle style { get; set => Set(ref field, value); } = new();

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        canvas.Translate(size.X / 2, size.Y / 2);
        canvas.Scale(1, -1);
        var half = size / 2;
        style.Draw(canvas, shape ?? new RoundedRectangle(new Rect(-half, size)), color, new SKRect(-half.X, half.Y, half.X, -half.Y));
    }
}
