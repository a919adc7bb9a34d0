using Art.Theme;
using SkiaSharp;

namespace Art.Table;

/// <summary>What is shown around balls for the player's sake. Canvas in metres, y up, around the ball.</summary>
public sealed class BallMarks : IDisposable
{
    private const float Disc = 46;
    private const float ArrowsAway = 60;

    private readonly SKPaint _paint = new() { IsAntialias = true, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round };
    private readonly SKPath _arrow = Shapes.Build(path =>
    {
        path.MoveTo(-9, 4.5f);
        path.LineTo(0, -4.5f);
        path.LineTo(9, 4.5f);
    });

    private readonly HandPicture _hand = new();

    /// <summary>The cue ball may be placed by hand.</summary>
    /// <param name="push">From 0 to 1: how far the arrows have moved out.</param>
    public void DrawBallInHand(SKCanvas canvas, float push = 0, float alpha = 1)
    {
        canvas.SaveInUnits();
        _paint.Style = SKPaintStyle.Fill;
        _paint.Color = White(0.10f * alpha);
        canvas.DrawCircle(0, 0, Disc, _paint);
        _paint.Style = SKPaintStyle.Stroke;
        _paint.StrokeWidth = 2;
        _paint.Color = White(0.55f * alpha);
        canvas.DrawCircle(0, 0, Disc, _paint);
        for (var i = 0; i < 4; i++)
        {
            canvas.Save();
            canvas.RotateDegrees(90 * i);
            canvas.Translate(0, -ArrowsAway - 4.5f - 3 * push);
            _paint.StrokeWidth = 8;
            _paint.Color = new SKColor(0, 16, 12, (byte)(40 * alpha));
            canvas.DrawPath(_arrow, _paint);
            _paint.StrokeWidth = 4.4f;
            _paint.Color = White(alpha);
            canvas.DrawPath(_arrow, _paint);
            canvas.Restore();
        }

        canvas.Restore();
    }

    /// <summary>The hand that invites to drag the ball; it lies over it.</summary>
    public void DrawHand(SKCanvas canvas, float alpha = 1)
    {
        canvas.SaveInUnits();
        canvas.Translate(27, 32.5f);
        _paint.Color = White(alpha);
        _hand.Draw(canvas, new(-26, -26, 26, 26), _paint);
        canvas.Restore();
    }

    /// <summary>A ring around a ball that the player should look at.</summary>
    /// <param name="pulse">From 0 to 1.</param>
    public void DrawRing(SKCanvas canvas, float radius, SKColor color, float pulse = 0, float alpha = 1)
    {
        canvas.SaveInUnits();
        radius = radius * Units.PerMetre + 5 + 4 * pulse;
        _paint.Style = SKPaintStyle.Stroke;
        for (var width = 4f; width < 13; width += 4)
        {
            _paint.StrokeWidth = width;
            _paint.Color = color.Fade(0.14f * alpha);
            canvas.DrawCircle(0, 0, radius, _paint);
        }

        _paint.StrokeWidth = 2.4f;
        _paint.Color = color.Fade(alpha);
        canvas.DrawCircle(0, 0, radius, _paint);
        canvas.Restore();
    }

    private static SKColor White(float alpha) => SKColors.White.WithAlpha((byte)(255 * Math.Clamp(alpha, 0, 1)));

    public void Dispose()
    {
        _paint.Dispose();
        _arrow.Dispose();
    }
}
