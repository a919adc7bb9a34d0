using Art.Icons;
using Art.Theme;
using SkiaSharp;
using static Art.Theme.Shapes;

namespace Art.Rewards;

/// <summary>A thing on a rosette with two ribbons: the logo of something that opens on the trophy road.</summary>
public sealed record Emblem(SKColor color, string icon) : Icon
{
    protected override void Paint(SKCanvas canvas)
    {
        using var left = Polygon(2, 30, 62, 48, 70, 38, 99, 31, 88, 18, 91);
        using var right = Polygon(2, 70, 62, 52, 70, 62, 99, 69, 88, 82, 91);
        using var rosette = Star(50, 44, 44, 3, 14, 0.87f);
        using var bed = Circle(50, 44, 32);
        canvas.Body(left, color.Lighter(12));
        canvas.Body(right, color.Lighter(12));
        canvas.Body(rosette, Palette.brass, 2);
        canvas.Sunk(bed, color);
        Icons.Icons.Find(icon).Paint(canvas, new(23, 17, 77, 71));
    }
}
