/*
 * Paints the prizes other than chips and gems, and lists them by name in a table. Variants of one
 * prize share a painter and differ in the colours or rarity that their lambda passes. Token lays
 * the ground for the bullseye and energy tokens, and Mark puts the round badge on several
 * boosters, so both fix where the rest must go. Ball and Cue are open to other classes as well.
 * Shapes are laid from back to front, and a canvas turned here is restored before the method ends.
 */
using Art.Theme;
using SkiaSharp;
using static Art.Theme.Palette;
using static Art.Theme.Shapes;

namespace Art.Icons;

/// <summary>What is won beside chips and gems: tokens, cards and the helpers of the episodes.</summary>
internal static class Prizes
{
    public static readonly (string name, Action<SKCanvas> paint)[] all =
    [
        ("token bullseye free", canvas => Target(canvas, steel.Lighter(6), fern)),
        ("token bullseye paid", canvas => Target(canvas, brass, cherry)),
        ("token wheel free", canvas => WheelTicket(canvas, coral.Lighter(5))),
        ("token wheel paid", canvas => WheelTicket(canvas, violet.Lighter(4))),
        ("token energy", EnergyToken),
        ("cards common", canvas => Cards(canvas, Rarity.Common)),
        ("cards rare", canvas => Cards(canvas, Rarity.Rare)),
        ("cards epic", canvas => Cards(canvas, Rarity.Epic)),
        ("reactions", Reactions),
        ("balls", Balls),
        ("experience", Experience),
        ("name plate", NamePlate),
        ("burst", Burst),
        ("bounce", Bounce),
        ("booster extra hits", ExtraHits),
        ("booster ball removal", BallRemoval),
        ("booster extra accuracy", ExtraAccuracy),
        ("booster blast hit", BlastHit),
        ("booster drag cue ball", DragCueBall),
        ("booster remove closed pocket", RemoveClosedPocket),
        ("booster reverse step", ReverseStep),
    ];

    /// <summary>
    /// The middle is at 50, 46, above that of the box. Whatever a caller lays on the token has to
    /// be centred there.
    /// </summary>
    private static void Token(SKCanvas canvas, SKColor rim, SKColor field)
    {
        using var disc = Circle(50, 46, 43);
        using var middle = Circle(50, 46, 34);
        canvas.Body(disc, rim, 8);
        canvas.Sunk(middle, field);
    }

    private static void Target(SKCanvas canvas, SKColor rim, SKColor field)
    {
        Token(canvas, rim, field);
        // Stroked 8 wide at radius 20, it covers 16 to 24. That leaves the field visible on both
        // sides, up to the rim at 34 and down to the pearl at 8.
        using var ring = Circle(50, 46, 20);
        canvas.Stroke(ring, 8, cream);
        Treasure.Pearl(canvas, 50, 46, 8, cream);
    }

    private static void WheelTicket(SKCanvas canvas, SKColor color)
    {
        Treasure.Ticket(canvas, color);
        canvas.InBox(SKRect.Create(11, 27, 44, 44), Things.Wheel);
    }

    private static void EnergyToken(SKCanvas canvas)
    {
        Token(canvas, steel.Lighter(6), azure.Darker(6));
        canvas.InBox(SKRect.Create(20, 15, 58, 58), Treasure.Energy);
    }

    private static void Cards(SKCanvas canvas, Rarity rarity)
    {
        using var card = Round(new(20, 7, 80, 91), 9);
        using var field = Round(new(25, 12, 75, 86), 5.5f);
        // The darker card comes first and lies behind the lighter one. Both turn around a point
        // near their lower edge, so they fan out at the top.
        foreach (var (turn, color) in new[] { (-17, Of(rarity).Darker(10)), (9, Of(rarity).Lighter(4)) })
        {
            canvas.Save();
            // Save and Restore keep the turns apart; without them the second card would stand at
            // -17 + 9 = -8 degrees. The shapes are built upright once and used for both.
            canvas.RotateDegrees(turn, 52, 84);
            canvas.Shadow(card, 1, 5, shade.Fade(0.4f));
            canvas.Body(card, cream);
            canvas.Sunk(field, color);
            canvas.Restore();
        }
        new CueIcon(walnut).PaintHeap(canvas, (55, 49, 56, -6));
    }

