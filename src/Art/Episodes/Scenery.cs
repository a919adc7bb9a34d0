/*
 * Gives the landscapes a fixed space of 1920 by 1080 and the strokes to fill it. Cover fits that
 * space to a rectangle and runs the painter with a fresh Scenery. Larger strokes are built from
 * smaller ones, and outlines written as text are parsed as SVG paths, which is why numbers are put
 * into them with Invariant. At and Within save the canvas, run their callback at once and restore
 * it, so moves and clips nest and end with the callback.
 */
using Art.Theme;
using SkiaSharp;
using static System.FormattableString;

namespace Art.Episodes;

/// <summary>The strokes that landscapes are painted with. Colours are 0xRRGGBB; several of them run from top to bottom.</summary>
internal sealed class Scenery(SKCanvas canvas)
{
    public const float Width = 1920;
    public const float Height = 1080;

    /// <summary>
    /// Shared by all strokes of one painting. Cover makes a new Scenery each time, so the sequence
    /// starts over, and the order of the draws decides where each thing lands.
    /// </summary>
    private readonly Random _chance = new(8);

    public SKCanvas canvas { get; } = canvas;

    /// <summary>Paints a landscape so that it covers the rectangle.</summary>
    public static void Cover(SKCanvas canvas, SKRect rect, Action<Scenery> paint)
    {
        canvas.Save();
        canvas.ClipRect(rect);
        var scenery = new Scenery(canvas);
        // The larger ratio wins, so no part stays bare and the excess is cut evenly. A rectangle
        // of 1000 by 1000 gives .926: the picture is 1778 wide and loses 389 on either side.
        var scale = MathF.Max(rect.Width / Width, rect.Height / Height);
        scenery.At(rect.MidX - Width * scale / 2, rect.MidY - Height * scale / 2, scale, () => paint(scenery));
        canvas.Restore();
    }

    /// <summary>
    /// The alpha bits have to be set, or a colour written as 0xRRGGBB would be fully transparent.
    /// </summary>
    public static SKColor Of(uint color, float strength = 1) => new SKColor(0xFF000000 | color).Fade(strength);

    /// <summary>The same numbers each time the picture is painted.</summary>
    public float Between(float min, float max) => float.Lerp(min, max, _chance.NextSingle());

