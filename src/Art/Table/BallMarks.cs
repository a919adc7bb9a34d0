using Art.Theme;
using SkiaSharp;

namespace Art.Table;

/// <summary>What is shown around balls for the player's sake. Canvas in metres, y up, around the ball.</summary>
public sealed class BallMarks : IDisposable
{
    private const float Disc = 46;
    private const float ArrowsAway = 64.5f;

    private readonly SoftPen _pen = new();
    private readonly SKPaint _paint = new() { IsAntialias = true };
    private readonly HandPicture _hand = new();
    private readonly SKPath _arrow = Shapes.Build(path =>
    {
        path.MoveTo(-9, 4.5f);
        path.LineTo(0, -4.5f);
        path.LineTo(9, 4.5f);
    });

    public BallMarks() => _pen.paint.StrokeCap = SKStrokeCap.Round;

    /// <summary>The cue ball may be placed by hand.</summary>
    /// <param name="push">From 0 to 1: how far the arrows have moved out.</param>
    public void DrawBallInHand(SKCanvas canvas, float push = 0, float alpha = 1)
    {
        canvas.SaveInUnits();
        _paint.Color = SKColors.White.Fade(0.10f * alpha);
        canvas.DrawCircle(0, 0, Disc, _paint);
        _pen.Ring(canvas, Disc, 2, SKColors.White.Fade(0.55f * alpha));
        for (var i = 0; i < 4; i++)
        {
            canvas.Save();
            canvas.RotateDegrees(90 * i);
            canvas.Translate(0, -ArrowsAway - 3 * push);
            _pen.SoftPath(canvas, _arrow, 4, 3, TableCanvas.shade.Fade(0.3f * alpha));
            _pen.Path(canvas, _arrow, 4.4f, SKColors.White.Fade(alpha));
            canvas.Restore();
        }

        canvas.Restore();
    }

    /// <summary>The hand that invites to drag the ball; it lies over it.</summary>
    public void DrawHand(SKCanvas canvas, float alpha = 1)
    {
        canvas.SaveInUnits();
        canvas.Translate(27, 32.5f);
        _paint.Color = SKColors.White.Fade(alpha);
        _hand.Draw(canvas, new(-26, -26, 26, 26), _paint);
        canvas.Restore();
    }

    /// <summary>A ring around a ball that the player should look at.</summary>
    /// <param name="pulse">From 0 to 1.</param>
    public void DrawRing(SKCanvas canvas, float radius, SKColor color, float pulse = 0, float alpha = 1)
    {
        canvas.SaveInUnits();
        radius = radius * Units.PerMetre + 5 + 4 * pulse;
        _pen.SoftRing(canvas, radius, 2, 5, color.Fade(0.4f * alpha));
        _pen.Ring(canvas, radius, 2.4f, color.Fade(alpha));
        canvas.Restore();
    }

    public void Dispose()
    {
        _pen.Dispose();
        _paint.Dispose();
        _arrow.Dispose();
    }
}
