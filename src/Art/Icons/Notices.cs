/*
 * Paints the pictures that go with messages to the player, and lists them by name in a table. Each
 * painter works on a grid of about 100 units and builds its scene from back to front. Television
 * and Display give the screens a common frame, Warning adds the exclamation mark, and Ball places
 * a pool ball by its middle and radius. Some painters turn the canvas and leave it turned, so the
 * caller has to save and restore the canvas around each picture.
 */
using Art.Theme;
using SkiaSharp;
using static Art.Icons.Treasure;
using static Art.Theme.Palette;
using static Art.Theme.Shapes;

namespace Art.Icons;

/// <summary>The pictures beside what the game has to tell the player.</summary>
internal static class Notices
{
    public static readonly (string name, Action<SKCanvas> paint)[] all =
    [
        ("lamp", Lamp), ("key", Key), ("plug", Plug), ("repairs", Repairs), ("cracked ball", CrackedBall), ("barred ball", BarredBall),
        ("devices", Devices), ("full rack", FullRack), ("update", Update), ("signpost", Signpost), ("receipt", Receipt),
        ("waiting ad", WaitingAd), ("no signal", NoSignal),
    ];

    private static void Lamp(SKCanvas canvas)
    {
        // The beam starts at y 40, while the lamp painted after it reaches down to 44 and so hides
        // the beam's upper edge. The ball comes last, to lie in the light.
        using var light = Polygon(0, 22, 40, 78, 40, 98, 96, 2, 96);
        canvas.Fill(light, honey.Lit(12).Fade(.7f), honey.Fade(0));
        Art.Start.Lamp.Paint(canvas, SKRect.Create(14, 8, 72, 36));
        Ball(canvas, 8, 50, 76, 17);
    }

    private static void Key(SKCanvas canvas)
    {
        // Everything after this is turned too, the ball in the key's bow included, which is why
        // the key itself can be drawn level. The turn outlasts the method.
        canvas.RotateDegrees(45, 50, 50);
        using var key = Svg("M22 27 A23 23 0 1 0 43.800 57 H70 V72 H79 V64 H85 V72 H95 V57 H100 Q104 50 100 43 H43.800 A23 23 0 0 0 22 27 Z");
        canvas.Body(key, brass, 2);
        Ball(canvas, 8, 22, 50, 14);
    }

    private static void Plug(SKCanvas canvas)
    {
        canvas.RotateDegrees(-35, 50, 50);
        using var cables = Svg("M14 50 H6 Q-4 50 -4 38 M86 50 H94 Q104 50 104 62");
        // The pins begin at x 36, inside the plug that ends at 38, and are painted before it so
        // that it covers their ends. They stop at 48, short of the socket.
        using var pins = Svg("M36 42 H48 M36 58 H48");
        using var plug = Svg("M38 33 V67 Q38 70 35 70 H30 C18 70 11 60 11 50 C11 40 18 30 30 30 H35 Q38 30 38 33 Z");
        // The same outline turned half around the middle: the plug's flat side at x 38 becomes the
        // socket's at 62. A change to the plug therefore changes both.
        using var socket = plug.Turned(180, 50, 50);
        using var sparks = Svg("M55 24 L57 14 M46 23 L42 15 M54 77 L57 86 M45 77 L42 85");
        Tube(canvas, cables, 7, steel);
        Tube(canvas, pins, 6, brass);
        canvas.Body(plug, cream);
        canvas.Body(socket, coral);
        canvas.Stroke(sparks, 3.4f, honey);
    }

