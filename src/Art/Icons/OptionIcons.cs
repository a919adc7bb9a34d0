/*
 * Paints the small pictures beside the lines of the settings and lists them by name in a table.
 * Each painter stands alone, draws on a grid of about 100 units and layers its shapes from back to
 * front.
 */
using Art.Theme;
using SkiaSharp;
using static Art.Icons.Treasure;
using static Art.Theme.Palette;
using static Art.Theme.Shapes;

namespace Art.Icons;

/// <summary>What the lines of the settings are about.</summary>
internal static class OptionIcons
{
    public static readonly (string name, Action<SKCanvas> paint)[] all =
        [("music", Music), ("speaker", Speaker), ("aim wheel", AimWheel), ("globe", Globe), ("book", Book)];

    private static void Music(SKCanvas canvas)
    {
        // Both notes and their beam are a single outline, so Body shades them as one piece with no
        // seams between stems and heads.
        using var notes = Svg("M30 18 L90 4 V68 A17 14 0 1 1 80 55.500 V28 L40 37 V80 A17 14 0 1 1 30 67.500 Z");
        canvas.Body(notes, violet, 3);
        canvas.Gleam(58, 20, 30, 5, -13, 0.5f);
    }

    private static void Speaker(SKCanvas canvas)
    {
        using var magnet = Round(new(4, 32, 30, 68), 7);
        // Begins at x 24, while the magnet reaches to 30; painted second, it hides the magnet's
        // edge and the two look joined.
        using var cone = Polygon(5, 24, 33, 60, 5, 60, 95, 24, 67);
        using var waves = Svg("M71 37 C77 45 77 55 71 63 M83 24 C96 39 96 61 83 76");
        canvas.Body(magnet, walnut);
        canvas.Body(cone, brass, 3);
        Tube(canvas, waves, 8, coral);
    }

    private static void AimWheel(SKCanvas canvas)
    {
        using var housing = Round(new(22, 2, 78, 95), 18);
        using var wheel = Round(new(32, 11, 68, 86), 10);
        canvas.Body(housing, petrol, 3);
        canvas.Fill(wheel, ink, steel, cream, steel, ink);
        for (var notch = -3; notch <= 3; notch++)
        {
            // The sine crowds the notches towards the ends, as on a round wheel seen from the
            // front: the lines fall at 17, 25, 36, 49, 61, 72 and 80. The cast drops the fraction.
            // Notch 0 is the thick coral one in the middle.
            using var line = Svg($"M37 {(int)(49 + 36 * MathF.Sin(notch * 0.36f))} H63");
            canvas.Stroke(line, notch == 0 ? 5 : 3, notch == 0 ? coral : ink.Fade(0.7f));
        }
    }

    private static void Globe(SKCanvas canvas)
    {
        using var sea = Circle(50, 50, 46);
        using var continents = Svg("M0 20 L40 8 C50 16 44 24 36 28 C30 32 34 40 26 42 C34 48 48 50 46 62 C44 72 36 76 34 92 C24 82 26 68 20 60 C16 52 18 46 0 40 Z "
            + "M62 8 L100 20 V60 C90 58 88 50 82 52 C86 64 80 78 72 78 C66 70 68 58 60 54 C52 48 58 38 68 36 C58 30 56 18 62 8 Z");
        // The continents are drawn out to the sides of the box and then cut to the sea's circle,
        // so their coasts end exactly at the rim.
        using var land = continents.Op(sea, SKPathOp.Intersect);
        canvas.Body(sea, azure);
        canvas.Body(land, fern.Lighter(12));
        canvas.Gleam(30, 22, 20, 7, -38, 0.5f);
    }

    private static void Book(SKCanvas canvas)
    {
        using var back = Round(new(13, 20, 87, 97), 9);
        // Lies between the back, which ends at 97, and the cover, which ends at 79, so the pages
        // show from 79 to 91. The painting below must keep the order back, pages, cover, spine.
        using var pages = Round(new(19, 70, 87, 91), 5);
        using var cover = Round(new(13, 3, 87, 79), 9);
        using var spine = Round(new(23, 3, 26, 79), 0);
        canvas.Fill(back, fern.Shaded(16));
        canvas.Body(pages, cream);
        canvas.Body(cover, fern);
        canvas.Fill(spine, fern.Shaded(16));
        canvas.Write("?", new(56, 41), TextStyle.display with { size = 60 }, cream);
    }
}
