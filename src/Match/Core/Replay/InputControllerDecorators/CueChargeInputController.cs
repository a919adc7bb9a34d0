/*
 * Records the cue's charge inputs with their time and then forwards them, so the history follows
 * the order of the calls.
 */
using Common.Core.Input;
using Common.Core.Replay.HistoryActions;
using Common.Core.Replay.HistoryActions.Repository;

namespace Common.Core.Replay.InputControllerDecorators;

public sealed class CueChargeInputController(ICueChargeInputController input, IHolderController historyActionsHolderController, Timer.IModel timerModel)
    : BaseInputController(historyActionsHolderController, timerModel), ICueChargeInputController
{
    public void ChargeUp()
    {
        Record(new ChargeUpHistoryAction());
        input.ChargeUp();
    }

    public void SetAutoChargeUp(bool isAutoChargeUp)
    {
        // Keeps the requested setting even if it is already in force, as no earlier value is
        // compared.
        Record(new SetAutoChargeUpHistoryAction { isAutoChargeUp = isAutoChargeUp });
        input.SetAutoChargeUp(isAutoChargeUp);
    }

    public void ConsumeCharge()
    {
        Record(new ConsumeChargeHistoryAction());
        input.ConsumeCharge();
    }
}
