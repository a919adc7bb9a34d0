/*
 * Wraps the match's input controllers so that inputs leave a history action behind on their way
 * through. Each decorator implements the interface of the controller it wraps, builds an action
 * from the arguments, passes it to Record and then forwards the call. Record comes from
 * BaseInputController, which sets the time on timed actions and hands them to the holder.
 * Decorators given the same holder thus add to one history in the order of the calls. Activating
 * an attempt has one more step, as the timer must hear of it first.
 */
using Common.Core.Input;
using Common.Core.Replay.HistoryActions;
using Common.Core.Replay.HistoryActions.Repository;
using Orvex;
using Quelnum;

namespace Common.Core.Replay.InputControllerDecorators;

public sealed class AttemptActivationInputController(
    IAttemptActivationInputController input, Timer.IController timerController,
    IHolderController historyActionsHolderController, Timer.IModel timerModel)
    : BaseInputController(historyActionsHolderController, timerModel), IAttemptActivationInputController
{
    public void ActivateNewAttempt(int attemptId, string hash128)
    {
        // The timer comes before the record and the wrapped controller, so that inputs recorded
        // from here on are timed against the new attempt.
        timerController.ActivateNewAttempt();
        // This action implements IHistoryAction directly, so the call binds to the Record overload
        // that sets no time.
        Record(new StartAttemptHistoryAction { attemptId = attemptId, hash128 = hash128 });
        input.ActivateNewAttempt(attemptId, hash128);
    }
}

public sealed class BallDragInputController(IBallDragInputController input, IHolderController historyActionsHolderController, Timer.IModel timerModel)
    : BaseInputController(historyActionsHolderController, timerModel), IBallDragInputController
{
    public void StartDrag(int ballId)
    {
        // The only drag record that names the ball; those of Drag and EndDrag hold just a
        // position.
        Record(new StartDragHistoryAction { ballId = ballId });
        input.StartDrag(ballId);
    }

    public QVector2 Drag(QVector2 newPosition)
    {
        Record(new DragBallHistoryAction { newPosition = newPosition });
        // The caller gets the wrapped controller's answer, which may differ from the position
        // recorded above.
        return input.Drag(newPosition);
    }

    public QVector2 EndDrag(QVector2 position)
    {
        // Written even if the wrapped controller settles on another position, which only the
        // return value shows.
        Record(new EndDragHistoryAction { position = position });
        return input.EndDrag(position);
    }
}

public sealed class CallPocketInputController(ICallPocketInputController input, IHolderController historyActionsHolderController, Timer.IModel timerModel)
    : BaseInputController(historyActionsHolderController, timerModel), ICallPocketInputController
{
    public void CallPocket(int pocketId)
    {
        // Recording first also keeps the input in the history if the wrapped call throws.
        Record(new CallPocketHistoryAction { pocketId = pocketId });
        input.CallPocket(pocketId);
    }
}

public sealed class CueAngleInputController(ICueAngleInputController input, IHolderController historyActionsHolderController, Timer.IModel timerModel)
    : BaseInputController(historyActionsHolderController, timerModel), ICueAngleInputController
{
    public void SetCueAngle(quelnum newCueAngle, bool stopAngleAutoChanging)
    {
        // Holds the angle itself, so it can be applied without knowing the one before.
        Record(new SetCueAngleHistoryAction { newCueAngle = newCueAngle });
        input.SetCueAngle(newCueAngle, stopAngleAutoChanging);
    }

    public void ChangeCueAngle(quelnum diff, bool stopAngleAutoChanging)
    {
        // Holds only the difference; replaying it gives the same angle only from the same starting
        // angle.
        Record(new ChangeCueAngleHistoryAction { diff = diff });
        input.ChangeCueAngle(diff, stopAngleAutoChanging);
    }

    /// <summary>
    /// This call and StopLocalAngleChange go straight through and add nothing to the history.
    /// </summary>
    public void StartLocalAngleChange() => input.StartLocalAngleChange();

    public void StopLocalAngleChange() => input.StopLocalAngleChange();
}

public sealed class CueChargeInputController(ICueChargeInputController input, IHolderController historyActionsHolderController, Timer.IModel timerModel)
    : BaseInputController(historyActionsHolderController, timerModel), ICueChargeInputController
{
    public void ChargeUp()
    {
        Record(new ChargeUpHistoryAction());
        input.ChargeUp();
    }

    public void SetAutoChargeUp(bool isAutoChargeUp)
    {
        // Keeps the requested setting, also when it is already in force.
        Record(new SetAutoChargeUpHistoryAction { isAutoChargeUp = isAutoChargeUp });
        input.SetAutoChargeUp(isAutoChargeUp);
    }

    public void ConsumeCharge()
    {
        Record(new ConsumeChargeHistoryAction());
        input.ConsumeCharge();
    }
}

