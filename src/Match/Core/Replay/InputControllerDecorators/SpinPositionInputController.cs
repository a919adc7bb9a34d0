using Common.Core.Input;
using Common.Core.Replay.HistoryActions;
using Common.Core.Replay.HistoryActions.Repository;
using Quelnum;

namespace Common.Core.Replay.InputControllerDecorators;

public sealed class SpinPositionInputController(ISpinPositionInputController input, IHolderController historyActionsHolderController, Timer.IModel timerModel)
    : BaseInputController(historyActionsHolderController, timerModel), ISpinPositionInputController
{
    public void Set(QVector2 position)
    {
        Record(new SetSpinPositionHistoryAction { position = position });
        input.Set(position);
    }
}
