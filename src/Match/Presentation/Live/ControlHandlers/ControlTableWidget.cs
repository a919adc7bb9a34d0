using System.Numerics;
using Common.Core.Processes.UserInputs.Api;
using Common.Core.UI.InputHandlers;
using Orvex;
using static Orvex.Nodes;

namespace Common.Core.Ui.ControlHandlers;

/// <summary>The table as a touch surface.</summary>
public sealed class ControlTableWidget : KelvoBehavior, IPointerClick, ICueTableAimInputListener, IBallDragInputListener, IPointerClickListener
{
    private FilteredDrag _filteredDrag;
    private bool _filtering = true;

    public event Action<PointerEvent>? onClick;
    public event Action<Vector2, bool>? onPointerClick;
    public event Action<Vector2>? onBeginDrag;
    public event Action<Vector2, Vector2>? onDrag;
    public event Action<Vector2>? onEndDrag;

    /// <summary>Without the filter every movement counts at once: a dragged ball stays right under the finger.</summary>
    public void RefreshFilterDrags(bool filter)
    {
        if (_filtering == filter)
            return;
        _filtering = filter;
        _filteredDrag.ChangeDelay(filter ? _filteredDrag.delay : 0);
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        onPointerClick?.Invoke(pointer.position, pointer.dragging);
        onClick?.Invoke(pointer);
    }

    protected override Node Build() => Box().Fill().With<TouchArea>().As(out _filteredDrag);

    protected override void OnEnabled()
    {
        _filteredDrag.onBeginDrag += OnBeginDrag;
        _filteredDrag.onDrag += OnDrag;
        _filteredDrag.onEndDrag += OnEndDrag;
    }

    protected override void OnDisabled()
    {
        _filteredDrag.onBeginDrag -= OnBeginDrag;
        _filteredDrag.onDrag -= OnDrag;
        _filteredDrag.onEndDrag -= OnEndDrag;
    }

    private void OnBeginDrag(Vector2 position) => onBeginDrag?.Invoke(position);

    private void OnDrag(Vector2 position, Vector2 delta) => onDrag?.Invoke(position, delta);

    private void OnEndDrag(Vector2 position) => onEndDrag?.Invoke(position);
}
