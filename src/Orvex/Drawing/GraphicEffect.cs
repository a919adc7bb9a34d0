using System.Numerics;
using SkiaSharp;

namespace Orvex;

/// <summary>
/// Changes the look of what its object shows, which is drawn between the two steps.
/// The canvas has its origin at the top left of the rect, y down; for what lies on the table at its object, in scene units, z up.
/// </summary>
public abstract class GraphicEffect : Component
{
    /// <summary>Usually opens a layer.</summary>
    protected internal abstract void Begin(SKCanvas canvas, Vector2 size);

    /// <summary>Has to bring the canvas back to where it was.</summary>
    protected internal virtual void End(SKCanvas canvas, Vector2 size) => canvas.Restore();

    protected void SetDirty() => sceneObject?.GetComponent<Visual>()?.SetDirty();

    protected void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        SetDirty();
    }

    internal override void TurnedOn() => SetDirty();

    internal override void TurnedOff() => SetDirty();
}