public sealed class CuePullInputController(ICuePullInputController input, IHolderController historyActionsHolderController, Timer.IModel timerModel)
    : BaseInputController(historyActionsHolderController, timerModel), ICuePullInputController
{
    public void Set(float cuePullValue, quelnum forceNorm)
    {
        // Pull and force are stored together, as both belong to one call and neither is worked out
        // from the other here.
        Record(new SetCuePullHistoryAction { cuePullValue = cuePullValue, forceNorm = forceNorm });
        input.Set(cuePullValue, forceNorm);
    }
}

public sealed class HitInputController(IHitInputController input, IHolderController historyActionsHolderController, Timer.IModel timerModel)
    : BaseInputController(historyActionsHolderController, timerModel), IHitInputController
{
    public void Hit()
    {
        // Carries nothing but the time that Record sets.
        Record(new HitHistoryAction());
        input.Hit();
    }
}

public sealed class PointerClickInputController(IPointerClickInputController input, IHolderController historyActionsHolderController, Timer.IModel timerModel)
    : BaseInputController(historyActionsHolderController, timerModel), IPointerClickInputController
{
    public void BallAimClick(int ballId)
    {
        // Only the ball id is kept; what the click leads to is left to the wrapped controller.
        Record(new BallClickHistoryAction { ballId = ballId });
        input.BallAimClick(ballId);
    }
}

public sealed class PrepareMatchInputController(
    IPrepareMatchInputController input, Device device,
    IHolderController historyActionsHolderController, Timer.IModel timerModel)
    : BaseInputController(historyActionsHolderController, timerModel), IPrepareMatchInputController
{
    public void Prepare(byte[] physicsStateBytes, IPrepareMatchInputController.ScreenOverrideContext screenOverrideContext)
    {
        // The record keeps a reference to the same array the wrapped controller receives, not a
        // copy, so a change to the array before the action is serialized would show up in the
        // history. The platform comes from the device, the screen values from the context.
        Record(new PrepareMatchHistoryAction
        {
            physicsStateBytes = physicsStateBytes,
            screenWidth = screenOverrideContext.screenWidth,
            screenHeight = screenOverrideContext.screenHeight,
            safeArea = screenOverrideContext.safeArea,
            runtimePlatform = device.platform,
        });
        input.Prepare(physicsStateBytes, screenOverrideContext);
    }
}

public sealed class ReactionsInputController(IReactionsController input, IHolderController historyActionsHolderController, Timer.IModel timerModel)
    : BaseInputController(historyActionsHolderController, timerModel), IReactionsController
{
    public void ShowReaction(string reactionKey)
    {
        // Goes through the untimed overload, so the history shows a reaction's place among the
        // inputs but not its moment.
        Record(new ShowReactionHistoryAction { reactionKey = reactionKey });
        input.ShowReaction(reactionKey);
    }
}

public sealed class SpinPositionInputController(ISpinPositionInputController input, IHolderController historyActionsHolderController, Timer.IModel timerModel)
    : BaseInputController(historyActionsHolderController, timerModel), ISpinPositionInputController
{
    public void Set(QVector2 position)
    {
        // QVector2 keeps its raw bits when serialized, so the spin comes back exactly as it was
        // set.
        Record(new SetSpinPositionHistoryAction { position = position });
        input.Set(position);
    }
}

/// <summary>
/// Records an input before the wrapped controller acts on it. So the record holds what was asked for, also where the
/// match ignores it.
/// </summary>
public abstract class BaseInputController(IHolderController historyActionsHolderController, Timer.IModel timerModel)
{
    /// <summary>
    /// C# prefers this overload for classes derived from BaseTimeHistoryAction, as it is the more
    /// specific one, so decorators need not choose.
    /// </summary>
    protected void Record(BaseTimeHistoryAction action)
    {
        // Read at the moment of recording; it replaces a time the caller may have set.
        action.fromStartAttemptTime = timerModel.fromStartAttemptTime;
        // Without the cast the call would bind to this same overload and recurse without end.
        Record((IHistoryAction)action);
    }

    protected void Record(IHistoryAction action) => historyActionsHolderController.AddAction(action);
}
