/*
 * Paints the larger objects of the menus, such as locks, gifts, a map, a wheel and a chest's empty
 * place. The public painters work on a grid of about 100 units, and those that take only a canvas
 * can be handed to InBox, as the prizes do with Wheel and Speech. Shapes are laid from back to
 * front, and parts that should look like one piece are joined into one path before they are
 * shaded. No state passes from one picture to the next, except that SeasonCard leaves the canvas
 * turned for its caller to restore.
 */
using Art.Avatars;
using Art.Theme;
using SkiaSharp;
using static Art.Icons.Treasure;
using static Art.Theme.Palette;
using static Art.Theme.Shapes;

namespace Art.Icons;

/// <summary>The furniture of the menus.</summary>
internal static class Things
{
    /// <summary>
    /// Used for the gift without a colour of its own and for the steps on the map, so a change
    /// shows in both.
    /// </summary>
    private static readonly SKColor _mint = new(0xFF20A684);
    private static readonly SKColor _mapPaper = new(0xFFEBD4A4);

    /// <summary>
    /// The bow goes first because its ends reach down to y 50, behind the body that starts at 42.
    /// Both parts use the same coordinates, so they also fit together when they are painted
    /// separately.
    /// </summary>
    public static void Lock(SKCanvas canvas)
    {
        LockBow(canvas);
        LockBody(canvas);
    }

    public static void LockBow(SKCanvas canvas)
    {
        using var bow = Svg("M27 50 V29 C27 15 37 7.500 50 7.500 C63 7.500 73 15 73 29 V50");
        Tube(canvas, bow, 12, steel);
    }

    public static void LockBody(SKCanvas canvas)
    {
        using var body = Round(new(14, 42, 86, 96), 10);
        using var hole = Svg("M50 56 A7.500 7.500 0 0 1 54.500 69.500 L55.500 80 A2.500 2.500 0 0 1 53 82 H47 A2.500 2.500 0 0 1 44.500 80 L45.500 69.500 A7.500 7.500 0 0 1 50 56 Z");
        canvas.Body(body, brass, 2);
        canvas.Fill(hole, new SKColor(0xFF5A3A06));
    }

    public static void SeasonCard(SKCanvas canvas)
    {
        // Turns all that follows, so the card and its parts can be given upright. There is no
        // Restore here: the caller must save the canvas first.
        canvas.RotateDegrees(7, 50, 50);
        using var card = Round(new(15, 3, 85, 93), 11);
        using var window = Round(new(25, 24, 75, 73), 9);
        using var slot = Round(new(38, 10, 62, 17), 3.5f);
        using var line = Round(new(31, 80, 69, 85.5f), 2.7f);
        canvas.Body(card, brass, 5);
        canvas.Fill(slot, brass.Shaded(22));
        canvas.Fill(line, brass.Shaded(18));
        canvas.Sunk(window, lift);
        Star(canvas, 50, 49, 19);
    }

    public static void Compass(SKCanvas canvas)
    {
        // Both ends are at y 15, the top of the body, which is painted afterwards and covers them.
        // The compass is centred on 50, 55 to leave room for this ring.
        using var ring = Svg("M39 15 C38 6 43 4 50 4 C57 4 62 6 61 15");
        using var body = Circle(50, 55, 40);
        using var face = Circle(50, 55, 30);
        Tube(canvas, ring, 6, brass);
        canvas.Body(body, brass, 4);
        canvas.Sunk(face, cream);
        for (var i = 0; i < 8; i++)
        {
            // Built at the top and then turned in steps of 45 degrees. Even steps, the four main
            // directions, get marks 6 long, and the odd ones between them marks 3 long.
            using var upright = Round(new(48.7f, 28.5f, 51.3f, i % 2 == 0 ? 34.5f : 31.5f), 1.3f);
            using var mark = upright.Turned(i * 45, 50, 55);
            canvas.Fill(mark, secondInk.Fade(0.7f));
        }
        // The halves of the needle share the corners 57, 59 and 43, 51, whose midpoint is the
        // compass's middle. The pearl painted last covers the joint there.
        using var north = Polygon(0.5f, 65, 35, 57, 59, 43, 51);
        using var south = Polygon(0.5f, 35, 75, 57, 59, 43, 51);
        canvas.Fill(north, cherry.Lit(5), cherry);
        canvas.Fill(south, petrol, ink);
        Pearl(canvas, 50, 55, 4.5f, brass);
    }

