/*
 * Computes the cloth's colour in linear light for a place on the table, from the base colour, the
 * two lamps and three layers of noise. Cushion passes At to its fill and uses sheen for the shine
 * towards the nose.
 */
using System.Numerics;
using System.Runtime.CompilerServices;
using Art.Theme;
using Orvex;
using SkiaSharp;

namespace Art.Table;

/// <summary>The cloth under two lamps; all lengths in interface units from the table's centre, y down.</summary>
public sealed record Cloth(uint rgb)
{
    public static readonly Cloth classic = new(0x177A70);

    internal Vector3 color { get; } = LinearLight.Of(rgb);

    /// <summary>What a cushion's nose throws back.</summary>
    internal SKColor sheen => new SKColor(rgb | 0xFF000000).Mix(SKColors.White, 0.82f);

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    internal Vector3 At(Vector2 place)
    {
        var fibres = Noise.Perlin(place.X / 6 + 50, place.Y / 1.5f + 50) - 0.5f;
        var clouds = Noise.Perlin(place.X / 80 + 9, place.Y / 80 + 9) - 0.5f;
        var grain = LinearLight.Grain((int)(place.X * 2 + 9000), (int)(place.Y * 2 + 9000)) - 0.5f;
        var uneven = 1 + 0.055f * fibres + 0.05f * grain + 0.03f * clouds;
        // The unevenness is squared, so a deviation of 1 % changes the brightness by about 2 %.
        return color * ((0.29f + Lamp(place, -0.42f) + Lamp(place, 0.42f)) * uneven * uneven);
    }

    private static float Lamp(Vector2 place, float x)
    {
        // Dividing by the negative scale turns y up. The second divisor flattens the pool of
        // light: it falls to 1/e at 1 m sideways, but at 0.7 m up or down.
        var away = new Vector2(place.X / TableLayout.UnitsPerMetre - x, place.Y / -TableLayout.UnitsPerMetre - 0.03f)
            / new Vector2(1.0f, 0.7f);
        return 0.60f * MathF.Exp(-away.LengthSquared());
    }
}
