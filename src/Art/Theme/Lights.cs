using SkiaSharp;

namespace Art.Theme;

/// <summary>A soft light that fills its rectangle and ends at its edges; in a dark colour, a shadow.</summary>
public sealed record Halo(SKColor color) : Picture
{
    public override void Paint(SKCanvas canvas, SKRect rect)
        => canvas.Glow(new(rect.MidX, rect.MidY), rect.Width / 2, color, rect.Height / rect.Width);
}

/// <summary>White rays around a bright middle.</summary>
public sealed record Glory : Picture
{
    public override float detail => .5f;

    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        new Rays(SKColors.White.Fade(0.6f)).Paint(canvas, rect);
        canvas.Glow(new(rect.MidX, rect.MidY), rect.Width * 0.27f, SKColors.White);
    }
}

/// <summary>Light that rises from the middle of the lower edge and spreads.</summary>
public sealed record Beam(SKColor color) : Picture
{
    public override float reach => 30;

    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        using var shader = SKShader.CreateLinearGradient(
            new(0, rect.Bottom), new(0, rect.Top), [color, color.Fade(0.35f), color.Fade(0)], SKShaderTileMode.Clamp);
        using var filter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 9);
        using var paint = Brush.Paint(SKColors.Black);
        (paint.Shader, paint.MaskFilter) = (shader, filter);
        foreach (var width in new[] { rect.Width, rect.Width * 0.5f })
        {
            using var cone = Shapes.Polygon(0, rect.MidX - width / 2, rect.Top, rect.MidX + width / 2, rect.Top,
                rect.MidX + width / 5, rect.Bottom, rect.MidX - width / 5, rect.Bottom);
            canvas.DrawPath(cone, paint);
        }
    }
}

/// <summary>A shade across the room that fades out upward and downward.</summary>
public sealed record Dusk : Picture
{
    public override float ends => 2;

    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        using var path = Shapes.Round(rect, 0);
        var shade = SKColors.Black.Fade(0.24f);
        canvas.Fill(path, shade.Fade(0), shade, shade, shade, shade, shade.Fade(0));
    }
}
