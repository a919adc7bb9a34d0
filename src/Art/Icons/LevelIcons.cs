/*
 * Paints the pictures for levels: goals, attempts, pockets with effects, ice, a broken heart and a
 * clock face, on a grid whose middle is 50, 50. The table pairs each name with a painter, and its
 * lambdas bind the colours and signs that the shared painters take. Gift and Trap lay the ground
 * and then call back for the sign, so both kinds of pocket share Count, Aim and BallWith. No
 * painter keeps state; later strokes lie over earlier ones, so the order of calls is part of each
 * picture.
 */
using Art.Table;
using Art.Theme;
using SkiaSharp;
using static Art.Theme.Palette;
using static Art.Theme.Shapes;

namespace Art.Icons;

/// <summary>What is seen in a level. Buffs on pockets are round and green when they help, and spiky and red when they hinder.</summary>
internal static class LevelIcons
{
    /// <summary>
    /// Signs for BallWith are drawn around 0, 0 and moved to the ball's middle there, so this one
    /// ends up between 41 and 59 on both axes.
    /// </summary>
    private const string Plus = "M-9 0 H9 M0 -9 V9";
    private const string Minus = "M-9 0 H9";

    private static readonly SKColor _ice = new(0xFFCFF4FF);

    /// <summary>
    /// The ground follows what the effect does for the player, not its sign: removing a ball is a
    /// Gift with a minus, adding one is a Trap with a plus.
    /// </summary>
    public static readonly (string name, Action<SKCanvas> paint)[] all =
    [
        ("goal any ball", AnyBall),
        ("attempt", canvas => Attempt(canvas, petrol.Lighter(8))),
        ("attempt won", canvas => Attempt(canvas, fern.Lighter(4))),
        ("attempt lost", canvas => Attempt(canvas, cherry)),
        ("pocket add attempt", canvas => Gift(canvas, () => Count(canvas, "+1"))),
        ("pocket remove attempt", canvas => Trap(canvas, () => Count(canvas, "−1"))),
        ("pocket long predict", canvas => Gift(canvas, () => Aim(canvas, "M33 67 L68 32 M53 30 H70 V47"))),
        ("pocket short predict", canvas => Trap(canvas, () => Aim(canvas, "M35 65 L48 52 M56 30 L70 44 M70 30 L56 44"))),
        ("pocket remove ball", canvas => Gift(canvas, () => BallWith(canvas, Minus))),
        ("pocket add ball", canvas => Trap(canvas, () => BallWith(canvas, Plus))),
        ("ice 1", canvas => Ice(canvas, 1)),
        ("ice 2", canvas => Ice(canvas, 2)),
        ("ice 3", canvas => Ice(canvas, 3)),
        ("heart broken", BrokenHeart),
        ("clock face", ClockFace),
    ];

    private static void AnyBall(SKCanvas canvas)
    {
        // Each pair is a ball's middle, and half the box is taken off to get its corner: gold at
        // 50, 29 fills 25, 4 to 75, 54. The boxes overlap slightly, so a later ball lies over an
        // earlier one.
        foreach (var (number, x, y) in new[] { (Table.Ball.Gold, 50, 29), (Table.Ball.Red, 26, 70), (Table.Ball.Blue, 74, 70) })
            new BallIcon(number).Paint(canvas, SKRect.Create(x - 25, y - 25, 50, 50));
    }

    /// <summary>A cue's tip at the cue ball.</summary>
    private static void Attempt(SKCanvas canvas, SKColor color)
    {
        using var disc = Circle(50, 48, 45);
        using var shaft = Svg("M22 76 L43 55");
        // Starts where the shaft ends and is stroked after it. Its end is 25.5 units from the
        // ball's middle; less the radius of 17 and half the pen, 5.5, a gap of 3 is left before
        // the ball.
        using var tip = Svg("M43 55 L45 53");
        canvas.Body(disc, color, 4);
        canvas.Stroke(shaft, 11, new SKColor(0xFFEBC68E));
        canvas.Stroke(tip, 11, azure.Lighter(8));
        Treasure.Pearl(canvas, 63, 35, 17, cream);
    }

    /// <summary>
    /// The sign gets no canvas of its own, so the callback must capture the one passed here. It
    /// runs last, or the field would cover it.
    /// </summary>
    private static void Gift(SKCanvas canvas, Action sign)
    {
        using var rim = Circle(50, 50, 48);
        using var field = Circle(50, 50, 41);
        canvas.Body(rim, cream);
        canvas.Fill(field, fern.Lit(10), fern.Darker(4));
        sign();
    }

