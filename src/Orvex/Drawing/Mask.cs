using System.Numerics;
using SkiaSharp;

namespace Orvex;

/// <summary>Shows of the objects below it only what lies inside its rect, or, as a hole, only what lies outside.</summary>
public sealed class Mask : Component, IPointerFilter
{
    private readonly SKRoundRect _shape = new();
    private SoftEdges _soft;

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

    /// <summary>Edges at which things fade out instead of being cut off.</summary>
    public SoftEdges soft
    {
        get => _soft;
        set
        {
            if (_soft == value)
                return;
            _soft = value;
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

    /// <summary>Takes the edges off what was drawn on a layer of its own.</summary>
    internal void Soften(SKCanvas canvas)
    {
        var (size, fade, hidden) = (rect.size, _soft.fade, _soft.hidden);
        Edge(hidden.left, fade.left, length => new(0, 0, length, size.Y), new(1, 0), default);
        Edge(hidden.right, fade.right, length => new(size.X - length, 0, size.X, size.Y), new(-1, 0), new(size.X, 0));
        Edge(hidden.top, fade.top, length => new(0, 0, size.X, length), new(0, 1), default);
        Edge(hidden.bottom, fade.bottom, length => new(0, size.Y - length, size.X, size.Y), new(0, -1), new(0, size.Y));

        void Edge(float gone, float fading, Func<float, SKRect> area, SKPoint inward, SKPoint edge)
        {
            if (gone + fading <= 0)
                return;
            using var shader = SKShader.CreateLinearGradient(
                At(gone), At(gone + Math.Max(fading, 1)), [SKColors.Transparent, SKColors.Black], SKShaderTileMode.Clamp);
            using var paint = new SKPaint { Shader = shader, BlendMode = SKBlendMode.DstIn };
            canvas.DrawRect(area(gone + fading), paint);

            SKPoint At(float way) => new(edge.X + inward.X * way, edge.Y + inward.Y * way);
        }
    }
}

/// <param name="fade">How long the way is on which things fade, from each edge inward.</param>
/// <param name="hidden">What is wholly gone before that, since something else lies there.</param>
public readonly record struct SoftEdges(Padding fade, Padding hidden = default);
