using SkiaSharp;

namespace Orvex;

/// <summary>A shape on the table, in scene units.</summary>
public sealed class SceneShape : SceneGraphic
{
    public Shape? shape { get; set => Set(ref field, value); }

    public ShapeStyle style { get; set => Set(ref field, value); } = new();

    /// <summary>What corner colours go over.</summary>
    public Rect bounds { get; set; }

    protected override void Draw(SKCanvas canvas)
    {
        if (shape != null)
            style.Draw(canvas, shape, color, new SKRect(bounds.x, bounds.yMax, bounds.xMax, bounds.y));
    }
}
