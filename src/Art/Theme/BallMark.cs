/*
 * Draws a pool ball with a white disc, blank or with text. The public Paint lays the shadow in the
 * canvas's own coordinates, then passes the internal one to InBox, which paints body, stripe,
 * rims, disc, gleam and text in that order.
 */
using SkiaSharp;

namespace Art.Theme;

/// <summary>What one climbs: a level, a stage, the number of a club.</summary>
public sealed record BallMark(SKColor color, string text = "", bool striped = false) : Picture
{
    private static readonly SKColor _white = new(0xFFF8F1E2);

    /// <summary>
    /// Pool(11) is striped and reads "11", 8 is still plain, and 0 leaves the disc blank.
    /// </summary>
    public static BallMark Pool(int number) => new(Palette.Ball(number), number == 0 ? "" : number.ToString(), number > 8);

    public override float reach => 16;

    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        using (var shadow = Shapes.Circle(rect.MidX, rect.MidY, rect.Width / 2))
            canvas.Shadow(shadow, 4, 10, Palette.shade.Fade(0.45f));
        canvas.InBox(rect, Paint);
    }

    /// <summary>In a box of 100, without its shadow.</summary>
    internal void Paint(SKCanvas canvas)
    {
        using var ball = Shapes.Circle(50, 50, 50);
        var body = striped ? _white : color;
        Shade(canvas, ball, body);
        if (striped)
        {
            // One unit wider than the ball on both sides, so that only the ball's outline cuts its
            // ends.
            using var band = Shapes.Round(new(-1, 20, 101, 80), 0);
            using var stripe = band.Op(ball, SKPathOp.Intersect);
            Shade(canvas, stripe, color);
        }
        canvas.Inside(ball, -5, 14, body.Darker(26).Fade(0.55f), -2);
        canvas.Inside(ball, 3, 5, body.Lit(17).Fade(0.8f), 1.5f);
        canvas.Inside(ball, -1.6f, 1.8f, body.Lit(24).Fade(0.45f), -1.1f);
        using var disc = Shapes.Circle(50, 50, 31);
        canvas.Fill(disc, SKColors.White, new(0xFFECE4D5));
        canvas.Gleam(29, 19, 24, 10, -30);
        if (text.Length > 0)
            canvas.Write(text, new(50, 50), TextStyle.Ball(100, text.Length), Palette.ink);
    }

    /// <summary>Round: lit at the top left, and darker all the way round.</summary>
    private static void Shade(SKCanvas canvas, SKPath path, SKColor color)
    {
        // Ball and stripe share this centre and radius, so the light runs on across both. The
        // rim's farthest point is 23.3 + 50 = 73.3 away, just within 74, so the darkest colour
        // falls there.
        using var shader = SKShader.CreateRadialGradient(
            new(38, 30), 74, [color.Lit(10), color, color.Darker(14)], [0, 0.5f, 1], SKShaderTileMode.Clamp);
        canvas.Fill(path, shader);
    }
}
