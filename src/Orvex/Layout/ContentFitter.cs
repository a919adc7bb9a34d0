namespace Orvex;

/// Makes its object as large as what the object asks for.
public sealed class ContentFitter : Component
{
    private bool _fitsWidth = true;
    private bool _fitsHeight = true;

    public bool fitsWidth
    {
        get => _fitsWidth;
        set
        {
            _fitsWidth = value;
            rect.SetLayoutDirty();
        }
    }

    public bool fitsHeight
    {
        get => _fitsHeight;
        set
        {
            _fitsHeight = value;
            rect.SetLayoutDirty();
        }
    }

    internal override void Attached() => sceneObject.hasLayout = true;

    internal override void TurnedOn() => rect.SetLayoutDirty();

    internal void Fit(RectAxis axis)
    {
        if (axis == RectAxis.Horizontal ? _fitsWidth : _fitsHeight)
            rect.SetSize(axis, Layout.Measure(rect, axis).preferred);
    }
}
