using System.Numerics;
using Common.Core.Camera;
using Common.Core.Components.CueBall;
using Common.Core.Configuration.TableControl;
using QuarnMobile.MathHelpers;
using AimToTarget = Common.Core.Components.Predict.AimToTarget;

namespace Common.Core.Processes.UserInputs.CueTableAim;

/// <summary>What drags around the cue ball have asked for and the cue has still to turn. It follows with a speed of its own.</summary>
public sealed class CueTurn(IModel cueBallModel, IBilliardCamera billiardCamera, AimToTarget.IModel predictAimToTargetModel)
{
    private float? _targetAngleDiff;
    private float _angleSpeed;

    public bool isOver => _targetAngleDiff == null;

    /// <param name="position">Of the finger, in screen pixels like its way.</param>
    /// <param name="delta">The finger's way.</param>
    /// <param name="config">Says how the cue follows.</param>
    public void Add(Vector2 position, Vector2 delta, TableControlAimAngleConfig config)
    {
        var ball = cueBallModel.ball!;
        var ballPosition = ball.viewTransform.position;
        _targetAngleDiff = (_targetAngleDiff ?? 0) + config.GetAngleDiff(
            position - billiardCamera.GetScreenPosition(ballPosition), delta, billiardCamera.GetScreenBallRadius(ball.radius, ballPosition),
            predictAimToTargetModel.hasValue ? predictAimToTargetModel.getValue : null);
    }

    public void Drop() => _targetAngleDiff = null;

    /// <summary>Returns how far the cue turns now, or nothing when it doesn't.</summary>
    public float? Advance(TableControlAimAngleConfig config, float unscaledDeltaTime)
    {
        if (_targetAngleDiff is not { } angleDiff || Floats.IsZero(unscaledDeltaTime))
            return null;
        _angleSpeed = config.GetNextSpeed(_angleSpeed, angleDiff, unscaledDeltaTime);
        var step = _angleSpeed * unscaledDeltaTime;
        if (MathF.Abs(step) < MathF.Abs(angleDiff))
        {
            _targetAngleDiff = angleDiff - step;
            return step;
        }
        _angleSpeed = 0;
        Drop();
        return angleDiff;
    }
}
