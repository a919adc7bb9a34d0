using Art.Theme;
using SkiaSharp;

namespace Art.Icons;

/// <summary>A plain sign in one colour, in a box of 24.</summary>
/// <param name="lines">Path to draw with a pen that has round ends.</param>
/// <param name="faces">Path to fill.</param>
internal sealed record Sign(SKColor color, string lines, string faces = "", float pen = 3.4f) : Picture
{
    private const float Box = 24;

    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        var side = MathF.Min(rect.Width, rect.Height);
        using var stroked = Shapes.Svg(lines);
        using var filled = Shapes.Svg(faces);
        canvas.Save();
        canvas.Translate(rect.MidX - side / 2, rect.MidY - side / 2);
        canvas.Scale(side / Box);
        canvas.Stroke(stroked, pen, color);
        canvas.Fill(filled, color);
        canvas.Restore();
    }
}
