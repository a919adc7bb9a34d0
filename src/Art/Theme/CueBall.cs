/*
 * Paints a ball with its shadow, grey when off, and lets InBox scale the ball to the rectangle.
 */
using SkiaSharp;

namespace Art.Theme;

/// <summary>The knob of toggles and sliders.</summary>
public sealed record CueBall(bool off = false) : Picture
{
    public override float reach => 14;

    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        // Drawn outside the box of 100, so its offset and blur don't scale with the knob.
        using (var shadow = Shapes.Circle(rect.MidX, rect.MidY, rect.Width / 2))
            canvas.Shadow(shadow, 3, 9, Palette.shade.Fade(0.5f));
        canvas.InBox(rect, box =>
        {
            var color = off ? Palette.off : Palette.cream;
            using var ball = Shapes.Circle(50, 50, 50);
            box.Fill(ball, color, color.Darker(4));
            // The negative offset moves this shade up from the bottom edge.
            box.Inside(ball, -6, 14, new SKColor(0xFF6E5C3C).Fade(off ? 0.3f : 0.45f));
            box.Inside(ball, 3, 5, SKColors.White.Fade(0.8f), 1.5f);
            box.Gleam(33, 25, 26, 11, -28, 0.9f);
        });
    }
}
