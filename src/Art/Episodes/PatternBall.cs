/*
 * Draws a patterned ball in two steps: PaintSkin computes the colours pixel by pixel, and Paint
 * lays that image into a circle and adds shade and gleam. A pixel's colour comes from GetDepth, a
 * signed distance to the figure's edge on a unit sphere, for which Cell repeats a figure and Star
 * shapes one.
 */
using Art.Icons;
using Art.Theme;
using SkiaSharp;
using static System.MathF;

namespace Art.Episodes;

/// <summary>A ball to collect, with one of ten patterns wrapped around it.</summary>
/// <param name="tilt">In radians.</param>
public sealed record PatternBall(int pattern, SKColor ground, SKColor figure, float tilt) : Icon
{
    public const int Patterns = 10;

    private const float Radius = 47;

    /// <summary>The two patterns with stars.</summary>
    public static bool IsRare(int pattern) => pattern is 6 or 9;

    protected override void Paint(SKCanvas canvas)
    {
        using var ball = Shapes.Circle(50, 50, Radius);
        // Sized in device pixels: at a scale of 2 the 94 units get 188.
        using var skin = PaintSkin((int)Ceiling(2 * Radius * canvas.TotalMatrix.ScaleX));
        canvas.Save();
        canvas.ClipPath(ball, antialias: true);
        canvas.DrawImage(skin, ball.Bounds, new SKSamplingOptions(SKFilterMode.Linear));
        canvas.Glow(new(36, 30), 46, SKColors.White.Fade(.3f));
        canvas.Restore();
        canvas.Inside(ball, -8, 20, ground.ToShadow().Fade(.62f), -4);
        canvas.Inside(ball, 2, 3, SKColors.White.Fade(.4f), 1);
        canvas.Gleam(31, 21, 22, 9, -32);
    }

    private SKImage PaintSkin(int side)
    {
        var pixels = new SKColor[side * side];
        var (sin, cos) = SinCos(tilt);
        for (var i = 0; i < pixels.Length; i++)
        {
            var (right, down) = ((i % side + .5f) * 2 / side - 1, (i / side + .5f) * 2 / side - 1);
            var (x, y) = (right * cos + down * sin, down * cos - right * sin);
            // Depth counts in radii and side / 2 is the radius in pixels, so ground turns into
            // figure within one pixel around the edge. Max keeps Sqrt from NaN in the corners,
            // which Paint clips away.
            pixels[i] = ground.Mix(figure, Math.Clamp(.5f + GetDepth(x, y, Sqrt(Max(0, 1 - x * x - y * y))) * side / 2, 0, 1));
        }
        using var bitmap = new SKBitmap(side, side) { Pixels = pixels };
        return SKImage.FromBitmap(bitmap);
    }

    /// <summary>About how far a point of the unit sphere lies inside the figure; below 0 on the ground.</summary>
    private float GetDepth(float x, float y, float z)
    {
        // Tips the sphere and brings its middle to 0. Unclamped, the top would give -.94 - .3 =
        // -1.24 and Asin NaN.
        var (around, up) = (Atan2(x, z), Asin(Math.Clamp(y * .94f + z * .3f - .3f, -1, 1)));
        var (turn, away) = (Atan2(x, -y), Acos(Min(z, 1)));
        // Waves are divided by roughly their frequency, which keeps depth close to a distance.
        // Numbers outside 0 to 8 get the last pattern.
        return pattern switch
        {
            0 => .36f - Abs(up),
            1 => .21f - float.Hypot(Cell(around, .7f), Cell(up, .7f)),
            2 => Cos(up * 10) / 10,
            3 => Sin(turn * 4 + away * 5) * Min(away, .5f) / 3,
            4 => Sin(around * 4.5f) * Sin(up * 4.5f) / 4,
            5 => .2f - Abs(Cell(up + Abs(Cell(around, .6f)) - .15f, .8f)),
            6 => Star(Cell(around, .85f), Cell(up, .85f), .36f),
            7 => Cos(away * 11) / 11,
            8 => Sin(up * 8 + Sin(around * 7) * 1.1f) / 8,
            _ => Max(Star(x, y, .62f), .045f - Abs(away - .84f)),
        };
    }

    /// <summary>The way from the middle of the nearest cell.</summary>
    private static float Cell(float value, float size) => value - size * Round(value / size);

    private static float Star(float x, float y, float radius)
    {
        // Folds the five points onto half a point, so testing one edge is enough.
        var (sin, cos) = SinCos(Abs(Cell(Atan2(x, -y), Tau / 5)));
        var away = float.Hypot(x, y);
        return (radius - away * cos) * .4f - away * sin * .92f;
    }
}
