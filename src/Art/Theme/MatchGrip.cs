using SkiaSharp;

namespace Art.Theme;

/// <summary>The brightest thing on the match screen: what the player pulls. 60 × 42.</summary>
public sealed record MatchGrip : Picture
{
    public static readonly SKColor ink = new(0xFF33414C);

    public override float reach => 26;

    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        using var path = Shapes.Round(rect, 16);
        using var shadow = path.Moved(1, 0);
        canvas.Shadow(shadow, 6, 12, SKColors.Black.Fade(0.55f));
        canvas.Fill(path, new(0xFFFBF6EA), new(0xFFD9CFBA));
        canvas.Inside(path, 1.5f, 0.8f, SKColors.White);
    }
}
