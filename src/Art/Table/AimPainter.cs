using System.Numerics;
using SkiaSharp;

namespace Art.Table;

/// <summary>
/// Lines and rings that show where a shot will go. Draws on a canvas in metres, y up, under the balls. Soft edges are
/// laid from a few lines of different widths, which costs no blur.
/// </summary>
public sealed class AimPainter : IDisposable
{
    private static readonly SKColor _dark = new(0xFF00100C);

    private readonly SKPaint _paint = new() { IsAntialias = true, StrokeCap = SKStrokeCap.Butt };

    /// <param name="reached">Part of the line that the force covers; it takes the force's colour.</param>
    /// <param name="alpha">1 for the way to the contact and of the struck ball, <see cref="Aside"/> for the cue ball's own way after it.</param>
    public void DrawLine(SKCanvas canvas, Vector2 from, Vector2 to, float reached, float pull, float alpha = 1)
    {
        canvas.SaveInUnits();
        var (start, end) = (Units.Of(from), Units.Of(to));
        var turn = Units.Of(Vector2.Lerp(from, to, Math.Clamp(pull > 0 ? reached : 0, 0, 1)));
        _paint.Style = SKPaintStyle.Stroke;
        for (var width = 3.5f; width < 8; width += 2)
            Line(canvas, start, end, width, _dark, 0.12f * alpha);
        if (turn != end)
            Line(canvas, turn, end, 2.5f, SKColors.White, 0.94f * alpha);
        if (turn != start)
        {
            var color = ForceColor.At(pull);
            for (var width = 5f; width < 20; width += 3)
                Line(canvas, start, turn, width, color, 0.07f * alpha);
            Line(canvas, start, turn, 3, color, alpha);
        }

        canvas.Restore();
    }

    /// <summary>Opacity of the cue ball's own way after the contact.</summary>
    public const float Aside = 0.62f;

    /// <summary>The cue ball as it will stand at the contact.</summary>
    public void DrawGhost(SKCanvas canvas, Vector2 center, float radius, bool reached, float pull, float alpha = 1)
    {
        canvas.SaveInUnits(center);
        radius = radius * Units.PerMetre - 1.2f;
        _paint.Style = SKPaintStyle.Fill;
        Circle(canvas, radius, SKColors.White, 0.13f * alpha);
        _paint.Style = SKPaintStyle.Stroke;
        for (var width = 3.5f; width < 8; width += 2)
        {
            _paint.StrokeWidth = width;
            Circle(canvas, radius, _dark, 0.12f * alpha);
        }

        _paint.StrokeWidth = 2.4f;
        Circle(canvas, radius, reached && pull > 0 ? ForceColor.At(pull) : SKColors.White, 0.94f * alpha);
        canvas.Restore();
    }

    /// <summary>The contact ball may not be hit first.</summary>
    public void DrawForbidden(SKCanvas canvas, Vector2 center, float radius, float alpha = 1)
    {
        canvas.SaveInUnits(center);
        var reach = radius * Units.PerMetre * 0.42f;
        _paint.Style = SKPaintStyle.Stroke;
        _paint.StrokeCap = SKStrokeCap.Round;
        foreach (var (width, color, strength) in _crossStrokes)
        {
            Line(canvas, new(-reach, -reach), new(reach, reach), width, color, strength * alpha);
            Line(canvas, new(reach, -reach), new(-reach, reach), width, color, strength * alpha);
        }

        _paint.StrokeCap = SKStrokeCap.Butt;
        canvas.Restore();
    }

    private static readonly (float width, SKColor color, float strength)[] _crossStrokes =
        [(7, _dark, 0.35f), (3.6f, Signal.red, 1)];

    private void Line(SKCanvas canvas, SKPoint from, SKPoint to, float width, SKColor color, float alpha)
    {
        _paint.StrokeWidth = width;
        _paint.Color = color.WithAlpha((byte)(255 * alpha));
        canvas.DrawLine(from, to, _paint);
    }

    private void Circle(SKCanvas canvas, float radius, SKColor color, float alpha)
    {
        _paint.Color = color.WithAlpha((byte)(255 * alpha));
        canvas.DrawCircle(0, 0, radius, _paint);
    }

    public void Dispose() => _paint.Dispose();
}
