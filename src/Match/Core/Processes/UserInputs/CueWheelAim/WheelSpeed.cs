using Common.Core.Configuration.AimWheel;
using Orvex;
using AimToTarget = Common.Core.Components.Predict.AimToTarget;

namespace Common.Core.Processes.UserInputs.CueWheelAim;

/// <summary>How fast the aim wheel rolls, and how far that turns the cue: the slower the finer.</summary>
public sealed class WheelSpeed(WheelControlAimAngleConfig config, AimToTarget.IModel predictAimToTarget, Engine engine)
{
    private const float SmallestSpeed = 0.0001f;

    // in screen heights a second
    private float _dragSpeed;
    private float _dragSpeedSmoothed;
    private float _dragSpeedSmoothVelocity;
    private int _lastDragSpeedUpdateFrame;

    /// <summary>Returns how far the cue turns, in degrees.</summary>
    /// <param name="way">The finger's, in screen pixels.</param>
    public float Roll(float way)
    {
        var part = way / engine.screenSize.Y;
        _dragSpeed = MathF.Abs(part / engine.frame.unscaledDeltaTime);
        UpdateSmoothedSpeed();
        var step = config.step * config.stepMultiplier.Evaluate(config.dragSpeedToMultiplierCurveCoefficient * _dragSpeedSmoothed);
        if (predictAimToTarget.hasValue)
            step *= config.targetBallAimMultiplier * config.targetBallAimCurve.Evaluate(predictAimToTarget.getValue);
        return part * step;
    }

    /// <summary>The finger has gone. What it did still counts for a moment.</summary>
    public void Stop() => _dragSpeed = 0;

    public void Tick()
    {
        if (_dragSpeedSmoothed > 0)
            UpdateSmoothedSpeed();
    }

    private void UpdateSmoothedSpeed()
    {
        var frame = engine.frame;
        if (_lastDragSpeedUpdateFrame == frame.number)
            return;
        _lastDragSpeedUpdateFrame = frame.number;
        _dragSpeedSmoothed = Smooth.Damp(
            _dragSpeedSmoothed, _dragSpeed, ref _dragSpeedSmoothVelocity, config.dragSpeedSmoothTime, frame.deltaTime);
        if (_dragSpeedSmoothed <= SmallestSpeed && _dragSpeed == 0)
            _dragSpeedSmoothed = _dragSpeedSmoothVelocity = 0;
    }
}
