/*
 * Describes the players' animal portraits as data: colours, plus delegates that paint ears, snout,
 * markings and whatever lies behind the head. Animal.Paint calls these in a fixed order, with
 * markings clipped to the head and the snout painted last. Coordinates suit a box of about 100 by
 * 100 with y growing downward. Paths are created and disposed during each painting, so the shared
 * records hold no native objects.
 */
using Art.Theme;
using SkiaSharp;
using static Art.Avatars.Parts;
using static Art.Theme.Palette;

namespace Art.Avatars;

internal static class Animals
{
    /// <summary>
    /// The ears are part of this outline, with tips near x 15 and 85, which is why the fox uses
    /// NoEars.
    /// </summary>
    private const string FoxHead = "M15.500 12 C17 11 18 11.500 19 12.500 L38 27.500 C45 25.300 55 25.300 62 27.500 L81 12.500 C82 11.500 83 11 84.500 12 C88 20 89 32 88 42 C87 62 66 78 51.500 84 C50.500 84.500 49.500 84.500 48.500 84 C34 78 13 62 12 42 C11 32 12 20 15.500 12 Z";
    /// <summary>
    /// Two half circles of radius 35 between x 15 and 85 make a full circle around (50, 49).
    /// </summary>
    private const string BallHead = "M15 49 A35 35 0 0 1 85 49 A35 35 0 0 1 15 49 Z";

    /// <summary>
    /// Static fields are initialised in the order they are written. These colours have to stay
    /// above guest and all, which copy them into records; further down they would still be
    /// transparent there.
    /// </summary>
    private static readonly SKColor _teal = new(0xFF23877F);
    private static readonly SKColor _navy = new(0xFF26455A);
    private static readonly SKColor _wine = new(0xFF7C2E44);
    private static readonly SKColor _ochre = new(0xFFD9962E);
    private static readonly SKColor _lilac = new(0xFF7458C4);
    private static readonly SKColor _brick = new(0xFFE06450);
    private static readonly SKColor _charcoal = new(0xFF2C343D);
    private static readonly SKColor _snow = new(0xFFFFF9EC);

    /// <summary>A cue ball, for somebody who hasn't chosen a face yet.</summary>
    public static readonly Animal guest = new(petrol, _snow, NoEars, default,
        canvas => Stripes(canvas, dark, "M41 65 Q50 73.500 59 65", 2.4f), _wine, honey, BallHead, markings: canvas =>
        {
            // a smudge of chalk
            Patch(canvas, azure.Fade(0.45f), 68, 28, 9, 4, 38);
            // Shapes given to BothSides are described for the left half only.
            BothSides(canvas, () => Patch(canvas, rose.Fade(0.55f), 27, 62, 6, 4.2f));
        });

