using SkiaSharp;

namespace Art.Theme;

/// <summary>Paper with a pointer below it, 13 high, outside the rectangle.</summary>
/// <param name="pointer">Where it points, in parts of the width.</param>
public sealed record ToolTip(float pointer = 0.5f, bool above = false) : Picture
{
    public override float reach => 60;

    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        var x = Math.Clamp(rect.Left + rect.Width * pointer, rect.Left + 40, rect.Right - 40);
        var (y, tip) = above ? (rect.Top + 4, rect.Top - 13) : (rect.Bottom - 4, rect.Bottom + 13);
        using var paper = Shapes.Round(rect, Corner.Row);
        using var arrow = Shapes.Polygon(2.5f, x - 17, y, x + 17, y, x, tip);
        using var path = paper.Op(arrow, SKPathOp.Union);
        canvas.Shadow(path, 14, 34, Palette.shade.Fade(0.4f));
        canvas.Shadow(path, 3, 8, Palette.shade.Fade(0.25f));
        canvas.Fill(path, SKColors.White, Palette.ivory, Palette.sand.Lighter(2));
    }
}
