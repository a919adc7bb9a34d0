using System.Numerics;
using Common.Core.Components.CueAngle;
using Common.Core.Configuration.AimWheel;
using Common.Core.Input;
using Common.Core.Processes.UserInputs.Api;
using Orvex;
using Quelnum;
using AimToTarget = Common.Core.Components.Predict.AimToTarget;
using InputsCapture = Common.Core.Components.InputsCapture;

namespace Common.Core.Processes.UserInputs.CueWheelAim;

/// <summary>Rolling the aim wheel turns the cue, the slower the finer.</summary>
public sealed class InputHandler
{
    private const float SmallestSpeed = 0.0001f;

    private readonly ICueWheelAimInputListener _inputListener;
    private readonly IModel _cueAngleModel;
    private readonly AimToTarget.IModel _predictAimToTarget;
    private readonly ICueAngleInputController _cueAngleInputController;
    private readonly WheelControlAimAngleConfig _wheelControlAimAngleConfig;
    private readonly Engine _engine;
    private readonly GestureCapture _capture;

    // in screen heights a second
    private float _dragSpeed;
    private float _dragSpeedSmoothed;
    private float _dragSpeedSmoothVelocity;
    private int _lastDragSpeedUpdateFrame;

    public event Action? onStartAngleInput;
    public event Action? onAngleInput;
    public event Action? onStopAngleInput;
    public event Action? onResetAngleInput;

    public InputHandler(ICueWheelAimInputListener inputListener, IModel cueAngleModel, InputsCapture.IModel inputsCaptureModel,
        InputsCapture.IEvents inputsCaptureEvents, InputsCapture.IController inputsCaptureController,
        AimToTarget.IModel predictAimToTarget, ICueAngleInputController cueAngleInputController,
        WheelControlAimAngleConfig wheelControlAimAngleConfig, Engine engine)
    {
        _inputListener = inputListener;
        _cueAngleModel = cueAngleModel;
        _predictAimToTarget = predictAimToTarget;
        _cueAngleInputController = cueAngleInputController;
        _wheelControlAimAngleConfig = wheelControlAimAngleConfig;
        _engine = engine;
        _inputListener.onDrag += OnDrag;
        _inputListener.onBeginDrag += OnBeginDrag;
        _inputListener.onEndDrag += OnEndDrag;
        _capture = new GestureCapture(inputsCaptureModel, inputsCaptureController, inputsCaptureEvents);
        _capture.onInputStopped += OnInputStopped;
        _capture.onInputReset += OnInputReset;
    }

    public void Deinitialize()
    {
        _inputListener.onDrag -= OnDrag;
        _inputListener.onBeginDrag -= OnBeginDrag;
        _inputListener.onEndDrag -= OnEndDrag;
        _capture.Deinitialize();
    }

    public void Tick()
    {
        if (_dragSpeedSmoothed > 0)
            UpdateSmoothedSpeed();
    }

    private void OnBeginDrag()
    {
        if (!_capture.TryCapture())
            return;
        _cueAngleInputController.StartLocalAngleChange();
        // stops a turn that goes on by itself
        _cueAngleInputController.SetCueAngle(_cueAngleModel.angle, true);
        onStartAngleInput?.Invoke();
    }

    private void OnDrag(Vector2 delta)
    {
        if (!_capture.isHeld)
            return;
        var config = _wheelControlAimAngleConfig;
        var part = delta.Y / _engine.screenSize.Y;
        _dragSpeed = MathF.Abs(part / _engine.frame.unscaledDeltaTime);
        UpdateSmoothedSpeed();
        var step = config.step
            * config.stepMultiplier.Evaluate(config.dragSpeedToMultiplierCurveCoefficient * _dragSpeedSmoothed);
        if (_predictAimToTarget.hasValue)
            step *= config.targetBallAimMultiplier * config.targetBallAimCurve.Evaluate(_predictAimToTarget.getValue);
        _cueAngleInputController.SetCueAngle(_cueAngleModel.angle + (quelnum)(part * step), true);
        onAngleInput?.Invoke();
    }

    private void UpdateSmoothedSpeed()
    {
        var frame = _engine.frame;
        if (_lastDragSpeedUpdateFrame == frame.number)
            return;
        _lastDragSpeedUpdateFrame = frame.number;
        _dragSpeedSmoothed = Smooth.Damp(_dragSpeedSmoothed, _dragSpeed, ref _dragSpeedSmoothVelocity,
            _wheelControlAimAngleConfig.dragSpeedSmoothTime, frame.deltaTime);
        if (_dragSpeedSmoothed <= SmallestSpeed && _dragSpeed == 0)
            _dragSpeedSmoothed = _dragSpeedSmoothVelocity = 0;
    }

    private void OnEndDrag()
    {
        if (!_capture.isHeld)
            return;
        _capture.Release();
        OnInputStopped();
    }

    private void OnInputStopped()
    {
        _dragSpeed = 0;
        _cueAngleInputController.StopLocalAngleChange();
        onStopAngleInput?.Invoke();
    }

    private void OnInputReset()
    {
        _dragSpeed = 0;
        onResetAngleInput?.Invoke();
    }
}
