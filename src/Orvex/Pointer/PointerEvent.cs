using System.Numerics;

namespace Orvex;

/// <summary>
/// One finger, or the left mouse button, from press to release. Positions are screen pixels, origin at the bottom left.
/// The same object is handed to every handler of the press, so copy what has to be kept.
/// </summary>
public sealed class PointerEvent
{
    internal PointerEvent(int id) => this.id = id;

    public int id { get; }

    /// <summary>Fingers count from 0.</summary>
    public bool isMouse => id < 0;
    public Vector2 position { get; internal set; }
    public Vector2 delta { get; internal set; }
    public Vector2 pressPosition { get; internal set; }
    public bool dragging { get; internal set; }

    /// <summary>A handler may switch it off in `OnPrepareDrag`, to drag from the first pixel on.</summary>
    public bool useDragThreshold { get; set; } = true;

    /// <summary>The object that was pressed; none once a drag was taken over by another object.</summary>
    public SceneObject? pressed { get; internal set; }

    /// <summary>The topmost target under the pointer.</summary>
    public SceneObject? target { get; internal set; }

    internal SceneObject? clickable { get; set; }
    internal SceneObject? draggable { get; set; }
    internal List<SceneObject> entered { get; } = [];
}
