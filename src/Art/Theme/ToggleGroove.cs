/*
 * Paints a capsule-shaped groove: the corner radius is half the height, which turns both short
 * ends into semicircles.
 */
using SkiaSharp;

namespace Art.Theme;

internal sealed record ToggleGroove : Picture
{
    public override float reach => 2;

    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        using var path = Shapes.Round(rect, rect.Height / 2);
        canvas.Fill(path, Palette.fern.Darker(3), Palette.fern);
        canvas.Inside(path, 3, 9, Palette.fern.Darker(26).Fade(0.7f));
    }
}
