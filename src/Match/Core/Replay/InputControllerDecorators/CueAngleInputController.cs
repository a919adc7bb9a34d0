/*
 * Records cue angle inputs, either as a full angle or as a difference, and forwards them to the
 * wrapped controller.
 */
using Common.Core.Input;
using Common.Core.Replay.HistoryActions;
using Common.Core.Replay.HistoryActions.Repository;
using Quelnum;

namespace Common.Core.Replay.InputControllerDecorators;

public sealed class CueAngleInputController(ICueAngleInputController input, IHolderController historyActionsHolderController, Timer.IModel timerModel)
    : BaseInputController(historyActionsHolderController, timerModel), ICueAngleInputController
{
    public void SetCueAngle(quelnum newCueAngle, bool stopAngleAutoChanging)
    {
        Record(new SetCueAngleHistoryAction { newCueAngle = newCueAngle });
        input.SetCueAngle(newCueAngle, stopAngleAutoChanging);
    }

    public void ChangeCueAngle(quelnum diff, bool stopAngleAutoChanging)
    {
        // A difference gives the same angle again only from the same starting angle, so these
        // records must keep their order.
        Record(new ChangeCueAngleHistoryAction { diff = diff });
        input.ChangeCueAngle(diff, stopAngleAutoChanging);
    }

    /// <summary>
    /// This call and StopLocalAngleChange are only forwarded and leave no record.
    /// </summary>
    public void StartLocalAngleChange() => input.StartLocalAngleChange();

    public void StopLocalAngleChange() => input.StopLocalAngleChange();
}
