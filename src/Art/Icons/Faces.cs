/*
 * Lists the reaction faces as data for Face, with path fragments shared between them and small
 * painters for what lines cannot show, such as tears, glasses or a hat. Icons adds each face under
 * its name. The painters run as the extra of a face, after its ball, eyes, mouth and lines.
 */
using Art.Theme;
using SkiaSharp;
using static Art.Theme.Palette;
using static Art.Theme.Shapes;

namespace Art.Icons;

internal static class Faces
{
    /// <summary>
    /// Smile, Happy and Closed end in a space so that more path commands can follow; each fragment
    /// opens with its own M, so joined strokes stay separate.
    /// </summary>
    private const string Smile = "M31 62 Q50 80 69 62 ";
    private const string Happy = "M24 45 Q33 33 42 45 M58 45 Q67 33 76 45 ";
    private const string Closed = "M24 42 Q33 50 42 42 M58 42 Q67 50 76 42 ";
    private const string Grin = "M26 58 C26 56 27 55 29 55 H71 C73 55 74 56 74 58 C74 73 64 84 50 84 C36 84 26 73 26 58 Z";

    /// <summary>
    /// Must stay above the list: static fields are set in the order they stand in, and a list built
    /// first would read a width of 0, which Face takes as no open eyes.
    /// </summary>
    private static readonly (float, float) _open = (5.5f, 7.5f);

    public static readonly Face[] all =
    [
        new("smile", Smile, _open),
        new("laugh", Happy, mouth: Grin),
        new("joy", Happy, mouth: Grin, extra: canvas => Tears(canvas, 12, 50, 88, 50)),
        new("wink", Smile + "M57 43 Q67 35 77 43 M33 37 V47"),
        new("cool", "M36 68 Q52 78 66 64", extra: Glasses),
        new("love", "", mouth: Grin, extra: HeartEyes),
        new("wow", "M24 26 Q32 19 40 24 M60 24 Q68 19 76 26", (6, 8.5f), "M50 58 C59 58 62 64 62 71 C62 79 57 84 50 84 C43 84 38 79 38 71 C38 64 41 58 50 58 Z"),
        new("sad", "M33 74 Q50 59 67 74 M23 31 L38 26 M77 31 L62 26", _open),
        new("cry", Closed + "M35 75 Q50 62 65 75", extra: canvas => Tears(canvas, 31, 60, 69, 60)),
        new("angry", "M34 73 Q50 62 66 73 M20 27 L41 35 M80 27 L59 35", _open, color: new(0xFFF2602E)),
        new("sleepy", Closed, mouth: "M50 62 C56 62 58 66 58 70 C58 75 55 78 50 78 C45 78 42 75 42 70 C42 66 44 62 50 62 Z", extra: Snore),
        new("thinking", "M38 70 H62 M22 27 Q32 20 42 26 M60 31 H76", _open),
        new("tongue", Happy + "M28 60 H72", mouth: "M39 60 H61 V76 C61 83 56 87 50 87 C44 87 39 83 39 76 Z"),
        new("party", Happy, mouth: Grin, extra: Hat),
        new("nervous", "M30 70 L37 64 L44 70 L51 64 L58 70 L65 64 L70 69", _open, extra: canvas => Tears(canvas, 85, 30)),
        new("kiss", Happy + "M47 60 Q58 63 50 68 Q58 73 47 77", extra: canvas => Heart(canvas, 78, 68, 0.24f)),
    ];

    /// <summary>
    /// Takes x and y in turn, so the count must be even: 12, 50, 88, 50 gives a tear at (12, 50)
    /// and one at (88, 50).
    /// </summary>
    private static void Tears(SKCanvas canvas, params float[] places)
    {
        for (var i = 0; i < places.Length; i += 2)
        {
            var (x, y) = (places[i], places[i + 1]);
            using var tear = Build(builder =>
            {
                builder.MoveTo(x, y - 12);
                builder.CubicTo(x + 11, y + 3, x + 9, y + 13, x, y + 13);
                builder.CubicTo(x - 9, y + 13, x - 11, y + 3, x, y - 12);
                builder.Close();
            });
            canvas.Body(tear, new(0xFF58B4F5));
        }
    }

    private static void Glasses(SKCanvas canvas)
    {
        using var glasses = Svg("M10 33 C10 31 11 30 13 30 H87 C89 30 90 31 90 33 V40 C90 50 84 55 74 55 C64 55 58 50 55 41 H45 C42 50 36 55 26 55 C16 55 10 50 10 40 Z");
        canvas.Body(glasses, new(0xFF26323A));
        canvas.Gleam(25, 39, 16, 4, -35, 0.5f);
        canvas.Gleam(70, 39, 16, 4, -35, 0.5f);
    }

    private static void HeartEyes(SKCanvas canvas)
    {
        Heart(canvas, 30, 38, 0.32f);
        Heart(canvas, 70, 38, 0.32f);
    }

    private static void Heart(SKCanvas canvas, float x, float y, float size)
    {
        canvas.Save();
        // Puts the middle of the scaled box of 100 on x, y: for 30, 38 and 0.32 the origin moves
        // to 14, 22 and the heart's box spans 32 from there.
        canvas.Translate(x - 50 * size, y - 50 * size);
        canvas.Scale(size);
        Treasure.Heart(canvas);
        canvas.Restore();
    }

    private static void Snore(SKCanvas canvas)
    {
        using var letters = Svg("M68 22 H82 L68 38 H82 M86 4 H95 L86 14 H95");
        // The wider stroke goes first, and the white one on top leaves 2 of it showing on each
        // side as an outline.
        canvas.Stroke(letters, 8.5f, petrol);
        canvas.Stroke(letters, 4.5f, SKColors.White);
    }

    private static void Hat(SKCanvas canvas)
    {
        using var hat = Polygon(3, 54, -2, 86, 22, 52, 30);
        canvas.Body(hat, violet);
        Treasure.Pearl(canvas, 55, 1, 6, honey);
    }
}
