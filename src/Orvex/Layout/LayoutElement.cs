namespace Orvex;

/// <summary>What is set here overrides what the other components of the object ask for.</summary>
public sealed class LayoutElement : LayoutPart
{
    public float? minWidth { get; set => Set(ref field, value); }
    public float? minHeight { get; set => Set(ref field, value); }
    public float? preferredWidth { get; set => Set(ref field, value); }
    public float? preferredHeight { get; set => Set(ref field, value); }
    public float? flexibleWidth { get; set => Set(ref field, value); }
    public float? flexibleHeight { get; set => Set(ref field, value); }

    /// <summary>The object stands where it is put, and the group above it leaves no room for it.</summary>
    public bool ignoreLayout { get; set => Set(ref field, value); }

    internal bool KnowsSize(RectAxis axis)
        => (axis == RectAxis.Horizontal ? preferredWidth ?? minWidth ?? flexibleWidth
            : preferredHeight ?? minHeight ?? flexibleHeight) != null;

    internal Extent Override(RectAxis axis, Extent extent)
    {
        var isWidth = axis == RectAxis.Horizontal;
        var preferred = isWidth ? preferredWidth : preferredHeight;
        var min = (isWidth ? minWidth : minHeight) ?? preferred ?? extent.min;
        return new Extent(
            min,
            Math.Max(min, preferred ?? extent.preferred),
            (isWidth ? flexibleWidth : flexibleHeight) ?? extent.flexible);
    }

    internal override void TurnedOff() => rect.SetLayoutDirty();
}
