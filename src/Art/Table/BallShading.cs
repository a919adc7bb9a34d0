using System.Numerics;
using Art.Theme;

namespace Art.Table;

/// <summary>
/// The light on one ball, pixel by pixel. This is a shader in C#: Skia's own run on the processor takes twenty times as
/// long. Colours are mixed in linear light, for which the square of the stored value is near enough.
/// </summary>
readonly struct BallShading
{
    private const float DiscRadius = 0.495f;
    private const float StripeHeight = 0.62f;

    private static readonly float _discHeight = MathF.Sqrt(1 - DiscRadius * DiscRadius);
    private static readonly Vector3 _ivory = LinearLight.Of(0xF7F1E0);
    private static readonly Vector3 _ink = LinearLight.Of(0x0E0D0F);
    private static readonly Vector3 _lightOfFloor = LinearLight.Of(0x1A2B33);
    private static readonly Vector3 _room = new(0.010f, 0.022f, 0.028f);
    private static readonly Vector3 _rim = new(0.55f, 0.85f, 0.90f);

    private readonly int _number;
    private readonly Vector3 _color;
    private readonly Vector3 _right;
    private readonly Vector3 _up;
    private readonly Vector3 _pole;
    private readonly Vector3 _lamp;
    private readonly Vector3 _glint;
    private readonly Vector2 _fromLamp;
    private readonly Vector3 _ground;
    private readonly BallLight _light;
    private readonly float _gloss;
    private readonly float _pixel;
    private readonly float _brightness;

    /// <param name="radius">In pixels.</param>
    /// <param name="onTable">Lit cloth shines on the ball from below, and it mirrors the lamp.</param>
    public BallShading(in Ball ball, float radius, bool onTable = true)
    {
        _light = ball.light ?? BallLight.club;
        (_ground, _gloss) = onTable ? (_light.cloth.color, _light.gloss) : (_lightOfFloor, 0);
        _number = ball.number;
        _color = LinearLight.Of((uint)Palette.Ball(ball.colorNumber));
        _right = Seen(Vector3.UnitX, ball.rotation);
        _up = Seen(Vector3.UnitZ, ball.rotation);
        _pole = Seen(Vector3.UnitY, ball.rotation);
        _lamp = Vector3.Normalize(_light.lamp - new Vector3(ball.position, ball.radius));
        _glint = Vector3.Normalize(_lamp + Vector3.UnitZ);
        _fromLamp = -Vector2.Normalize(new(_lamp.X, _lamp.Y));
        _pixel = 1 / radius;
        _brightness = 1 - ball.darkness;
    }

    /// <summary>Fills a square picture with the ball around a point of it.</summary>
    public void Fill(Span<uint> pixels, int size, Vector2 middle)
    {
        for (var y = 0; y < size; y++)
            for (var x = 0; x < size; x++)
                pixels[y * size + x] = LinearLight.Pack(At(new Vector2(x + 0.5f - middle.X, middle.Y - y - 0.5f) * _pixel));
    }

    /// <summary>The colour, premultiplied, at a point of the unit disc, y up.</summary>
    private Vector4 At(Vector2 point)
    {
        var distance = point.Length();
        if (distance > 1 + _pixel / 2)
            return default;
        var cover = MathF.Min(1, (1 - distance) / _pixel + 0.5f);
        if (distance > 1)
            point /= distance;
        var n = new Vector3(point, MathF.Sqrt(MathF.Max(0, 1 - point.LengthSquared())));

        var color = Pattern(n, out var disc);
        var edge = 1 - n.Z;
        var far = Vector2.Dot(point, _fromLamp);
        var lit = MathF.Max(0, 0.8f * Vector3.Dot(n, _lamp) + 0.2f);
        var mirrored = new Vector3(2 * n.Z * point, 2 * n.Z * n.Z - 1);

        var light = color * (_light.ambient + 0.17f * n.Z + 1.08f * lit * lit) * float.Lerp(0.34f, 1, MathF.Min(1, n.Z / 0.6f));
        light += color * _ground * (1.3f * edge * (0.8f + 0.6f * far));
        light += Vector3.Lerp(_ground, _room, Math.Clamp(2 * mirrored.Z + 0.5f, 0, 1))
            * (_light.reflection * (0.03f + 0.36f * edge * edge * edge * edge));
        light += _rim * _ground * (0.16f * edge * edge * edge * MathF.Max(0, far));
        light += new Vector3(Highlight(n, mirrored, disc));

        return new Vector4(Vector3.SquareRoot(Vector3.Clamp(light * _brightness, Vector3.Zero, Vector3.One)), 1) * cover;
    }

    private Vector3 Pattern(Vector3 n, out float disc)
    {
        disc = 0;
        if (_number == 0)
            return _color;

        var height = Vector3.Dot(n, _up);
        var front = Vector3.Dot(n, _pole);
        var color = _number is > 8 and < Ball.Red
            ? Vector3.Lerp(_ivory, _color, Inside(StripeHeight - MathF.Abs(height), _up, n))
            : _color;
        disc = Inside(MathF.Abs(front) - _discHeight, _pole, n);
        if (disc == 0)
            return color;

        var spot = new Vector2(MathF.CopySign(1, front) * Vector3.Dot(n, _right), height) / DiscRadius;
        var sharpness = DiscRadius / _pixel * MathF.Sqrt(MathF.Max(0.3f, MathF.Abs(_pole.Z)));
        var ink = Math.Clamp(BallDigits.Of(_number).Distance(spot) * sharpness + 0.5f, 0, 1);
        return Vector3.Lerp(color, Vector3.Lerp(_ivory, _number < Ball.Red ? _ink : _color * 0.55f, ink), disc);
    }

    /// <summary>How much of the pixel lies inside a circle around the axis, seen at the slant of the surface.</summary>
    private float Inside(float depth, Vector3 axis, Vector3 n)
    {
        var slant = 1 / MathF.Max(n.Z, 0.08f);
        if (MathF.Abs(depth) > _pixel * (1 + slant))
            return depth > 0 ? 1 : 0;
        var slope = new Vector2(axis.X, axis.Y) - axis.Z * slant * new Vector2(n.X, n.Y);
        return Math.Clamp(depth / (slope.Length() * _pixel + 0.001f) + 0.5f, 0, 1);
    }

    /// <summary>The lamp is a soft rectangle where the ball mirrors it, in a faint glow.</summary>
    private float Highlight(Vector3 n, Vector3 mirrored, float disc)
    {
        var toLamp = MathF.Max(0, Vector3.Dot(mirrored, _lamp));
        var glow = toLamp * toLamp * toLamp;
        var away = Vector3.Abs(n - _glint) / _light.glossSize;
        var soft = _pixel + 0.01f;
        var pane = Math.Clamp(0.5f - (away.X - 0.105f) / soft, 0, 1) * Math.Clamp(0.5f - (away.Y - 0.055f) / soft, 0, 1);
        return glow * glow * toLamp * 0.10f + pane * _gloss * float.Lerp(1, 0.24f, disc);
    }

    // the scene's y axis points at the viewer, its z axis up the table
    private static Vector3 Seen(Vector3 axis, Quaternion rotation)
    {
        var scene = Vector3.Transform(axis, rotation);
        return new(scene.X, scene.Z, scene.Y);
    }
}
