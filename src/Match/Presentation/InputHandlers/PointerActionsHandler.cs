/*
 * Turns the engine's pointer callbacks on one object into events, so that a control elsewhere in
 * the tree, such as ControlForceUi, can follow a touch area that isn't its own; without
 * subscribers a callback does nothing.
 */
using Orvex;

namespace Common.Core.UI.InputHandlers;

/// <summary>Passes on what a pointer does to its object.</summary>
public sealed class PointerActionsHandler : KelvoBehavior, IPointerDown, IPointerExit, IPointerUp
{
    public event Action<PointerEvent>? onPointerDown;
    public event Action<PointerEvent>? onPointerExit;
    public event Action<PointerEvent>? onPointerUp;

    public void OnPointerDown(PointerEvent pointer) => onPointerDown?.Invoke(pointer);

    public void OnPointerExit(PointerEvent pointer) => onPointerExit?.Invoke(pointer);

    public void OnPointerUp(PointerEvent pointer) => onPointerUp?.Invoke(pointer);
}
