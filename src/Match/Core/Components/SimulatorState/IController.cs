/*
 * Switches the simulating flag, or announces a load without touching it.
 */
namespace Common.Core.Components.SimulatorState;

public interface IController
{
    void SetState(bool isSimulating);
    void SetSimulationLoaded();
}
