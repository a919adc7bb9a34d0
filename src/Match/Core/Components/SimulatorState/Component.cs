/*
 * Keeps the simulating flag and raises the start or end event after each SetState, even for an
 * unchanged value. SetSimulationLoaded stores nothing.
 */
namespace Common.Core.Components.SimulatorState;

public sealed class Component : IModel, IController, IEvents
{
    public event Action? onSimulationStart;
    public event Action? onSimulationEnd;
    public event Action? onStateLoaded;

    public bool isSimulating { get; private set; }

    public void SetState(bool isSimulating)
    {
        this.isSimulating = isSimulating;
        (isSimulating ? onSimulationStart : onSimulationEnd)?.Invoke();
    }

    public void SetSimulationLoaded() => onStateLoaded?.Invoke();
}
