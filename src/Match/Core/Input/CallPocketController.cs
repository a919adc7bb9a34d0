using Common.Core.Components.ControlState;

namespace Common.Core.Input;

public sealed class CallPocketController(
    IController controlStateController, Components.CalledPocket.IController calledPocketController) : ICallPocketInputController
{
    public void CallPocket(int pocketId)
    {
        calledPocketController.Set(pocketId);
        controlStateController.SetState(State.Controlling);
    }
}
