/*
 * Stands a picture of a lying cue upright with one matrix, and puts a stepped shadow beneath it.
 */
using Art.Theme;
using SkiaSharp;

namespace Art.Table.Hud;

static class UprightCue
{
    private static readonly SKPaint _shade = new() { Color = SKColors.Black.Fade(0.16f), IsAntialias = true };
    private static readonly SKPath _outline = Shapes.Polygon(0, 0, -0.23f, 1, -0.5f, 1, 0.5f, 0, 0.23f);

    /// <summary>Draws a cue with its tip up and the light on its left.</summary>
    /// <param name="size">Length and width.</param>
    public static void DrawUpright(this Picture cue, SKCanvas canvas, float middle, float tip, SKSize size)
    {
        canvas.Save();
        // Swaps the axes: (x, y) lands at (middle + y, tip + x), so the length runs down from the
        // tip. A quarter turn instead would bring the picture's upper side to the right.
        canvas.Concat(new SKMatrix(0, 1, middle, 1, 0, tip, 0, 0, 1));
        // Three faint copies add up to about 0.41 black where they overlap and thin out at the
        // rim.
        for (var away = 2; away <= 6; away += 2)
        {
            canvas.Save();
            canvas.Translate(away, away);
            canvas.Scale(size.Width, size.Height);
            canvas.DrawPath(_outline, _shade);
            canvas.Restore();
        }

        cue.Draw(canvas, SKRect.Create(0, -size.Height / 2, size.Width, size.Height));
        canvas.Restore();
    }
}
