using System.Numerics;
using SkiaSharp;

namespace Orvex;

/// Shows of the objects below it only what lies inside its rect, or, as a hole, only what lies outside.
public sealed class Mask : Component, IPointerFilter
{
    private readonly SKRoundRect _shape = new();
    private float _cornerRadius;
    private bool _isHole;

    public float cornerRadius
    {
        get => _cornerRadius;
        set
        {
            _cornerRadius = value;
            sceneObject.SetDrawingDirty();
        }
    }

    public bool isHole
    {
        get => _isHole;
        set
        {
            _isHole = value;
            sceneObject.SetDrawingDirty();
        }
    }

    bool IPointerFilter.Accepts(Vector2 screenPoint) => rect.ContainsScreenPoint(screenPoint) != _isHole;

    /// The canvas must have its origin at the top left of the rect.
    internal void Clip(SKCanvas canvas)
    {
        var size = rect.size;
        var operation = _isHole ? SKClipOperation.Difference : SKClipOperation.Intersect;
        _shape.SetRect(new SKRect(0, 0, size.X, size.Y), _cornerRadius, _cornerRadius);
        canvas.ClipRoundRect(_shape, operation, true);
    }
}
