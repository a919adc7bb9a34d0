using System.Numerics;
using Orvex;
using SkiaSharp;

namespace Art.Table;

/// <summary>
/// The shadow of a ball: where it touches the cloth, and where it keeps the lamp's light away. One soft picture serves
/// all balls at all sizes.
/// </summary>
public static class BallShadow
{
    private const int Detail = 20;

    /// <summary>What the picture covers, in ball radii; the lamp is at the left.</summary>
    public static readonly SKRect bounds = new(-1.3f, -1.6f, 2.4f, 1.6f);

    private static readonly Lazy<SKImage> _picture = new(Paint);
    private static readonly SKSamplingOptions _sampling = new(SKFilterMode.Linear);

    public static readonly Sprite sprite = new(
        new(bounds.Width, bounds.Height), static (canvas, rect, paint) => canvas.DrawImage(_picture.Value, rect, _sampling, paint));

    [ThreadStatic]
    private static SKPaint? _paint;

    /// <summary>Draws around the origin of a canvas in metres, y up.</summary>
    /// <param name="position">Of the ball on the table: its shadow falls away from the lamp.</param>
    /// <param name="lift">Metres by which the shadow drops below a ball that is held up.</param>
    public static void Draw(SKCanvas canvas, Vector2 position, float radius = Ball.Radius, float alpha = 1, float lift = 0)
    {
        var away = position - new Vector2(Lamp.place.X, Lamp.place.Y);
        _paint ??= new SKPaint();
        _paint.Color = SKColors.Black.WithAlpha((byte)(255 * Math.Clamp(alpha, 0, 1)));
        canvas.Save();
        canvas.Translate(0, -lift);
        canvas.RotateRadians(MathF.Atan2(away.Y, away.X));
        canvas.Scale(radius);
        canvas.DrawImage(_picture.Value, bounds, _sampling, _paint);
        canvas.Restore();
    }

    private static SKImage Paint()
    {
        using var surface = SKSurface.Create(new SKImageInfo(
            (int)(bounds.Width * Detail), (int)(bounds.Height * Detail), SKColorType.Bgra8888));
        var canvas = surface.Canvas;
        canvas.Scale(Detail);
        canvas.Translate(-bounds.Left, -bounds.Top);
        PaintOval(canvas, 0.52f, new(1.10f, 0.92f), 0.30f, 107);
        PaintOval(canvas, 0.16f, new(0.98f, 0.96f), 0.14f, 158);
        return surface.Snapshot();
    }

    private static void PaintOval(SKCanvas canvas, float shift, SKSize size, float sigma, byte alpha)
    {
        using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, sigma);
        using var paint = new SKPaint { Color = new SKColor(0, 8, 6, alpha), IsAntialias = true, MaskFilter = soft };
        canvas.DrawOval(new SKPoint(shift, 0), size, paint);
    }
}
