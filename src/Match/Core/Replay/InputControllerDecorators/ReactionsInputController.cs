using Common.Core.Input;
using Common.Core.Replay.HistoryActions;
using Common.Core.Replay.HistoryActions.Repository;

namespace Common.Core.Replay.InputControllerDecorators;

public sealed class ReactionsInputController(IReactionsController input, IHolderController historyActionsHolderController, Timer.IModel timerModel)
    : BaseInputController(historyActionsHolderController, timerModel), IReactionsController
{
    public void ShowReaction(string reactionKey)
    {
        Record(new ShowReactionHistoryAction { reactionKey = reactionKey });
        input.ShowReaction(reactionKey);
    }
}
