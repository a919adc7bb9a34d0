namespace Orvex;

/// <summary>Something whose properties matter to the layout around its object.</summary>
public abstract class LayoutPart : Component
{
    internal override void TurnedOn() => rect.SetLayoutDirty();

    private protected void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        rect.SetLayoutDirty();
    }
}
