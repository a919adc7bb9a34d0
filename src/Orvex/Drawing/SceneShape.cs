using SkiaSharp;

namespace Orvex;

/// A shape on the table, in scene units.
public sealed class SceneShape : SceneGraphic
{
    private Shape? _shape;
    private ShapeStyle _style = new();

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

    /// What corner colours go over.
    public Rect bounds { get; set; }

    protected override void Draw(SKCanvas canvas)
    {
        if (_shape != null)
            _style.Draw(canvas, _shape, color, new SKRect(bounds.x, bounds.yMax, bounds.xMax, bounds.y));
    }
}
