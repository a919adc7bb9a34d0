using Orvex;
using SkiaSharp;

namespace Art.Theme;

/// <summary>The few strokes that all pictures are painted with. They make what they need anew: use them inside a
/// <see cref="Picture"/>, not in every frame.</summary>
public static class Brush
{
    public static void Fill(this SKCanvas canvas, SKPath path, SKColor color)
    {
        using var paint = Paint(color);
        canvas.DrawPath(path, paint);
    }

    /// <summary>Fills from the top of the path to its bottom, the colours evenly apart.</summary>
    public static void Fill(this SKCanvas canvas, SKPath path, params SKColor[] colors)
    {
        var bounds = path.TightBounds;
        using var shader = SKShader.CreateLinearGradient(
            new(bounds.MidX, bounds.Top), new(bounds.MidX, bounds.Bottom), colors, SKShaderTileMode.Clamp);
        canvas.Fill(path, shader);
    }

    public static void Fill(this SKCanvas canvas, SKPath path, SKShader shader)
    {
        using var paint = Paint(SKColors.Black);
        paint.Shader = shader;
        canvas.DrawPath(path, paint);
    }

    public static void Stroke(this SKCanvas canvas, SKPath path, float width, SKColor color)
    {
        using var paint = Paint(color);
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = width;
        paint.StrokeCap = SKStrokeCap.Round;
        paint.StrokeJoin = SKStrokeJoin.Round;
        canvas.DrawPath(path, paint);
    }

    /// <param name="blur">Full width of the soft edge.</param>
    public static void Shadow(this SKCanvas canvas, SKPath path, float down, float blur, SKColor color, float right = 0)
    {
        using var paint = Paint(color);
        using var filter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur / 2);
        paint.MaskFilter = filter;
        canvas.Save();
        canvas.Translate(right, down);
        canvas.DrawPath(path, paint);
        canvas.Restore();
    }

    /// <summary>A shadow or a light inside the path, from its top edge, or from the bottom edge when it moves up.</summary>
    public static void Inside(this SKCanvas canvas, SKPath path, float down, float blur, SKColor color, float right = 0)
    {
        using var builder = new SKPathBuilder();
        builder.AddRect(SKRect.Inflate(path.Bounds, 40 + blur, 40 + blur));
        using var all = builder.Detach();
        using var moved = path.Moved(right, down);
        using var around = all.Op(moved, SKPathOp.Difference);
        using var paint = Paint(color);
        using var filter = blur > 0 ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur / 2) : null;
        paint.MaskFilter = filter;
        canvas.Save();
        canvas.ClipPath(path, antialias: true);
        canvas.DrawPath(around, paint);
        canvas.Restore();
    }

    /// <summary>A fine line inside the path, its strength given for the top, the upper third and the bottom.</summary>
    public static void Edge(this SKCanvas canvas, SKPath path, float width, SKColor color, float top, float upper, float bottom)
    {
        var bounds = path.Bounds;
        using var shader = SKShader.CreateLinearGradient(
            bounds.Location, new(bounds.Left, bounds.Bottom), [color.Fade(top), color.Fade(upper), color.Fade(bottom)],
            [0, 0.3f, 1], SKShaderTileMode.Clamp);
        using var paint = Paint(SKColors.Black);
        paint.Shader = shader;
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = width * 2;
        canvas.Save();
        canvas.ClipPath(path, antialias: true);
        canvas.DrawPath(path, paint);
        canvas.Restore();
    }

    /// <summary>A soft round light that ends at the radius.</summary>
    public static void Glow(this SKCanvas canvas, SKPoint middle, float radius, SKColor color, float flat = 1)
    {
        using var shader = SKShader.CreateRadialGradient(
            default, radius, [color, color.Fade(0.55f), color.Fade(0.16f), color.Fade(0)], [0, 0.35f, 0.72f, 1],
            SKShaderTileMode.Clamp);
        using var paint = Paint(SKColors.Black);
        paint.Shader = shader;
        canvas.Save();
        canvas.Translate(middle.X, middle.Y);
        canvas.Scale(1, flat);
        canvas.DrawCircle(0, 0, radius, paint);
        canvas.Restore();
    }

    /// <summary>Writes around a point, by the height of the capitals.</summary>
    public static void Write(this SKCanvas canvas, string text, SKPoint middle, TextStyle style, SKColor color)
    {
        using var font = new SKFont(style.font.typeface, style.size) { Subpixel = true, Hinting = SKFontHinting.None };
        using var paint = Paint(color);
        canvas.DrawText(text, middle.X, middle.Y + style.size * Font.Capitals / 2, SKTextAlign.Center, font, paint);
    }

    public static SKPaint Paint(SKColor color) => new() { Color = color, IsAntialias = true, IsDither = true };
}
