using Art.Avatars;
using Art.Theme;
using SkiaSharp;

namespace Art.Table.Hud;

/// <summary>A player's picture, 104 × 104, in a ring that shows the time left. Canvas in interface units.</summary>
public sealed class PlayerPlate : IDisposable
{
    private const float RingWidth = 5;

    private static readonly SKRect _picture = SKRect.Create(9, 9, 86, 86);
    private static readonly SKRect _ringPlace = SKRect.Create(3.3f, 3.3f, 97.4f, 97.4f);

    private readonly SKPath _ring = Shapes.Build(path =>
    {
        // from the top middle on, so that the time can run out from there
        const float Corner = 26;
        path.MoveTo(_ringPlace.MidX, _ringPlace.Top);
        path.ArcTo(new(_ringPlace.Right, _ringPlace.Top), new(_ringPlace.Right, _ringPlace.Bottom), Corner);
        path.ArcTo(new(_ringPlace.Right, _ringPlace.Bottom), new(_ringPlace.Left, _ringPlace.Bottom), Corner);
        path.ArcTo(new(_ringPlace.Left, _ringPlace.Bottom), new(_ringPlace.Left, _ringPlace.Top), Corner);
        path.ArcTo(new(_ringPlace.Left, _ringPlace.Top), new(_ringPlace.Right, _ringPlace.Top), Corner);
        path.Close();
    });

    private readonly SKPathMeasure _measure;
    private readonly SoftPen _pen = new();
    private readonly SKPaint _paint = new() { IsAntialias = true };

    public PlayerPlate()
    {
        _measure = new SKPathMeasure(_ring);
        _pen.paint.StrokeCap = SKStrokeCap.Round;
    }

    /// <param name="time">What is left of the turn, from 1 to 0.</param>
    /// <param name="urgent">0 to 1: the ring turns red, and the picture dims for the seconds written over it.</param>
    public void Draw(SKCanvas canvas, string avatar, float time, float urgent = 0)
    {
        _paint.Color = SKColors.Black.Fade(0.42f);
        canvas.DrawRoundRect(_ringPlace, 26, 26, _paint);
        Avatars.Avatars.Draw(canvas, avatar, _picture, 21);
        if (urgent > 0)
        {
            _paint.Color = new SKColor(0xFF0A1519).Fade(0.70f * urgent);
            canvas.DrawRoundRect(_picture, 21, 21, _paint);
        }

        _pen.Path(canvas, _ring, RingWidth, SKColors.White.Fade(0.13f));
        if (time > 0)
            DrawTime(canvas, time, Signal.honey.Mix(Signal.red, urgent));
    }

    private void DrawTime(SKCanvas canvas, float time, SKColor color)
    {
        using var rest = new SKPathBuilder();
        _measure.GetSegment((1 - time) * _measure.Length, _measure.Length, rest, true);
        using var path = rest.Detach();
        _pen.SoftPath(canvas, path, RingWidth, 7.5f, color.Fade(0.32f));
        _pen.Path(canvas, path, RingWidth, color);
    }

    public void Dispose()
    {
        _measure.Dispose();
        _ring.Dispose();
        _pen.Dispose();
        _paint.Dispose();
    }
}
