using Art.Theme;
using SkiaSharp;

namespace Art.Table.Hud;

static class UprightCue
{
    /// <summary>Draws a cue with its tip up and the light on its left.</summary>
    /// <param name="size">Length and width.</param>
    public static void DrawUpright(this Picture cue, SKCanvas canvas, float middle, float tip, SKSize size)
    {
        canvas.Save();
        canvas.Concat(new SKMatrix(0, 1, middle, 1, 0, tip, 0, 0, 1));
        cue.Draw(canvas, SKRect.Create(0, -size.Height / 2, size.Width, size.Height));
        canvas.Restore();
    }
}
