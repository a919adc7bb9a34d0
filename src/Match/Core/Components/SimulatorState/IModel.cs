/*
 * Tells whether a simulation is running, with no setter.
 */
namespace Common.Core.Components.SimulatorState;

public interface IModel
{
    bool isSimulating { get; }
}