    private static void Reactions(SKCanvas canvas)
    {
        canvas.InBox(SKRect.Create(34, 0, 66, 66), Things.Speech);
        // Takes whichever face is first in the list, so a change of order there changes this icon.
        // Painted second, it lies over the bubble.
        Faces.all[0].PaintHeap(canvas, (34, 66, 62, -8));
    }

    private static void Balls(SKCanvas canvas)
    {
        Ball(canvas, 2, 50, 28, 25);
        Ball(canvas, 3, 26, 70, 25);
        Ball(canvas, 1, 74, 70, 25);
    }

    private static void Experience(SKCanvas canvas)
    {
        using var star = Star(50, 48, 49, 5, 8, 0.78f);
        canvas.Body(star, violet.Lighter(4), 4);
        // The dark text lies 2 units below the cream one and is painted first, so that only its
        // lower edge shows and the letters look raised.
        canvas.Write("XP", new(50, 50), TextStyle.number with { size = 38 }, violet.Darker(20));
        canvas.Write("XP", new(50, 48), TextStyle.number with { size = 38 }, cream);
    }

    private static void NamePlate(SKCanvas canvas)
    {
        using var plate = Round(new(2, 40, 98, 86), 10);
        using var field = Round(new(9, 47, 91, 79), 6);
        // The crown's box reaches down to 46 and the plate starts at 40. The plate is painted
        // afterwards, so the crown seems to rise from behind it.
        canvas.InBox(SKRect.Create(28, 2, 44, 44), Treasure.Crown);
        canvas.Body(plate, brass, 5);
        canvas.Sunk(field, lift);
        canvas.Write("Abc", new(50, 63), TextStyle.number with { size = 27 }, honey);
    }

    private static void Burst(SKCanvas canvas)
    {
        using var burst = Star(50, 49, 50, 3, 12, 0.78f);
        canvas.Body(burst, cherry, 2);
    }

    private static void Bounce(SKCanvas canvas)
    {
        using var cushion = Round(new(4, 78, 96, 96), 7);
        // The way turns at 42, 70 with a pen of 10, so it comes down to about 75 and stays clear
        // of the cushion at 78. The ball painted last covers the other end.
        using var way = Svg("M10 22 L42 70 L66 36");
        canvas.Body(cushion, fern);
        Treasure.Tube(canvas, way, 10, brass);
        Ball(canvas, 2, 75, 25, 22);
    }

    private static void ExtraHits(SKCanvas canvas)
    {
        new CueIcon(cherry).Paint(canvas, SKRect.Create(0, 0, 94, 94));
        // The picture takes up the upper left and the badge comes last. The lines passed to Mark
        // are in the coordinates of the whole box, centred on 72, 72.
        Mark(canvas, fern, "M72 61 V83 M61 72 H83");
    }

    private static void BallRemoval(SKCanvas canvas)
    {
        Ball(canvas, 4, 42, 42, 38);
        Mark(canvas, cherry, "M64 64 L80 80 M80 64 L64 80");
    }

    private static void ExtraAccuracy(SKCanvas canvas)
    {
        using var ring = Circle(50, 50, 36);
        // Each hair crosses the ring: the upper one runs from 5 to 22, and the ring's middle line
        // is at 50 - 36 = 14. They stop short of the ball, whose edge is at 30.
        using var hairs = Svg("M50 5 V22 M50 78 V95 M5 50 H22 M78 50 H95");
        Treasure.Tube(canvas, ring, 9, brass);
        Treasure.Tube(canvas, hairs, 9, brass);
        Ball(canvas, 3, 50, 50, 20);
    }

