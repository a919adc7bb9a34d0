using System.Numerics;
using Art.Theme;
using SkiaSharp;

namespace Art.Table;

/// <summary>A shot about to be played, with the ways that its balls will take. All places are in metres from the table's centre.</summary>
/// <param name="way">Of the struck ball, from where it lies.</param>
/// <param name="others">The balls that only look on.</param>
/// <param name="cueBallEnd">Where the cue ball goes after the contact, if that is the point.</param>
public sealed record ShotDiagram(Vector2 cueBall, int number, Vector2[] way, (int number, Vector2 place)[] others, Vector2? cueBallEnd = null) : Picture
{
    /// <summary>Larger than life, to be read at a glance.</summary>
    private const float Radius = .038f;

    /// <summary>A match leaves room for its controls around the table; here the table fills the picture.</summary>
    private const float Zoom = 1.17f;

    private const float LineWidth = 4;

    private static readonly SKColor _aside = SKColors.White.Fade(.6f);

    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        var sharpness = canvas.Sharpness();
        var layout = new TableLayout((int)(rect.Width * Zoom * sharpness), (int)(rect.Height * Zoom * sharpness)) { hasBallReturn = false };
        using var picture = Render(layout);
        using var frame = Shapes.Round(rect, Corner.Row);
        canvas.Save();
        canvas.ClipPath(frame, antialias: true);
        canvas.Translate(rect.MidX, rect.MidY);
        canvas.Scale(1 / sharpness);
        canvas.DrawImage(picture, -layout.center.X, -layout.center.Y, new SKSamplingOptions(SKFilterMode.Linear));
        canvas.Restore();
    }

    private SKImage Render(TableLayout layout)
    {
        using var surface = SKSurface.Create(new SKImageInfo(layout.width, layout.height));
        using var table = TableSurface.Paint(TableShape.club, layout);
        var canvas = surface.Canvas;
        canvas.DrawImage(table, 0, 0, SKSamplingOptions.Default);
        canvas.SetMatrix(layout.fromMetres);

        var contact = way[0] - Vector2.Normalize(way[1] - way[0]) * 2 * Radius;
        var shot = Vector2.Normalize(contact - cueBall);
        DrawWays(canvas, contact, shot);
        foreach (var (ballNumber, place) in others.Append((0, cueBall)).Append((number, way[0])))
        {
            using var painter = new BallPainter();
            MoveTo(place);
            BallShadow.Draw(canvas, place, Radius);
            painter.Draw(canvas, new Ball(ballNumber, place, Quaternion.Identity, Radius), layout.fromMetres.MapPoint(place), layout.pixelsPerMetre);
        }

        using var cue = new CuePainter(CueLook.club, TableShape.club, layout);
        var tip = cueBall - shot * (Radius + .07f);
        MoveTo(tip + CuePainter.shadowOffset, shot);
        cue.DrawShadow(canvas, tip, shot);
        MoveTo(tip, shot);
        cue.Draw(canvas, tip, shot);
        return surface.Snapshot();

        void MoveTo(Vector2 place, Vector2 direction = default)
        {
            canvas.SetMatrix(layout.fromMetres);
            canvas.Translate(place.X, place.Y);
            canvas.RotateRadians(MathF.Atan2(direction.Y, direction.X));
        }
    }

    private void DrawWays(SKCanvas canvas, Vector2 contact, Vector2 shot)
    {
        using var pen = new SoftPen();
        Line(cueBall, contact - shot * Radius, SKColors.White);
        foreach (var (from, to) in way.Zip(way.Skip(1)))
            Line(from, to, Signal.honey);
        Ring(contact, SKColors.White);
        if (cueBallEnd is not { } end)
            return;
        var step = Vector2.Normalize(end - contact) * Radius;
        Line(contact + step, end - step, _aside);
        Ring(end, _aside);

        void Line(Vector2 from, Vector2 to, SKColor color)
        {
            canvas.SaveInUnits();
            pen.Line(canvas, Units.Of(from), Units.Of(to), LineWidth, color);
            canvas.Restore();
        }

        void Ring(Vector2 center, SKColor color)
        {
            canvas.SaveInUnits(center);
            pen.Ring(canvas, Radius * Units.PerMetre - LineWidth / 2, LineWidth, color);
            canvas.Restore();
        }
    }
}
