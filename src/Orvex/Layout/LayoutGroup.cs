using System.Numerics;

namespace Orvex;

/// Gives the children of its object their places and sizes.
public abstract class LayoutGroup : Component, ILayoutElement
{
    private Padding _padding;
    private Anchor _alignment = Anchor.Center;

    public Padding padding { get => _padding; set => Set(ref _padding, value); }

    /// Where the children stand when there is room left over.
    public Anchor alignment { get => _alignment; set => Set(ref _alignment, value); }

    internal Vector2 arrangedSize { get; set; }

    public abstract Extent Measure(RectAxis axis);

    internal abstract void Arrange(RectAxis axis);

    internal override void Attached() => sceneObject.hasLayout = true;

    internal override void TurnedOn()
    {
        engine.layout.groups.Add(this);
        rect.SetLayoutDirty();
    }

    internal override void TurnedOff() => engine.layout.groups.Remove(this);

    private protected void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        rect.SetLayoutDirty();
    }

    private protected LayoutItems items => new(rect);

    /// How far from the start of an axis the content begins when some room is left over.
    private protected float AlignedStart(RectAxis axis, float left)
    {
        var share = axis == RectAxis.Horizontal ? alignment.ToVector().X : 1 - alignment.ToVector().Y;
        return padding.Start(axis) + left * share;
    }
}
