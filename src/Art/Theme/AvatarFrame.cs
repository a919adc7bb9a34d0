/*
 * Draws a shaded ring by cutting a smaller circle out of a larger one. Inner gives the rectangle
 * of the hole: a square of 100 loses 6 on each side and leaves 88.
 */
using SkiaSharp;

namespace Art.Theme;

/// <summary>A ring in the colour of its worth; the picture belongs inside it.</summary>
public sealed record AvatarFrame(SKColor color) : Picture
{
    private const float Width = 0.12f;

    public override float reach => 16;

    public static SKRect Inner(SKRect rect) =>
        SKRect.Inflate(rect, -rect.Width / 2 * Width, -rect.Height / 2 * Width);

    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        using var outside = Shapes.Circle(rect.MidX, rect.MidY, rect.Width / 2);
        using var inside = Shapes.Circle(rect.MidX, rect.MidY, rect.Width / 2 * (1 - Width));
        using var ring = outside.Op(inside, SKPathOp.Difference);
        canvas.Save();
        // Without this clip the shadow would also darken the hole, where the picture belongs.
        canvas.ClipPath(inside, SKClipOperation.Difference, true);
        canvas.Shadow(outside, 4, 11, Palette.shade.Fade(0.5f));
        canvas.Restore();
        canvas.Fill(ring, color.Lit(6), color, color.Darker(7));
        canvas.Inside(outside, 2, 1, color.Lit(18).Fade(0.8f));
    }
}
