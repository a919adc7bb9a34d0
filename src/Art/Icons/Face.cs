/*
 * Paints a round face from the data of its record: ball, open eyes, open mouth, stroked lines,
 * then the extra. Eyes of width 0 and an empty mouth are skipped, so a face only states what it
 * has. The extra runs last and lies over all the rest, which lets glasses or a hat cover the ball.
 */
using Art.Theme;
using SkiaSharp;
using static Art.Theme.Palette;
using static Art.Theme.Shapes;

namespace Art.Icons;

/// <summary>A ball with a mood, for reactions.</summary>
/// <param name="lines">Brows, closed eyes and narrow mouths.</param>
/// <param name="eyes">Half width and half height of open eyes; 0 for none.</param>
/// <param name="mouth">An open mouth, as a path.</param>
internal sealed record Face(
    string name, string lines, (float width, float height) eyes = default, string mouth = "", SKColor color = default,
    Action<SKCanvas>? extra = null) : Icon
{
    private static readonly SKColor _ink = new(0xFF4A2A08);

    protected override void Paint(SKCanvas canvas)
    {
        using var ball = Circle(50, 50, 47);
        canvas.Body(ball, color == default ? new(0xFFFFC22E) : color);
        canvas.Gleam(25, 20, 17, 7.5f, -38, 0.6f);

        if (eyes.width > 0)
        {
            foreach (var x in new[] { 33f, 67f })
            {
                using var eye = Oval(x, 42, eyes.width, eyes.height);
                using var light = Circle(x - 1.5f, 42 - eyes.height * 0.4f, eyes.width * 0.36f);
                canvas.Fill(eye, _ink);
                canvas.Fill(light, SKColors.White);
            }
        }
        if (mouth.Length > 0)
        {
            using var open = Svg(mouth);
            // Centred just below the mouth, so that after the clip only its upper part shows: a
            // mouth from y 55 to 84 puts the centre at 85 and, with a half height of 12.2, the top
            // at about 73.
            using var tongue = Oval(open.Bounds.MidX, open.Bounds.Bottom + 1, open.Bounds.Width * 0.3f, open.Bounds.Height * 0.42f);
            canvas.Fill(open, new SKColor(0xFF7A2412));
            canvas.Save();
            canvas.ClipPath(open, antialias: true);
            canvas.Fill(tongue, coral.Lighter(6));
            canvas.Restore();
        }
        using var strokes = Svg(lines);
        canvas.Stroke(strokes, 6, _ink);
        extra?.Invoke(canvas);
    }
}
