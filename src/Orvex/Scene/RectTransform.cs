using System.Numerics;

namespace Orvex;

public enum RectAxis { Horizontal, Vertical }

/// <summary>A transform with a size, held by anchors to the rect of its parent. Origin at the bottom left, y up.</summary>
public sealed class RectTransform : Transform
{
    private static readonly Vector2 _middle = new(.5f);

    private Vector2 _anchorMin = _middle;
    private Vector2 _anchorMax = _middle;
    private Vector2 _pivot = _middle;
    private Vector2 _sizeDelta;
    private Vector2 _size;
    private Vector2 _anchorPoint;

    public Vector2 anchorMin
    {
        get => _anchorMin;
        set => Set(ref _anchorMin, value);
    }

    public Vector2 anchorMax
    {
        get => _anchorMax;
        set => Set(ref _anchorMax, value);
    }

    public Vector2 pivot
    {
        get => _pivot;
        set => Set(ref _pivot, value);
    }

    /// <summary>How much larger the rect is than the space between its anchors.</summary>
    public Vector2 sizeDelta
    {
        get => _sizeDelta;
        set
        {
            if (_sizeDelta == value)
                return;
            Set(ref _sizeDelta, value);
            if (parent is { sceneObject.hasLayout: true })
                SetLayoutDirty();
        }
    }

    public Vector2 anchoredPosition
    {
        get => new(offset.X, offset.Y);
        set => offset = new Vector3(value, offset.Z);
    }

    public Vector2 offsetMin
    {
        get => anchoredPosition - _sizeDelta * _pivot;
        set
        {
            var change = value - offsetMin;
            sizeDelta -= change;
            anchoredPosition += change * (Vector2.One - _pivot);
        }
    }

    public Vector2 offsetMax
    {
        get => anchoredPosition + _sizeDelta * (Vector2.One - _pivot);
        set
        {
            var change = value - offsetMax;
            sizeDelta += change;
            anchoredPosition += change * _pivot;
        }
    }

    public Vector2 size
    {
        get
        {
            Resolve();
            return _size;
        }
    }

    /// <summary>In the object's own space, so the pivot is at 0, 0.</summary>
    public new Rect rect => new(-_pivot * size, size);

    /// <summary>The rect in the world: screen pixels for what stands on a canvas.</summary>
    public Rect worldRect
    {
        get
        {
            var own = rect;
            var world = localToWorld;
            var a = Vector2.Transform(own.min, world);
            var b = Vector2.Transform(own.max, world);
            var c = Vector2.Transform(new Vector2(own.x, own.yMax), world);
            var d = Vector2.Transform(new Vector2(own.xMax, own.y), world);
            return Rect.MinMax(
                Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d)),
                Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d)));
        }
    }

    private protected override Vector2 anchorPoint
    {
        get
        {
            Resolve();
            return _anchorPoint;
        }
    }

    /// <summary>What is scaled down to nothing contains no point.</summary>
    public bool ContainsScreenPoint(Vector2 screenPoint) =>
        Matrix4x4.Invert(localToWorld, out var toLocal) && rect.Contains(Vector2.Transform(screenPoint, toLocal));

    /// <summary>For objects on a canvas, where world units are screen pixels.</summary>
    public Vector2 ScreenToLocal(Vector2 screenPoint) => Vector2.Transform(screenPoint, worldToLocal);

    /// <summary>Fills the parent, less the margins.</summary>
    public void Stretch(float left = 0, float bottom = 0, float right = 0, float top = 0)
    {
        anchorMin = Vector2.Zero;
        anchorMax = Vector2.One;
        offsetMin = new Vector2(left, bottom);
        offsetMax = new Vector2(-right, -top);
    }

    public void SetSize(Vector2 value) => sizeDelta += value - size;

    public void SetSize(RectAxis axis, float value)
        => SetSize(axis == RectAxis.Horizontal ? size with { X = value } : size with { Y = value });

    /// <summary>For components whose need for room has changed.</summary>
    public void SetLayoutDirty() => engine.layout.SetDirty(this);

    /// <summary>Holds one axis at a distance from the left or the top of the parent.</summary>
    internal void Place(RectAxis axis, float start, float length)
    {
        if (axis == RectAxis.Horizontal)
        {
            anchorMin = anchorMin with { X = 0 };
            anchorMax = anchorMax with { X = 0 };
            sizeDelta = sizeDelta with { X = length };
            anchoredPosition = anchoredPosition with { X = start + length * pivot.X };
        }
        else
        {
            anchorMin = anchorMin with { Y = 1 };
            anchorMax = anchorMax with { Y = 1 };
            sizeDelta = sizeDelta with { Y = length };
            anchoredPosition = anchoredPosition with { Y = -start - length * (1 - pivot.Y) };
        }
    }

    private protected override void ChildrenChanged()
    {
        base.ChildrenChanged();
        if (sceneObject.hasLayout)
            SetLayoutDirty();
    }

    private protected override void Measure()
    {
        if (parent is not RectTransform outer)
        {
            _size = _sizeDelta;
            _anchorPoint = Vector2.Zero;
            return;
        }
        var space = outer._size;
        _size = (_anchorMax - _anchorMin) * space + _sizeDelta;
        _anchorPoint = (_anchorMin + (_anchorMax - _anchorMin) * _pivot - outer._pivot) * space;
    }

    private void Set(ref Vector2 field, Vector2 value)
    {
        if (field == value)
            return;
        field = value;
        SetDirty();
    }
}