    /// <summary>
    /// The counterpart of Gift with the same rule for the sign; its field is smaller, 38 against
    /// 41, to leave room for the spikes.
    /// </summary>
    private static void Trap(SKCanvas canvas, Action sign)
    {
        using var spikes = Star(50, 50, 55, 1.5f, 12, 0.78f);
        using var field = Circle(50, 50, 38);
        canvas.Body(spikes, cherry.Lighter(4));
        canvas.Fill(field, cherry.Darker(14), cherry.Darker(22));
        sign();
    }

    /// <summary>
    /// The with expression changes a copy, so the shared number style keeps its own size.
    /// </summary>
    private static void Count(SKCanvas canvas, string text) => canvas.Write(text, new(49, 50), TextStyle.number with { size = 52 }, cream);

    private static void Aim(SKCanvas canvas, string lines)
    {
        // Lines must start close to 34, 66, because the pearl painted there afterwards hides their
        // beginning and makes them seem to leave the ball.
        using var line = Svg(lines);
        canvas.Stroke(line, 7, cream);
        Treasure.Pearl(canvas, 34, 66, 10, cream);
    }

    /// <summary>In none of the colours that goals have: any wanted ball is meant.</summary>
    private static void BallWith(SKCanvas canvas, string lines)
    {
        using var upright = Svg(lines);
        using var sign = upright.Moved(50, 50);
        Treasure.Pearl(canvas, 50, 50, 26, Palette.Ball(4));
        canvas.Stroke(sign, 8, cream);
    }

    /// <summary>
    /// Lies over a ball, whose colour and mark stay clear: the ice is white only around it. Thicker ice has more corners
    /// and says how thick it is.
    /// </summary>
    private static void Ice(SKCanvas canvas, int layers)
    {
        // Passes 3, 4 or 5 to Star for one, two or three layers, which gives thicker ice its extra
        // corners. The pen for the edge below grows likewise, from 5 to 7.
        using var block = Star(50, 50, 50, 5, 2 + layers, layers == 1 ? 1 : 0.96f);
        using var window = Circle(50, 50, 33);
        // The window is cut out of the block so that the two translucent fills don't overlap;
        // otherwise the whiter rim would also veil the ball.
        using var rim = block.Op(window, SKPathOp.Difference);
        using var gleam = Svg("M21 42 L33 21 L46 14");
        canvas.Fill(rim, SKColors.White.Fade(0.75f), _ice.Darker(14).Fade(0.65f));
        canvas.Fill(window, _ice.Fade(0.16f), _ice.Darker(14).Fade(0.16f));
        canvas.Stroke(block, 4 + layers, _ice);
        canvas.Stroke(gleam, 5, SKColors.White.Fade(0.9f));
        // A single layer needs no number, so the plate and its text are left to ice 2 and 3.
        if (layers == 1)
            return;
        using var plate = Circle(78, 78, 21);
        canvas.Fill(plate, SKColors.White);
        canvas.Write($"{layers}", new(78, 79), TextStyle.number with { size = 36 }, challenge);
    }

    private static void BrokenHeart(SKCanvas canvas)
    {
        // Only the jagged edge from 50, -20 to 50, 120 matters. The other sides lie well outside
        // the box so that they don't cut the heart.
        using var left = Svg("M-20 -20 H50 V24 L42 42 L57 56 L46 72 L50 120 H-20 Z");
        // One path serves both halves: Intersect keeps what is left of the crack and Difference
        // the rest, so the edges match. Turned by -7 and 7 degrees around a point below the heart,
        // the halves part widest at the top.
        foreach (var (side, half) in new[] { (-1, SKClipOperation.Intersect), (1, SKClipOperation.Difference) })
        {
            canvas.Save();
            // Turned before clipping, so that the crack turns with its half. Restore must drop
            // both before the next pass, or the second clip would work on what the first one left.
            canvas.RotateDegrees(7 * side, 50, 104);
            canvas.ClipPath(left, half, antialias: true);
            Treasure.Heart(canvas);
            canvas.Restore();
        }
    }

    /// <summary>Without hands: they turn by themselves.</summary>
    private static void ClockFace(SKCanvas canvas)
    {
        using var body = Circle(50, 50, 46);
        using var face = Circle(50, 50, 37);
        // Drawn once at twelve o'clock, just inside the face, whose upper edge is at 13; the loop
        // makes turned copies.
        using var mark = Round(new(48.8f, 16.5f, 51.2f, 22.5f), 1.2f);
        canvas.Body(body, brass, 3);
        canvas.Sunk(face, cream);
        // Hours stand 30 degrees apart, so hour 3 is at 90. Hours 0, 3, 6 and 9 divide by three
        // and get the darker ink.
        for (var hour = 0; hour < 12; hour++)
        {
            using var turned = mark.Turned(30 * hour, 50, 50);
            canvas.Fill(turned, hour % 3 == 0 ? ink : dune.Darker(14));
        }
    }
}
