using System.Numerics;
using Common.Core.Components.ControlState;
using CueAngle = Common.Core.Components.CueAngle;
using CuePull = Common.Core.Components.CuePull;
using DraggingBall = Common.Core.Components.DraggingBall;
using SpinPosition = Common.Core.Components.SpinPosition;

namespace Common.Core.Processes.Predict;

/// <summary>Decides whether the aiming lines are to be seen.</summary>
public sealed class PredictRefresherTickContextFactory(IModel controlStateModel, DraggingBall.IModel draggingBallModel,
    CueAngle.IModel cueAngleModel, SpinPosition.IModel spinPositionModel, CuePull.IModel cuePullModel)
{
    public PredictRefresher.BaseTickContext GeneratePredictRefresherTickContext(float deltaTime) =>
        controlStateModel.state != State.Controlling || draggingBallModel.dragging
            ? new PredictRefresher.HidePredictContext
            {
                deltaTime = deltaTime,
                isHittingState = controlStateModel.state == State.Hitting,
                force = (float)cuePullModel.force,
            }
            : new PredictRefresher.ShowPredictTickContext
            {
                hitDirection = (Vector2)cueAngleModel.direction,
                hitPosition = (Vector2)spinPositionModel.spinPosition,
                cuePullValue = cuePullModel.cuePullValue,
                force = (float)cuePullModel.force,
            };
}
