using System.Numerics;
using SkiaSharp;

namespace Orvex;

/// <summary>A picture of its own size that can be drawn at any other.</summary>
public sealed class Sprite
{
    private static readonly SKSamplingOptions _sampling = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    private readonly Action<SKCanvas, SKRect, SKPaint?> _draw;

    /// <summary>The paint carries tint and transparency; none for the picture as it is.</summary>
    public Sprite(Vector2 size, Action<SKCanvas, SKRect, SKPaint?> draw)
    {
        this.size = size;
        _draw = draw;
    }

    public Sprite(SKImage image)
        : this(new Vector2(image.Width, image.Height), (canvas, rect, paint) => canvas.DrawImage(image, rect, _sampling, paint)) { }

    public Vector2 size { get; }

    /// <summary>By which those find it who have many.</summary>
    public string name { get; init; } = "";

    public void Draw(SKCanvas canvas, SKRect rect, SKPaint? paint = null) => _draw(canvas, rect, paint);
}
