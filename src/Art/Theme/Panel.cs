using SkiaSharp;

namespace Art.Theme;

/// <summary>A thing that waits: it keeps the colours of the room.</summary>
public sealed record Panel(SKColor color, float corner = Corner.Card) : Picture
{
    public Panel(float corner = Corner.Card)
        : this(Palette.lift, corner)
    {
    }

    public override float reach => 46;
    public override float ends => corner + 30;

    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        using var path = Shapes.Round(rect, corner);
        canvas.Shadow(path, 14, 34, Palette.shade.Fade(0.34f));
        canvas.Fill(path, color.Lighter(2), color.Darker(3.5f));
        canvas.Inside(path, 1.5f, 0, SKColors.White.Fade(0.13f));
    }
}
