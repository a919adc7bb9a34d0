/*
 * Draws the collectable things as layered vector shapes, in coordinates that run from about 0 to
 * 100 both ways, so the caller has to place and scale the canvas first. A method builds its paths
 * and then paints them from back to front, so what comes later covers what came before. The paths
 * are native objects held by using, which frees them when their block ends. Tube and Pearl are
 * parts that the season emblems use too, while Facet serves the gem. No state is kept besides the
 * canvas.
 */
using Art.Theme;
using SkiaSharp;
using static Art.Theme.Palette;
using static Art.Theme.Shapes;

namespace Art.Icons;

/// <summary>What a player collects.</summary>
internal static class Treasure
{
    public static void Coin(SKCanvas canvas)
    {
        using var disc = Circle(50, 46, 43);
        using var field = Circle(50, 46, 32);
        using var mark = Triangle(50, 43, 42, 4.5f);
        canvas.Body(disc, brass, 8);
        canvas.Sunk(field, brass.Darker(8));
        canvas.Body(mark, brass.Lit(5));
        using var band = Polygon(0, 8, 36, 38, 3, 48, 3, 8, 48);
        // The corners of the slanted band stick out of the coin (38, 3 is 44.6 from the middle,
        // against a radius of 43), so it is cut to the disc.
        using var gleam = band.Op(disc, SKPathOp.Intersect);
        canvas.Fill(gleam, SKColors.White.Fade(0.2f));
    }

    public static void Gem(SKCanvas canvas) => Gem(canvas, violet);

    public static void Gem(SKCanvas canvas, SKColor color)
    {
        using var stone = Polygon(4, 26, 9, 74, 9, 99, 39, 50, 95, 1, 39);
        canvas.Save();
        // The facets overshoot the stone, to -2 and 102 across and 98 down against its 1, 99 and
        // 95. The clip makes the outline, so no gap can show between a facet and the rim.
        canvas.ClipPath(stone, antialias: true);
        Facet(canvas, color.Lighter(11), -2, 40, 26, 7, 36, 40);
        Facet(canvas, color.Lighter(32), 24, 7, 50, 7, 36, 40);
        Facet(canvas, color.Lighter(24), 50, 7, 76, 7, 64, 40, 36, 40);
        Facet(canvas, color.Lighter(10), 76, 7, 102, 40, 64, 40);
        Facet(canvas, color.Lighter(9), -2, 40, 34, 40, 50, 98);
        Facet(canvas, color.Darker(1), 34, 40, 66, 40, 50, 98);
        Facet(canvas, color.Darker(12), 66, 40, 102, 40, 50, 98);
        canvas.Restore();
        canvas.Inside(stone, 1.5f, 1.5f, SKColors.White.Fade(0.4f), 0.6f);
        canvas.Inside(stone, -2, 4, color.Darker(24).Fade(0.4f));
    }

    public static void Ticket(SKCanvas canvas) => Ticket(canvas, coral.Lighter(5));

    public static void Ticket(SKCanvas canvas, SKColor color)
    {
        // The turn applies to everything drawn after it, the gleam included, and still holds when
        // the method returns.
        canvas.RotateDegrees(-14, 50, 50);
        using var card = Round(new(2, 23, 98, 77), 9);
        using var upper = Circle(66, 22, 7.5f);
        using var lower = Circle(66, 78, 7.5f);
        // The middles of the circles lie 1 outside the card's edges (22 and 78 against 23 and 77),
        // so a little less than half of each bites a notch. The holes at 35, 45, 55 and 65
        // continue the tear line between them at the same x.
        using var cut = card.Op(upper, SKPathOp.Difference);
        using var path = cut.Op(lower, SKPathOp.Difference);
        canvas.Body(path, color, 4);
        for (var y = 35; y <= 65; y += 10)
        {
            using var hole = Circle(66, y, 2.3f);
            canvas.Fill(hole, color.Shaded(24));
        }
        using var star = Shapes.Star(33, 50.5f, 18, 3);
        canvas.Body(star, cream);
        canvas.Gleam(85, 50, 28, 5.5f, 90, 0.45f);
    }

    public static void Energy(SKCanvas canvas)
    {
        using var bolt = Polygon(2.5f, 62, 3, 20, 55, 46, 55, 38, 97, 82, 39, 55, 39);
        var color = new SKColor(0xFFFFC72E);
        // Eight copies, moved from (2.8, 4) down to (0.35, 0.5), merge into a solid side at the
        // lower right. A step of 0.5 is exact in a float, so the loop ends cleanly at 0.
        for (var side = 4f; side > 0; side -= 0.5f)
        {
            using var edge = bolt.Moved(side * 0.7f, side);
            canvas.Fill(edge, new SKColor(0xFFB87310));
        }
        canvas.Body(bolt, color);
    }

    public static void Star(SKCanvas canvas) => Star(canvas, 50, 50, 48);

