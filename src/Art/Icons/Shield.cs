/*
 * Draws a league's shield from two colours, with a star or an empty disc for a level number in its
 * middle. The static shields are ready-made looks for the leagues. Painting goes from the rim to
 * the sunk field, then the shade over its right half, and last the mark; the number itself is not
 * drawn here.
 */
using Art.Theme;
using SkiaSharp;
using static Art.Theme.Palette;
using static Art.Theme.Shapes;

namespace Art.Icons;

/// <summary>The sign of a league.</summary>
/// <param name="holdsNumber">With a disc for a level in place of the star.</param>
public sealed record Shield(SKColor rim, SKColor field, bool holdsNumber = false) : Icon
{
    public static readonly Shield beginners = new(dune, petrol.Lighter(8));
    public static readonly Shield bronze = new(new(0xFFC97B45), new(0xFF8C3F2A));
    public static readonly Shield silver = new(steel.Lighter(6), azure);
    public static readonly Shield gold = new(brass, cherry);
    public static readonly Shield platinum = new(new(0xFFB9E2E0), fern);
    public static readonly Shield diamond = new(new(0xFF9FC4FF), violet);
    public static readonly Shield master = new(brass, new(0xFF222B33));

    private const string Outline = "M50 2 C62 11 78 16 93 16 C95 16 96 17 96 19 V46 C96 71 76 88 50 98 C24 88 4 71 4 46 V19 C4 17 5 16 7 16 C22 16 38 11 50 2 Z";

    protected override void Paint(SKCanvas canvas)
    {
        using var outside = Svg(Outline);
        // The field is the outline shrunk to 0.76 around 50, 47, so it follows any change to the
        // outline. The left side moves from 4 to 50 - 46 * 0.76 = 15.04, which leaves a rim of
        // about 11.
        using var inside = Shapes.Build(builder => builder.AddPath(outside, SKMatrix.CreateScale(0.76f, 0.76f, 50, 47)));
        canvas.Body(outside, rim);
        canvas.Sunk(inside, field.Lighter(3));
        canvas.Save();
        // Confines the shade to the field, since the rectangle below covers the whole right half
        // of the box. Restore lifts the clip before the mark is painted.
        canvas.ClipPath(inside, antialias: true);
        using var shaded = Round(new(50, 0, 100, 100), 0);
        canvas.Fill(shaded, shade.Fade(0.14f));
        canvas.Restore();
        // Without a number a star stands here; with one, the disc is larger so that a level fits
        // on it.
        using var mark = holdsNumber ? Circle(50, 49, 30) : Star(50, 49, 21, 3.5f);
        canvas.Body(mark, cream);
    }
}
