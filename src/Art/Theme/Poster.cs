using SkiaSharp;

namespace Art.Theme;

/// <summary>An invitation on the wall of the club: season, daily rack, event, offer.</summary>
/// <param name="lightX">Where the light behind its thing stands, in parts of the size.</param>
public sealed record Poster(SKColor color, float lightX = 0.76f, float lightY = 0.35f, bool rays = false, float corner = Corner.Card)
    : Picture
{
    public override float reach => 46;

    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        using var path = Shapes.Round(rect, corner);
        var light = new SKPoint(rect.Left + rect.Width * lightX, rect.Top + rect.Height * lightY);
        canvas.Shadow(path, 14, 34, Palette.shade.Fade(0.34f));
        canvas.Fill(path, color.Lighter(6), color, color.Darker(6));
        canvas.Save();
        canvas.ClipPath(path, antialias: true);
        if (rays)
            Rays.Paint(canvas, light, rect.Height, color.Lighter(45).Fade(0.45f), 12);
        canvas.Glow(light, rect.Width * 0.62f, color.Lighter(40).Fade(0.42f));
        canvas.Restore();
        canvas.Inside(path, 1.5f, 0, SKColors.White.Fade(0.22f));
    }
}
