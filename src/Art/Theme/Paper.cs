using SkiaSharp;

namespace Art.Theme;

/// <summary>The ivory of everything that a player can take or do now.</summary>
/// <param name="floating">Lies high over the room; otherwise it is let into something, like a chosen tab.</param>
public sealed record Paper(float corner = Corner.Dialog, bool floating = true) : Picture
{
    public override float reach => floating ? 84 : 14;
    public override float ends => corner + (floating ? 60 : 10);

    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        using var path = Shapes.Round(rect, corner);
        if (floating)
        {
            using var smaller = Shapes.Round(SKRect.Inflate(rect, -8, -8), Math.Max(corner - 8, 0));
            canvas.Shadow(smaller, 28, 64, Palette.shade.Fade(0.42f));
        }
        canvas.Shadow(path, 4, 10, Palette.shade.Fade(0.28f));
        canvas.Fill(path, Palette.ivory, Palette.sand);
        canvas.Inside(path, 2, 0, SKColors.White);
        if (floating)
            canvas.Inside(path, -3, 0, Palette.dune.Fade(0.8f));
    }
}
