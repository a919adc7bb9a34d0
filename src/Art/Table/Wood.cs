/*
 * Computes the linear colour of the rails at one point, in the form that TableCanvas.Fill calls
 * for each pixel. At takes the distances to the opening and to the outer edge from Edge, picks the
 * rail and its Grain, tilts a surface normal near both edges and lights it with one fixed lamp. No
 * state changes after construction, so points can be computed in any order.
 */
using System.Numerics;
using System.Runtime.CompilerServices;
using Orvex;

namespace Art.Table;

/// <summary>Rails with mitred corners; all lengths in interface units, y down.</summary>
/// <param name="outer">Half the frame's size, and its corner radius.</param>
/// <param name="inner">The same of the opening.</param>
sealed class Wood(Timber timber, Vector2 center, Vector3 outer, Vector3 inner)
{
    private const float Rounding = 11;
    private const float Bevel = 5;

    private static readonly Vector3 _sheen = new(0.030f, 0.034f, 0.036f);
    private static readonly Vector3 _lamp = Vector3.Normalize(new(-0.42f, -0.60f, 0.72f));

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public Vector3 At(Vector2 place)
    {
        place -= center;
        var (toOpening, awayFromOpening) = Edge(place, inner);
        // Cloth covers the wood deeper in, so the noise is skipped there; the one unit kept lets
        // the cloth's antialiased edge blend with wood instead of black.
        if (toOpening < -1)
            return default;
        var (fromEdge, outward) = Edge(place, outer);
        fromEdge = -fromEdge;

        // The larger component belongs to the nearer outer edge, and both are equal on the 45°
        // mitre: with outer (785, 436), place (0, 400) gives (-785, -36), so the rail runs across.
        var side = Vector2.Abs(place) - new Vector2(outer.X, outer.Y);
        var runsAcross = side.Y > side.X;
        var grain = runsAcross
            ? Grain(place.X, place.Y, place.Y > 0 ? 11 : 47)
            : Grain(place.Y, place.X, place.X > 0 ? 83 : 131);

        var tilt = outward * (0.85f * MathF.Max(0, 1 - fromEdge / Rounding));
        tilt -= awayFromOpening * (0.5f * MathF.Max(0, 1 - toOpening / Bevel));
        var normal = new Vector3(tilt, MathF.Sqrt(MathF.Max(0, 1 - tilt.LengthSquared())));
        // Dividing by the lamp's height makes this 1 on flat wood, so 0.12 + 0.88 * lit leaves the
        // grain's colour as it is there.
        var lit = MathF.Max(0, Vector3.Dot(normal, _lamp)) / _lamp.Z;
        var mirrored = new Vector3(2 * normal.Z * tilt, 2 * normal.Z * normal.Z - 1);
        var satin = MathF.Pow(MathF.Max(0, Vector3.Dot(mirrored, _lamp)), 6);

        var joint = MathF.Abs(side.X - side.Y) < 1.2f && toOpening > 0 ? 0.86f : 1;
        // the lamps hang over the table: the ends lie far from them, the near side is turned away
        var rail = runsAcross ? (place.Y < 0 ? 1.05f : 0.58f) : float.Lerp(1.15f, 0.62f, toOpening / (toOpening + fromEdge));
        return (Vector3.Lerp(timber.dark, timber.bright, grain) * (0.12f + 0.88f * lit) + _sheen * satin) * (joint * rail);
    }

    /// <summary>
    /// Noise is stretched along the rail, the rings by 420 units to 8. Rings and streaks share the
    /// sway and so bend together; the seed shifts the pattern so that the four rails differ.
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static float Grain(float along, float across, float seed)
    {
        var sway = (Noise.Perlin(along / 210 + seed, across / 45) - 0.5f) * 16;
        var rings = Noise.Perlin(along / 420 + seed, (across + sway) / 8f);
        var streaks = Noise.Perlin(along / 170 + seed, (across + sway * 0.8f) / 2.6f);
        var pores = Noise.Perlin(along / 26 + seed, across / 0.9f);
        return Math.Clamp(0.5f + 0.95f * (rings - 0.5f) + 0.65f * (streaks - 0.5f) + 0.16f * (pores - 0.5f), 0, 1);
    }

    /// <summary>Distance to the edge of a rounded rectangle, positive outside, and the way out.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static (float distance, Vector2 outward) Edge(Vector2 place, Vector3 frame)
    {
        // Measured from the centre of the corner's arc: in a frame (100, 50, 10), place (95, 45)
        // gives (5, 5) and a distance of 7.07 - 10 = -2.93, which is inside.
        var corner = Vector2.Abs(place) - new Vector2(frame.X - frame.Z, frame.Y - frame.Z);
        var sign = new Vector2(MathF.CopySign(1, place.X), MathF.CopySign(1, place.Y));
        if (corner.X > 0 && corner.Y > 0)
            return (corner.Length() - frame.Z, sign * Vector2.Normalize(corner));
        return corner.X > corner.Y ? (corner.X - frame.Z, new(sign.X, 0)) : (corner.Y - frame.Z, new(0, sign.Y));
    }
}
