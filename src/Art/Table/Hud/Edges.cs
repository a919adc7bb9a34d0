using Art.Theme;
using SkiaSharp;

namespace Art.Table.Hud;

static class Edges
{
    /// <summary>A fine line just inside a rounded rectangle that changes from its top to its bottom.</summary>
    public static void Edge(this SKCanvas canvas, SKRect rect, float corner, float width, SKColor[] colors, float[] places)
    {
        using var line = Shapes.Round(SKRect.Inflate(rect, -width / 2, -width / 2), corner - width / 2);
        using var shader = SKShader.CreateLinearGradient(
            new(0, rect.Top), new(0, rect.Bottom), colors, places, SKShaderTileMode.Clamp);
        using var paint = new SKPaint
        {
            IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = width, Shader = shader,
        };
        canvas.DrawPath(line, paint);
    }
}
