/*
 * Renders a numbered ball pixel by pixel as a unit sphere and lays it on the canvas over two soft
 * shadows. The constructor fixes the colours, the number's directions and a small bitmap of its
 * digits. Draw then asks Paint for an image at the canvas's own scale; Paint takes four samples a
 * pixel from At, which shades the point and gets its base colour from Pattern. Sphere coordinates
 * run right, up and toward the viewer, so y is flipped against the canvas.
 */
using System.Numerics;
using Art.Theme;
using SkiaSharp;
using Linear = Art.Table.LinearLight;

namespace Art.Clubs;

/// <summary>A lacquered ball seen from the height of the table, under a long lamp.</summary>
internal sealed class ClubBall
{
    /// <summary>
    /// This and the stripe's height are in radii of the ball.
    /// </summary>
    private const float DiscRadius = 0.435f;
    private const float StripeHeight = 0.56f;
    private const int DiscPixels = 160;

    private static readonly Vector3 _ivory = Linear.Of(0xF7F1E6);
    private static readonly Vector3 _lamp = Vector3.Normalize(new(-0.35f, 0.8f, 0.5f));

    private readonly int _number;
    private readonly Vector3 _color;
    private readonly Vector3 _cloth;
    private readonly SKColor _shadow;
    private readonly Vector3 _pole;
    private readonly Vector3 _right;
    private readonly Vector3 _up;
    /// <summary>
    /// One byte of coverage a pixel, row after row, DiscPixels to a row.
    /// </summary>
    private readonly byte[] _ink;

    /// <param name="pole">Where the number looks: right, up, toward the viewer.</param>
    /// <param name="roll">Of the number, in degrees.</param>
    public ClubBall(int number, Vector3 pole, float roll, SKColor cloth)
    {
        _number = number;
        _color = Linear.Of((uint)Palette.Ball(number));
        _cloth = Linear.Of((uint)cloth);
        _shadow = cloth.ToShadow().Darker(10);
        _pole = Vector3.Normalize(pole);
        // The minus makes a positive roll turn the number clockwise for the viewer.
        var turn = Quaternion.CreateFromAxisAngle(_pole, -roll * MathF.PI / 180);
        // The pole must not point straight up or down: the cross product would be zero and have no
        // direction.
        _right = Vector3.Transform(Vector3.Normalize(Vector3.Cross(Vector3.UnitY, _pole)), turn);
        _up = Vector3.Cross(_pole, _right);
        _ink = PaintInk(number);
    }

    /// <summary>With its shadow on the cloth.</summary>
    public void Draw(SKCanvas canvas, SKPoint middle, float radius, float blur)
    {
        using var shadow = Shapes.Oval(middle.X + radius * 0.2f, middle.Y + radius * 0.86f, radius * 1.06f, radius * 0.34f);
        using var contact = Shapes.Oval(middle.X + radius * 0.08f, middle.Y + radius * 0.96f, radius * 0.75f, radius * 0.15f);
        canvas.Shadow(shadow, 0, radius * 0.4f, _shadow.Fade(0.88f));
        canvas.Shadow(contact, 0, radius * 0.16f, _shadow.Fade(0.9f));

        // what will be blurred needs no more than half the pixels
        var scale = canvas.TotalMatrix.ScaleY * (blur > 0 ? 0.5f : 1);
        using var picture = Paint(radius * scale);
        using var filter = blur > 0 ? SKImageFilter.CreateBlur(blur, blur) : null;
        using var paint = new SKPaint { ImageFilter = filter };
        // Back from pixels to canvas units, margin included: radius 19 at scale 2 gives an image
        // 78 pixels wide and a half of 19.5.
        var half = picture.Width / 2f / scale;
        canvas.DrawImage(
            picture, SKRect.Create(middle.X - half, middle.Y - half, 2 * half, 2 * half),
            new SKSamplingOptions(SKFilterMode.Linear), paint);
    }

    /// <param name="radius">In pixels.</param>
    private SKImage Paint(float radius)
    {
        var half = (int)MathF.Ceiling(radius + 1);
        return Linear.Paint(new(2 * half, 2 * half), place =>
        {
            // four samples keep the edges of number and stripe smooth
            var sum = Vector4.Zero;
            for (var i = 0; i < 4; i++)
            {
                var x = place.X - half + (i % 2 - 0.5f) / 2;
                // The samples lie a quarter of a pixel to each side; i / 2 is a whole-number
                // division and picks the row.
                var y = half - place.Y + (i / 2 - 0.5f) / 2;
                sum += At(new Vector2(x, y) / radius);
            }
            if (sum.W == 0)
                return default;
            // W counts the samples that hit the ball. Colour is averaged over those alone and
            // alpha is their share, so three hits give 0.75 without darkening the edge.
            return new(new Vector3(sum.X, sum.Y, sum.Z) / sum.W, sum.W / 4);
        });
    }

