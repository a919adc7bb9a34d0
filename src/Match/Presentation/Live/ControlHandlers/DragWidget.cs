/*
 * Relays the events of a FilteredDrag on the same object to its own listeners, for subclasses that
 * are touch surfaces. It subscribes when enabled and unsubscribes when disabled, which is what
 * silences a hidden widget.
 */
using System.Numerics;
using Common.Core.UI.InputHandlers;
using Orvex;

namespace Common.Core.Ui.ControlHandlers;

/// <summary>Passes on the drags on it. Hidden it raises nothing, even if the finger is still there.</summary>
public abstract class DragWidget : KelvoBehavior
{
    public event Action<Vector2>? onBeginDrag;
    public event Action<Vector2, Vector2>? onDrag;
    public event Action<Vector2>? onEndDrag;

    protected FilteredDrag filteredDrag { get; private set; } = null!;

    /// <summary>
    /// Takes a FilteredDrag that is already there, so its settings are kept, and adds one only if
    /// there is none.
    /// </summary>
    protected override void OnCreated() => filteredDrag = GetOrAdd<FilteredDrag>();

    protected override void OnEnabled()
    {
        filteredDrag.onBeginDrag += OnBeginDrag;
        filteredDrag.onDrag += OnDrag;
        filteredDrag.onEndDrag += OnEndDrag;
    }

    protected override void OnDisabled()
    {
        filteredDrag.onBeginDrag -= OnBeginDrag;
        filteredDrag.onDrag -= OnDrag;
        filteredDrag.onEndDrag -= OnEndDrag;
    }

    /// <summary>
    /// Raises a begin and an end at one place with no drag between, so a plain click reaches
    /// listeners as a complete gesture.
    /// </summary>
    protected void DragOnTheSpot(Vector2 position)
    {
        OnBeginDrag(position);
        OnEndDrag(position);
    }

    private void OnBeginDrag(Vector2 position) => onBeginDrag?.Invoke(position);

    private void OnDrag(Vector2 position, Vector2 delta) => onDrag?.Invoke(position, delta);

    private void OnEndDrag(Vector2 position) => onEndDrag?.Invoke(position);
}
