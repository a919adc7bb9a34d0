using System.Numerics;

namespace Orvex;

/// One finger, or the left mouse button, from press to release. Positions are screen pixels, origin at the bottom left.
/// The same object is handed to every handler of the press, so copy what has to be kept.
public sealed class PointerEvent
{
    internal PointerEvent(int id) => this.id = id;

    public int id { get; }

    /// Fingers count from 0.
    public bool isMouse => id < 0;
    public Vector2 position { get; internal set; }
    public Vector2 delta { get; internal set; }
    public Vector2 pressPosition { get; internal set; }
    public bool dragging { get; internal set; }

    /// A handler may switch it off in `OnPrepareDrag`, to drag from the first pixel on.
    public bool useDragThreshold { get; set; } = true;

    /// The object that was pressed; none once a drag was taken over by another object.
    public SceneObject? pressed { get; internal set; }

    /// The topmost target under the pointer.
    public SceneObject? target { get; internal set; }

    internal SceneObject? clickable { get; set; }
    internal SceneObject? draggable { get; set; }
    internal List<SceneObject> entered { get; } = [];
}
