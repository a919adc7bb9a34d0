using Common.Core.Components.ControlState;
using Common.Core.Components.Hit;
using Quelnum;

namespace Common.Core.Input;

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
        var cueBall = cueBallModel.ball ?? throw new InvalidOperationException("No cue ball to hit");
        hitController.SetHit(new HitContext
        {
            physBallId = cueBall.physBallId,
            force = cuePullModel.force,
            hitDirection = cueAngleModel.direction,
            spin = spinPositionModel.spinPosition * selectedCueModel.maxSpin,
        });
        controlStateController.SetState(State.Hitting);
    }
}