    public static void Clock(SKCanvas canvas)
    {
        using var body = Circle(50, 50, 46);
        using var face = Circle(50, 50, 34);
        using var hands = Svg("M50 30 V51 L63 60");
        canvas.Body(body, coral.Lighter(3));
        canvas.Sunk(face, cream);
        canvas.Stroke(hands, 7, ink);
    }

    public static void Gift(SKCanvas canvas) => Gift(canvas, _mint);

    /// <summary>
    /// The order builds the box: body, band, shade, lid, lid band, bow, and the knot last, to hide
    /// where the loops of the bow meet.
    /// </summary>
    public static void Gift(SKCanvas canvas, SKColor color)
    {
        using var bow = Svg("M50 26 C42 12 28 4 19 8 C10 12 13 24 25 25 C34 26 44 26 50 26 C56 26 66 26 75 25 C87 24 90 12 81 8 C72 4 58 12 50 26 Z");
        using var body = Round(new(13, 42, 87, 97), 8);
        using var lid = Round(new(6, 27, 94, 50), 7);
        using var band = Round(new(42, 48, 58, 97), 0);
        using var lidBand = Round(new(41, 27, 59, 50), 0);
        using var knot = Round(new(41, 19, 59, 33), 6);
        canvas.Body(body, color);
        canvas.Fill(band, cream, cream.Darker(10));
        // Spans 48 to 55, but the lid painted later covers it down to 50. The 5 units left darken
        // body and band alike, as a shadow under the lid.
        using var under = Round(new(13, 48, 87, 55), 0);
        canvas.Fill(under, color.Shaded(22).Fade(0.55f));
        canvas.Body(lid, color.Lighter(2));
        canvas.Fill(lidBand, cream.Lighter(1), cream.Darker(6));
        Tube(canvas, bow, 8, cream);
        canvas.Body(knot, cream);
    }

    public static void Shop(SKCanvas canvas)
    {
        using var handle = Svg("M30 38 V23 C30 11 38 6 50 6 C62 6 70 11 70 23 V38");
        using var body = Polygon(6, 5, 30, 95, 30, 98, 97, 2, 97);
        using var top = Polygon(5, 5, 30, 95, 30, 96, 44, 4, 44);
        using var mark = Triangle(50, 68, 42, 5);
        var color = coral.Lighter(4);
        canvas.Body(body, color);
        canvas.Fill(top, color.Shaded(7));
        // The holes sit where the handle ends, at x 30 and 70, and are painted before it, so the
        // handle seems to come out of them.
        foreach (var x in new[] { 30f, 70f })
        {
            using var hole = Circle(x, 37, 4.5f);
            canvas.Fill(hole, color.Shaded(26));
        }
        Tube(canvas, handle, 6.5f, cream);
        canvas.Body(mark, cream);
    }

    public static void Calendar(SKCanvas canvas)
    {
        using var sheet = Round(new(6, 14, 94, 97), 10);
        using var upper = Round(new(0, 0, 100, 42), 0);
        // Cutting the sheet itself gives the head the sheet's round upper corners and a straight
        // lower edge at 42.
        using var head = sheet.Op(upper, SKPathOp.Intersect);
        canvas.Body(sheet, cream);
        canvas.Fill(head, coral.Lit(6), coral);
        canvas.Inside(head, 2.4f, 2.6f, coral.Lit(19).Fade(0.8f));
        foreach (var x in new[] { 28f, 72f })
        {
            using var pin = Svg($"M{x} 8 V20");
            Tube(canvas, pin, 9, steel);
        }
        Star(canvas, 50, 69, 21);
    }

