using SkiaSharp;

namespace Art.Theme;

/// <summary>The paper of a tool tip. It is of one colour, so that its arrow fits on any side.</summary>
public sealed record Bubble : Picture
{
    public override float reach => 60;
    public override float ends => Corner.Row + 40;

    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        using var path = Shapes.Round(rect, Corner.Row);
        canvas.Shadow(path, 12, 36, Palette.shade.Fade(0.5f));
        canvas.Shadow(path, 1, 8, Palette.shade.Fade(0.35f));
        canvas.Fill(path, Palette.ivory);
    }

    /// <summary>Points up, and reaches a little into the paper below it.</summary>
    public sealed record Arrow : Picture
    {
        private const float Overlap = 4;

        public override float reach => Overlap;

        public override void Paint(SKCanvas canvas, SKRect rect)
        {
            using var path = Shapes.Polygon(2.5f, rect.Left, rect.Bottom + Overlap, rect.Right, rect.Bottom + Overlap, rect.MidX, rect.Top);
            canvas.Fill(path, Palette.ivory);
        }
    }
}
