using System.Numerics;
using SkiaSharp;

namespace Art.Table;

/// <summary>
/// Draws one ball, whose picture it keeps until the ball moves. It is shaded for exactly the pixels that it will cover,
/// so that numbers stay sharp at any place.
/// </summary>
public sealed class BallPainter : IDisposable
{
    private static readonly SKSamplingOptions _sampling = new(SKFilterMode.Linear);

    private Look _look;
    private uint[] _pixels = [];
    private SKImage? _picture;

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
        {
            _look = look;
            _picture?.Dispose();
            _picture = Paint(look);
        }

        canvas.Save();
        canvas.Scale(1 / zoom, -1 / zoom);
        canvas.DrawImage(_picture, corner.X - screen.X, corner.Y - screen.Y, _sampling);
        canvas.Restore();
    }

    private unsafe SKImage Paint(in Look look)
    {
        if (_pixels.Length < look.size * look.size)
            _pixels = new uint[look.size * look.size];
        new BallShading(look.ball, look.radius).Fill(_pixels, look.size, look.middle);
        fixed (uint* pixels = _pixels)
            return SKImage.FromPixelCopy(new SKImageInfo(look.size, look.size, SKColorType.Bgra8888), (nint)pixels);
    }

    public void Dispose() => _picture?.Dispose();

    private readonly record struct Look(Ball ball, Vector2 middle, float radius, int size);
}
