using SkiaSharp;

namespace Art.Theme;

public static class Slider
{
    private const float Groove = 18;

    private static readonly Bar _bar = new(Palette.honey);
    private static readonly CueBall _knob = new();

    /// <summary>The rectangle's height is the knob's; the groove ends with the rectangle.</summary>
    public static void Draw(SKCanvas canvas, SKRect rect, float value)
    {
        var groove = new SKRect(rect.Left, rect.MidY - Groove / 2, rect.Right, rect.MidY + Groove / 2);
        var x = rect.Left + (rect.Width - rect.Height) * Math.Clamp(value, 0, 1);
        _bar.Draw(canvas, groove, (x + rect.Height / 2 - groove.Left) / groove.Width);
        _knob.Draw(canvas, SKRect.Create(x, rect.Top, rect.Height, rect.Height));
    }
}