    /// <summary>
    /// Looking up an unknown key throws, and guest isn't in here, so a caller has to choose it
    /// explicitly.
    /// </summary>
    public static readonly Dictionary<string, Animal> all = new()
    {
        ["fox"] = new(_teal, new(0xFFF08238), NoEars, default, FoxNose, _navy, coral, FoxHead, markings: canvas =>
        {
            BothSides(canvas, () =>
            {
                // Runs out to x 8 and down to y 90, past the edge of the head; the clip around
                // markings trims it.
                using var cheek = Shapes.Svg("M8 49.500 C26 47.500 36 57 41 65 C43.500 69.500 46 72 50 72 V90 H8 Z");
                using var ear = Shapes.Polygon(1.5f, 20, 18.500f, 33, 28.500f, 21, 38);
                canvas.Fill(cheek, _snow, cream.Darker(4));
                canvas.Fill(ear, new SKColor(0xFF6A2B16));
            });
        }),
        ["bear"] = new(new(0xFFE9A63E), new(0xFF9B6039), RoundEars, new(0xFF6A3F25), Muzzle(new(0xFFEBCFA2)), _wine, coral),
        ["panda"] = new(_brick, _snow, NoEars, default, Muzzle(_snow), petrol, honey,
            markings: canvas => BothSides(canvas, () => Patch(canvas, _charcoal, 34, 51, 9.5f, 11.5f, 25)),
            behind: canvas => RoundEars(canvas, _charcoal, _charcoal)),
        ["cat"] = new(_lilac, new(0xFFA3B3C4), PointedEars, rose, Muzzle(_snow), _ochre, coral),
        ["tiger"] = new(new(0xFF2E8C74), new(0xFFF59A35), RoundEars, _snow, Muzzle(_snow, 18), azure.Darker(14), honey,
            markings: canvas => Stripes(canvas, _charcoal, "M50 16 V31 M39 18 L42 29 M61 18 L58 29 M12 46 L24 49 M12 58 L25 59 M88 46 L76 49 M88 58 L75 59 M18 70 L28 68 M82 70 L72 68", 4.6f)),
        ["lion"] = new(azure, new(0xFFF4BC5C), RoundEars, new(0xFFB5702C), Muzzle(_snow), _wine, fern, behind: Mane),
        ["rabbit"] = new(fern, new(0xFFF1E6DA), LongEars, rose, SmallNose(new(0xFFE0707A)), _lilac, honey,
            markings: canvas => BothSides(canvas, () => Patch(canvas, rose.Fade(0.55f), 25, 64, 7, 5))),
        ["koala"] = new(new(0xFFF0B13C), new(0xFF9AA6B2), LargeEars, new(0xFFE9DDE0), KoalaNose, fern.Darker(12), coral),
        ["pig"] = new(new(0xFF3C9BD0), new(0xFFF7B3B6), FoldedEars, new(0xFFE98C96), PigSnout, _navy, honey),
        ["frog"] = new(new(0xFFF2C14A), new(0xFF5DB55A), NoEars, default, WideMouth, _wine, azure, eyes: 0, behind: FrogEyes,
            markings: canvas => BothSides(canvas, () => Patch(canvas, rose.Fade(0.6f), 23, 62, 6, 4))),
        ["owl"] = new(new(0xFF3B4A8C), new(0xFF9A6B48), PointedEars, new(0xFF6A4630), Beak, _teal, honey,
            markings: canvas => BothSides(canvas, () =>
            {
                // The wide pale disc goes first and the smaller light one on top, leaving a ring.
                // Animal paints the eyes after the markings, here 4.1 * 1.3, about 5.3 across from
                // the centre, so they stay inside the inner disc of 10.
                Patch(canvas, new(0xFFEBD3AE), 34, 51, 16.5f, 17);
                Patch(canvas, _snow, 35, 51.5f, 10, 10.5f);
            }), eyes: 1.3f),
        ["penguin"] = new(new(0xFF58B7D6), _charcoal, NoEars, default, Beak, coral.Darker(8), honey,
            markings: canvas =>
            {
                // Two tilted lobes make the face, and the patch below joins them in the middle, so
                // it needs no mirroring.
                BothSides(canvas, () => Patch(canvas, _snow, 34, 60, 19, 25, 8));
                Patch(canvas, _snow, 50, 78, 18, 14);
            }),
        ["monkey"] = new(new(0xFF78B04A), new(0xFF7C4A30), SideEars, new(0xFFE9BE94), Muzzle(new(0xFFF0CBA2), 20), _ochre, cherry,
            markings: canvas => BothSides(canvas, () => Patch(canvas, new(0xFFF0CBA2), 36, 50, 14.5f, 16))),
        ["raccoon"] = new(new(0xFFEF8354), new(0xFF97A2A9), RoundEars, _snow, Muzzle(_snow), _navy, fern,
            markings: canvas => BothSides(canvas, () =>
            {
                // The order matters: the dark mask covers the lower part of the pale patch.
                // Leaving the tilt aside, the tops lie at 47 - 12 = 35 and 53 - 10 = 43, so a pale
                // brow about 8 high remains.
                Patch(canvas, _snow, 30, 47, 19, 12, -14);
                Patch(canvas, _charcoal, 30, 53, 18, 10, -16);
            })),
        ["wolf"] = new(new(0xFF4D6FB8), new(0xFF5D7186), PointedEars, new(0xFFC9D3DB), Muzzle(_snow, 17), _charcoal, cherry,
            markings: canvas => BothSides(canvas, () =>
            {
                // The cheek reaches x 2, beyond the head, and is cut at its edge; the small patch
                // above is a brow.
                Patch(canvas, _snow, 27, 71, 25, 15, 16);
                Patch(canvas, _snow, 36, 41, 5.5f, 3, -20);
            })),
        ["mouse"] = new(new(0xFFB0548E), new(0xFFC7B4A4), LargeEars, rose, SmallNose(new(0xFFD9626E)), petrol, honey,
            markings: canvas => Stripes(canvas, new(0xFF8A786A), "M12 64 L28 66 M13 73 L28 70 M88 64 L72 66 M87 73 L72 70", 1.4f)),
    };

    /// <summary>
    /// Painted before the head, which hides the middle and leaves a rim of hair.
    /// </summary>
    private static void Mane(SKCanvas canvas)
    {
        using var mane = Shapes.Star(50, 50, 49, 6, 14, 0.86f);
        canvas.Body(mane, new(0xFFC7702A));
    }

    /// <summary>
    /// Takes the place of a muzzle, so it has to draw the mouth as well. The nose ends at 61 + 11 =
    /// 72, which leaves a gap above the mouth at 75.5.
    /// </summary>
    private static void KoalaNose(SKCanvas canvas)
    {
        using var nose = Shapes.Oval(50, 61, 7.5f, 11);
        using var mouth = Shapes.Svg("M43 75.500 Q50 80 57 75.500");
        canvas.Body(nose, _charcoal);
        canvas.Stroke(mouth, 1.9f, dark);
    }

    /// <summary>
    /// The frog has eyes set to 0, so Animal paints none and a wink or blink doesn't show on it.
    /// These come before the head, which then covers the lower part of the lids.
    /// </summary>
    private static void FrogEyes(SKCanvas canvas) => BothSides(canvas, () =>
    {
        using var lid = Shapes.Circle(29, 20, 13.5f);
        using var white = Shapes.Circle(29, 18.5f, 8.8f);
        // The same green as the frog's fur in all; change both together, or the lids stand out
        // from the head.
        canvas.Body(lid, new(0xFF5DB55A));
        canvas.Fill(white, _snow);
        Patch(canvas, dark, 30, 18.5f, 4.6f, 5.6f);
        Patch(canvas, SKColors.White, 31.5f, 16.5f, 1.9f, 1.9f);
    });
}
