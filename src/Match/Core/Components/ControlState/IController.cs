/*
 * Requests a control state; the caller picks it, and no transition table is implied.
 */
namespace Common.Core.Components.ControlState;

public interface IController
{
    void SetState(State state);
}
