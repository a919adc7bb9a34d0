/*
 * Converts screen colours to lightness, chroma and hue and back, so that one of them can be
 * changed alone. From undoes the screen's encoding with Linear and takes cube roots; ToColor goes
 * the other way through Mix and Encoded, searching for a chroma that fits. Alpha is not kept:
 * ToColor takes it from the caller.
 */
using SkiaSharp;

namespace Art.Theme;

/// <summary>A colour by what the eye sees: lightness 0 to 100, chroma, hue in degrees.</summary>
public readonly record struct Oklch(float lightness, float chroma, float hue)
{
    public static Oklch From(SKColor color)
    {
        var (r, g, b) = (Linear(color.Red), Linear(color.Green), Linear(color.Blue));
        var l = MathF.Cbrt(0.4122214708f * r + 0.5363325363f * g + 0.0514459929f * b);
        var m = MathF.Cbrt(0.2119034982f * r + 0.6806995451f * g + 0.1073969566f * b);
        var s = MathF.Cbrt(0.0883024619f * r + 0.2817188376f * g + 0.6299787005f * b);
        var a = 1.9779984951f * l - 2.4285922050f * m + 0.4505937099f * s;
        // The second colour axis, named c because b already holds blue.
        var c = 0.0259040371f * l + 0.7827717662f * m - 0.8086757660f * s;
        return new(
            100 * (0.2104542553f * l + 0.7936177850f * m - 0.0040720468f * s),
            MathF.Sqrt(a * a + c * c),
            MathF.Atan2(c, a) * 180 / MathF.PI);
    }

    /// <summary>The nearest colour a screen can show: too strong ones lose chroma, not hue or lightness.</summary>
    public SKColor ToColor(byte alpha = 255)
    {
        var (low, high) = (0f, 1f);
        var (r, g, b) = Mix(1);
        if (!Shown(r, g, b))
        {
            // Halves the range of chroma strength twelve times, down to 1/4096. Strength 0 is
            // grey, which fits for lightness 0 to 100; if 0.5 fits, 0.75 is tried next, otherwise
            // 0.25.
            for (var i = 0; i < 12; i++)
            {
                var middle = (low + high) / 2;
                (r, g, b) = Mix(middle);
                if (Shown(r, g, b))
                    low = middle;
                else
                    high = middle;
            }
        }
        // The last strength tried may lie just outside the range; Encoded clamps what is left
        // over.
        return new(Encoded(r), Encoded(g), Encoded(b), alpha);
    }

    /// <summary>
    /// Gives linear red, green and blue, unclamped. Strength scales only the chroma, so lightness
    /// and hue hold still during the search.
    /// </summary>
    private (float, float, float) Mix(float strength)
    {
        var (sin, cos) = MathF.SinCos(hue * MathF.PI / 180);
        var (light, a, b) = (lightness / 100, strength * chroma * cos, strength * chroma * sin);
        var l = Cube(light + 0.3963377774f * a + 0.2158037573f * b);
        var m = Cube(light - 0.1055613458f * a - 0.0638541728f * b);
        var s = Cube(light - 0.0894841775f * a - 1.2914855480f * b);
        return (
            4.0767416621f * l - 3.3077115913f * m + 0.2309699292f * s,
            -1.2684380046f * l + 2.6097574011f * m - 0.3413193965f * s,
            -0.0041960863f * l - 0.7034186147f * m + 1.7076147010f * s);
    }

    /// <summary>
    /// The small margins keep rounding errors from costing a colour such as pure white its chroma.
    /// </summary>
    private static bool Shown(float r, float g, float b) =>
        MathF.Min(r, MathF.Min(g, b)) > -0.002f && MathF.Max(r, MathF.Max(g, b)) < 1.004f;

    private static float Cube(float x) => x * x * x;

    /// <summary>
    /// Channels up to 10 lie on the straight part of the sRGB curve, as 10 / 255 is about 0.039; 11
    /// and above take the power.
    /// </summary>
    private static float Linear(byte channel)
    {
        var x = channel / 255f;
        return x <= 0.04045f ? x / 12.92f : MathF.Pow((x + 0.055f) / 1.055f, 2.4f);
    }

    /// <summary>
    /// The inverse of Linear; clamping first keeps the power and the cast to byte within range.
    /// </summary>
    private static byte Encoded(float x)
    {
        x = Math.Clamp(x, 0, 1);
        x = x <= 0.0031308f ? x * 12.92f : 1.055f * MathF.Pow(x, 1 / 2.4f) - 0.055f;
        return (byte)MathF.Round(x * 255);
    }
}
