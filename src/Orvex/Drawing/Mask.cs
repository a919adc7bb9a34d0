using System.Numerics;
using SkiaSharp;

namespace Orvex;

/// <summary>Shows of the objects below it only what lies inside its rect, or, as a hole, only what lies outside.</summary>
public sealed class Mask : Component, IPointerFilter
{
    private readonly SKRoundRect _shape = new();

    public float cornerRadius
    {
        get;
        set
        {
            field = value;
            sceneObject.SetDrawingDirty();
        }
    }

    public bool isHole
    {
        get;
        set
        {
            field = value;
            sceneObject.SetDrawingDirty();
        }
    }

    bool IPointerFilter.Accepts(Vector2 screenPoint) => rect.ContainsScreenPoint(screenPoint) != isHole;

    /// <summary>The canvas must have its origin at the top left of the rect.</summary>
    internal void Clip(SKCanvas canvas)
    {
        var size = rect.size;
        var operation = isHole ? SKClipOperation.Difference : SKClipOperation.Intersect;
        _shape.SetRect(new SKRect(0, 0, size.X, size.Y), cornerRadius, cornerRadius);
        canvas.ClipRoundRect(_shape, operation, true);
    }
}
