/*
 * Records the choice of a pocket with its time, then forwards it; because the record comes first,
 * it stays in the history even if the wrapped call throws.
 */
using Common.Core.Input;
using Common.Core.Replay.HistoryActions;
using Common.Core.Replay.HistoryActions.Repository;

namespace Common.Core.Replay.InputControllerDecorators;

public sealed class CallPocketInputController(ICallPocketInputController input, IHolderController historyActionsHolderController, Timer.IModel timerModel)
    : BaseInputController(historyActionsHolderController, timerModel), ICallPocketInputController
{
    public void CallPocket(int pocketId)
    {
        Record(new CallPocketHistoryAction { pocketId = pocketId });
        input.CallPocket(pocketId);
    }
}
