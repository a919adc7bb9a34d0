/*
 * Tracks whether a simulation is running and announces its start and end. Loading is only
 * announced and leaves isSimulating as it was.
 */
namespace Common.Core.Components.SimulatorState;

public interface IModel
{
    bool isSimulating { get; }
}

public interface IController
{
    void SetState(bool isSimulating);
    void SetSimulationLoaded();
}

public interface IEvents
{
    event Action? onSimulationStart;
    event Action? onSimulationEnd;
    event Action? onStateLoaded;
}

public sealed class Component : IModel, IController, IEvents
{
    public event Action? onSimulationStart;
    public event Action? onSimulationEnd;
    public event Action? onStateLoaded;

    public bool isSimulating { get; private set; }

    public void SetState(bool isSimulating)
    {
        // Stored before the event, so handlers read the new state. A repeated value raises its
        // event again.
        this.isSimulating = isSimulating;
        (isSimulating ? onSimulationStart : onSimulationEnd)?.Invoke();
    }

    public void SetSimulationLoaded() => onStateLoaded?.Invoke();
}