    /// <summary>
    /// Corners, thickness and edges are shares of the radius, so the star keeps its proportions at
    /// any size.
    /// </summary>
    public static void Star(SKCanvas canvas, float x, float y, float radius)
    {
        using var star = Shapes.Star(x, y, radius, radius * 0.15f, 5, 0.53f);
        canvas.Thickness(star, brass, radius * 0.09f);
        canvas.Fill(star, brass.Lit(5), brass);
        canvas.Save();
        canvas.ClipPath(star, antialias: true);
        for (var i = 0; i < 10; i++)
        {
            // each point has a bright left and a darker right side; the lamp is at the top left
            var (from, to) = (MathF.PI * i / 5, MathF.PI * (i + 1) / 5);
            // Angles run clockwise from the top, so the cosine peaks about 40 degrees (0.7) to the
            // left of it. The sign then picks white or amber: i = 9 gives 0.20 + 0.12 = 0.32 and
            // white at 0.52, i = 4 gives -0.20 - 0.1 = -0.30 and amber at 0.30.
            var light = MathF.Cos((from + to) / 2 + 0.7f) * 0.22f + (i % 2 == 0 ? -0.1f : 0.12f);
            // At 1.2 radii even the middle of a triangle's outer side is 1.14 radii out (1.2 times
            // cos 18°), so the ten triangles cover the star and the clip trims them.
            using var facet = Polygon(0, x, y,
                x + MathF.Sin(from) * radius * 1.2f, y - MathF.Cos(from) * radius * 1.2f,
                x + MathF.Sin(to) * radius * 1.2f, y - MathF.Cos(to) * radius * 1.2f);
            canvas.Fill(facet, light > 0 ? SKColors.White.Fade(light * 1.6f) : new SKColor(0xFFC77A00).Fade(-light));
        }
        canvas.Restore();
        canvas.Inside(star, radius * 0.04f, radius * 0.05f, brass.Lit(19).Fade(0.9f), radius * 0.016f);
    }

    public static void Heart(SKCanvas canvas)
    {
        // The halves mirror each other around x = 50: a point moved on one side needs its twin at
        // 100 - x.
        using var heart = Svg("M50 93 C48 93 46 92 44 90 C24 73 3 56 3 33 C3 18 14 7 28 7 C37 7 45 11.500 50 19 C55 11.500 63 7 72 7 C86 7 97 18 97 33 C97 56 76 73 56 90 C54 92 52 93 50 93 Z");
        canvas.Body(heart, cherry);
        canvas.Gleam(22, 27, 16, 7.5f, -52, 0.6f);
    }

    public static void Trophy(SKCanvas canvas)
    {
        using var handles = Svg("M24 22 H16 C8 22 7 28 8 34 C10 46 19 52 30 52 M76 22 H84 C92 22 93 28 92 34 C90 46 81 52 70 52");
        using var stem = Polygon(2, 41, 64, 59, 64, 61, 88, 39, 88);
        using var bowl = Svg("M19 8 H81 V34 C81 56 68 70 50 70 C32 70 19 56 19 34 Z");
        using var mouth = Oval(50, 9, 31, 5);
        using var foot = Round(new(26, 84, 74, 98), 4);
        // Handles and stem come before the bowl, which hides the open ends of the handles and the
        // top of the stem; the foot later hides the stem's lower end.
        Tube(canvas, handles, 8, brass.Darker(3));
        canvas.Body(stem, brass.Darker(5));
        canvas.Body(bowl, brass);
        canvas.Fill(mouth, brass.Lit(9));
        using var inside = Oval(50, 9.6f, 28, 3.4f);
        canvas.Fill(inside, brass.Darker(20), brass.Darker(12));
        canvas.Body(foot, walnut);
        using var star = Shapes.Star(50, 36, 11.5f, 1.8f);
        canvas.Body(star, cream);
        canvas.Gleam(29, 31, 25, 5, 90, 0.5f);
    }

    public static void Crown(SKCanvas canvas)
    {
        using var crown = Polygon(3.5f, 12, 34, 32, 55, 50, 20, 68, 55, 88, 34, 80, 90, 20, 90);
        using var slot = Round(new(27, 71, 73, 79), 4);
        canvas.Body(crown, brass, 4);
        canvas.Sunk(slot, brass.Darker(3));
        Pearl(canvas, 50, 16, 11, cream);
        Pearl(canvas, 10, 32, 9.5f, cherry);
        Pearl(canvas, 90, 32, 9.5f, azure);
    }

    public static void Pearl(SKCanvas canvas, float x, float y, float radius, SKColor color)
    {
        using var ball = Circle(x, y, radius);
        canvas.Fill(ball, color.Lit(4), color.Darker(4));
        canvas.Inside(ball, -radius * 0.2f, radius * 0.45f, color.Darker(24).Fade(0.55f));
        canvas.Inside(ball, radius * 0.12f, radius * 0.2f, color.Lit(16).Fade(0.8f), 0.5f);
    }

    /// <summary>A bent rod, lit along its upper side.</summary>
    public static void Tube(SKCanvas canvas, SKPath path, float width, SKColor color)
    {
        // Three strokes of the same path, each narrower and further to the upper left. At a width
        // of 10 the middle one is 7.8 wide and moved by 0.86, so it stays inside the dark one and
        // leaves a rim of up to 2 at the lower right.
        canvas.Stroke(path, width, color.Shaded(12));
        using var upper = path.Moved(-width * 0.05f, -width * 0.07f);
        canvas.Stroke(upper, width * 0.78f, color);
        using var light = path.Moved(-width * 0.12f, -width * 0.17f);
        canvas.Stroke(light, width * 0.26f, color.Lit(12).Fade(0.75f));
    }

    private static void Facet(SKCanvas canvas, SKColor color, params float[] points)
    {
        using var facet = Polygon(0, points);
        canvas.Fill(facet, color);
    }
}
