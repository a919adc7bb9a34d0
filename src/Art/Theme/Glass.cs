using SkiaSharp;

namespace Art.Theme;

/// <summary>Quiet things on dark, whatever colour the season gives the room.</summary>
public sealed record Glass(float corner = Corner.Row, float strength = 0.15f) : Picture
{
    public override float ends => corner + 4;

    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        using var path = Shapes.Round(rect, MathF.Min(corner, rect.Height / 2));
        canvas.Fill(path, SKColors.White.Fade(strength));
        canvas.Inside(path, 2, 0, SKColors.White.Fade(0.2f));
    }
}
