/*
 * Computes the colour of a cue, in linear light, at a point of its surface. At turns the position
 * across the stick into an angle on its round surface and derives the lamp's light and a narrow
 * highlight. Material picks the colour by the position along the cue and also says how strongly
 * the highlight shows there. The constants and HalfWidth give CuePicture and CuePainter the
 * matching outline.
 */
using System.Numerics;

namespace Art.Table;

/// <summary>A turned stick of wood under the lamp, lying along x with its tip at 0.</summary>
sealed class CueShading(CueLook look)
{
    /// <summary>In interface units.</summary>
    public const float Length = 1.45f * Units.PerMetre;
    public const float Tip = 4.3f;
    public const float Butt = 9.2f;

    private static readonly Vector3 _black = LinearLight.Of(0x101010);

    private readonly Vector3 _tip = LinearLight.Of((uint)look.tip);
    private readonly Vector3 _ferrule = LinearLight.Of((uint)look.ferrule);
    private readonly Vector3 _shaft = LinearLight.Of((uint)look.shaft);
    private readonly Vector3 _ring = LinearLight.Of((uint)look.ring);
    private readonly Vector3 _butt = LinearLight.Of((uint)look.butt);
    private readonly Vector3 _points = LinearLight.Of((uint)look.points);
    private readonly Vector3 _wrap = LinearLight.Of((uint)look.wrap);
    private readonly Vector3 _end = LinearLight.Of((uint)look.end);

    /// <summary>
    /// A straight taper: 4.3 at the tip, 6.75 half way, 9.2 at the butt. Nothing is clamped here,
    /// so the caller keeps along between 0 and 1.
    /// </summary>
    public static float HalfWidth(float along) => float.Lerp(Tip, Butt, along);

    /// <param name="along">Part of the length, from the tip.</param>
    /// <param name="across">From −1 at the lit edge to 1.</param>
    /// <param name="pixel">Size of a pixel across, for soft edges.</param>
    public Vector3 At(float along, float across, float pixel)
    {
        var angle = MathF.Asin(Math.Clamp(across, -1, 1));
        // The offset puts the brightest line at an angle of −0.32, which is about −0.31 across,
        // towards the lit edge.
        var lit = MathF.Max(0, MathF.Cos(angle + 0.32f));
        var line = MathF.Exp(-MathF.Pow((across + 0.40f) / 0.16f, 2));
        // Near the edges a pixel spans a larger angle, hence the division by the cosine. The floor
        // of 0.2 keeps the quotient finite where the cosine reaches 0.
        var color = Material(along, angle, pixel / MathF.Max(0.2f, MathF.Cos(angle)), out var polish);
        return color * (0.14f + 0.86f * lit * lit) + new Vector3(line * polish);
    }

    private Vector3 Material(float along, float angle, float pixel, out float polish)
    {
        polish = 0.12f;
        // The first match wins, so a ring must stand before the wider section it cuts into: 0.699
        // is ring, though it is also below 0.700.
        switch (along)
        {
            case < 0.006f:
                return _tip;
            case < 0.022f:
                return _ferrule;
            case < 0.500f:
                return _shaft;
            case < 0.507f:
            case > 0.697f and < 0.704f:
            case > 0.868f and < 0.874f:
                polish = 0.20f;
                return _ring;
            case < 0.517f:
                return _black;
            case < 0.700f:
                // From 0.517 to 0.53 the argument is negative, which leaves the needles without
                // width and shows the plain butt.
                return Points((along - 0.53f) / 0.17f, angle, pixel);
            case < 0.870f:
                polish = 0.035f;
                return _wrap;
            case < 0.980f:
                return _butt;
            default:
                return _end;
        }
    }

    /// <summary>Long needles of ivory with one of brass between them.</summary>
    private Vector3 Points(float along, float angle, float pixel)
    {
        var brass = Needle(0.13f * along, angle, pixel);
        var ivory = MathF.Max(Needle(0.20f * along, angle - 0.42f, pixel), Needle(0.20f * along, angle + 0.42f, pixel));
        // The brass is mixed in last and so lies over the ivory where they meet.
        return Vector3.Lerp(Vector3.Lerp(_butt, _points, ivory), _ring, brass);
    }

    /// <summary>
    /// The first factor softens the edge over one pixel, the second fades a needle thinner than a
    /// pixel. With half 0.1 and pixel 0.4 its middle gets 0.75 × 0.5 = 0.375.
    /// </summary>
    private static float Needle(float half, float away, float pixel) =>
        half <= 0 ? 0 : Math.Clamp((half - MathF.Abs(away)) / pixel + 0.5f, 0, 1) * MathF.Min(1, 2 * half / pixel);
}
