/*
 * Paints a staff portrait by looking up an animal and a hat under assistantKey. Paint clips to the
 * target, shrinks the figure to make room above it, lets Animal paint clothes, head and face, and
 * puts the hat on last. The other methods are the delegates that _staff hands to Animal or calls
 * as hats, and the helpers they share. The slot decides what a delegate can do: markings are
 * clipped to the head, while snouts and hats may reach past it.
 */
using Art.Theme;
using SkiaSharp;
using static Art.Avatars.Parts;
using static Art.Theme.Palette;
using static Art.Theme.Shapes;

namespace Art.Avatars;

/// <summary>One of the club's staff from the chest up. Unlike the players' animals, each wears the hat of its trade.</summary>
public sealed record AssistantPortrait(string assistantKey) : Picture
{
    private const float HeadRoom = 0.8f;

    /// <summary>
    /// These must stay above _staff, whose initialiser copies them in the order the fields are
    /// written.
    /// </summary>
    private static readonly SKColor _snow = new(0xFFFFF9EC);
    private static readonly SKColor _soot = new(0xFF323A46);
    private static readonly SKColor _wine = new(0xFF7C2E44);

    /// <summary>
    /// The first colour, the wall, is left at default because Animal.Paint doesn't use it. Where
    /// eyes is 0, the markings paint the eyes themselves.
    /// </summary>
    private static readonly Dictionary<string, (Animal animal, Action<SKCanvas> hat)> _staff = new()
    {
        ["vera"] = (new(default, _snow, NoEars, default, Muzzle(_snow), _wine, honey, eyes: 0,
            behind: canvas => RoundEars(canvas, _soot, _snow), markings: BadgerFace), Visor),
        ["otto"] = (new(default, new(0xFFB07C5C), NoEars, default, WalrusSnout, _soot, cherry, eyes: 0.85f), Bowler),
        ["ines"] = (new(default, new(0xFFD9954F), DeerEars, rose, Muzzle(_snow, 14), fern.Darker(14), coral, eyes: 1.2f,
            behind: Antlers, markings: Dapples), Laurel),
        ["bruno"] = (new(default, _snow, NoEars, default, Jowls, azure.Darker(18), coral,
            markings: canvas => BothSides(canvas, () => Patch(canvas, new(0xFFC27A3E), 27, 46, 18, 24, 8))), FlatCap),
        ["mei"] = (new(default, new(0xFFDB6230), PointedEars, _snow, Muzzle(_snow, 15), petrol, honey, markings: PandaCheeks), Goggles),
        ["felix"] = (new(default, new(0xFF4A5266), PointedEars, rose, Whiskers, violet.Darker(14), fern.Lighter(8), eyes: 0, markings: CatEyes), TopHat),
    };

    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        // Throws for a key that isn't in _staff.
        var (animal, hat) = _staff[assistantKey];
        canvas.Save();
        // The shoulders go down to y 143 in the animal's coordinates, so without the clip they
        // would spill out of the rectangle.
        canvas.ClipRect(rect);
        canvas.InBox(rect, box =>
        {
            box.Translate(0, -5);
            // Together with the shift, y becomes 0.8 * y + 15. The top of the head at 17 moves to
            // 28.6, and a hat may go up to about -18 before the clip cuts it.
            box.Scale(HeadRoom, HeadRoom, 50, 100);
            animal.Paint(box);
            hat(box);
        });
        canvas.Restore();
    }

    /// <summary>
    /// The shadow comes first and falls further for a thicker piece, so raised parts seem to stand
    /// out more.
    /// </summary>
    private static void Piece(SKCanvas canvas, string outline, SKColor color, float thick = 0)
    {
        using var path = Svg(outline);
        canvas.Shadow(path, 1.5f + thick, 3, shade.Fade(0.3f));
        canvas.Body(path, color, thick);
    }

    /// <summary>
    /// Painted from iris to pupil to glint. The pupil's height is fixed, so a small width such as
    /// 2.6 gives a cat's slit. A loop replaces BothSides because the glint belongs on the right of
    /// both eyes, where mirroring would swap one.
    /// </summary>
    private static void Eyes(SKCanvas canvas, SKColor iris, float pupil)
    {
        foreach (var x in new[] { 35f, 65f })
        {
            Patch(canvas, iris, x, 52, 6.2f, 6.6f);
            Patch(canvas, dark, x, 52, pupil, 5);
            Patch(canvas, SKColors.White, x + 1.4f, 49.8f, 1.6f, 1.6f);
        }
    }

    private static void BadgerFace(SKCanvas canvas)
    {
        BothSides(canvas, () => Patch(canvas, _soot, 33, 42, 11, 30, -10));
        // Comes after the dark stripes, which would otherwise cover the eyes.
        Eyes(canvas, _snow, 3.9f);
    }

    private static void CatEyes(SKCanvas canvas) => Eyes(canvas, new(0xFFC9E55B), 2.6f);

    private static void WalrusSnout(SKCanvas canvas)
    {
        BothSides(canvas, () =>
        {
            // The tusks start at y 72, under the whisker pads that are painted next and hide their
            // upper ends.
            Piece(canvas, "M35 72 H44 C44 82 43 89 40.500 94 C39.500 95 38.500 95 38 93.500 C36 87 35 80 35 72 Z", _snow);
            Piece(canvas, "M50 60 C40 55 25 60 25 70 C25 79 44 80 50 72 Z", new(0xFFE6CDB0));
            // Each segment is only 0.01 long, so the line width alone makes it a dot.
            Stripes(canvas, walnut, "M33 68 H33.010 M39 66 H39.010 M38 72 H38.010", 1.8f);
        });
        Patch(canvas, dark.Lighter(6), 50, 60, 6.5f, 4.4f);
    }

    private static void DeerEars(SKCanvas canvas, SKColor fur, SKColor lining) => BothSides(canvas, () =>
    {
        Piece(canvas, "M22 44 C10 46 -1 38 -3 27 C9 24 22 28 27 36 Z", fur);
        Patch(canvas, lining, 10, 34, 8, 3.6f, 26);
    });

    /// <summary>
    /// Used as behind, so the head covers the roots at y 22. The tips at -11 end up at 0.8 * -11 +
    /// 15 = 6.2, still inside the box.
    /// </summary>
    private static void Antlers(SKCanvas canvas) => BothSides(canvas, () =>
    {
        using var antler = Svg("M37 22 C33 12 27 5 26 -9 M31 9 C24 9 18 5 15 -1 M28 1 C33 -2 36 -6 37 -11");
        Icons.Treasure.Tube(canvas, antler, 6, dune);
    });

    private static void Dapples(SKCanvas canvas) =>
        BothSides(canvas, () => Stripes(canvas, _snow, "M22 60 H22.010 M28 65 H28.010 M21 67 H21.010", 3.6f));

    /// <summary>
    /// The tongue comes first, so the muzzle covers its upper part. The hanging ears are painted
    /// here and not as ears, because those go before the head; a snout comes after it and isn't
    /// clipped, so they can lie over its edge.
    /// </summary>
    private static void Jowls(SKCanvas canvas)
    {
        Patch(canvas, cherry.Lighter(14), 50, 77, 5.5f, 7);
        Muzzle(_snow, 19)(canvas);
        BothSides(canvas, () => Piece(canvas, "M24 26 C10 26 1 42 3 60 C4 71 15 73 19 63 C22 54 22 40 28 32 Z", new(0xFF6E4026)));
    }

    private static void PandaCheeks(SKCanvas canvas) => BothSides(canvas, () =>
    {
        Patch(canvas, _snow, 19, 63, 9, 13, -18);
        Patch(canvas, _snow, 36, 42, 5, 3, -12);
    });

    private static void Whiskers(SKCanvas canvas)
    {
        Patch(canvas, _snow, 50, 70, 15, 11);
        SmallNose(rose.Darker(8))(canvas);
        // The whiskers run out to x 8, past the head's edge at 13, which works in a snout but
        // would be cut off in markings.
        BothSides(canvas, () => Stripes(canvas, _snow, "M32 66 L8 61 M32 71 L9 74", 1.2f));
    }

    /// <summary>
    /// The band goes under the peak, and the coin sits on top of both.
    /// </summary>
    private static void Visor(SKCanvas canvas)
    {
        Piece(canvas, "M16 33 C24 16 76 16 84 33 L83 38 C70 28 30 28 17 38 Z", walnut);
        Piece(canvas, "M18 34 C32 24 68 24 82 34 C87 38 89 42 87 44 C66 36 34 36 13 44 C11 42 13 38 18 34 Z", fern.Lighter(6), 1.5f);
        canvas.InBox(SKRect.Create(42, 14, 16, 16), Icons.Treasure.Coin);
    }

    private static void Bowler(SKCanvas canvas)
    {
        // Centred on the right eye as Animal places it, at (65, 51.5). It is part of the hat
        // because hats are painted after the face.
        using var monocle = Circle(65, 51.5f, 8.5f);
        canvas.Fill(monocle, SKColors.White.Fade(0.22f));
        canvas.Stroke(monocle, 2, brass);
        Stripes(canvas, brass, "M73 55 C84 62 84 78 78 90", 1);
        Piece(canvas, "M26 26 C24 -9 76 -9 74 26 Z", _soot);
        Piece(canvas, "M26 18 C40 21 60 21 74 18 V27 H26 Z", cherry);
        // The brim comes last, so it hides the lower edges of the dome and the ribbon.
        Piece(canvas, "M15 24 C34 28 66 28 85 24 C90 24 89 31 83 32 C64 36 36 36 17 32 C11 31 10 24 15 24 Z", _soot);
        canvas.Gleam(38, 8, 11, 3.4f, -42, 0.35f);
    }

    private static void Laurel(SKCanvas canvas)
    {
        BothSides(canvas, () =>
        {
            // Position and angle of each leaf on the left side; a leaf turns around its own
            // centre, so the angle doesn't move it.
            foreach (var (x, y, turn) in new[] { (22f, 35f, -70f), (27, 27, -56), (31, 34, -8), (35, 23, -40), (40, 30, 4) })
            {
                using var leaf = Oval(x, y, 6.5f, 3.3f);
                using var turned = leaf.Turned(turn, x, y);
                canvas.Body(turned, brass);
            }
        });
        Icons.Treasure.Star(canvas, 50, 25, 9);
    }

    private static void FlatCap(SKCanvas canvas)
    {
        Piece(canvas, "M15 31 C8 16 28 4 52 4 C76 4 93 16 85 31 Z", new(0xFF5F7F6A));
        // The seams all start at (51, 6), where the button painted last covers their meeting
        // point.
        Stripes(canvas, new(0xFF4B6856), "M51 6 L30 28 M51 6 V27 M51 6 L72 28", 1.2f);
        Piece(canvas, "M19 30 C34 24 66 24 81 30 C84 33 82 37 78 37 C60 34 40 34 22 37 C18 37 16 33 19 30 Z", new(0xFF4B6856), 1.5f);
        Icons.Treasure.Pearl(canvas, 51, 5, 3.4f, brass);
    }

    private static void Goggles(SKCanvas canvas)
    {
        Piece(canvas, "M16 36 C24 20 76 20 84 36 L85 41 C72 29 28 29 15 41 Z", walnut);
        // The centres are 23 apart and the rims have a radius of 11.5, so they just touch at x 50.
        // As with the eyes, a loop keeps both gleams on the same side.
        foreach (var x in new[] { 38.5f, 61.5f })
        {
            using var rim = Circle(x, 25, 11.5f);
            using var glass = Circle(x, 25, 8);
            canvas.Body(rim, brass, 1.5f);
            canvas.Sunk(glass, azure.Lighter(16));
            canvas.Gleam(x - 2.5f, 22.5f, 6, 2.4f, -45);
        }
    }

    private static void TopHat(SKCanvas canvas)
    {
        // Tilts everything painted after it and isn't undone here. That works because the hat is
        // the last thing painted before Paint restores the canvas.
        canvas.RotateDegrees(8, 50, 40);
        Piece(canvas, "M31 22 L28 -9 C28 -15 70 -15 70 -9 L67 22 Z", fern);
        Piece(canvas, "M30 10 C42 13 56 13 68 10 L67 21 H31 Z", _soot);
        Piece(canvas, "M22 18 C38 22 60 22 76 18 C81 18 80 25 75 26 C58 29 40 29 23 26 C18 25 17 18 22 18 Z", fern);
        // Four leaves around (57, 7), each 4.4 from it: the first above at y 2.6, and after a turn
        // of 90 degrees the next at x 61.4.
        for (var turn = 0; turn < 360; turn += 90)
        {
            using var leaf = Circle(57, 2.6f, 3.6f);
            using var turned = leaf.Turned(turn, 57, 7);
            canvas.Body(turned, brass);
        }
    }
}