    private static void Repairs(SKCanvas canvas)
    {
        using var legs = Svg("M26 34 L18 90 M74 34 L82 90 M21 72 H79");
        using var board = Round(new(6, 32, 94, 58), 5);
        Tube(canvas, legs, 7, walnut);
        canvas.Body(board, cream, 2);
        // Runs with x at -4, 22, 48 and 74. A band is 13 wide and the step is 26, so coral and
        // bare board take turns at equal width.
        for (var x = -4; x < 96; x += 26)
        {
            using var band = Polygon(0, x + 12, 32, x + 25, 32, x + 13, 58, x, 58);
            // Bands lean out over the ends of the board: the first reaches x -4 while the board
            // starts at 6. The cut also keeps them within the rounded corners.
            using var stripe = band.Op(board, SKPathOp.Intersect);
            canvas.Fill(stripe, coral.Lit(5), coral.Darker(5));
        }
        canvas.Glow(new(50, 20), 20, honey.Fade(.7f));
        Ball(canvas, 1, 50, 20, 12);
    }

    private static void CrackedBall(SKCanvas canvas)
    {
        Ball(canvas, 3, 48, 52, 40);
        using var crack = Svg("M66 17 L59 28 L67 36 L60 45 M67 36 L77 39");
        canvas.Stroke(crack, 2.2f, Palette.Ball(3).ToShadow());
        // Comes after the crack, which must stay upright. The point 42, 78 is the middle of both
        // plaster and pad, so they turn in place.
        canvas.RotateDegrees(-32, 42, 78);
        using var plaster = Round(new(18, 70, 66, 86), 7);
        using var pad = Round(new(34, 72.5f, 50, 83.5f), 3);
        canvas.Shadow(plaster, 1.5f, 3, shade.Fade(.4f));
        canvas.Body(plaster, new SKColor(0xFFF0C592));
        canvas.Fill(pad, cream);
    }

    private static void BarredBall(SKCanvas canvas)
    {
        Ball(canvas, 8, 50, 50, 33);
        // The arc ends 0.01 short of its start, because an arc between two equal points is not
        // drawn; Z closes the gap. The bar runs from edge to edge, its ends about 38 from the
        // middle against a radius of 39.
        using var ring = Svg("M50 11 A39 39 0 1 1 49.990 11 Z M23 77 L77 23");
        Tube(canvas, ring, 9, cherry);
    }

    private static void Devices(SKCanvas canvas)
    {
        using var stand = Polygon(2, 35, 62, 51, 62, 57, 80, 29, 80);
        canvas.Body(stand, steel.Darker(6));
        // The big screen covers the top of the stand, and the small one, painted later, stands in
        // front of both. Each ball follows its own screen.
        Display(canvas, new(4, 16, 82, 68), steel, fern);
        Ball(canvas, 8, 38, 42, 13);
        Display(canvas, new(64, 40, 95, 92), cream, fern);
        Ball(canvas, 8, 79.5f, 66, 8.5f);
    }

    private static void FullRack(SKCanvas canvas)
    {
        using var frame = Triangle(50, 45, 108, 13);
        using var inside = Triangle(50, 47.6f, 90, 10);
        canvas.Body(frame, walnut, 2.5f);
        canvas.Sunk(inside, lift);
        // Read row by row from the top. Three rows take 1 + 2 + 3 = 6 balls, so the list must hold
        // at least that many, or next runs past its end.
        int[] numbers = [1, 2, 11, 4, 8, 13];
        // Taking off row / 2f centres each row on 50: row 2 puts its balls at 26.6, 50 and 73.4.
        // Rows are 20.3 apart, which makes slanting neighbours as far apart as level ones, about
        // 23.4 for balls 23 wide.
        for (int row = 0, next = 0; row < 3; row++)
            for (var place = 0; place <= row; place++)
                Ball(canvas, numbers[next++], 50 + (place - row / 2f) * 23.4f, 33.5f + row * 20.3f, 11.5f);
    }

    private static void Update(SKCanvas canvas)
    {
        using var tray = Svg("M12 62 V78 Q12 86 20 86 H80 Q88 86 88 78 V62");
        using var arrow = Polygon(4, 38, 8, 62, 8, 62, 38, 82, 38, 50, 74, 18, 38, 38, 38);
        Tube(canvas, tray, 11, cream);
        canvas.Body(arrow, brass, 3);
    }

