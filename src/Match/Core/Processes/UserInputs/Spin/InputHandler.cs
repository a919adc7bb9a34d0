using System.Numerics;
using Common.Core.Components.ControlState;
using Common.Core.Input;
using Common.Core.Processes.UserInputs.Api;
using Orvex;
using Quelnum;
using InputsCapture = Common.Core.Components.InputsCapture;

namespace Common.Core.Processes.UserInputs.Spin;

/// <summary>Chooses where the cue strikes the ball's face.</summary>
public sealed class InputHandler
{
    private readonly ISpinInputListener _inputListener;
    private readonly IModel _controlStateModel;
    private readonly ISpinPositionInputController _spinPositionInputController;
    private readonly RectTransform _dragZoneTransform;
    private readonly Vector2 _defaultLocalPosition;
    private readonly float _radius;
    private readonly GestureCapture _capture;

    public event Action? onStartInput;
    public event Action? onInput;
    public event Action? onStopInput;
    public event Action? onResetInput;

    public InputHandler(ISpinInputListener inputListener, IModel controlStateModel, InputsCapture.IModel inputsCaptureModel,
        InputsCapture.IController inputsCaptureController, InputsCapture.IEvents inputsCaptureEvents,
        ISpinPositionInputController spinPositionInputController)
    {
        _inputListener = inputListener;
        _controlStateModel = controlStateModel;
        _spinPositionInputController = spinPositionInputController;
        _dragZoneTransform = inputListener.dragZoneTransform;
        _defaultLocalPosition = new Vector2(inputListener.defaultAimLocalPosition.X, inputListener.defaultAimLocalPosition.Y);
        _radius = inputListener.aimZoneRadius;
        _inputListener.onDrag += OnDrag;
        _inputListener.onBeginDrag += OnBeginDrag;
        _inputListener.onEndDrag += OnEndDrag;
        _capture = new GestureCapture(inputsCaptureModel, inputsCaptureController, inputsCaptureEvents);
        _capture.onInputStopped += OnInputStopped;
        _capture.onInputReset += OnInputReset;
    }

    public void Deinitialize()
    {
        _capture.Deinitialize();
        _inputListener.onEndDrag -= OnEndDrag;
        _inputListener.onBeginDrag -= OnBeginDrag;
        _inputListener.onDrag -= OnDrag;
        if (_capture.isHeld)
            Stop();
    }

    private void OnBeginDrag(Vector2 position)
    {
        if (!_capture.TryCapture())
            return;
        _spinPositionInputController.Set(GetSpinPosition(position));
        onStartInput?.Invoke();
    }

    private void OnDrag(Vector2 position, Vector2 delta)
    {
        if (!_capture.isHeld || _controlStateModel.state != State.Controlling)
            return;
        _spinPositionInputController.Set(GetSpinPosition(position));
        onInput?.Invoke();
    }

    private void OnEndDrag(Vector2 position)
    {
        if (!_capture.isHeld)
            return;
        _spinPositionInputController.Set(GetSpinPosition(position));
        Stop();
    }

    private void Stop()
    {
        _capture.Release();
        OnInputStopped();
    }

    private void OnInputStopped() => onStopInput?.Invoke();

    private void OnInputReset() => onResetInput?.Invoke();

    /// <summary>Never outside the unit circle, with x to the left.</summary>
    private QVector2 GetSpinPosition(Vector2 screenPosition)
    {
        var position = (_dragZoneTransform.ScreenToLocal(screenPosition) - _defaultLocalPosition) / _radius;
        var length = position.Length();
        if (length > 1)
            position /= length;
        return new QVector2(-(quelnum)position.X, (quelnum)position.Y);
    }
}
