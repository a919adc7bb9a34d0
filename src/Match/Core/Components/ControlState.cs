/*
 * Keeps the current control state and announces changes. SetState is the way in; listeners get no
 * argument and read the new value from state.
 */
namespace Common.Core.Components.ControlState;

public enum State
{
    Disabled = 0,
    CallingPocket = 1,
    Controlling = 2,
    Hitting = 3,
}

public interface IModel
{
    State state { get; }
}

public interface IController
{
    void SetState(State state);
}

public interface IEvents
{
    event Action? onControlStateChanged;
}

public sealed class Component(State state) : IModel, IController, IEvents
{
    public event Action? onControlStateChanged;

    public State state { get; private set; } = state;

    public void SetState(State state)
    {
        // Repeating the current state is ignored, so listeners hear real transitions only, such as
        // Controlling to Hitting.
        if (this.state == state)
            return;
        this.state = state;
        onControlStateChanged?.Invoke();
    }
}
