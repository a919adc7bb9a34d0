using Art.Theme;
using SkiaSharp;

namespace Art.Table.Hud;

static class UprightCue
{
    static readonly SKPaint _shadow = new()
    {
        ColorFilter = SKColorFilter.CreateBlendMode(SKColors.Black, SKBlendMode.SrcIn), Color = SKColors.Black.Fade(0.16f),
    };

    /// <summary>Draws a cue with its tip up and the light on its left.</summary>
    /// <param name="size">Length and width.</param>
    public static void DrawUpright(this Picture cue, SKCanvas canvas, float middle, float tip, SKSize size)
    {
        var rect = SKRect.Create(0, -size.Height / 2, size.Width, size.Height);
        canvas.Save();
        canvas.Concat(new SKMatrix(0, 1, middle, 1, 0, tip, 0, 0, 1));
        for (var away = 2; away <= 6; away += 2)
            cue.Draw(canvas, rect with { Location = new(away, rect.Top + away) }, _shadow);
        cue.Draw(canvas, rect);
        canvas.Restore();
    }
}