    public static void Map(SKCanvas canvas)
    {
        // Neighbouring panels share their corners, such as 35, 8 and 35, 88, so a corner has to be
        // moved in both calls. The middle panel is darker, which makes the paper look folded.
        Fold(canvas, _mapPaper, 2, 20, 35, 8, 35, 88, 2, 98);
        Fold(canvas, _mapPaper.Shaded(9), 35, 8, 67, 20, 67, 98, 35, 88);
        Fold(canvas, _mapPaper, 67, 20, 98, 8, 98, 88, 67, 98);
        // Steps lead from the lower left to 66, 52, just beside the point of the pin at 71, 52. If
        // the pin moves, the last steps should move too.
        foreach (var (x, y) in new[] { (15f, 80f), (23f, 70f), (34f, 69f), (46f, 69f), (56f, 60f), (66f, 52f) })
        {
            using var step = Oval(x, y, 3.6f, 3f);
            canvas.Fill(step, _mint);
        }
        using var pin = Svg("M71 52 C62 40 54 31 54 20 C54 10 61 3 71 3 C81 3 88 10 88 20 C88 31 80 40 71 52 Z");
        canvas.Body(pin, cherry);
        Pearl(canvas, 71, 20, 6.5f, cream);
    }

    public static void Mail(SKCanvas canvas)
    {
        using var letter = Round(new(3, 16, 97, 86), 9);
        using var flap = Polygon(7, 5, 17, 95, 17, 50, 60);
        canvas.Body(letter, cream.Darker(3), 3);
        // Lies between letter and flap, so it must be cast after the one and before the other. The
        // seal then covers the flap's tip.
        canvas.Shadow(flap, 2, 6, walnut.Fade(0.5f));
        canvas.Body(flap, cream);
        Pearl(canvas, 50, 56, 11, coral);
    }

    public static void Gear(SKCanvas canvas)
    {
        using var gear = Build(builder =>
        {
            for (var i = 0; i < 8; i++)
            {
                // The tooth stands at the top and reaches down to y 40, far inside the disc that
                // starts at 16, so no gap opens when it is turned in steps of 45 degrees.
                using var tooth = Round(new(41, 3, 59, 40), 5);
                builder.AddPath(tooth, SKMatrix.CreateRotationDegrees(i * 45, 50, 50));
            }
            builder.AddCircle(50, 50, 34);
        });
        // Teeth and disc overlap as separate outlines; this merges them into one, so that Body
        // shades a single edge. The hole is cut afterwards.
        using var joined = gear.Simplify();
        using var hole = Circle(50, 50, 13);
        using var path = joined.Op(hole, SKPathOp.Difference);
        canvas.Body(path, steel, 3);
    }

    public static void Speech(SKCanvas canvas)
    {
        using var bubble = Round(new(4, 10, 96, 76), 22);
        using var tail = Polygon(3, 26, 66, 56, 66, 30, 97);
        // Bubble and tail become one outline before shading, or an edge would run across the place
        // where they meet.
        using var path = bubble.Op(tail, SKPathOp.Union);
        canvas.Body(path, cream);
        foreach (var x in new[] { 29f, 50f, 71f })
        {
            using var dot = Circle(x, 43, 6.5f);
            canvas.Fill(dot, ink);
        }
    }

    public static void Bag(SKCanvas canvas)
    {
        var color = new SKColor(0xFF3A7E83);
        using var neck = Svg("M24 6 C34 14 66 14 76 6 C79 14 74 21 67 27 H33 C26 21 21 14 24 6 Z");
        using var body = Svg("M32 29 H68 C86 40 96 56 96 70 C96 89 80 97 50 97 C20 97 4 89 4 70 C4 56 14 40 32 29 Z");
        // Spans y 23 to 33 and so covers the gap between the neck, which ends at 27, and the body,
        // which starts at 29. It must be painted after both.
        using var rope = Round(new(25, 23, 75, 33), 5);
        using var mark = Triangle(50, 65, 32, 4);
        canvas.Body(neck, color.Lighter(7));
        canvas.Body(body, color);
        canvas.Body(rope, brass);
        Pearl(canvas, 50, 28, 7.5f, brass);
        canvas.Body(mark, color.Lighter(15));
    }

