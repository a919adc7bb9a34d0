/*
 * Describes shapes as values and draws them with a paint that the caller sets up, which also
 * decides between filling and stroking. As records they compare by value, so giving a graphic an
 * equal shape does not have it drawn anew.
 */
using System.Numerics;
using SkiaSharp;

namespace Orvex;

/// <summary>A vector shape around its own origin. Angles are in degrees.</summary>
public abstract record Shape
{
    public abstract void Draw(SKCanvas canvas, SKPaint paint);
}

public sealed record Disc(float radius, Vector2 center = default) : Shape
{
    public override void Draw(SKCanvas canvas, SKPaint paint) => canvas.DrawCircle(center.X, center.Y, radius, paint);
}

/// <summary>Part of a disc or, drawn with a thickness, of a ring.</summary>
public sealed record Arc(float radius, float start, float sweep, Vector2 center = default) : Shape
{
    /// <summary>
    /// Filled, it is a wedge that reaches the center; stroked, only the curve. Where y points up, a
    /// start of 0 and a sweep of 90 run from the right to the top.
    /// </summary>
    public override void Draw(SKCanvas canvas, SKPaint paint)
        => canvas.DrawArc(
            SKRect.Create(center.X - radius, center.Y - radius, 2 * radius, 2 * radius), start, sweep, !paint.IsStroke, paint);
}

public sealed record Line(Vector2 from, Vector2 to) : Shape
{
    public override void Draw(SKCanvas canvas, SKPaint paint) => canvas.DrawLine(from.X, from.Y, to.X, to.Y, paint);
}

public sealed record RoundedRectangle(Rect rect, float corner = 0) : Shape
{
    public override void Draw(SKCanvas canvas, SKPaint paint)
        => canvas.DrawRoundRect(rect.x, rect.y, rect.width, rect.height, corner, corner, paint);
}

/// <summary>
/// The points compare by reference if they are a list or an array, so changing them in place goes
/// unnoticed by the graphic.
/// </summary>
public sealed record Polygon(IReadOnlyList<Vector2> points, bool isClosed = true) : Shape
{
    public override void Draw(SKCanvas canvas, SKPaint paint)
    {
        using var outline = new SKPathBuilder();
        for (var i = 0; i < points.Count; i++)
            if (i == 0)
                outline.MoveTo(points[i].X, points[i].Y);
            else
                outline.LineTo(points[i].X, points[i].Y);
        // Matters for strokes only, since a fill closes an open outline by itself.
        if (isClosed)
            outline.Close();
        using var path = outline.Detach();
        canvas.DrawPath(path, paint);
    }
}
