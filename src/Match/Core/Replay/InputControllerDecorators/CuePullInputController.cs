/*
 * Records each pull of the cue and forwards it unchanged.
 */
using Common.Core.Input;
using Common.Core.Replay.HistoryActions;
using Common.Core.Replay.HistoryActions.Repository;
using Quelnum;

namespace Common.Core.Replay.InputControllerDecorators;

public sealed class CuePullInputController(ICuePullInputController input, IHolderController historyActionsHolderController, Timer.IModel timerModel)
    : BaseInputController(historyActionsHolderController, timerModel), ICuePullInputController
{
    public void Set(float cuePullValue, quelnum forceNorm)
    {
        // Repeated values are recorded too, so a pull sent ten times leaves ten actions, each with
        // its own time.
        Record(new SetCuePullHistoryAction { cuePullValue = cuePullValue, forceNorm = forceNorm });
        input.Set(cuePullValue, forceNorm);
    }
}
