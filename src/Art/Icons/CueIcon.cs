/*
 * Paints a cue as a row of tapering parts along the x axis, around 0, and turns the whole by 45
 * degrees so that the tip points up to the right. Each call of Part gives a start and an end, and
 * Half gives the thickness there, so neighbouring parts meet in one taper. Parts overlap, so the
 * order of the calls decides which covers which.
 */
using Art.Theme;
using SkiaSharp;
using static Art.Theme.Palette;
using static Art.Theme.Shapes;

namespace Art.Icons;

/// <summary>A short, thick cue that still reads at 32.</summary>
/// <param name="color">Of the butt.</param>
public sealed record CueIcon(SKColor color) : Icon
{
    private static readonly SKColor _maple = new(0xFFEFD09A);
    private static readonly SKColor _linen = new(0xFF26303A);

    protected override void Paint(SKCanvas canvas)
    {
        // lies from the butt at the left to the tip at the right, then turned
        canvas.Translate(50, 50);
        canvas.RotateDegrees(-45);
        Part(canvas, -8, 58, _maple, 2);
        Part(canvas, 52, 62, cream, 1);
        Part(canvas, 59, 65, azure, 2);
        Part(canvas, -64, -6, color, 7);
        Part(canvas, -46, -25, _linen, 0);
        Part(canvas, -48.5f, -45.5f, brass, 0);
        Part(canvas, -26, -23, brass, 0);
        using var ring = Round(new(-9.5f, -9.2f, -3.5f, 9.2f), 3);
        canvas.Body(ring, brass);
        using var light = Polygon(1, -20, -4, 48, -2.2f, 48, -0.8f, -20, -1.5f);
        canvas.Fill(light, SKColors.White.Fade(0.5f));
    }

    private static void Part(SKCanvas canvas, float from, float to, SKColor color, float corner)
    {
        using var part = Polygon(corner, from, -Half(from), to, -Half(to), to, Half(to), from, Half(from));
        canvas.Fill(part, color.Lit(6), color, color.Darker(9));
        if (corner > 0)
            canvas.Inside(part, -2, 4, color.Darker(20).Fade(0.5f));
    }

    /// <summary>
    /// Half the thickness at x, falling towards the tip: 7.8 + 3.3 = 11.1 at -64 and 7.8 - 3.4 =
    /// 4.4 at 65.
    /// </summary>
    private static float Half(float x) => 7.8f - x * 0.052f;
}
