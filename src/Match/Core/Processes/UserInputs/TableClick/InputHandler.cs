using System.Numerics;
using Common.Core.Camera;
using Common.Core.Components.AutoChangeCueAngle;
using Common.Core.Helpers;
using Common.Core.Input;
using Quelnum;
using Balls = Common.Core.Components.Balls;
using CueAngle = Common.Core.Components.CueAngle;
using CueBall = Common.Core.Components.CueBall;
using InputsCapture = Common.Core.Components.InputsCapture;

namespace Common.Core.Processes.UserInputs.TableClick;

/// <summary>A tap on the table turns the cue there, or to the ball it hits.</summary>
public sealed class InputHandler(InputsCapture.IModel inputsCaptureModel, Balls.IModel ballsModel, CueBall.IModel cueBallModel,
    CueAngle.IModel cueAngleModel, IController autoChangeCueAngleController, IBilliardCamera billiardCamera,
    IPointerClickInputController pointerClickInputController, float maxDistanceToBallForAimByClick)
{
    public event Action<int>? onBallAimClicked;

    public void OnPointerClick(Vector2 clickPosition, bool dragging)
    {
        if (dragging || !inputsCaptureModel.CanCaptureControl())
            return;
        var ball = ballsModel.GetClosestBall(billiardCamera.GetWorldPosition(clickPosition), out var distance);
        if (ball == null || distance > maxDistanceToBallForAimByClick)
        {
            OnScreenClick(clickPosition);
            return;
        }
        if (ball == cueBallModel.ball)
            return;
        OnScreenClick(billiardCamera.GetScreenPosition(ball.viewTransform.position));
        pointerClickInputController.BallAimClick(ball.physBallId);
        onBallAimClicked?.Invoke(ball.physBallId);
    }

    private void OnScreenClick(Vector2 screenPosition)
    {
        var cueBallPosition = billiardCamera.GetScreenPosition(cueBallModel.ball!.viewTransform.position);
        var turn = CueAngles.GetTurn((Vector2)cueAngleModel.direction, screenPosition - cueBallPosition);
        autoChangeCueAngleController.StartAngleAutoChanging((quelnum)turn);
    }
}
