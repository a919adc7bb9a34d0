/*
 * Paints a chest, closed or open, as layers from back to front. A closed one is body, lid and
 * lock; an open one is the lit inside, the raised lid, the heap of content, then a shorter body
 * with its edge, and the lock. PaintBody and PaintLid both hand their outline to Planks, which
 * adds boards, straps and rivets and tells body from lid by the bounds of the shape. Changing the
 * coordinates of either outline can therefore move the rivets.
 */
using Art.Theme;
using SkiaSharp;
using static Art.Theme.Palette;
using static Art.Theme.Shapes;

namespace Art.Icons;

/// <param name="ball">Number of the ball that locks it; 0 is the cue ball.</param>
/// <param name="content">What an open chest is heaped with; without it only a light comes out.</param>
public sealed record Chest(SKColor color, bool open = false, int ball = 0, Icon? content = null) : Icon
{
    public static readonly SKColor oak = new(0xFFB06A42);
    public static readonly SKColor azure = new(0xFF1F78D8);
    public static readonly SKColor fern = new(0xFF1B8A5C);
    public static readonly SKColor plum = new(0xFFA02CC0);
    public static readonly SKColor gold = new(0xFFEBA42B);
    public static readonly SKColor ruby = new(0xFFC72C42);

    /// <summary>Of the straps and the lock.</summary>
    public SKColor metal { get; init; } = brass;

    protected override void Paint(SKCanvas canvas)
    {
        // The body comes before the lid, since the closed lid reaches down to 52, and its rim to
        // 55.5, over a body that starts at 40.
        if (open)
            PaintInside(canvas);
        else
            PaintBody(canvas, 40);
        PaintLid(canvas);
        if (open)
        {
            // The heap goes between lid and body so that the front wall hides its foot: the thing
            // at y 44 with size 32 reaches down to 60, while the edge starts at 48.
            content?.PaintHeap(canvas, (24, 44, 30, -16), (76, 44, 30, 16), (50, 27, 36, 0), (36, 38, 32, -10), (64, 38, 32, 10), (50, 44, 32, 0));
            PaintBody(canvas, 50);
            using var edge = Round(new(2, 48, 98, 58), 5);
            canvas.Body(edge, color.Lighter(1));
        }
        PaintLock(canvas, open ? 59 : 54);
    }

    private void PaintBody(SKCanvas canvas, float top)
    {
        using var body = Polygon(8, 7, top, 93, top, 89, 95, 11, 95);
        Planks(canvas, body, color.Darker(6), 64, 75, 86);
        if (open)
            return;
        // the lid's shadow
        canvas.Save();
        canvas.ClipPath(body, antialias: true);
        using var lid = Round(new(0, 30, 100, 57), 0);
        canvas.Shadow(lid, 2, 10, shade.Fade(0.45f));
        canvas.Restore();
    }

    private void PaintLid(SKCanvas canvas)
    {
        using var lid = open
            ? Svg("M3 26 C3 9 14 2 28 2 H72 C86 2 97 9 97 26 V27 H3 Z")
            : Svg("M2 52 V34 C2 14 12 5 28 5 H72 C88 5 98 14 98 34 V52 Z");
        if (open)
        {
            // No gaps are passed, which also tells Planks to leave out the rivets.
            Planks(canvas, lid, color.Lighter(1));
            return;
        }
        Planks(canvas, lid, color, 20, 32, 44);
        using var rim = Svg("M2 47.500 H98 V52 C98 54 96.500 55.500 94.500 55.500 H5.500 C3.500 55.500 2 54 2 52 Z");
        canvas.Fill(rim, color.Shaded(13));
        using var light = Round(new(2, 47, 98, 50.5f), 0);
        canvas.Fill(light, color.Lighter(13));
    }

    private void PaintInside(SKCanvas canvas)
    {
        using var back = Polygon(0, 4, 26, 96, 26, 93, 52, 7, 52);
        canvas.Fill(back, color.Shaded(24), new(0xFFC9741C), new(0xFFF2B64C));
        using var shine = Oval(50, 50, 43, 10);
        canvas.Fill(shine, SKColors.White, new SKColor(0xFFFFE9A8));
    }

    private void Planks(SKCanvas canvas, SKPath shape, SKColor color, params float[] gaps)
    {
        var bounds = shape.Bounds;
        canvas.Fill(shape, color.Lit(4), color, color.Darker(4));
        canvas.Save();
        canvas.ClipPath(shape, antialias: true);
        foreach (var y in gaps)
        {
            using var gap = Round(new(0, y, 100, y + 0.9f), 0);
            using var light = gap.Moved(0, 0.9f);
            canvas.Fill(gap, color.Darker(13));
            canvas.Fill(light, color.Lighter(6).Fade(0.8f));
        }
        canvas.Restore();
        canvas.Inside(shape, -5, 11, color.Darker(22).Fade(0.8f), -1);
        canvas.Inside(shape, 3, 6, color.Lit(14).Fade(0.6f), 1.5f);
        foreach (var x in new[] { 18f, 71f })
        {
            using var strap = Round(new(x, 0, x + 11, 100), 0);
            using var band = strap.Op(shape, SKPathOp.Intersect);
            using var beside = Round(new(x - 1.2f, bounds.Top, x + 12.2f, bounds.Bottom), 0);
            using var gap = beside.Op(shape, SKPathOp.Intersect);
            canvas.Fill(gap, color.Shaded(20).Fade(0.55f));
            canvas.Fill(band, metal.Lit(4), metal, metal.Darker(4));
            canvas.Inside(band, -3, 5, metal.Darker(22).Fade(0.45f));
            canvas.Inside(band, 0, 0.6f, SKColors.White.Fade(0.55f), 0.9f);
            if (gaps.Length == 0)
                continue;
            // The body is told by its bottom of 95, the closed lid has 52. The lid gets rivets at
            // 5 + 8.5 = 13.5 and 52 - 14 = 38. The closed body would get them at 48.5 and 87, but
            // Math.Max below moves the first to 64, clear of the lid's rim.
            foreach (var y in new[] { bounds.Top + 8.5f, bounds.Bottom - (bounds.Bottom > 90 ? 8 : 14) })
            {
                using var rivetShade = Circle(x + 5.5f, Math.Max(y, bounds.Bottom > 90 ? 64 : 0) + 0.8f, 1.9f);
                using var rivet = rivetShade.Moved(0, -0.8f);
                canvas.Fill(rivetShade, metal.Darker(26));
                canvas.Fill(rivet, cream);
            }
        }
    }

    private void PaintLock(SKCanvas canvas, float y)
    {
        using var plate = Circle(50, y, 14);
        canvas.Shadow(plate, 1.5f, 4, shade.Fade(0.4f));
        canvas.Body(plate, metal);
        if (ball == 0)
        {
            Treasure.Pearl(canvas, 50, y, 8.2f, cream);
            return;
        }
        canvas.Save();
        // The mark is painted in a box of 100, so 0.204 makes it 20.4 wide, and half of that,
        // 10.2, is taken off 50 and y to centre it on the plate.
        canvas.Translate(39.8f, y - 10.2f);
        canvas.Scale(0.204f);
        BallMark.Pool(ball).Paint(canvas, SKRect.Create(100, 100));
        canvas.Restore();
    }
}
