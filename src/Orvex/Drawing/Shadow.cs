using System.Numerics;
using SkiaSharp;

namespace Orvex;

/// Draws the graphic a second time, in one colour, behind it.
public sealed class Shadow : GraphicEffect
{
    private Vector2 _effectDistance = new(0, -4);
    private Color _color = Color.Black.WithAlpha(.4f);
    private float _blur;

    /// From the graphic to its shadow, y up.
    public Vector2 effectDistance { get => _effectDistance; set => Set(ref _effectDistance, value); }

    public Color color { get => _color; set => Set(ref _color, value); }

    /// The width of its soft edge.
    public float blur { get => _blur; set => Set(ref _blur, value); }

    protected internal override void Begin(SKCanvas canvas, Vector2 size)
    {
        using var filter = SKImageFilter.CreateDropShadow(
            _effectDistance.X, -_effectDistance.Y, _blur / 2, _blur / 2, (SKColor)_color);
        using var paint = new SKPaint { ImageFilter = filter };
        canvas.SaveLayer(paint);
    }
}