    /// <summary>
    /// Inside the callback (x, y) is the origin, and turn is in degrees, clockwise.
    /// </summary>
    public void At(float x, float y, float scale, Action paint, float turn = 0)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(scale);
        canvas.RotateDegrees(turn);
        paint();
        canvas.Restore();
    }

    public void Within(string outline, Action paint)
    {
        using var path = Shapes.Svg(outline);
        canvas.Save();
        canvas.ClipPath(path, antialias: true);
        paint();
        canvas.Restore();
    }

    /// <summary>
    /// Reaches 20 past both sides, so its ends stay out of the picture.
    /// </summary>
    public void Band(float top, float bottom, params uint[] colors) => Shape(Invariant($"M-20 {top} H1940 V{bottom} H-20 Z"), colors);

    public void Shape(string outline, params uint[] colors) => Wash(outline, [.. colors.Select(color => Of(color))]);

    public void Wash(string outline, params SKColor[] colors)
    {
        using var path = Shapes.Svg(outline);
        // A single colour is doubled, so that Fill gets two equal stops and paints it flat.
        canvas.Fill(path, colors.Length == 1 ? [colors[0], colors[0]] : colors);
    }

    public void Blur(string outline, float blur, uint color, float strength)
    {
        using var path = Shapes.Svg(outline);
        canvas.Shadow(path, 0, blur, Of(color, strength));
    }

    public void Line(string lines, float width, uint color, float strength = 1)
    {
        using var path = Shapes.Svg(lines);
        canvas.Stroke(path, width, Of(color, strength));
    }

    public void Disc(float x, float y, float radius, uint color, float strength = 1, float flat = 1)
    {
        using var path = Shapes.Oval(x, y, radius, radius * flat);
        canvas.Fill(path, Of(color, strength));
    }

    public void Light(float x, float y, float radius, uint color, float strength, float flat = 1) => canvas.Glow(new(x, y), radius, Of(color, strength), flat);

    public void Bulb(float x, float y, float radius, uint color)
    {
        Light(x, y, radius * 5, color, .55f);
        Disc(x, y, radius, color);
        Disc(x, y, radius * .55f, 0xFFFBEA);
    }

    /// <summary>Soft land that reaches down to the lower edge.</summary>
    public void Hills(float y, float height, float length, float shift, params uint[] colors) => Shape(
        "M-20 1100 " + string.Concat(Enumerable.Range(-1, 100).Select(step => Invariant(
            $"L{step * 20} {y - height * (MathF.Sin(step * 20 / length + shift) + .4f * MathF.Sin(step * 43 / length + 2 * shift)):F1} "))) + "V1100 Z",
        colors);

    /// <summary>Lit from the left, with a cap where it has a colour for one.</summary>
    public void Peak(float x, float foot, float height, uint lit, uint shaded, uint? cap = null) => At(x, foot, height / 100, () =>
    {
        // The outline is 100 high, so the scale of height / 100 makes the peak as high as asked.
        const string Outline = "M-125 0 L-70 -48 L-52 -54 L0 -100 L34 -66 L52 -61 L130 0 Z";
        Shape(Outline, lit, shaded);
        if (cap is { } snow)
            Within(Outline, () => Shape("M-60 -100 H60 V-60 L30 -52 L16 -63 L2 -48 L-14 -62 L-30 -52 L-60 -66 Z", snow));
        // Follows the cap, so that the snow on the right is shaded too.
        Wash("M0 -100 L34 -66 L52 -61 L130 0 H22 L-4 -34 L10 -62 Z", Of(0x0A1030, .36f));
    });

    public void Stars(int count, float bottom)
    {
        for (var i = 0; i < count; i++)
        {
            // Drawn ahead of the other numbers because the strength needs it: a star halfway down
            // keeps half its strength, and one at the bottom vanishes.
            var y = Between(0, bottom);
            Disc(Between(0, Width), y, Between(1, 2.8f), 0xFFF6E4, Between(.4f, 1) * (1 - y / bottom));
        }
    }

    public void Cloud(float x, float y, float scale, uint color, float strength) => At(x, y, scale, () => Wash(
        "M-170 20 C-176 -2 -150 -14 -124 -8 C-116 -42 -66 -52 -42 -26 C-24 -72 50 -72 66 -22 C92 -38 126 -24 128 -2 C156 -8 178 4 172 20 Z",
        Of(color, strength), Of(color, strength * .35f)));

    /// <summary>Light that lies on water, wider towards the front.</summary>
    public void Glitter(float x, float top, float bottom, float width, uint color, int count = 46)
    {
        for (var i = 0; i < count; i++)
        {
            // 0 is far and 1 is near. Towards the front the strokes get longer and thicker but
            // fainter: their spread grows from .3 to 1.3 times the width while the strength falls
            // from .6 to .2.
            var near = Between(0, 1);
            var (middle, half) = (x + Between(-1, 1) * width * (.3f + near), Between(10, 36) * (1 + near));
            Line(Invariant($"M{middle - half} {float.Lerp(top, bottom, near)} h{2 * half}"), 2.5f + 3 * near, color, .6f - .4f * near);
        }
    }

    /// <summary>A cord that sags between two points, with something hung from it at even steps.</summary>
    public void Garland(SKPoint from, SKPoint to, float sag, int count, Action<int> hang)
    {
        // A quadratic curve goes only half way to its control point, so 2 * sag makes the cord
        // drop by sag in the middle.
        Line(Invariant($"M{from.X} {from.Y} Q{(from.X + to.X) / 2} {(from.Y + to.Y) / 2 + 2 * sag} {to.X} {to.Y}"), 3, 0x1A1428, .8f);
        for (var i = 0; i < count; i++)
        {
            // Half steps keep the ends free: six things hang at 1/12, 3/12 and so on. The drop of
            // 4 * sag * part * (1 - part) is that of the cord's own curve, so each thing touches
            // it.
            var (index, part) = (i, (i + .5f) / count);
            At(float.Lerp(from.X, to.X, part), float.Lerp(from.Y, to.Y, part) + 4 * sag * part * (1 - part), 1, () => hang(index));
        }
    }

    public void Pine(float x, float y, float scale, uint color) => At(x, y, scale, () =>
        Shape("M0 -200 L34 -138 H18 L54 -78 H32 L74 -16 H8 V8 H-8 V-16 H-74 L-32 -78 H-54 L-18 -138 H-34 Z", color));

    public void Palm(float x, float y, float scale, uint trunk, uint leaves) => At(x, y, scale, () =>
    {
        Shape("M-12 0 C-8 -90 6 -170 36 -236 L48 -230 C24 -160 14 -90 14 0 Z", trunk);
        // Leaves turned past -90 degrees take the mirrored outline; with the plain one their tips
        // would curl upwards instead of drooping.
        foreach (var turn in new[] { -178, -140, -100, -55, -15, 24 })
            At(42, -234, 1, () => Shape(turn < -90 ? "M0 0 C40 40 100 34 136 -24 C90 6 44 2 0 0 Z" : "M0 0 C40 -40 100 -34 136 24 C90 -6 44 -2 0 0 Z", leaves), turn);
    });
}
