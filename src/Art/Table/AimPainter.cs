using System.Numerics;
using Art.Theme;
using SkiaSharp;

namespace Art.Table;

/// <summary>Lines and rings that show where a shot will go. Draws on a canvas in metres, y up, under the balls.</summary>
public sealed class AimPainter : IDisposable
{
    /// <summary>Opacity of the cue ball's own way after the contact.</summary>
    public const float Aside = 0.62f;

    private const float White = 0.94f;
    private const float Dark = 0.33f;

    private readonly SoftPen _pen = new();
    private readonly SKPaint _inside = new() { IsAntialias = true };

    /// <param name="reached">Part of the line that the force covers; it takes the force's colour.</param>
    public void DrawLine(SKCanvas canvas, Vector2 from, Vector2 to, float reached, float pull, float alpha = 1)
    {
        canvas.SaveInUnits();
        var (start, end) = (Units.Of(from), Units.Of(to));
        var turn = Units.Of(Vector2.Lerp(from, to, Math.Clamp(pull > 0 ? reached : 0, 0, 1)));
        _pen.SoftLine(canvas, start, end, 2, 2.6f, TableCanvas.shade.Fade(Dark * alpha));
        if (turn != end)
            _pen.Line(canvas, turn, end, 2.5f, SKColors.White.Fade(White * alpha));
        if (turn != start)
        {
            var color = ForceColor.At(pull).Fade(alpha);
            _pen.SoftLine(canvas, start, turn, 3, 7, color.Fade(0.35f));
            _pen.Line(canvas, start, turn, 3, color);
        }

        canvas.Restore();
    }

    /// <summary>The cue ball as it will stand at the contact.</summary>
    public void DrawGhost(SKCanvas canvas, Vector2 center, float radius, bool reached, float pull, float alpha = 1)
    {
        canvas.SaveInUnits(center);
        radius = radius * Units.PerMetre - 1.2f;
        _inside.Color = SKColors.White.Fade(0.13f * alpha);
        canvas.DrawCircle(0, 0, radius, _inside);
        _pen.SoftRing(canvas, radius, 2, 2.6f, TableCanvas.shade.Fade(Dark * alpha));
        _pen.Ring(canvas, radius, 2.4f, (reached && pull > 0 ? ForceColor.At(pull) : SKColors.White).Fade(White * alpha));
        canvas.Restore();
    }

    /// <summary>A cross: the ball at the contact may not be hit first.</summary>
    public void DrawForbidden(SKCanvas canvas, Vector2 center, float radius, float alpha = 1)
    {
        canvas.SaveInUnits(center);
        var reach = radius * Units.PerMetre * 0.42f;
        for (var side = -1; side <= 1; side += 2)
        {
            var (from, to) = (new SKPoint(-reach, -reach * side), new SKPoint(reach, reach * side));
            _pen.SoftLine(canvas, from, to, 3, 2.6f, TableCanvas.shade.Fade(Dark * alpha));
            _pen.Line(canvas, from, to, 3.6f, Signal.red.Fade(alpha));
        }

        canvas.Restore();
    }

    public void Dispose()
    {
        _pen.Dispose();
        _inside.Dispose();
    }
}
