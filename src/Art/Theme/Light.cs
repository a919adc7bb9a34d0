using SkiaSharp;

namespace Art.Theme;

/// <summary>A soft light that fills the rectangle: behind what is ready, and behind the thing a menu is about.</summary>
public sealed record Light(SKColor color) : Picture
{
    public static readonly Light ready = new(new SKColor(0xFFFFDFA6).Fade(0.3f));

    public override void Paint(SKCanvas canvas, SKRect rect) =>
        canvas.Glow(new(rect.MidX, rect.MidY), rect.Width / 2, color, rect.Height / rect.Width);
}
