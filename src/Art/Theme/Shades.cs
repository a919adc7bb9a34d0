using SkiaSharp;

namespace Art.Theme;

public static class Shades
{
    /// <summary>Moves the lightness by so many of its 100 steps and keeps the hue.</summary>
    public static SKColor Lighter(this SKColor color, float steps)
    {
        var seen = Oklch.From(color);
        return (seen with { lightness = Math.Clamp(seen.lightness + steps, 0, 100) }).ToColor(color.Alpha);
    }

    public static SKColor Darker(this SKColor color, float steps) => color.Lighter(-steps);

    /// <summary>The side turned to the lamp: lighter, and a little warmer and paler.</summary>
    public static SKColor Lit(this SKColor color, float steps) => Turned(color, steps, 1 - 0.013f * steps, 0.7f * MathF.Min(steps, 10));

    /// <summary>The side turned away: darker, and a little cooler and duller.</summary>
    public static SKColor Shaded(this SKColor color, float steps) => Turned(color, -steps, 1 - 0.009f * steps, -2);

    public static SKColor Fade(this SKColor color, float strength) =>
        color.WithAlpha((byte)MathF.Round(color.Alpha * Math.Clamp(strength, 0, 1)));

    public static SKColor Mix(this SKColor color, SKColor other, float part) => new(
        Mix(color.Red, other.Red, part),
        Mix(color.Green, other.Green, part),
        Mix(color.Blue, other.Blue, part),
        Mix(color.Alpha, other.Alpha, part));

    /// <summary>The near-black that a shadow under this colour has.</summary>
    public static SKColor ToShadow(this SKColor color)
    {
        var seen = Oklch.From(color);
        return new Oklch(16, MathF.Min(seen.chroma, 0.045f), seen.hue).ToColor();
    }

    private static SKColor Turned(SKColor color, float steps, float chroma, float hue)
    {
        var seen = Oklch.From(color);
        return new Oklch(Math.Clamp(seen.lightness + steps, 0, 100), seen.chroma * chroma, seen.hue + hue)
            .ToColor(color.Alpha);
    }

    private static byte Mix(byte from, byte to, float part) => (byte)MathF.Round(from + (to - from) * part);
}
