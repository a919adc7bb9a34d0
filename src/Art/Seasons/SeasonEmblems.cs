/*
 * Draws the emblems of the seasons and the garland that hangs them up. An emblem is an icon in
 * coordinates of about 0 to 100, painted from back to front, with rods and pearls borrowed from
 * Treasure. Garland takes three icons of any kind and repeats them along two cords, working in the
 * units of its rect.
 */
using Art.Icons;
using Art.Theme;
using SkiaSharp;
using static Art.Theme.Palette;
using static Art.Theme.Shapes;

namespace Art.Seasons;

/// <summary>A paper lantern.</summary>
public sealed record Lantern(SKColor color) : Icon
{
    protected override void Paint(SKCanvas canvas)
    {
        using var tassel = Polygon(2, 46, 84, 54, 84, 57, 99, 43, 99);
        using var paper = Oval(50, 47, 41, 34);
        using var ribs = Svg("M50 14 V80 M43 15 C22 28 22 66 43 79 M57 15 C78 28 78 66 57 79");
        using var top = Round(new(34, 6, 66, 17), 4);
        using var bottom = Round(new(36, 77, 64, 86), 4);
        canvas.Body(tassel, cherry);
        canvas.Body(paper, color);
        // The glow lies over the paper and under the ribs, so the light seems to come from within.
        // The caps follow last and hide the ends of ribs and tassel.
        canvas.Glow(new(50, 48), 32, cream.Fade(0.8f), 0.9f);
        canvas.Stroke(ribs, 1.6f, color.Darker(16).Fade(0.5f));
        canvas.Body(top, brass);
        canvas.Body(bottom, brass);
        canvas.Gleam(24, 33, 12, 3.6f, -52, 0.5f);
    }
}

public sealed record Snowflake(SKColor color) : Icon
{
    protected override void Paint(SKCanvas canvas)
    {
        using var arm = Svg("M50 50 V6 M50 24 L39 14 M50 24 L61 14");
        // The six arms become one path, so that Tube lays each of its strokes over the whole
        // flake. Painted arm by arm, the dark edge of one would cut across the light of another.
        using var flake = Build(builder =>
        {
            for (var turn = 0; turn < 360; turn += 60)
                builder.AddPath(arm, SKMatrix.CreateRotationDegrees(turn, 50, 50));
        });
        using var heart = Star(50, 50, 20, 2, 6, 0.62f);
        Treasure.Tube(canvas, flake, 7, color);
        canvas.Body(heart, cream);
    }
}

public sealed record Blossom(SKColor color) : Icon
{
    protected override void Paint(SKCanvas canvas)
    {
        using var petal = Svg("M50 52 C30 42 26 16 42 5 C45 3 48 6 50 10 C52 6 55 3 58 5 C74 16 70 42 50 52 Z");
        for (var turn = 0; turn < 360; turn += 72)
        {
            // The petals are broader than their share of 72 degrees near the middle and overlap
            // there, so their order shows: the first one lies lowest. The stamens and the pearl
            // cover the place where they meet.
            using var turned = petal.Turned(turn, 50, 52);
            canvas.Body(turned, color);
        }

        using var stamens = Star(50, 52, 21, 2, 10, 0.55f);
        canvas.Fill(stamens, color.Darker(18));
        Treasure.Pearl(canvas, 50, 52, 11, brass);
    }
}

public sealed record Lifebuoy(SKColor color) : Icon
{
    protected override void Paint(SKCanvas canvas)
    {
        using var rope = Round(new(8, 8, 92, 92), 20);
        using var outside = Circle(50, 50, 43);
        using var hole = Circle(50, 50, 20);
        using var ring = outside.Op(hole, SKPathOp.Difference);
        using var wedges = Svg("M50 50 L28 0 H72 Z M50 50 L100 28 V72 Z M50 50 L72 100 H28 Z M50 50 L0 72 V28 Z");
        // The wedges run from the middle to the four sides, about 47 degrees each; the
        // intersection keeps just their part on the ring.
        using var bands = ring.Op(wedges, SKPathOp.Intersect);
        // The ring covers the rope except at its rounded corners, which reach 51 from the middle
        // against the ring's 43.
        Treasure.Tube(canvas, rope, 4, dune);
        canvas.Body(ring, cream);
        canvas.Body(bands, color);
        canvas.Gleam(26, 26, 12, 3.6f, -45);
    }
}

/// <summary>Two strings along the top of a room, hung with a season's emblem in its colours.</summary>
public sealed record Garland(Icon first, Icon second, Icon third) : Picture
{
    private const int PerString = 5;

    public override float reach => 70;

    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        Icon[] things = [first, second, third];
        var (width, sag) = (rect.Width / 2, rect.Height * 0.56f);
        for (var half = 0; half < 2; half++)
        {
            var left = rect.Left + half * width;
            // The invariant format keeps a decimal comma out of the path data, where it would
            // split a number in two. The control point hangs at twice the sag because such a curve
            // goes half as deep as its control point.
            using var cord = Svg(FormattableString.Invariant($"M{left} {rect.Top} Q{left + width / 2} {rect.Top + 2 * sag} {left + width} {rect.Top}"));
            canvas.Stroke(cord, 3, shade.Fade(0.5f));
            for (var i = 0; i < PerString; i++)
            {
                var along = (i + 1f) / (PerString + 1);
                var size = rect.Height * (i % 2 == 0 ? 0.42f : 0.32f);
                // This is the height of the same curve at that share of its width. The middle
                // thing (along = 0.5) hangs at the full sag, 0.56 of the height, and with its size
                // of 0.42 still ends inside the rect. The 4 units upwards let it overlap the cord.
                var place = SKRect.Create(left + along * width - size / 2, rect.Top + 4 * along * (1 - along) * sag - 4, size, size);
                canvas.Glow(new(place.MidX, place.MidY), size * 1.5f, honey.Fade(0.24f));
                // The count runs on from one string to the next: 0, 1, 2, 0, 1 and then 2, 0, 1,
                // 2, 0.
                things[(half * PerString + i) % things.Length].Paint(canvas, place);
            }
        }
    }
}
