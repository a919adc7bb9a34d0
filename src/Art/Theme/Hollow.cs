/*
 * Paints a recess: a light rim below it, then the floor, then a shadow inside its top edge. On
 * paper it takes sandy colours, elsewhere a translucent shade that lets the background through.
 */
using SkiaSharp;

namespace Art.Theme;

/// <summary>What is let into the room or the paper: counters, grooves of tabs and bars, fields, lists.</summary>
public sealed record Hollow(float corner = Corner.Hollow, bool onPaper = false) : Picture
{
    public override float reach => 2;
    public override float ends => corner + 10;

    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        using var path = Shapes.Round(rect, MathF.Min(corner, rect.Height / 2));
        using var lower = path.Moved(0, 1);
        // Leaves just the sliver by which the lowered copy sticks out below the path, so the
        // translucent floor isn't lightened.
        using var rim = lower.Op(path, SKPathOp.Difference);
        canvas.Fill(rim, SKColors.White.Fade(onPaper ? 0.5f : 0.07f));
        if (onPaper)
        {
            canvas.Fill(path, Palette.sand.Mix(Palette.dune, 0.6f));
            canvas.Inside(path, 2.5f, 6, new SKColor(0xFF8A6A3C).Fade(0.28f));
            return;
        }
        canvas.Fill(path, Palette.shade.Fade(0.4f));
        canvas.Inside(path, 3, 7, Palette.shade.Fade(0.42f));
    }
}
