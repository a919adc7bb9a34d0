/*
 * Draws a blurred rounded rectangle that reaches beyond its rect, and leaves presses to others.
 */
using System.Numerics;
using Art.Theme;
using Orvex;
using SkiaSharp;

namespace Common.Ui.StencilHole;

/// <summary>A rounded shape with a soft edge, a little larger than its rect.</summary>
public sealed class HoleShape : Graphic
{
    private const float Margin = 14;
    private const float Softness = 3;

    /// <summary>
    /// The hole must not catch the press it is meant to let through.
    /// </summary>
    public HoleShape() => raycastTarget = false;

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        using var edge = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, Softness);
        using var paint = new SKPaint { IsAntialias = true, MaskFilter = edge };
        // Grows by the margin on every side: a 100 by 60 rect is drawn as 128 by 88, starting at
        // -14, -14.
        canvas.DrawRoundRect(SKRect.Inflate(SKRect.Create(size.X, size.Y), Margin, Margin), Corner.LargeCard, Corner.LargeCard, paint);
    }
}
