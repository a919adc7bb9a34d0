/*
 * Draws a small diagram of a shot, with cloth, six pockets, lines and numbered balls. The
 * coordinates belong to a fixed box, which Paint stretches onto the rectangle it is given. Some of
 * the ready-made diagrams grow out of one another through With. Static fields are initialised from
 * top to bottom, so each of these must stay below the one it extends.
 */
using Art.Theme;
using SkiaSharp;
using static Art.Theme.Shapes;

namespace Art.Table;

/// <summary>A fine shot on a small table: its balls and their ways.</summary>
/// <param name="ways">Lines in a box of 112 by 64.</param>
/// <param name="balls">With their numbers; 0 is the cue ball.</param>
public sealed record FineShot(string ways, params (int number, float x, float y)[] balls) : Picture
{
    public const float Width = 112;
    public const float Height = 64;

    public static readonly FineShot bank = new("M29 53 L40 39 L66 4 L106 58", (0, 29, 53), (3, 40, 39));
    public static readonly FineShot kick = new("M14 40 L40 4 L66 40 M70 46 L106 60", (0, 14, 40), (2, 70, 46));
    public static readonly FineShot carom = new("M14 52 L45 25 L76 41 M81 45 L106 60", (0, 14, 52), (5, 50, 19), (3, 81, 45));
    public static readonly FineShot kiss = new("M14 54 L36 42 L67 25 L106 59", (0, 14, 54), (3, 36, 42), (2, 71, 14));
    public static readonly FineShot two = new("M16 32 L50 32 M58 22 L106 5 M58 42 L106 59", (0, 16, 32), (3, 58, 22), (2, 58, 42));
    public static readonly FineShot three = two.With(" M44 20 L55 4", (1, 44, 20));
    public static readonly FineShot four = three.With(" M44 44 L55 60", (5, 44, 44));
    /// <summary>
    /// Holds six balls by now: the three of two and one more from each call of With.
    /// </summary>
    public static readonly FineShot five = four.With(" M28 17 L6 5", (4, 28, 17));
    public static readonly FineShot streak = new("M16 10 L106 59", (0, 16, 10), (1, 44, 25), (2, 62, 35), (3, 80, 45));

    private const float Radius = 6.5f;

    private static readonly SKColor _cloth = new(0xFF1A8378);

    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        using var field = Round(SKRect.Create(Width, Height), Corner.Ribbon);
        using var lines = Svg(ways);
        canvas.Save();
        canvas.Translate(rect.Left, rect.Top);
        // The axes are scaled separately, so the balls stay round only in a rectangle of 7 to 4.
        canvas.Scale(rect.Width / Width, rect.Height / Height);
        // The pockets reach over the edge of the box: at y = 3 with radius 6 they would extend to
        // −3. The clip cuts them off along the rounded field.
        canvas.ClipPath(field, antialias: true);
        canvas.Fill(field, _cloth.Lighter(3), _cloth.Darker(6));
        foreach (var x in new[] { 4, Width / 2, Width - 4 })
            foreach (var y in new[] { 3, Height - 3 })
                using (var pocket = Circle(x, y, 6))
                    canvas.Fill(pocket, TableCanvas.night);
        // Drawn before the balls, because the lines start at their centres and the balls have to
        // cover those ends.
        canvas.Stroke(lines, 2, SKColors.White.Fade(.85f));
        foreach (var (number, x, y) in balls)
            PaintBall(canvas, Palette.Ball(number), x, y);
        canvas.Restore();
    }

    private static void PaintBall(SKCanvas canvas, SKColor color, float x, float y)
    {
        using var ball = Circle(x, y, Radius);
        using var gleam = Circle(x - 2, y - 2.4f, 1.5f);
        canvas.Shadow(ball, 1.5f, 3, Palette.shade.Fade(.6f));
        canvas.Fill(ball, color.Lighter(6), color.Darker(8));
        canvas.Fill(gleam, SKColors.White.Fade(.8f));
    }

    /// <summary>
    /// Builds a new record with a new array, so the diagram it extends keeps its own lines and
    /// balls.
    /// </summary>
    private FineShot With(string way, (int, float, float) ball) => new(ways + way, [.. balls, ball]);
}
