using System.Numerics;
using SkiaSharp;

namespace Orvex;

/// A picture of its own size that can be drawn at any other.
public sealed class Sprite
{
    private static readonly SKSamplingOptions _sampling = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    private readonly Action<SKCanvas, SKRect, SKPaint?> _draw;

    /// The paint carries tint and transparency; none for the picture as it is.
    public Sprite(Vector2 size, Action<SKCanvas, SKRect, SKPaint?> draw)
    {
        this.size = size;
        _draw = draw;
    }

    public Sprite(SKImage image)
        : this(new Vector2(image.Width, image.Height), (canvas, rect, paint) => canvas.DrawImage(image, rect, _sampling, paint)) { }

    public Vector2 size { get; }

    /// By which those find it who have many.
    public string name { get; init; } = "";

    public void Draw(SKCanvas canvas, SKRect rect, SKPaint? paint = null) => _draw(canvas, rect, paint);
}
