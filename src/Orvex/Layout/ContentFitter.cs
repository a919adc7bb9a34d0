namespace Orvex;

/// <summary>Makes its object as large as what the object asks for.</summary>
public sealed class ContentFitter : LayoutPart
{
    public bool fitsWidth { get; set => Set(ref field, value); } = true;
    public bool fitsHeight { get; set => Set(ref field, value); } = true;

    internal override void Attached() => sceneObject.hasLayout = true;

    internal void Fit(RectAxis axis)
    {
        if (axis == RectAxis.Horizontal ? fitsWidth : fitsHeight)
            rect.SetSize(axis, Layout.Measure(rect, axis).preferred);
    }
}
