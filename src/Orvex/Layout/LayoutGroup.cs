using System.Numerics;

namespace Orvex;

/// <summary>Gives the children of its object their places and sizes.</summary>
public abstract class LayoutGroup : LayoutPart, ILayoutElement
{
    public Padding padding { get; set => Set(ref field, value); }

    /// <summary>Where the children stand when there is room left over.</summary>
    public Anchor alignment { get; set => Set(ref field, value); } = Anchor.Center;

    internal Vector2 arrangedSize { get; set; }

    public abstract Extent Measure(RectAxis axis);

    internal abstract void Arrange(RectAxis axis);

    /// <summary>Between two neighbours.</summary>
    internal abstract float GetGap(RectAxis axis);

    internal override void Attached() => sceneObject.hasLayout = true;

    internal override void TurnedOn()
    {
        engine.layout.groups.Add(this);
        base.TurnedOn();
    }

    internal override void TurnedOff() => engine.layout.groups.Remove(this);

    private protected LayoutItems items => new(rect);

    /// <summary>How far from the start of an axis the content begins when some room is left over.</summary>
    private protected float AlignedStart(RectAxis axis, float left)
    {
        var share = axis == RectAxis.Horizontal ? alignment.ToVector().X : 1 - alignment.ToVector().Y;
        return padding.Start(axis) + left * share;
    }
}
