using Common.Core.Input;
using Common.Core.Replay.HistoryActions;
using Common.Core.Replay.HistoryActions.Repository;

namespace Common.Core.Replay.InputControllerDecorators;

public sealed class HitInputController(IHitInputController input, IHolderController historyActionsHolderController, Timer.IModel timerModel)
    : BaseInputController(historyActionsHolderController, timerModel), IHitInputController
{
    public void Hit()
    {
        Record(new HitHistoryAction());
        input.Hit();
    }
}
