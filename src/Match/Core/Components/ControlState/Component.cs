/*
 * Stores the control state and raises the event only when the value really changes.
 */
namespace Common.Core.Components.ControlState;

public sealed class Component(State state) : IModel, IController, IEvents
{
    public event Action? onControlStateChanged;

    public State state { get; private set; } = state;

    public void SetState(State state)
    {
        if (this.state == state)
            return;
        // Stored before the event, so handlers already read the new state.
        this.state = state;
        onControlStateChanged?.Invoke();
    }
}
