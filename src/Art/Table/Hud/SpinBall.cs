using System.Numerics;
using Art.Theme;
using SkiaSharp;

namespace Art.Table.Hud;

/// <summary>The cue ball with the point where the cue will hit it. Canvas in interface units, around the ball.</summary>
public sealed class SpinBall : IDisposable
{
    /// <summary>On the button; in its dialog the ball is larger.</summary>
    public const float Radius = 42;

    /// <summary>The marker stays inside this part of the radius.</summary>
    public const float Reach = 0.62f;

    private readonly Picture _ball = new BallIcon(0);
    private readonly Picture _body = new MatchBody(Radius + 10);
    private readonly Picture _well = new MatchWell(Radius + 3);
    private readonly Picture _marker = new SpinMarker();
    private readonly SKPaint _lines = new() { IsAntialias = true, Style = SKPaintStyle.Stroke, Color = new SKColor(0xFF4E5A60).Fade(0.36f) };

    /// <param name="spin">Of the hit, −1 to 1 each way, y up.</param>
    public void Draw(SKCanvas canvas, Vector2 spin, float radius = Radius)
    {
        _ball.Draw(canvas, new(-radius, -radius, radius, radius));
        _lines.StrokeWidth = MathF.Sqrt(radius / Radius) * 1.4f;
        var reach = Reach * radius;
        canvas.DrawCircle(0, 0, reach, _lines);
        canvas.DrawLine(-reach, 0, reach, 0, _lines);
        canvas.DrawLine(0, -reach, 0, reach, _lines);
        var marker = 0.2f * radius;
        _marker.Draw(canvas, SKRect.Create(spin.X * reach - marker, -spin.Y * reach - marker, 2 * marker, 2 * marker));
    }

    /// <summary>The ball in the body of its button.</summary>
    public void DrawButton(SKCanvas canvas, Vector2 spin)
    {
        _body.Draw(canvas, Around(Radius + 10));
        _well.Draw(canvas, Around(Radius + 3));
        Draw(canvas, spin);
    }

    private static SKRect Around(float reach) => new(-reach, -reach, reach, reach);

    public void Dispose() => _lines.Dispose();

    private sealed record SpinMarker : Picture
    {
        public override float reach => 6;

        public override void Paint(SKCanvas canvas, SKRect rect)
        {
            using var dot = Shapes.Circle(rect.MidX, rect.MidY, rect.Width / 2);
            canvas.Shadow(dot, 1.5f, 3, SKColors.Black.Fade(0.35f), right: 0.5f);
            using var shader = SKShader.CreateRadialGradient(
                new(rect.MidX - rect.Width * 0.16f, rect.MidY - rect.Height * 0.2f), rect.Width * 0.66f,
                [new(0xFFFF7A6E), new(0xFFF0453C), new(0xFFC92A26)], [0, 0.55f, 1], SKShaderTileMode.Clamp);
            canvas.Fill(dot, shader);
        }
    }
}
