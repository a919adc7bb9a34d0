using Common.Core.Input;
using Common.Core.Replay.HistoryActions;
using Common.Core.Replay.HistoryActions.Repository;

namespace Common.Core.Replay.InputControllerDecorators;

public sealed class PointerClickInputController(IPointerClickInputController input, IHolderController historyActionsHolderController, Timer.IModel timerModel)
    : BaseInputController(historyActionsHolderController, timerModel), IPointerClickInputController
{
    public void BallAimClick(int ballId)
    {
        Record(new BallClickHistoryAction { ballId = ballId });
        input.BallAimClick(ballId);
    }
}
