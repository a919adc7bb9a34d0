namespace Orvex;

/// What is set here overrides what the other components of the object ask for.
public sealed class LayoutElement : Component
{
    private float? _minWidth;
    private float? _minHeight;
    private float? _preferredWidth;
    private float? _preferredHeight;
    private float? _flexibleWidth;
    private float? _flexibleHeight;
    private bool _ignoreLayout;

    public float? minWidth { get => _minWidth; set => Set(ref _minWidth, value); }
    public float? minHeight { get => _minHeight; set => Set(ref _minHeight, value); }
    public float? preferredWidth { get => _preferredWidth; set => Set(ref _preferredWidth, value); }
    public float? preferredHeight { get => _preferredHeight; set => Set(ref _preferredHeight, value); }
    public float? flexibleWidth { get => _flexibleWidth; set => Set(ref _flexibleWidth, value); }
    public float? flexibleHeight { get => _flexibleHeight; set => Set(ref _flexibleHeight, value); }

    /// The object stands where it is put, and the group above it leaves no room for it.
    public bool ignoreLayout { get => _ignoreLayout; set => Set(ref _ignoreLayout, value); }

    internal bool KnowsSize(RectAxis axis)
        => (axis == RectAxis.Horizontal ? _preferredWidth ?? _minWidth ?? _flexibleWidth
            : _preferredHeight ?? _minHeight ?? _flexibleHeight) != null;

    internal Extent Override(RectAxis axis, Extent extent)
    {
        var isWidth = axis == RectAxis.Horizontal;
        var preferred = isWidth ? _preferredWidth : _preferredHeight;
        var min = (isWidth ? _minWidth : _minHeight) ?? preferred ?? extent.min;
        return new Extent(
            min,
            Math.Max(min, preferred ?? extent.preferred),
            (isWidth ? _flexibleWidth : _flexibleHeight) ?? extent.flexible);
    }

    internal override void TurnedOn() => rect.SetLayoutDirty();

    internal override void TurnedOff() => rect.SetLayoutDirty();

    private void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        rect.SetLayoutDirty();
    }
}
