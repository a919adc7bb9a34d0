using Common.Core.Components.ControllingParticipant;
using ControlState = Common.Core.Components.ControlState;

namespace Common.Pool.Core.Processes.Timeout;

/// <summary>Ends the local player's turn when its time is over.</summary>
public sealed class TimeoutWatcher(
    IController controllingParticipantController,
    IModel controllingParticipantModel,
    ControlState.IModel controlStateModel)
{
    public event Action? onTimeoutReached;

    public void Tick()
    {
        if (!controllingParticipantModel.isPlayerTurn
            || controllingParticipantModel.turnTimeLeft > TimeSpan.Zero
            || controllingParticipantModel.isTimeoutReached
            || controlStateModel.state != ControlState.State.Controlling)
            return;
        controllingParticipantController.SetTimeOutReached();
        onTimeoutReached?.Invoke();
    }
}
