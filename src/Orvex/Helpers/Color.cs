/*
 * Holds a colour as four floats, with blending, multiplying and conversion to Skia's colour types.
 * Components may lie outside 0 to 1 until they are turned into bytes for SKColor.
 */
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Orvex;

/// <summary>Components run from 0 to 1; colours are not premultiplied.</summary>
[StructLayout(LayoutKind.Sequential)]
public readonly record struct Color(float r, float g, float b, float a = 1)
{
    public static readonly Color White = new(1, 1, 1);
    public static readonly Color Black = new(0, 0, 0);
    public static readonly Color Clear = new(0, 0, 0, 0);

    /// <summary>
    /// Bits above the lowest 24 are ignored: 0xFF8000 gives r 1, g 128/255 and b 0.
    /// </summary>
    public static Color Hex(uint rgb, float alpha = 1)
        => new((rgb >> 16 & 255) / 255f, (rgb >> 8 & 255) / 255f, (rgb & 255) / 255f, alpha);

    public static Color Lerp(Color from, Color to, float t)
    {
        t = float.Clamp(t, 0, 1);
        return new(from.r + (to.r - from.r) * t, from.g + (to.g - from.g) * t,
            from.b + (to.b - from.b) * t, from.a + (to.a - from.a) * t);
    }

    public Color WithAlpha(float alpha) => this with { a = alpha };

    public static Color operator *(Color x, Color y) => new(x.r * y.r, x.g * y.g, x.b * y.b, x.a * y.a);

    public static implicit operator SKColorF(Color color) => new(color.r, color.g, color.b, color.a);

    public static explicit operator SKColor(Color color)
        => new(ToByte(color.r), ToByte(color.g), ToByte(color.b), ToByte(color.a));

    /// <summary>
    /// The cast cuts off the fraction, so .5 is added first to round to the nearest byte: .5 gives
    /// 128, not 127.
    /// </summary>
    private static byte ToByte(float value) => (byte)(float.Clamp(value, 0, 1) * 255 + .5f);
}