    public static void Wheel(SKCanvas canvas)
    {
        // One colour for each of the eight fields, clockwise from the top. The loop below reads
        // them by index, so a different number of fields needs a change in the count, the 45
        // degrees and this list.
        SKColor[] fields = [coral, cream, azure, honey, violet, cream, fern, honey];
        using var rim = Circle(50, 52, 46);
        canvas.Body(rim, brass, 2);
        for (var i = 0; i < 8; i++)
        {
            using var field = Build(builder =>
            {
                builder.MoveTo(50, 52);
                // Skia counts angles clockwise from the right, so field 0 runs from -112.5 to
                // -67.5 and lies centred at the top, under the pointer. With false, the arc is
                // joined to the middle by a line, which makes a wedge.
                builder.ArcTo(new(13, 15, 87, 89), i * 45 - 112.5f, 45, false);
                builder.Close();
            });
            canvas.Fill(field, fields[i]);
        }
        // Covers all fields with one circle of the same radius, 37, so the inner shade follows the
        // rim and not each wedge.
        using var disc = Circle(50, 52, 37);
        canvas.Inside(disc, 2.5f, 5, shade.Fade(0.5f));
        Pearl(canvas, 50, 52, 10, cream);
        // Painted last, because its tip at y 24 reaches 9 units into the fields, which start at
        // 15.
        using var pointer = Polygon(3, 38, 2, 62, 2, 50, 24);
        canvas.Body(pointer, cherry);
    }

    public static void Video(SKCanvas canvas)
    {
        using var screen = Round(new(3, 16, 97, 86), 14);
        using var play = Polygon(4, 40, 33, 69, 51, 40, 69);
        canvas.Body(screen, violet);
        canvas.Fill(play, SKColors.White);
    }

    public static void Equipment(SKCanvas canvas)
    {
        new CueIcon(cherry).Paint(canvas, SKRect.Create(0, 0, 92, 92));
        new ChalkBox(azure).Paint(canvas, SKRect.Create(46, 44, 54, 54));
    }

    /// <summary>Where a chest will stand: its shape in the colour of the room.</summary>
    public static void EmptyChest(SKCanvas canvas)
    {
        // SrcATop colours only where the chest has pixels and keeps their alpha, so the ghost has
        // the chest's shape. A little of the chest's own light and dark remains visible through
        // the tone.
        using var tone = SKColorFilter.CreateBlendMode(lift.Fade(0.93f), SKBlendMode.SrcATop);
        using var ghost = new SKPaint { ColorFilter = tone, Color = SKColors.White.Fade(0.6f) };
        // The chest is collected on a layer, and tone and opacity act on it as a whole at Restore.
        // Applied to each shape alone, the overlaps would show through.
        canvas.SaveLayer(ghost);
        new Chest(lift).Paint(canvas, SKRect.Create(100, 100));
        canvas.Restore();
    }

    public static void Friends(SKCanvas canvas)
    {
        var frame = new AvatarFrame(cream);
        Portrait("panda", SKRect.Create(46, 4, 52, 52));
        // Comes second and is larger, so the bear stands in front of the panda.
        Portrait("bear", SKRect.Create(2, 24, 72, 72));

        // Shares the canvas and one frame for both friends. The frame is painted first, and the
        // avatar then fills the inner place that the frame works out from its own box.
        void Portrait(string name, SKRect rect)
        {
            frame.Paint(canvas, rect);
            var inner = AvatarFrame.Inner(rect);
            new Avatar(name, inner.Width / 2).Paint(canvas, inner);
        }
    }

    /// <summary>
    /// The points are x and y in turn, four corners for each panel. The light line along the inside
    /// sets a panel off from its neighbour.
    /// </summary>
    private static void Fold(SKCanvas canvas, SKColor color, params float[] points)
    {
        using var fold = Polygon(2, points);
        canvas.Fill(fold, color.Lit(3), color.Darker(4));
        canvas.Inside(fold, 1.5f, 1.5f, color.Lit(12).Fade(0.7f));
    }
}
