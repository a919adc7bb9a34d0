/*
 * Paints a chalk cube seen from a corner in the box of 100: two side faces, the wrapper on them,
 * then the top with its hollow. Side fills one quad, and Paint clips all the quads to the rounded
 * cube outline. Later fills cover earlier ones, so the cream faces come before the coloured bands.
 */
using Art.Theme;
using SkiaSharp;
using static Art.Theme.Palette;
using static Art.Theme.Shapes;

namespace Art.Icons;

/// <summary>A booster: a cube of chalk in its wrapper.</summary>
public sealed record ChalkBox(SKColor color) : Icon
{
    protected override void Paint(SKCanvas canvas)
    {
        using var cube = Polygon(3, 50, 2, 95, 25, 95, 74, 50, 98, 5, 74, 5, 25);
        using var top = Polygon(1.5f, 50, 2, 95, 25, 50, 48.5f, 5, 25);
        using var hollow = Oval(50, 22.5f, 22, 10.5f);
        canvas.Save();
        canvas.ClipPath(cube, antialias: true);
        Side(canvas, cream, cream.Darker(5), 0, 22, 50, 48, 50, 100, 0, 78);
        Side(canvas, cream.Darker(13), cream.Darker(17), 50, 48, 100, 22, 100, 78, 50, 100);
        // The wrapper band shares its upper edge with the cream face but ends at 44 and 68 instead
        // of 78 and 100, so chalk shows below it.
        Side(canvas, color, color.Darker(2), 0, 22, 50, 48, 50, 68, 0, 44);
        Side(canvas, color.Shaded(11), color.Shaded(14), 50, 48, 100, 22, 100, 44, 50, 68);
        Side(canvas, color, color, 14, 59, 41, 72.5f, 41, 83, 14, 69.5f);
        Side(canvas, color.Shaded(14), color.Shaded(14), 59, 72.5f, 86, 59, 86, 69.5f, 59, 83);
        canvas.Restore();
        canvas.Fill(top, color.Lit(9), color.Lit(6));
        canvas.Inside(top, 1.4f, 1.4f, color.Lit(22).Fade(0.8f));
        canvas.Sunk(hollow, color.Darker(2));
    }

    private static void Side(SKCanvas canvas, SKColor from, SKColor to, params float[] points)
    {
        using var side = Polygon(0, points);
        canvas.Fill(side, from, to);
    }
}
