using SkiaSharp;

namespace Art.Table;

static class Shadows
{
    /// <summary>The shadow of something flat over the ground, moved away from the lamp.</summary>
    public static void Cast(this SKCanvas canvas, SKPath path, SKSize offset, float sigma, SKColor color)
    {
        using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, sigma);
        using var paint = new SKPaint { Color = color, IsAntialias = true, MaskFilter = soft };
        canvas.Save();
        canvas.Translate(offset.Width, offset.Height);
        canvas.DrawPath(path, paint);
        canvas.Restore();
    }
}
