using System.Numerics;
using SkiaSharp;

namespace Art.Table;

/// <summary>A turned stick of wood under the lamp, lying along x with its tip at 0.</summary>
sealed class CueShading(CueLook look)
{
    /// <summary>In interface units.</summary>
    public const float Length = 1.45f * Units.PerMetre;
    public const float Tip = 4.3f;
    public const float Butt = 9.2f;

    static readonly Vector3 _black = Light.Of(0x101010);

    readonly Vector3 _tip = Light.Of((uint)look.tip);
    readonly Vector3 _ferrule = Light.Of((uint)look.ferrule);
    readonly Vector3 _shaft = Light.Of((uint)look.shaft);
    readonly Vector3 _ring = Light.Of((uint)look.ring);
    readonly Vector3 _butt = Light.Of((uint)look.butt);
    readonly Vector3 _points = Light.Of((uint)look.points);
    readonly Vector3 _wrap = Light.Of((uint)look.wrap);
    readonly Vector3 _end = Light.Of((uint)look.end);

    public static float HalfWidth(float along) => float.Lerp(Tip, Butt, along);

    /// <param name="along">Part of the length, from the tip.</param>
    /// <param name="across">From −1 at the lit edge to 1.</param>
    public Vector3 At(float along, float across)
    {
        var angle = MathF.Asin(Math.Clamp(across, -1, 1));
        var lit = MathF.Max(0, MathF.Cos(angle + 0.45f));
        var line = MathF.Exp(-MathF.Pow((across + 0.40f) / 0.16f, 2));
        var color = Material(along, angle, out var polish);
        return color * (0.16f + 0.95f * lit * lit) + new Vector3(line * polish);
    }

    Vector3 Material(float along, float angle, out float polish)
    {
        polish = 0.10f;
        switch (along)
        {
            case < 0.006f:
                return _tip;
            case < 0.022f:
                return _ferrule;
            case < 0.500f:
                return _shaft;
            case < 0.509f:
            case > 0.697f and < 0.708f:
            case > 0.867f and < 0.875f:
                polish = 0.22f;
                return _ring;
            case < 0.522f:
                return _black;
            case < 0.700f:
                return Points((along - 0.53f) / 0.17f, angle);
            case < 0.870f:
                polish = 0.035f;
                return _wrap * (0.85f + 0.3f * (MathF.Sin(along * 1800) > 0 ? 1 : 0));
            case < 0.980f:
                return _butt;
            default:
                return _end;
        }
    }

    /// <summary>Long splices of ivory with a brass core that end in a needle.</summary>
    Vector3 Points(float along, float angle)
    {
        for (var turn = -1; turn <= 1; turn++)
        {
            var reach = turn == 0 ? along : along - 0.12f;
            var away = MathF.Abs(angle - turn * 0.72f);
            if (away < 0.10f * reach)
                return _ring;
            if (away < 0.27f * reach)
                return _points;
        }

        return _butt;
    }
}
