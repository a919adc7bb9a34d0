using Common.Core.Replay.HistoryActions;
using Common.Core.Replay.HistoryActions.Repository;
using Common.Core.Replay.InputControllerDecorators;
using Common.Rnd.Core.Input;
using Timer = Common.Core.Replay.Timer;

namespace Common.Rnd.Core.Replay.InputControllerDecorators;

public sealed class CueChargeInputController(ICueChargeInputController input, IHolderController historyActionsHolderController, Timer.IModel timerModel)
    : BaseInputController(historyActionsHolderController, timerModel), ICueChargeInputController
{
    public void ChargeUp(bool exchangeEnabled, int participantIndex)
    {
        Record(new ChargeUpHistoryAction { exchangeEnabled = exchangeEnabled, participantIndex = participantIndex });
        input.ChargeUp(exchangeEnabled, participantIndex);
    }

    public void SetAutoChargeUp(bool isAutoChargeUp, int participantIndex)
    {
        Record(new SetAutoChargeUpHistoryAction { isAutoChargeUp = isAutoChargeUp, participantIndex = participantIndex });
        input.SetAutoChargeUp(isAutoChargeUp, participantIndex);
    }
}
