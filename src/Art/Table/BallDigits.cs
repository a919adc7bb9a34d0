/*
 * Turns a ball's number or mark into a 48 by 48 table of signed distances and reads it back
 * smoothly. Of builds the table at the first request for a number and keeps it. The constructor
 * gets a path from Outline or Mark, and Measure samples that path through Approach and takes the
 * sign from a drawn mask. Distance then blends four neighbouring cells.
 */
using System.Numerics;
using Art.Theme;
using SkiaSharp;

namespace Art.Table;

/// <summary>
/// The number of a ball as distances to its outline, so that one small table gives sharp digits at any size.
/// </summary>
sealed class BallDigits
{
    private const int Cell = 48;
    /// <summary>
    /// In cells. Farther from the outline the table just holds this value, which is 6 * 2 / 48 =
    /// 0.25 disc radii.
    /// </summary>
    private const int Reach = 6;

    private static readonly BallDigits?[] _all = new BallDigits?[Ball.Gold + 1];

    private readonly float[] _distances;

    private BallDigits(int number)
    {
        using var outline = number < Ball.Red ? Outline(number) : Mark(number);
        _distances = Measure(outline);
    }

    /// <summary>
    /// The number must lie between 0 and 18, or the index is out of range.
    /// </summary>
    public static BallDigits Of(int number) => _all[number] ??= new(number);

    /// <summary>
    /// Distance from a point of the number disc (−1 to 1, y up) to the nearest outline in disc radii, positive inside.
    /// </summary>
    public float Distance(Vector2 point)
    {
        // Values belong to cell centres, hence the half: the middle of the disc gives 23.5, midway
        // between columns 23 and 24. The upper limit keeps the column at 46, so that a right
        // neighbour exists; the same goes for the row below.
        var x = Math.Clamp((1 + point.X) * Cell / 2 - 0.5f, 0, Cell - 1.001f);
        var y = Math.Clamp((1 - point.Y) * Cell / 2 - 0.5f, 0, Cell - 1.001f);
        var (column, row) = ((int)x, (int)y);
        var (right, down) = (x - column, y - row);
        var field = _distances.AsSpan(row * Cell + column, Cell + 2);
        var top = field[0] + (field[1] - field[0]) * right;
        var bottom = field[Cell] + (field[Cell + 1] - field[Cell]) * right;
        return top + (bottom - top) * down;
    }

    /// <summary>For those who can't tell the colours apart.</summary>
    private static SKPath Mark(int number) => number switch
    {
        Ball.Red => Shapes.Triangle(24, 20.5f, 35, 2),
        Ball.Blue => Shapes.Polygon(2, 24, 4, 41, 24, 24, 44, 7, 24),
        _ => Shapes.Star(24, 24.5f, 22, 1),
    };

    /// <summary>
    /// Centred by its tight bounds, not by the font's advance. The caller disposes the path.
    /// </summary>
    private static SKPath Outline(int number)
    {
        var text = number.ToString();
        var style = TextStyle.Ball(Cell * 2, text.Length);
        using var font = new SKFont(style.font.typeface, style.size);
        var outline = font.GetTextPath(text);
        var bounds = outline.TightBounds;
        outline.Transform(SKMatrix.CreateTranslation(Cell / 2f - bounds.MidX, Cell / 2f - bounds.MidY));
        return outline;
    }

    private static float[] Measure(SKPath outline)
    {
        using var mask = new SKBitmap(new SKImageInfo(Cell, Cell, SKColorType.Alpha8));
        using var canvas = new SKCanvas(mask);
        using var paint = new SKPaint { IsAntialias = true };
        canvas.DrawPath(outline, paint);

        var distances = new float[Cell * Cell];
        Array.Fill(distances, Reach);
        using var measure = new SKPathMeasure(outline);
        // Each contour is walked in steps of half a cell; the hole of a digit is a contour of its
        // own.
        do
        {
            for (var at = 0f; at < measure.Length; at += 0.5f)
                Approach(distances, measure.GetPosition(at));
        }
        while (measure.NextContour());

        var covered = mask.GetPixelSpan();
        for (var i = 0; i < distances.Length; i++)
        {
            // On the outline the coverage itself is the finer distance: half covered is 0. Cells
            // almost full or empty take the sampled distance, with only the sign from the mask.
            var inside = covered[i] / 255f - 0.5f;
            var distance = MathF.Abs(inside) < 0.49f ? inside : MathF.CopySign(distances[i], inside);
            distances[i] = distance * 2 / Cell;
        }

        return distances;
    }

    private static void Approach(float[] distances, Vector2 point)
    {
        // Only cells within Reach of the point can come nearer than the initial value, so the rest
        // are skipped.
        for (var y = Math.Max((int)point.Y - Reach, 0); y <= Math.Min((int)point.Y + Reach, Cell - 1); y++)
        {
            for (var x = Math.Max((int)point.X - Reach, 0); x <= Math.Min((int)point.X + Reach, Cell - 1); x++)
                distances[y * Cell + x] = MathF.Min(distances[y * Cell + x], Vector2.Distance(point, new(x + 0.5f, y + 0.5f)));
        }
    }
}
