/*
 * Paints the still scene from back to front: floor, wooden frame, cloth with its marks and the
 * cushions' shadows, pocket wells, cushions, pocket lips and, if the layout has one, the ball
 * return. Later steps may cover earlier ones, so the order matters. TableFrame supplies the
 * opening that clips cloth and cushions, and TableCanvas runs the per-pixel colour functions. The
 * static Paint renders the same scene with the classic look into an image of its own.
 */
using System.Numerics;
using Art.Theme;
using SkiaSharp;

namespace Art.Table;

/// <summary>
/// Everything in a match that never moves: floor, table and ball return, painted into one picture for each size of the
/// window.
/// </summary>
public sealed record TableSurface(TableShape shape, TableLayout layout, TableLook look) : Picture
{
    public override bool opaque => true;

    public static SKImage Paint(TableShape shape, TableLayout layout)
    {
        using var surface = SKSurface.Create(new SKImageInfo(layout.width, layout.height, SKColorType.Bgra8888));
        new TableSurface(shape, layout, TableLook.classic).Paint(surface.Canvas, default);
        return surface.Snapshot();
    }

    /// <summary>Before somebody looks, on any thread.</summary>
    public void Prepare() => Prepare(new(layout.width / layout.density, layout.height / layout.density), layout.density);

    /// <summary>Fills the layout's pixels, whatever the rectangle.</summary>
    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        // Must come before any drawing: its constructor replaces the canvas's matrix with
        // layout.fromUnits, so what is drawn directly on the canvas below is in units from the
        // table's centre too.
        var table = new TableCanvas(canvas, layout);
        var frame = new TableFrame(shape);
        var cushions = shape.walls.Select(wall => new Cushion(wall)).ToArray();
        // A quarter of the length tells corner pockets from side ones: on the club table 1.298
        // lies beyond 0.635, and 0 does not.
        var pockets = shape.pockets
            .Select(pocket => new Pocket(pocket, inCorner: MathF.Abs(pocket.center.X) > shape.size.X / 4)).ToArray();
        using var opening = frame.CreateOpening();

        layout.fromUnits.TryInvert(out var toUnits);
        table.Fill(toUnits.MapRect(new(0, 0, layout.width, layout.height)), new Floor(frame.covered).At);
        frame.Paint(table, look.rails);

        canvas.Save();
        canvas.ClipPath(opening, antialias: true);
        table.Fill(opening, look.cloth.At);
        PaintMarks(canvas, frame);
        PaintShadows(canvas, cushions);
        canvas.Restore();

        // The wells are painted without the clip because a pocket can reach into the wood: a club
        // corner pocket extends to (0.663 + 0.062) * 548.57 = 397.7 units, the opening only to
        // 380.0.
        foreach (var pocket in pockets)
            pocket.PaintWell(canvas);
        canvas.Save();
        canvas.ClipPath(opening, antialias: true);
        foreach (var cushion in cushions)
            cushion.Paint(table, frame.inner, look.cloth);
        canvas.Restore();
        foreach (var pocket in pockets)
            pocket.PaintLip(canvas);
        if (layout.hasBallReturn)
            BallReturn.Paint(table, look);
    }

    /// <summary>Half the whole table with its rails, in interface units.</summary>
    internal static Vector2 HalfSize(TableShape shape) => new TableFrame(shape).outer;

    /// <summary>The head string and the two spots.</summary>
    private static void PaintMarks(SKCanvas canvas, TableFrame frame)
    {
        var head = -frame.bed.X / 2;
        using var line = Shapes.Build(path =>
        {
            path.MoveTo(head, -frame.bed.Y);
            path.LineTo(head, frame.bed.Y);
        });
        canvas.Stroke(line, 1.6f, SKColors.White.Fade(0.10f));
        foreach (var x in new[] { head, -head })
        {
            using var spot = Shapes.Circle(x, 0, 3.2f);
            canvas.Fill(spot, SKColors.White.Fade(0.28f));
        }
    }

    private static void PaintShadows(SKCanvas canvas, Cushion[] cushions)
    {
        // One path for all cushions, so that the translucent shadows are not laid twice where soft
        // edges overlap.
        using var all = Shapes.Build(path =>
        {
            foreach (var cushion in cushions)
                path.AddPath(cushion.outline);
        });
        canvas.Shadow(all, 9, 18, TableCanvas.shade.Fade(0.55f), right: 5);
        canvas.Shadow(all, 0, 3, TableCanvas.shade.Fade(0.60f));
    }
}
