using SkiaSharp;

namespace Art.Theme;

/// <summary>Count of news on the top right corner of a thing. A wider rectangle makes room for more digits.</summary>
public sealed record Badge(SKColor color) : Picture
{
    public static readonly Badge needed = new(Palette.cherry);
    public static readonly Badge possible = new(Palette.fern);

    public override float reach => 12;
    // the largest is a disc of 80
    public override float ends => 42;

    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        using var path = Shapes.Round(rect, rect.Height / 2);
        canvas.Shadow(path, 3, 8, Palette.shade.Fade(0.45f));
        canvas.Fill(path, color.Lit(4), color, color.Darker(4));
        canvas.Inside(path, -1.5f, 2, color.Darker(12).Fade(0.5f));
        canvas.Inside(path, 2, 0.8f, color.Lit(17));
    }
}
