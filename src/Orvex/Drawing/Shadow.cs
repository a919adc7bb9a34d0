using System.Numerics;
using SkiaSharp;

namespace Orvex;

/// <summary>Draws the graphic a second time, in one colour, behind it.</summary>
public sealed class Shadow : GraphicEffect
{
    /// <summary>From the graphic to its shadow, y up.</summary>
    public Vector2 effectDistance { get; set => Set(ref field, value); } = new(0, -4);

    public Color color { get; set => Set(ref field, value); } = Color.Black.WithAlpha(.4f);

    /// <summary>The width of its soft edge.</summary>
    public float blur { get; set => Set(ref field, value); }

    protected internal override void Begin(SKCanvas canvas, Vector2 size)
    {
        using var filter = SKImageFilter.CreateDropShadow(
            effectDistance.X, -effectDistance.Y, blur / 2, blur / 2, (SKColor)color);
        using var paint = new SKPaint { ImageFilter = filter };
        canvas.SaveLayer(paint);
    }
}
