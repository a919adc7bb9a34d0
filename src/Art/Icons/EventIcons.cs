/*
 * Holds a table of named paint actions that Icons turns into pictures, and the methods that draw
 * them in a box of 100. Crown is the shared piece: the three crown entries call it with their own
 * metal, jewel and number of points, while Brawl and Pass draw it smaller through InBox. Shapes
 * are painted from back to front, so the order of the calls decides what stays visible.
 */
using Art.Theme;
using SkiaSharp;
using static Art.Theme.Palette;
using static Art.Theme.Shapes;

namespace Art.Icons;

/// <summary>The logos of win streaks and of the brawl, and the crowns.</summary>
internal static class EventIcons
{
    private static readonly SKColor _ice = new(0xFFA9DDF5);

    public static readonly (string name, Action<SKCanvas> paint)[] all =
    [
        ("logo ember", Ember),
        ("logo frost", Frost),
        ("logo brawl", Brawl),
        ("crown diamond", canvas => Crown(canvas, _ice, violet.Lighter(6), 5)),
        ("crown gold", canvas => Crown(canvas, brass, cherry, 4)),
        ("crown silver", canvas => Crown(canvas, steel.Lighter(8), azure, 3)),
        ("brawl pass", Pass),
    ];

    private static void Ember(SKCanvas canvas)
    {
        using var flame = Svg("M53 1 C52 15 62 20 69 30 C72 26 73 22 73 17 C85 29 91 45 91 59 C91 83 73 97 50 97 C27 97 9 83 9 60 C9 47 15 38 21 30 C22 36 24 39 28 42 C27 22 38 8 53 1 Z");
        using var core = Svg("M50 19 C52 31 63 36 67 47 C70 45 72 42 73 38 C79 46 82 54 82 63 C82 80 68 92 50 92 C32 92 18 80 18 64 C18 58 20 53 22 49 C25 54 30 56 35 55 C33 40 40 27 50 19 Z");
        canvas.Body(flame, coral, 2);
        canvas.Fill(core, brass.Darker(4), honey.Lit(8));
        Prizes.Ball(canvas, 8, 50, 67, 23);
    }

    private static void Frost(SKCanvas canvas)
    {
        using var arm = Svg("M50 50 V5 M38 10 L50 21 L62 10");
        using var spike = Polygon(1, 50, 12, 56, 28, 50, 44, 44, 28);
        for (var turn = 0; turn < 360; turn += 60)
        {
            using var between = spike.Turned(turn + 30, 50, 50);
            canvas.Body(between, azure.Lighter(12));
        }

        // A second loop, so that all six arms lie over all six spikes; the spikes stand halfway
        // between them, at 30, 90 and so on to 330.
        for (var turn = 0; turn < 360; turn += 60)
        {
            using var turned = arm.Turned(turn, 50, 50);
            Treasure.Tube(canvas, turned, 6.5f, _ice);
        }

        Prizes.Ball(canvas, 2, 50, 50, 22);
    }

    private static void Brawl(SKCanvas canvas)
    {
        using var shield = Svg("M17 33 H83 V62 C83 80 65 91 50 97 C35 91 17 80 17 62 Z");
        using var field = Svg("M23 39 H77 V62 C77 76 62 85 50 90 C38 85 23 76 23 62 Z");
        canvas.InBox(SKRect.Create(2, 12, 96, 96), static box =>
        {
            Prizes.Cue(box, 54, violet);
            Prizes.Cue(box, -54, violet);
        });
        canvas.Body(shield, brass, 2.5f);
        canvas.Sunk(field, violet.Darker(14));
        Prizes.Ball(canvas, 8, 50, 64, 17);
        canvas.InBox(SKRect.Create(25, -4, 50, 50), box => Crown(box, brass, cherry, 4));
    }

    /// <param name="points">The higher the honour, the more.</param>
    private static void Crown(SKCanvas canvas, SKColor metal, SKColor jewel, int points)
    {
        // side runs evenly from -1 to 1, and its square lowers the outer tips. With 5 points it is
        // -1, -0.5, 0, 0.5, 1, which gives tips at (9, 33), (29.5, 22.5), (50, 19), (70.5, 22.5)
        // and (91, 33). At least 2 points are needed, because of the division by points - 1.
        var tips = Enumerable.Range(0, points).Select(i => 2f * i / (points - 1) - 1).Select(side => new SKPoint(50 + 41 * side, 19 + 14 * side * side)).ToList();
        // the points fan out from a foot of equal width each, else the outer ones would be too thin
        var valleys = Enumerable.Range(1, points - 1).Select(i => new[] { 14 + 72f * i / points, 56 }).Append([]);
        // There is one valley fewer than tips, and Zip stops at the shorter list, so the empty
        // array appended above keeps the last tip. The outline runs from the left foot over tip,
        // valley, tip to the right foot.
        using var crown = Polygon(1.5f, [20, 84, .. tips.Zip(valleys, (tip, valley) => (float[])[tip.X, tip.Y, .. valley]).SelectMany(pair => pair), 80, 84]);
        using var band = Round(new(16, 74, 84, 90), 6);
        canvas.Body(crown, metal, 2);
        canvas.Body(band, metal.Darker(6), 3);
        foreach (var tip in tips)
            Treasure.Pearl(canvas, tip.X, tip.Y, 7, cream);
        canvas.InBox(SKRect.Create(36, 54, 28, 28), box => Treasure.Gem(box, jewel));
        Treasure.Pearl(canvas, 27, 82, 4, jewel);
        Treasure.Pearl(canvas, 73, 82, 4, jewel);
    }

    private static void Pass(SKCanvas canvas)
    {
        using var card = Round(new(19, 5, 81, 93), 9);
        using var field = Round(new(24, 21, 76, 88), 5.5f);
        using var slot = Round(new(40, 11, 60, 16), 2.5f);
        // The turn holds for all that follows up to Restore, so the card, its fields, the crown
        // and the text tilt as one.
        canvas.Save();
        canvas.RotateDegrees(-8, 50, 50);
        canvas.Body(card, brass, 3);
        canvas.Sunk(slot, brass.Darker(22));
        canvas.Sunk(field, violet.Darker(18));
        canvas.InBox(SKRect.Create(31, 23, 38, 38), box => Crown(box, brass, cherry, 4));
        canvas.Write("VIP", new(50, 73), TextStyle.number with { size = 23 }, cream);
        canvas.Restore();
    }
}
