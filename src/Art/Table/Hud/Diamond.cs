/*
 * Draws a diamond in any place and colour, reusing one path and one paint, which the owner
 * releases through Dispose after the last Draw.
 */
using Art.Theme;
using SkiaSharp;

namespace Art.Table.Hud;

/// <summary>The diamond of the rails, which marks positions in the controls.</summary>
sealed class Diamond(float reach) : IDisposable
{
    private readonly SKPath _path = Shapes.Polygon(0, -reach, 0, 0, -reach, reach, 0, 0, reach);
    private readonly SKPaint _paint = new() { IsAntialias = true };

    public void Draw(SKCanvas canvas, float x, float y, SKColor color)
    {
        _paint.Color = color;
        // The path lies around the origin, so the canvas is moved instead, and Restore undoes the
        // move.
        canvas.Save();
        canvas.Translate(x, y);
        canvas.DrawPath(_path, _paint);
        canvas.Restore();
    }

    public void Dispose()
    {
        _path.Dispose();
        _paint.Dispose();
    }
}
