/*
 * Chooses between two reused context objects and copies the models' current values into the chosen
 * one. The lines are shown only in the state Controlling with no ball being dragged; otherwise the
 * hide context is returned.
 */
using System.Numerics;
using Common.Core.Components.ControlState;
using CueAngle = Common.Core.Components.CueAngle;
using CuePull = Common.Core.Components.CuePull;
using DraggingBall = Common.Core.Components.DraggingBall;
using SelectedCue = Common.Core.Components.SelectedCue;
using SpinPosition = Common.Core.Components.SpinPosition;

namespace Common.Core.Processes.Predict;

/// <summary>Decides whether the aiming lines are to be seen.</summary>
public sealed class PredictRefresherTickContextFactory(IModel controlStateModel, DraggingBall.IModel draggingBallModel,
    CueAngle.IModel cueAngleModel, SpinPosition.IModel spinPositionModel, CuePull.IModel cuePullModel,
    SelectedCue.IModel selectedCueModel)
{
    // filled anew in each frame
    private readonly PredictRefresher.HidePredictContext _hide = new();
    private readonly PredictRefresher.ShowPredictTickContext _show = new();

    /// <summary>Valid until the next call.</summary>
    public PredictRefresher.BaseTickContext GeneratePredictRefresherTickContext(float deltaTime)
    {
        if (controlStateModel.state != State.Controlling || draggingBallModel.dragging)
        {
            _hide.deltaTime = deltaTime;
            // Lets PredictRefresher tell a shot, after which the lines stay for the configured
            // delay, from other reasons to hide, which clear them without waiting.
            _hide.isHittingState = controlStateModel.state == State.Hitting;
            _hide.force = (float)cuePullModel.force;
            return _hide;
        }
        _show.hitDirection = (Vector2)cueAngleModel.direction;
        // The chosen point is scaled by the cue's maxSpin, so the same spinPosition gives a
        // smaller hitPosition with a cue of lower maxSpin.
        _show.hitPosition = (Vector2)(spinPositionModel.spinPosition * selectedCueModel.maxSpin);
        _show.cuePullValue = cuePullModel.cuePullValue;
        _show.force = (float)cuePullModel.force;
        return _show;
    }
}
