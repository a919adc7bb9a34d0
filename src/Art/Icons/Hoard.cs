/*
 * Paints growing amounts of one icon by size: loose heaps for 1 to 3, a bag for 4, an open chest
 * for the rest. PaintHeap puts the last place on top, so the places run from back to front, and
 * things given after the bag or chest lie in front of it.
 */
using SkiaSharp;

namespace Art.Icons;

/// <summary>More and more of one thing, as a shop sells it: one, a few, a bag, a chest.</summary>
internal sealed record Hoard(Icon thing, int size) : Icon
{
    public const int Largest = 6;

    protected override void Paint(SKCanvas canvas)
    {
        switch (size)
        {
            case 1:
                thing.PaintHeap(canvas, (50, 50, 66, 6));
                break;
            case 2:
                thing.PaintHeap(canvas, (24, 60, 44, -16), (76, 60, 44, 16), (50, 46, 58, 0));
                break;
            case 3:
                thing.PaintHeap(canvas, (18, 66, 38, -18), (82, 66, 38, 18), (33, 42, 48, -8), (67, 42, 48, 8), (50, 62, 54, 0));
                break;
            case 4:
                thing.PaintHeap(canvas, (35, 27, 34, -14), (65, 27, 34, 14), (50, 22, 40, 0));
                canvas.Save();
                canvas.Translate(14, 26);
                canvas.Scale(0.72f);
                Things.Bag(canvas);
                canvas.Restore();
                thing.PaintHeap(canvas, (14, 82, 30, -14), (86, 82, 30, 14));
                break;
            default:
                // Any size not named above lands here; 5 gets an oak chest, all others a gold one,
                // and only Largest gets two more things in front.
                new Chest(size == 5 ? Chest.oak : Chest.gold, true, content: thing).Paint(canvas, SKRect.Create(12, 8, 76, 76));
                thing.PaintHeap(canvas, (14, 80, 30, -14), (86, 80, 30, 14));
                if (size == Largest)
                    thing.PaintHeap(canvas, (31, 87, 24, 10), (69, 87, 24, -10));
                break;
        }
    }
}
