using System.Numerics;
using SkiaSharp;

namespace Art.Table;

/// <summary>
/// Draws one ball, whose picture it keeps until the ball moves. It is shaded for exactly the pixels that it will cover,
/// so that numbers stay sharp at any place.
/// </summary>
public sealed class BallPainter : IDisposable
{
    /// <summary>Pixels that its picture may reach beyond the ball.</summary>
    public const float Margin = 3;

    private Look _look;
    private uint[] _pixels = [];
    private SKSurface? _picture;

    /// <summary>Draws around the origin of a canvas in metres whose y axis points up.</summary>
    /// <param name="screen">Where the origin will be on the screen, in pixels, y down.</param>
    /// <param name="zoom">Pixels to a metre.</param>
    public void Draw(SKCanvas canvas, in Ball ball, Vector2 screen, float zoom)
    {
        // half a pixel larger: with its soft edge inside the true outline a ball would look too small
        var radius = ball.radius * zoom + 0.5f;
        var size = 2 * (int)MathF.Ceiling(radius + 1);
        var corner = new Vector2(MathF.Round(screen.X), MathF.Round(screen.Y)) - new Vector2(size / 2);
        var look = new Look(ball, screen - corner, radius, size);
        if (_picture is null || _look != look)
            Paint(look);

        canvas.Save();
        canvas.Scale(1 / zoom, -1 / zoom);
        _picture!.Draw(canvas, corner.X - screen.X, corner.Y - screen.Y, null);
        canvas.Restore();
    }

    /// <summary>Into a surface over the same pixels each time: unlike an image it needs no new object for a new look.</summary>
    private unsafe void Paint(in Look look)
    {
        if (_picture == null || _look.size != look.size)
        {
            _picture?.Dispose();
            _pixels = GC.AllocateArray<uint>(look.size * look.size, pinned: true);
            fixed (uint* pixels = _pixels)
                _picture = SKSurface.Create(new SKImageInfo(look.size, look.size, SKColorType.Bgra8888), (nint)pixels);
        }
        _look = look;
        // tells the surface that what it showed last is out of date
        _picture.Canvas.Clear();
        new BallShading(look.ball, look.radius).Fill(_pixels, look.size, look.middle);
    }

    public void Dispose() => _picture?.Dispose();

    private readonly record struct Look(Ball ball, Vector2 middle, float radius, int size);
}
