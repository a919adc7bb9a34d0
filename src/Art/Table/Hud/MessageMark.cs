using Art.Theme;
using SkiaSharp;

namespace Art.Table.Hud;

/// <summary>The rounded triangle and its fine line above a message. Canvas in interface units, around the triangle.</summary>
/// <param name="color">Honey for turns, red for fouls, mint for success.</param>
public sealed class MessageMark(SKColor color) : IDisposable
{
    private const float LineStart = 14;
    private const float LineEnd = 110;

    private readonly SKPath _triangle = Shapes.Triangle(0, -1, 28, 3);
    private readonly SKPaint _paint = new() { IsAntialias = true, Color = color };
    private readonly SKPaint _line = new()
    {
        Shader = SKShader.CreateLinearGradient(
            new(LineStart, 0), new(LineEnd, 0), [color, color.Fade(0)], SKShaderTileMode.Clamp),
    };

    /// <param name="progress">From 0 to 1: the line grows from its triangle.</param>
    public void Draw(SKCanvas canvas, float progress = 1)
    {
        canvas.DrawPath(_triangle, _paint);
        for (var side = -1; side <= 1; side += 2)
        {
            canvas.Save();
            canvas.Scale(side, 1);
            canvas.DrawRect(LineStart, -1, (LineEnd - LineStart) * progress, 2, _line);
            canvas.Restore();
        }
    }

    public void Dispose()
    {
        _triangle.Dispose();
        _paint.Dispose();
        _line.Dispose();
    }
}
