/*
 * Paints two sagging strings side by side, each with its own lanterns. Paint gives each half of
 * the width to Hang, which draws the string first and then sets the lanterns along the same curve.
 */
using SkiaSharp;

namespace Art.Theme;

/// <summary>Lanterns on two slack strings, hung from the top edge in a season's screens.</summary>
public sealed record Garland : Picture
{
    private const int Lanterns = 5;

    private static readonly SKColor[] _colors =
        [new(0xFFF08A35), new(0xFFEE9E3C), new(0xFFE8556A), new(0xFFF6C046), new(0xFFF0913A)];

    public override float reach => 70;

    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        var half = rect.Width / 2;
        // The starting number 3 shifts the colours of the second string but not its sizes, because
        // those repeat after three.
        Hang(canvas, SKRect.Create(rect.Left, rect.Top, half, rect.Height * 0.92f), 0);
        Hang(canvas, SKRect.Create(rect.Left + half, rect.Top, half, rect.Height * 0.75f), 3);
    }

    private static void Hang(SKCanvas canvas, SKRect rect, int first)
    {
        using var line = Shapes.Build(builder =>
        {
            builder.MoveTo(rect.Left, rect.Top);
            // A quadratic curve sinks half as deep as its control point, hence the 2: the string's
            // lowest point is at 0.86 of the height.
            builder.QuadTo(rect.MidX, rect.Top + 2 * rect.Height * 0.86f, rect.Right, rect.Top);
        });
        canvas.Stroke(line, 2.5f, Palette.shade.Fade(0.45f));
        for (var i = 0; i < Lanterns; i++)
        {
            var part = (i + 1f) / (Lanterns + 1);
            var size = rect.Height * (0.085f + 0.025f * ((i + first) % 3));
            // The curve's own formula, so both must change together: at part 0.5, 4 * 0.86 * 0.25
            // gives 0.86 of the height. Adding size hangs the lantern's top on the string.
            var middle = new SKPoint(
                rect.Left + rect.Width * part, rect.Top + 4 * rect.Height * 0.86f * part * (1 - part) + size);
            var color = _colors[(i + first) % _colors.Length];
            canvas.Glow(middle, size * 4.2f, color.Fade(0.42f));
            using var lantern = Shapes.Oval(middle.X, middle.Y, size * 1.08f, size);
            using var cap = Shapes.Round(
                new(middle.X - size * 0.35f, middle.Y - size * 1.2f, middle.X + size * 0.35f, middle.Y - size * 0.85f), 2);
            canvas.Shadow(lantern, 0, size * 0.3f, color);
            canvas.Fill(lantern, color.Lit(4), color);
            canvas.Glow(middle, size * 0.95f, new SKColor(0xFFFFF0C0).Fade(0.85f));
            canvas.Fill(cap, Palette.shade.Fade(0.5f));
        }
    }
}