    private Vector4 At(Vector2 point)
    {
        var flat = point.LengthSquared();
        if (flat >= 1)
            return default;
        // Lifts the flat point onto the sphere; on a unit sphere this is also the surface normal.
        var n = new Vector3(point, MathF.Sqrt(1 - flat));
        var color = Pattern(n);
        var edge = 1 - n.Z;

        // The added 0.35 lets light reach past the half that faces the lamp, fading out where the
        // dot product is -0.35.
        var lit = MathF.Max(0, (Vector3.Dot(n, _lamp) + 0.35f) / 1.35f);
        var light = color * (0.13f + 1.02f * lit);
        light += color * _cloth * MathF.Max(0, 0.1f - 0.6f * n.Y);
        light *= float.Lerp(1, 0.42f, edge * edge);
        light *= 1 - 0.7f * Step(-0.5f, -1, n.Y);

        // what the lacquer mirrors: the lamp overhead, the cloth below, a window at each side
        var mirrored = 2 * n.Z * n - Vector3.UnitZ;
        var gloss = 0.05f + 0.5f * edge * edge * edge;
        light += _cloth * (gloss * 0.5f * MathF.Max(0, -mirrored.Y));
        if (mirrored.Y > 0.05f)
        {
            // Follows the mirrored ray to a plane one unit overhead, where the lamp is a soft
            // rectangle. The check above keeps the divisor well away from zero.
            var (x, z) = (mirrored.X / mirrored.Y, mirrored.Z / mirrored.Y);
            light += new Vector3(0.36f * Band(-0.72f, 0.3f, x, 0.05f) * Band(0.26f, 0.74f, z, 0.05f));
        }
        // Depends on n.Z and n.Y but not on n.X, so one term lights both sides.
        light += new Vector3(0.26f * Band(0.2f, 0.28f, n.Z, 0.03f) * Band(0.2f, 0.6f, n.Y, 0.12f));
        return new(light, 1);
    }

    private Vector3 Pattern(Vector3 n)
    {
        if (_number == 0)
            return _color;
        var height = Vector3.Dot(n, _up);
        // The first test keeps the disc off the far side of the ball, where the distance alone
        // would match too.
        if (Vector3.Dot(n, _pole) > 0 && new Vector2(Vector3.Dot(n, _right), height).Length() < DiscRadius)
        {
            var x = (int)((Vector3.Dot(n, _right) / DiscRadius + 1) / 2 * DiscPixels);
            // Rows run down while height runs up, hence the 1 minus; the disc's middle lands on
            // row 80.
            var y = (int)((1 - height / DiscRadius) / 2 * DiscPixels);
            return _ivory * (1 - 0.97f * _ink[y * DiscPixels + x] / 255f);
        }
        // Above 8 the ball is striped: colour around the middle, ivory beyond 0.56 on both caps.
        return _number > 8 && MathF.Abs(height) > StripeHeight ? _ivory : _color;
    }

    private static byte[] PaintInk(int number)
    {
        using var disc = new SKBitmap(new SKImageInfo(DiscPixels, DiscPixels, SKColorType.Alpha8));
        using var canvas = new SKCanvas(disc);
        var text = number.ToString();
        var size = DiscPixels * (text.Length > 1 ? 0.62f : 0.72f);
        canvas.Write(text, new(DiscPixels / 2, DiscPixels / 2), TextStyle.display with { size = size }, SKColors.Black);
        return disc.Bytes;
    }

    /// <summary>
    /// A smooth rise from 0 to 1. With from above to it runs the other way: Step(-0.5, -1, -0.75)
    /// is 0.5.
    /// </summary>
    private static float Step(float from, float to, float x)
    {
        x = Math.Clamp((x - from) / (to - from), 0, 1);
        return x * x * (3 - 2 * x);
    }

    private static float Band(float from, float to, float x, float soft) =>
        Step(from - soft, from + soft, x) * Step(to + soft, to - soft, x);
}
