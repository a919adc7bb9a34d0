/*
 * Paints a rounded strip in a vertical gradient with a thin light inside its top edge; Bar places
 * and clips it.
 */
using SkiaSharp;

namespace Art.Theme;

internal sealed record BarFill(SKColor color) : Picture
{
    public override float ends => 20;

    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        using var path = Shapes.Round(rect, rect.Height / 2);
        canvas.Fill(path, color.Lit(5), color.Darker(2));
        canvas.Inside(path, MathF.Min(2, rect.Height / 6), 1, color.Lit(17).Fade(0.85f));
    }
}