    private static void BlastHit(SKCanvas canvas)
    {
        using var blast = Star(50, 50, 54, 2, 9, 0.62f);
        using var fire = Star(50, 50, 41, 2, 9, 0.66f);
        canvas.Body(blast, coral);
        canvas.Fill(fire, honey.Lit(6), honey);
        Treasure.Pearl(canvas, 50, 50, 21, cream);
    }

    private static void DragCueBall(SKCanvas canvas)
    {
        using var arrow = Polygon(3.5f, 50, 0, 69, 21, 31, 21);
        for (var turn = 0; turn < 360; turn += 90)
        {
            // Each copy is turned from the upright arrow, by 0, 90, 180 and 270 degrees, so the
            // turns don't add up.
            using var turned = arrow.Turned(turn, 50, 50);
            canvas.Body(turned, brass);
        }
        Treasure.Pearl(canvas, 50, 50, 24, cream);
    }

    private static void RemoveClosedPocket(SKCanvas canvas)
    {
        using var rim = Circle(45, 45, 42);
        using var hole = Circle(45, 45, 30);
        canvas.Body(rim, walnut, 4);
        canvas.Sunk(hole, night);
        Mark(canvas, fern, "M62 73 L69 80 L82 65");
    }

    private static void ReverseStep(SKCanvas canvas)
    {
        using var way = Svg("M22 27 A38 38 0 1 1 15 64");
        // Sits at the start of the way, not at its end. The arc is drawn clockwise, so the arrow
        // points against the clock, as a step back should.
        using var head = Polygon(3.5f, 6, 6, 44, 36, 4, 46);
        Treasure.Tube(canvas, way, 13, brass);
        canvas.Body(head, brass);
        Treasure.Pearl(canvas, 52, 53, 19, cream);
    }

    /// <summary>
    /// Takes the ball's middle and radius; the box painted into is the square around them, so 42,
    /// 42 with radius 38 gives 4, 4 to 80, 80.
    /// </summary>
    public static void Ball(SKCanvas canvas, int number, float x, float y, float radius)
        => BallMark.Pool(number).Paint(canvas, SKRect.Create(x - radius, y - radius, radius * 2, radius * 2));

    /// <summary>Turned around the middle of the box; both ends reach beyond it.</summary>
    public static void Cue(SKCanvas canvas, float degrees, SKColor color)
    {
        // The cue is built upright with its tip at the top, and widens from 3.2 to 6.4 towards the
        // butt. At 0 degrees it reaches from y -13 to 112, so the caller's canvas needs room
        // beyond the box or a clip.
        using var shaft = Polygon(1, 48.4f, -10, 51.6f, -10, 53.2f, 90, 46.8f, 90);
        using var tip = Round(new(48.3f, -13, 51.7f, -9), 1.4f);
        using var butt = Round(new(46.5f, 86, 53.5f, 112), 2.5f);
        using var ring = Round(new(46.4f, 98, 53.6f, 101), 0);
        canvas.Save();
        canvas.RotateDegrees(degrees, 50, 50);
        canvas.Fill(shaft, sand);
        canvas.Fill(tip, azure);
        canvas.Body(butt, color);
        canvas.Fill(ring, brass);
        canvas.Restore();
    }

    /// <summary>A sign on a disc at the lower right.</summary>
    private static void Mark(SKCanvas canvas, SKColor color, string lines)
    {
        // The disc spans 48 to 96. The lines are not moved onto it, so a caller has to give them
        // around 72, 72, as in M72 61 V83 for an upright stroke.
        using var disc = Circle(72, 72, 24);
        using var sign = Svg(lines);
        canvas.Shadow(disc, 1.5f, 5, shade.Fade(0.45f));
        canvas.Body(disc, color);
        canvas.Stroke(sign, 7, cream);
    }
}
