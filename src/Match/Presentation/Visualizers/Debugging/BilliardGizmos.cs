/*
 * Turns table configuration into Skia shapes on the canvas it is given. The public methods walk
 * the walls, pockets and drag areas, and the private helpers do the geometry and make a paint for
 * each call. Coordinates go to Skia unchanged, so the caller's canvas must already be in table
 * units; line widths and normal lengths are in those units too.
 */
using System.Numerics;
using Common.Core.Configuration.Table;
using Orvex;
using SkiaSharp;

namespace Common.Core.Visualizers.Debugging;

/// <summary>Draws how a table's configuration is read: where balls bounce, fall and may be placed.</summary>
public sealed class BilliardGizmos(SKCanvas canvas)
{
    private const float LineWidth = 0.002f;
    private const float NormalLength = 0.1f;
    private const float FilledAlpha = 0.2f;

    private static readonly Color _red = new(1, 0, 0);
    private static readonly Color _green = new(0, 1, 0);
    private static readonly Color _blue = new(0, 0, 1);
    private static readonly Color _yellow = new(1, 0.92156863f, 0.015686275f);

    public bool showNormals { get; init; } = true;

    public void DrawTableWithShapes(TableConfig table)
    {
        DrawDiscArea(table.resetPoint, 0.01f, _red);
        foreach (var pocket in table.pockets)
            DrawDiscArea(pocket.pos, pocket.radius, _blue);
        foreach (var wall in table.walls)
        {
            // A wall is a chain: each segment stores only its end and begins where the one before
            // it ended, so start has to move on after every segment.
            var start = wall.startPoint;
            foreach (var segment in wall.segments)
            {
                // DrawArc divides by the height of the arc, so a curved segment with curvature 0
                // is drawn as a straight line instead.
                if (segment.isCurved && segment.curvature != 0)
                    DrawArc(start, segment.point, segment.curvature);
                else
                    DrawSegment(start, segment.point);
                start = segment.point;
            }
        }
    }

    public void DrawTableZonesWithShapes(DragArea area)
    {
        DrawDragPolygonArea(area.primaryPolygon.points, _yellow);
        foreach (var obstacle in area.obstaclePolygons ?? [])
            DrawDragPolygonArea(obstacle.points, _red);
    }

    public void DrawDiscArea(Vector2 center, float radius, Color color)
    {
        using var paint = Fill(color);
        canvas.DrawCircle(center.X, center.Y, radius, paint);
    }

    /// <summary>A filled polygon with a normal on each of its edges.</summary>
    public void DrawDragPolygonArea(IReadOnlyList<Vector2> points, Color color)
    {
        if (points.Count < 2)
            throw new ArgumentException("Points list must contain 2 or more points");
        using (var paint = Fill(color.WithAlpha(FilledAlpha)))
            new Polygon(points).Draw(canvas, paint);
        // The modulo closes the polygon: with 4 points, the edge at i = 3 runs from point 3 back
        // to point 0.
        for (var i = 0; i < points.Count; i++)
            DrawLineNormal(points[i], points[(i + 1) % points.Count], _blue);
    }

    private void DrawSegment(Vector2 start, Vector2 end)
    {
        DrawLine(start, end, _green);
        DrawLineNormal(start, end, _blue.WithAlpha(0.5f));
    }

    /// <param name="start">Of the chord.</param>
    /// <param name="end">Of the chord.</param>
    /// <param name="curvature">The arc's height over its chord; above 0 it bulges to the right.</param>
    private void DrawArc(Vector2 start, Vector2 end, float curvature)
    {
        var chord = Vector2.Distance(start, end);
        var height = MathF.Abs(curvature);
        // Radius from chord and height: r = (h + c² / 4h) / 2. A chord of 4 with height 1 gives
        // 2.5; a chord of 2 with height 1 gives 1, a half circle.
        var radius = (height + chord * chord / 4 / height) / 2;
        var left = Left(start, end);
        var middle = (start + end) / 2;
        // The centre lies opposite the bulge. With radius 2.5 and height 1 it is 1.5 from the
        // chord; for an arc higher than its radius the term turns negative and the centre moves to
        // the bulge's own side.
        var center = middle + left * (MathF.Sign(curvature) * (radius - height));

        // Atan2 gives -180 to 180, so a difference can jump by a full turn. From 170 to -170 it is
        // -340, which Positive turns into the real sweep of 20.
        var (from, to) = (Angle(start - center), Angle(end - center));
        // against the clock for a bulge to the right, with it for one to the left
        var sweep = curvature > 0 ? Positive(to - from) : -Positive(from - to);
        using var paint = Stroke(_green);
        canvas.DrawArc(SKRect.Create(center.X - radius, center.Y - radius, 2 * radius, 2 * radius), from, sweep, false, paint);
        // Starts at the top of the arc, which is the chord's middle moved by the curvature. Its
        // length grows with the chord, unlike the fixed length on straight edges: a chord of 0.5
        // gives 0.05.
        if (showNormals)
            DrawLine(middle - left * curvature, middle - left * curvature + left * (NormalLength * chord), _blue.WithAlpha(0.5f));

        static float Angle(Vector2 way) => MathF.Atan2(way.Y, way.X) * 180 / MathF.PI;

        static float Positive(float degrees) => degrees < 0 ? degrees + 360 : degrees;
    }

    /// <summary>From an edge's middle to its left.</summary>
    private void DrawLineNormal(Vector2 start, Vector2 end, Color color)
    {
        var middle = (start + end) / 2;
        if (showNormals)
            DrawLine(middle, middle + Left(start, end) * NormalLength, color);
    }

    private void DrawLine(Vector2 start, Vector2 end, Color color)
    {
        using var paint = Stroke(color);
        canvas.DrawLine(start.X, start.Y, end.X, end.Y, paint);
    }

    private static Vector2 Left(Vector2 start, Vector2 end)
    {
        // The two points must differ, because normalizing a zero vector gives NaN.
        var way = Vector2.Normalize(end - start);
        // A quarter turn against the clock, with Y pointing up: an edge along (1, 0) gets the
        // normal (0, 1).
        return new Vector2(-way.Y, way.X);
    }

    private static SKPaint Fill(Color color) => new() { ColorF = color, IsAntialias = true };

    private static SKPaint Stroke(Color color)
        => new() { ColorF = color, IsAntialias = true, IsStroke = true, StrokeWidth = LineWidth };
}
