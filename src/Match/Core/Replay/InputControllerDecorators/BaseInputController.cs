using Common.Core.Replay.HistoryActions;
using Common.Core.Replay.HistoryActions.Repository;

namespace Common.Core.Replay.InputControllerDecorators;

/// <summary>
/// Records an input before the wrapped controller acts on it. So the record holds what was asked for, also where the
/// match ignores it.
/// </summary>
public abstract class BaseInputController(IHolderController historyActionsHolderController, Timer.IModel timerModel)
{
    protected void Record(BaseTimeHistoryAction action)
    {
        action.fromStartAttemptTime = timerModel.fromStartAttemptTime;
        Record((IHistoryAction)action);
    }

    protected void Record(IHistoryAction action) => historyActionsHolderController.AddAction(action);
}