    private static void Signpost(SKCanvas canvas)
    {
        using var post = Round(new(44, 8, 56, 94), 4);
        using var onward = Polygon(3.5f, 20, 17, 78, 17, 95, 31, 78, 45, 20, 45);
        using var back = Polygon(3.5f, 72, 53, 24, 53, 11, 63, 24, 73, 72, 73);
        using var lines = Svg("M28 63 H62");
        canvas.Body(post, walnut);
        canvas.Body(back, cream.Darker(4), 2);
        canvas.Stroke(lines, 4, secondInk.Fade(.5f));
        canvas.Body(onward, brass, 2);
        for (var i = 0; i < 3; i++)
            Ball(canvas, i + 2, 33 + i * 19, 31, 8);
    }

    private static void Receipt(SKCanvas canvas)
    {
        // The lower edge swings between y 90 and 83 every 10 units, which gives the torn end of
        // the paper.
        using var paper = Polygon(1.5f, 16, 6, 76, 6, 76, 90, 66, 83, 56, 90, 46, 83, 36, 90, 26, 83, 16, 90);
        using var lines = Svg("M27 52 H65 M27 62 H56 M27 72 H46");
        canvas.Body(paper, cream);
        canvas.Stroke(lines, 3.6f, secondInk.Fade(.5f));
        canvas.InBox(SKRect.Create(31, 13, 30, 30), Gem);
        Warning(canvas, 75, 72);
    }

    private static void WaitingAd(SKCanvas canvas)
    {
        Television(canvas, violet);
        using var play = Polygon(3, 41, 43, 65, 57, 41, 71);
        canvas.Body(play, cream);
    }

    private static void NoSignal(SKCanvas canvas)
    {
        Television(canvas, petrol);
        using var noise = Svg("M24 46 H48 M56 46 H76 M24 57 H36 M44 57 H66 M24 68 H54");
        canvas.Stroke(noise, 4, mist.Fade(.6f));
        Warning(canvas, 79, 76);
    }

    private static void Television(SKCanvas canvas, SKColor screen)
    {
        // The inner ends of aerials and legs, at y 28 and 84, lie behind the cabinet, which spans
        // 27 to 87. The rods must therefore be painted first.
        using var rods = Svg("M32 10 L50 28 L68 8 M28 84 L24 92 M72 84 L76 92");
        Tube(canvas, rods, 4.5f, steel);
        Display(canvas, new(8, 27, 92, 87), cream, screen);
    }

    private static void Display(SKCanvas canvas, SKRect place, SKColor frame, SKColor screen)
    {
        // The frame grows with the width but is more than 2.5 on small screens: a width of 82
        // gives 5.78, and 31 gives 3.74. The glass is the place shrunk by this on each side.
        var rim = place.Width * .04f + 2.5f;
        using var body = Round(place, rim + 3);
        using var glass = Round(SKRect.Inflate(place, -rim, -rim), 4);
        canvas.Shadow(body, 1, 4, shade.Fade(.35f));
        canvas.Body(body, frame);
        canvas.Sunk(glass, screen);
    }

    private static void Warning(SKCanvas canvas, float x, float y)
    {
        // The last piece is a line only 0.01 long, which the pen's round ends turn into the dot
        // below the bar.
        using var mark = Svg($"M{x} {y - 9} V{y + 1} M{x} {y + 9} H{x + .01f}");
        Pearl(canvas, x, y, 17, coral);
        canvas.Stroke(mark, 5, cream);
    }

    /// <summary>
    /// Turns middle and radius into the square box that InBox needs: 50, 76 with radius 17 becomes
    /// 33, 59 to 67, 93.
    /// </summary>
    private static void Ball(SKCanvas canvas, int number, float x, float y, float radius)
        => canvas.InBox(SKRect.Create(x - radius, y - radius, 2 * radius, 2 * radius), BallMark.Pool(number).Paint);
}
