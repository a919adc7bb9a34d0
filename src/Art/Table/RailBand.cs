using Art.Theme;
using SkiaSharp;

namespace Art.Table;

/// <summary>A coloured line around a table's frame, laid over the picture of the table.</summary>
public sealed record RailBand(SKColor color) : Picture
{
    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        // over the line of brass, in parts of the table's height
        var inset = rect.Height * 0.0105f;
        using var band = Shapes.Round(SKRect.Inflate(rect, -inset, -inset), rect.Height * 0.0435f);
        canvas.Stroke(band, rect.Height * 0.014f, color.Fade(0.3f));
        canvas.Stroke(band, rect.Height * 0.005f, color);
    }
}
