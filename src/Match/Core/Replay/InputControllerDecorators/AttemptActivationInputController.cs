/*
 * Records the start of an attempt and passes it on to the wrapped controller.
 */
using Common.Core.Input;
using Common.Core.Replay.HistoryActions;
using Common.Core.Replay.HistoryActions.Repository;

namespace Common.Core.Replay.InputControllerDecorators;

public sealed class AttemptActivationInputController(
    IAttemptActivationInputController input, Timer.IController timerController,
    IHolderController historyActionsHolderController, Timer.IModel timerModel)
    : BaseInputController(historyActionsHolderController, timerModel), IAttemptActivationInputController
{
    public void ActivateNewAttempt(int attemptId, string hash128)
    {
        // The timer goes first, so that inputs recorded from here on are timed against the new
        // attempt.
        timerController.ActivateNewAttempt();
        // Binds to the untimed Record overload, as the action isn't a BaseTimeHistoryAction.
        Record(new StartAttemptHistoryAction { attemptId = attemptId, hash128 = hash128 });
        input.ActivateNewAttempt(attemptId, hash128);
    }
}
