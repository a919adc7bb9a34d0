using SkiaSharp;

namespace Art.Theme;

/// <summary>Hangs over the top edge of a card and says one thing about it. With a larger corner, a price tag.</summary>
public sealed record Ribbon(SKColor color, float corner = Corner.Ribbon) : Picture
{
    public override float reach => 16;
    public override float ends => corner + 14;

    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        using var path = Shapes.Round(rect, corner);
        canvas.Shadow(path, 4, 10, Palette.shade.Fade(0.4f));
        canvas.Fill(path, color.Lit(4), color.Darker(3));
        canvas.Inside(path, 2, 0.8f, color.Lit(14).Fade(0.8f));
    }
}
