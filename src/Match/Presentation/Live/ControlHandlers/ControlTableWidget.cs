using System.Numerics;
using Common.Core.Processes.UserInputs.Api;
using Orvex;
using static Orvex.Nodes;

namespace Common.Core.Ui.ControlHandlers;

/// <summary>The table as a touch surface.</summary>
public sealed class ControlTableWidget : DragWidget, IPointerClick, IGrip, ICueTableAimInputListener, IBallDragInputListener, IPointerClickListener
{
    private bool _filtering = true;

    public event Action<PointerEvent>? onClick;
    public event Action<Vector2, bool>? onPointerClick;

    /// <summary>Whether a click at this place would choose something.</summary>
    public Func<Vector2, bool>? isChoice { get; set; }

    bool IGrip.IsAt(Vector2 screenPoint) => isChoice?.Invoke(screenPoint) == true;

    /// <summary>Without the filter every movement counts at once: a dragged ball stays right under the finger.</summary>
    public void RefreshFilterDrags(bool filter)
    {
        if (_filtering == filter)
            return;
        _filtering = filter;
        filteredDrag.ChangeDelay(filter ? filteredDrag.delay : 0);
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        onPointerClick?.Invoke(pointer.position, !engine.pointer.HasStayed(pointer));
        onClick?.Invoke(pointer);
    }

    protected override Node Build() => Box().Fill().With<TouchArea>();
}
