using System.Numerics;
using SkiaSharp;

namespace Orvex;

/// A shape of the interface. Its origin is the middle of the rect, y up.
public sealed class ShapeGraphic : Graphic
{
    private Shape? _shape;
    private ShapeStyle _style = new();

    /// Without a shape it fills its rect.
    public Shape? shape
    {
        get => _shape;
        set
        {
            _shape = value;
            SetDirty();
        }
    }

    public ShapeStyle style
    {
        get => _style;
        set
        {
            _style = value;
            SetDirty();
        }
    }

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        canvas.Translate(size.X / 2, size.Y / 2);
        canvas.Scale(1, -1);
        var half = size / 2;
        _style.Draw(canvas, _shape ?? new RoundedRectangle(new Rect(-half, size)), color, new SKRect(-half.X, half.Y, half.X, -half.Y));
    }
}
