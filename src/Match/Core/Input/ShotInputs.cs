/*
 * Turns the player's inputs for a shot into calls on the match components: calling a pocket,
 * dragging or clicking a ball, turning the cue, setting spin, pulling the cue and hitting. The
 * controllers keep no state of their own; what they read and write lives in the component models
 * and controllers. Hit takes no arguments and collects angle, force and spin from those models, so
 * the earlier inputs must have been applied before it is called.
 */
using Common.Core.Components.ControlState;
using Common.Core.Components.Hit;
using Quelnum;

namespace Common.Core.Input;

public interface ICallPocketInputController
{
    void CallPocket(int pocketId);
}

public sealed class CallPocketController(
    Components.ControlState.IController controlStateController, Components.CalledPocket.IController calledPocketController) : ICallPocketInputController
{
    public void CallPocket(int pocketId)
    {
        // The pocket is set before the state changes, so whatever reacts to Controlling runs after
        // the call is known.
        calledPocketController.Set(pocketId);
        controlStateController.SetState(State.Controlling);
    }
}

public interface IBallDragInputController
{
    void StartDrag(int ballId);

    /// <summary>Returns where the ball may be, which is as near as it gets.</summary>
    QVector2 Drag(QVector2 newPosition);
    QVector2 EndDrag(QVector2 position);
}

public sealed class BallDragInputController(
    Components.Balls.IModel ballsModel, Components.DraggingBall.IController draggingBallController) : IBallDragInputController
{
    /// <summary>
    /// The id is used directly to look up the ball, so it has to be present in balls.
    /// </summary>
    public void StartDrag(int ballId) => draggingBallController.StartDragBall(ballsModel.balls[ballId]);

    public QVector2 Drag(QVector2 newPosition) => draggingBallController.DragBall(newPosition);

    public QVector2 EndDrag(QVector2 position)
    {
        // The last position goes through DragBall like any other, while the drag is still on, and
        // the caller gets the position it allowed, not the one asked for.
        var endPosition = draggingBallController.DragBall(position);
        draggingBallController.StopDragBall();
        return endPosition;
    }
}

public interface IPointerClickInputController
{
    void BallAimClick(int ballId);
}

public sealed class PointerClickController(Components.ClickRegistrator.IController clickRegistratorController) : IPointerClickInputController
{
    public void BallAimClick(int ballId) => clickRegistratorController.BallClick(ballId);
}

/// <summary>Angles are in degrees. A turn that goes on by itself is stopped only where asked for.</summary>
public interface ICueAngleInputController
{
    void SetCueAngle(quelnum newCueAngle, bool stopAngleAutoChanging);
    void ChangeCueAngle(quelnum diff, bool stopAngleAutoChanging);
    void StartLocalAngleChange();
    void StopLocalAngleChange();
}

public sealed class CueAngleController(
    Components.CueAngle.IModel cueAngleModel, Components.CueAngle.IController cueAngleController, Components.AutoChangeCueAngle.IController autoChangeCueAngleController)
    : ICueAngleInputController
{
    public void SetCueAngle(quelnum newCueAngle, bool stopAngleAutoChanging)
    {
        // Stopping comes first, so the angle given here is the last one written. Without the flag,
        // an automatic turn goes on from the new angle.
        if (stopAngleAutoChanging)
            autoChangeCueAngleController.StopAngleAutoChanging();
        cueAngleController.SetAngle(newCueAngle);
    }

    /// <summary>
    /// The sum is taken before any automatic turn is stopped, and it isn't wrapped here: angle 350
    /// with diff 20 passes on 370.
    /// </summary>
    public void ChangeCueAngle(quelnum diff, bool stopAngleAutoChanging) =>
        SetCueAngle(cueAngleModel.angle + diff, stopAngleAutoChanging);

    public void StartLocalAngleChange() => cueAngleController.StartLocalAngleChange();

    public void StopLocalAngleChange() => cueAngleController.StopLocalAngleChange();
}

public interface ISpinPositionInputController
{
    void Set(QVector2 position);
}

public sealed class SpinPositionInputController(Components.SpinPosition.IController spinPositionController) : ISpinPositionInputController
{
    public void Set(QVector2 position) => spinPositionController.Set(position);
}

public interface ICuePullInputController
{
    void Set(float cuePullValue, quelnum forceNorm);
}

public sealed class CuePullController(Components.CuePull.IController cuePullController, Components.SelectedCue.IModel selectedCueModel) : ICuePullInputController
{
    /// <summary>
    /// Scales both maxima of the selected cue by the same share: with forceNorm 0.5, a maxForce of
    /// 8 gives 4. The share isn't clamped here.
    /// </summary>
    public void Set(float cuePullValue, quelnum forceNorm) => cuePullController.Set(
        cuePullValue, forceNorm, selectedCueModel.maxForce * forceNorm, selectedCueModel.maxRawForce * forceNorm);
}

public interface IHitInputController
{
    void Hit();
}

public sealed class HitController(
    Components.ControlState.IController controlStateController,
    Components.Hit.IController hitController,
    Components.CueBall.IModel cueBallModel,
    Components.CuePull.IModel cuePullModel,
    Components.CueAngle.IModel cueAngleModel,
    Components.SpinPosition.IModel spinPositionModel,
    Components.SelectedCue.IModel selectedCueModel) : IHitInputController
{
    public void Hit()
    {
        // Without a cue ball this throws before anything is written, so neither the hit nor the
        // control state changes.
        var cueBall = cueBallModel.ball ?? throw new InvalidOperationException("No cue ball to hit");
        hitController.SetHit(HitContext.Create(cueBall.physBallId, cueAngleModel.angle, cuePullModel.forceNorm,
            spinPositionModel.spinPosition, selectedCueModel.maxForce, selectedCueModel.maxSpin));
        // Comes after SetHit, so whatever reacts to Hitting runs once the hit has been handed
        // over.
        controlStateController.SetState(State.Hitting);
    }
}
