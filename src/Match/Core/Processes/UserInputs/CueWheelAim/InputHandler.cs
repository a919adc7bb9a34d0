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
    private readonly ICueWheelAimInputListener _inputListener;
    private readonly IModel _cueAngleModel;
    private readonly ICueAngleInputController _cueAngleInputController;
    private readonly WheelSpeed _wheelSpeed;
    private readonly GestureCapture _capture;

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
        _cueAngleInputController = cueAngleInputController;
        _wheelSpeed = new WheelSpeed(wheelControlAimAngleConfig, predictAimToTarget, engine);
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

    public void Tick() => _wheelSpeed.Tick();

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
        _cueAngleInputController.SetCueAngle(_cueAngleModel.angle + (quelnum)_wheelSpeed.Roll(delta.Y), true);
        onAngleInput?.Invoke();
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
        _wheelSpeed.Stop();
        _cueAngleInputController.StopLocalAngleChange();
        onStopAngleInput?.Invoke();
    }

    private void OnInputReset()
    {
        _wheelSpeed.Stop();
        onResetAngleInput?.Invoke();
    }
}
