/*
 * Holds a table of named paint actions for gloves, buffs and abilities, which Icons adds to its
 * pictures. The glove entries share Glove and differ in cloth, cuff and emblem; the ability
 * entries share Ability, which sets an upward arrow on a given thing; each buff has a method of
 * its own. All draw in a box of 100 from back to front, so later shapes cover the ends of earlier
 * ones.
 */
using Art.Theme;
using SkiaSharp;
using static Art.Icons.Treasure;
using static Art.Theme.Palette;
using static Art.Theme.Shapes;

namespace Art.Icons;

/// <summary>The boosters, which are gloves, their buffs and the assistants' abilities.</summary>
internal static class Gear
{
    private const string Hand = "M31 76 C28 68 22 63 16 56 C11 50 7 46 9 42 C12 37 18 39 23 44 L30 50 L28 16 C28 7 41 6 42 15 L44 38 L46 9 C47 0 60 1 60 10 "
        + "L59 38 L64 17 C66 9 78 12 76 20 L72 42 L78 30 C82 23 92 28 88 35 C83 46 78 56 76 64 C75 70 73 73 71 77 Z";

    private static readonly SKColor _soot = new(0xFF39424F);

    public static readonly (string name, Action<SKCanvas> paint)[] all =
    [
        ("glove linen", canvas => Glove(canvas, cream, fern, null)),
        ("glove leather", canvas => Glove(canvas, new(0xFFB9703C), _soot, back => Prizes.Ball(back, 8, 53, 57, 11))),
        ("glove champion", canvas => Glove(canvas, _soot, brass, back => Star(back, 53, 57, 14))),
        ("glove random", canvas => Glove(canvas, violet.Lighter(6), cream, back => back.Write("?", new(53, 57), TextStyle.number with { size = 36 }, cream))),
        ("buff force", Force),
        ("buff spin", Spin),
        ("buff aim", Aim),
        ("buff bounce", Bounce),
        ("buff break", Rack),
        ("ability chips", canvas => Ability(canvas, Coin)),
        ("ability points", canvas => Ability(canvas, Trophy)),
        ("ability box", canvas => Ability(canvas, box => new Chest(Chest.oak).Paint(box, SKRect.Create(100, 100)))),
    ];

    private static void Glove(SKCanvas canvas, SKColor cloth, SKColor cuffColor, Action<SKCanvas>? emblem)
    {
        // Turned without a Save: the layer that Icon.Paint opens around the picture is restored
        // afterwards and takes the turn with it.
        canvas.RotateDegrees(8, 50, 50);
        using var hand = Svg(Hand);
        using var cuff = Round(new(26, 73, 76, 93), 7);
        using var seams = Svg("M43 49 L45 65 M53 47 V65 M63 49 L61 65");
        canvas.Body(hand, cloth, 3);
        // Seams only mark a glove without an emblem, as both would lie on the same place on the
        // back of the hand.
        if (emblem == null)
            canvas.Stroke(seams, 2.6f, cloth.Shaded(22));
        else
            emblem(canvas);
        canvas.Body(cuff, cuffColor, 3);
        // A brass button would not show on a brass cuff, so that one gets a cherry button.
        Pearl(canvas, 65, 83, 4.5f, cuffColor == brass ? cherry : brass);
    }

    private static void Force(SKCanvas canvas)
    {
        using var flame = Svg("M86 22 C72 6 50 10 36 24 C26 34 18 44 6 54 L24 52 C18 66 12 78 6 94 C22 88 34 82 48 76 L46 94 C58 82 70 74 80 62 C90 50 94 34 86 22 Z");
        canvas.Body(flame, coral.Lighter(4));
        Pearl(canvas, 62, 39, 23, cream);
    }

    private static void Spin(SKCanvas canvas)
    {
        using var way = Svg("M22 78 A40 40 0 1 1 86 34");
        using var head = Polygon(3, 98, 24, 93, 56, 70, 35);
        Tube(canvas, way, 9, brass);
        canvas.Body(head, brass);
        Pearl(canvas, 50, 52, 26, cream);
        Pearl(canvas, 59, 44, 7, cherry);
    }

    private static void Aim(SKCanvas canvas)
    {
        using var line = Svg("M30 70 L76 24");
        using var head = Polygon(3, 96, 4, 88, 40, 60, 12);
        Tube(canvas, line, 10, brass);
        canvas.Body(head, brass);
        Prizes.Ball(canvas, 3, 32, 68, 27);
    }

    private static void Bounce(SKCanvas canvas)
    {
        using var way = Svg("M12 30 L44 80 L68 42");
        using var cushion = Round(new(6, 80, 94, 96), 7);
        Tube(canvas, way, 10, brass);
        // The path bounces at y 80, the cushion's upper edge, so the cushion painted over it hides
        // the lower part of the bend.
        canvas.Body(cushion, walnut);
        Pearl(canvas, 74, 28, 22, cream);
    }

    private static void Rack(SKCanvas canvas)
    {
        using var frame = Triangle(50, 43, 112, 20);
        canvas.Body(frame, walnut, 4);
        // The three centres lie almost equally far apart, 34 across and 33.6 along the slopes, so
        // the balls sit evenly in the frame.
        Prizes.Ball(canvas, 1, 50, 39, 16);
        Prizes.Ball(canvas, 3, 33, 68, 16);
        Prizes.Ball(canvas, 2, 67, 68, 16);
    }

    /// <summary>More of a thing.</summary>
    private static void Ability(SKCanvas canvas, Action<SKCanvas> thing)
    {
        using var arrow = Polygon(3, 76, 46, 100, 74, 86, 74, 86, 96, 66, 96, 66, 74, 52, 74);
        canvas.InBox(SKRect.Create(0, 0, 86, 86), thing);
        // The arrow starts at x 52 while the thing's box reaches 86, so it comes second, and its
        // shadow sets it off where they overlap.
        canvas.Shadow(arrow, 1.5f, 5, shade.Fade(0.45f));
        canvas.Body(arrow, fern.Lighter(8));
    }
}
