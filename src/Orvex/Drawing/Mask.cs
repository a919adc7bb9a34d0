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
        // with smoothed edges all that is drawn inside takes up to twice as long, and upright ones don't need it
        var isUpright = canvas.TotalMatrix is { SkewX: 0, SkewY: 0 };
        canvas.ClipRoundRect(_shape, operation, antialias: cornerRadius > 0 || !isUpright);
    }

    /// <summary>Takes the edges off what was drawn on a layer of its own.</summary>
    internal void Soften(SKCanvas canvas)
    {
        var (size, fade, hidden) = (rect.size, _soft.fade, _soft.hidden);
        Edge(default, Vector2.UnitX, hidden.left, fade.left);
        Edge(size with { Y = 0 }, -Vector2.UnitX, hidden.right, fade.right);
        Edge(default, Vector2.UnitY, hidden.top, fade.top);
        Edge(size with { X = 0 }, -Vector2.UnitY, hidden.bottom, fade.bottom);

        void Edge(Vector2 start, Vector2 inward, float gone, float fading)
        {
            if (gone + fading <= 0)
                return;
            var (from, to) = (start + inward * gone, start + inward * (gone + Math.Max(fading, 1)));
            var end = to + size * new Vector2(Math.Abs(inward.Y), Math.Abs(inward.X));
            using var shader = SKShader.CreateLinearGradient(
                new(from.X, from.Y), new(to.X, to.Y), [SKColors.Transparent, SKColors.Black], SKShaderTileMode.Clamp);
            using var paint = new SKPaint { Shader = shader, BlendMode = SKBlendMode.DstIn };
            canvas.DrawRect(new SKRect(start.X, start.Y, end.X, end.Y).Standardized, paint);
        }
    }
}

/// <param name="fade">How long the way is on which things fade, from each edge inward.</param>
/// <param name="hidden">What is wholly gone before that, since something else lies there.</param>
public readonly record struct SoftEdges(Padding fade, Padding hidden = default);
