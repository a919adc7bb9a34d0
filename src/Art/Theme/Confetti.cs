using SkiaSharp;

namespace Art.Theme;

/// <summary>One falling piece. The caller moves, turns and narrows the canvas to make it tumble.</summary>
public sealed record Confetti(ConfettiShape shape, SKColor color, bool near = false) : Picture
{
    /// <summary>Near pieces are out of focus.</summary>
    public override float reach => near ? 12 : 0;

    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        using var path = shape switch
        {
            ConfettiShape.Disc => Shapes.Oval(rect.MidX, rect.MidY, rect.Width / 2, rect.Height / 2),
            ConfettiShape.Triangle => Shapes.Polygon(
                1.5f, rect.MidX, rect.Top, rect.Right, rect.Bottom, rect.Left, rect.Bottom),
            _ => Shapes.Round(rect, 2),
        };
        if (near)
            canvas.Shadow(path, 0, 9, color);
        else
            canvas.Fill(path, color.Lit(5), color.Darker(3));
    }
}
