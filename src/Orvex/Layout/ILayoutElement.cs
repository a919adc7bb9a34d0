namespace Orvex;

/// <summary>The room that something asks for on one axis. What is left over is shared by the flexible ones.</summary>
public readonly record struct Extent(float min, float preferred, float flexible = 0);

/// <summary>
/// Implemented by components that know how much room their object needs, such as texts and layout groups.
/// Widths are settled before heights are asked for. Call `rect.SetLayoutDirty()` when the answer changes.
/// </summary>
public interface ILayoutElement
{
    Extent Measure(RectAxis axis);
}
