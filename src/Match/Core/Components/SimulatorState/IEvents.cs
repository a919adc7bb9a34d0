/*
 * Signals start, end and load, each without payload.
 */
namespace Common.Core.Components.SimulatorState;

public interface IEvents
{
    event Action? onSimulationStart;
    event Action? onSimulationEnd;
    event Action? onStateLoaded;
}
