/*
 * Records the steps of a ball drag before forwarding them to the wrapped controller.
 */
using Common.Core.Input;
using Common.Core.Replay.HistoryActions;
using Common.Core.Replay.HistoryActions.Repository;
using Quelnum;

namespace Common.Core.Replay.InputControllerDecorators;

public sealed class BallDragInputController(IBallDragInputController input, IHolderController historyActionsHolderController, Timer.IModel timerModel)
    : BaseInputController(historyActionsHolderController, timerModel), IBallDragInputController
{
    public void StartDrag(int ballId)
    {
        // Only this record names the ball, so the later drag records depend on coming after it.
        Record(new StartDragHistoryAction { ballId = ballId });
        input.StartDrag(ballId);
    }

    public QVector2 Drag(QVector2 newPosition)
    {
        Record(new DragBallHistoryAction { newPosition = newPosition });
        // The caller gets the position the wrapped controller answers with, which may differ from
        // the recorded one.
        return input.Drag(newPosition);
    }

    public QVector2 EndDrag(QVector2 position)
    {
        Record(new EndDragHistoryAction { position = position });
        return input.EndDrag(position);
    }
}
