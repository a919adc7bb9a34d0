/*
 * Holds the separate pictures from which a wheel of prizes is put together: frame, sectors, studs,
 * pointer and boss. A WheelFinish gives frame, pointer and boss their matching colours, while
 * sectors and studs get plain colours from their caller. Frame and sector draw straight in the
 * units of the rect they are given, so their fixed widths do not scale with it; pointer and boss
 * are icons drawn in coordinates of about 0 to 100.
 */
using Art.Icons;
using Art.Theme;
using SkiaSharp;
using static Art.Theme.Shapes;

namespace Art.Rewards;

/// <summary>What a wheel of prizes is made of.</summary>
public sealed record WheelFinish(SKColor rim, SKColor metal, SKColor pointer)
{
    public static readonly WheelFinish basic = new(Palette.walnut, Palette.brass, Palette.cherry);
    public static readonly WheelFinish premium = new(Palette.brass.Darker(4), Palette.cream, Palette.violet);
}

/// <summary>The ring around the sectors.</summary>
public sealed record WheelFrame(WheelFinish finish) : Picture
{
    /// <summary>The share of the radius that the sectors have.</summary>
    public const float Inner = 0.87f;

    public override float reach => 70;

    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        var radius = rect.Width / 2;
        using var outside = Circle(rect.MidX, rect.MidY, radius);
        using var band = Circle(rect.MidX, rect.MidY, radius - 9);
        // The sectors take 0.87 of the radius, so 7 units of metal stay visible around them. The
        // rim between the two metal edges is 0.13 of the radius less 16: 23 at a radius of 300,
        // and nothing below about 123.
        using var inside = Circle(rect.MidX, rect.MidY, radius * Inner + 7);
        canvas.Shadow(outside, 22, 46, Palette.shade.Fade(0.6f));
        canvas.Fill(outside, finish.metal.Lit(8), finish.metal, finish.metal.Shaded(14));
        canvas.Fill(band, finish.rim.Lit(7), finish.rim, finish.rim.Shaded(9));
        canvas.Inside(band, 5, 10, finish.rim.Lit(20).Fade(0.8f));
        canvas.Inside(band, -8, 16, finish.rim.Shaded(24).Fade(0.8f));
        // The shades run the other way round than on the outer edge, so this edge looks turned
        // inwards.
        canvas.Fill(inside, finish.metal.Shaded(14), finish.metal, finish.metal.Lit(8));
    }
}

/// <summary>One sector, with its point in the middle of the lower edge and a strip of metal along each side.</summary>
public sealed record WheelSector(SKColor color, SKColor metal, float degrees) : Picture
{
    public override float reach => 6;

    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        var point = new SKPoint(rect.MidX, rect.Bottom);
        // The height alone sets the radius; the width matters just for the glow. The caller has to
        // choose a width that fits the angle.
        var radius = rect.Height;
        using var wedge = Build(builder =>
        {
            builder.MoveTo(point);
            // Skia counts degrees clockwise from the right, so -90 is straight up. For 45 degrees
            // the arc starts at -112.5 and ends at -67.5. With false as the last argument it is
            // joined to the point by a line, which makes the first side; Close makes the second.
            builder.ArcTo(new(point.X - radius, point.Y - radius, point.X + radius, point.Y + radius), -90 - degrees / 2, degrees, false);
            builder.Close();
        });
        using var lacquer = SKShader.CreateRadialGradient(
            point, radius, [color.Shaded(18), color, color.Lit(7), color.Shaded(12)], [0.1f, 0.5f, 0.93f, 1], SKShaderTileMode.Clamp);
        canvas.Fill(wedge, lacquer);
        canvas.Glow(new(rect.MidX, rect.Top + radius * 0.33f), rect.Width * 0.4f, SKColors.White.Fade(0.3f));
        // The stroke is centred on the outline, so 2.5 of it lies outside the wedge, over the
        // neighbouring sector.
        canvas.Stroke(wedge, 5, metal);
    }
}

/// <summary>A handle on the border of two sectors, or with a light around it a lamp.</summary>
public sealed record WheelStud(SKColor color, bool isLit = false) : Picture
{
    public override float reach => 30;

    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        // The glow has to come before the ball to lie behind it. It reaches 28 units of the canvas
        // past the edge, whatever the size of the ball. A lit stud gets no shadow, which would
        // darken its own light.
        if (isLit)
            canvas.Glow(new(rect.MidX, rect.MidY), rect.Width / 2 + 28, Palette.honey.Lighter(8).Fade(0.85f));
        canvas.InBox(rect, box =>
        {
            using var ball = Circle(50, 50, 50);
            if (!isLit)
                box.Shadow(ball, 0, 26, Palette.shade.Fade(0.7f));
            box.Body(ball, color);
            box.Gleam(36, 28, 34, 18, -30);
        });
    }
}

/// <summary>Hangs from a pin in its upper third.</summary>
public sealed record WheelPointer(WheelFinish finish) : Icon
{
    protected override void Paint(SKCanvas canvas)
    {
        using var rim = Svg("M50 2 C68 2 80 15 80 31 C80 50 62 76 54 95 C52.500 98.500 47.500 98.500 46 95 C38 76 20 50 20 31 C20 15 32 2 50 2 Z");
        using var face = Svg("M50 9 C64 9 73 19 73 31 C73 47 59 68 50 86 C41 68 27 47 27 31 C27 19 36 9 50 9 Z");
        // The pin's middle is at 50, 31, so a swinging pointer has to turn around that point and
        // not around the middle of its box.
        using var pin = Circle(50, 31, 10);
        canvas.Body(rim, finish.metal);
        canvas.Body(face, finish.pointer);
        canvas.Body(pin, finish.metal);
        canvas.Gleam(37, 19, 12, 5, -45);
    }
}

/// <summary>The boss in the middle: an eight ball, or a gem on the premium wheel.</summary>
public sealed record WheelLogo(WheelFinish finish) : Icon
{
    protected override void Paint(SKCanvas canvas)
    {
        using var rosette = Star(50, 50, 51, 3, 16, 0.86f);
        using var bed = Circle(50, 50, 37);
        canvas.Body(rosette, Palette.brass);
        // Records compare by value, so any finish with the same three colours counts as basic
        // here, and all others get the gem.
        canvas.Sunk(bed, finish == WheelFinish.basic ? finish.rim : Palette.season);
        if (finish == WheelFinish.basic)
            BallMark.Pool(8).Paint(canvas, new(19, 19, 81, 81));
        else
            new Thing("gem", Treasure.Gem).Paint(canvas, new SKRect(22, 24, 78, 80));
    }
}
