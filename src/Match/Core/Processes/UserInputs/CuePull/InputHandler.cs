using System.Numerics;
using Common.Core.Components.ControlState;
using Common.Core.Input;
using Common.Core.Processes.UserInputs.Api;
using Orvex;
using Quelnum;
using CuePullComponent = Common.Core.Components.CuePull;
using InputsCapture = Common.Core.Components.InputsCapture;
using SelectedCue = Common.Core.Components.SelectedCue;

namespace Common.Core.Processes.UserInputs.CuePull;

/// <summary>Pulling the cue back and letting go within the finish zone shoots; leaving the zone puts the cue back.</summary>
public sealed class InputHandler
{
    private readonly RectTransform _dragAreaFinishZone;
    private readonly IModel _controlStateModel;
    private readonly SelectedCue.IModel _selectedCueModel;
    private readonly CuePullComponent.IModel _cuePullModel;
    private readonly ICuePullInputController _inputCuePullController;
    private readonly IHitInputController _inputHitController;
    private readonly IApplicationPauseInputListener _applicationPauseInputListener;
    private readonly Action? _hitOverride;
    private readonly ICuePullInputListener _cuePullInputListener;
    private readonly GestureCapture _capture;
    private Vector2 _pointLocalPosition;

    public event Action? onStartCuePullInput;
    public event Action? onCuePullInput;

    /// <summary>True when the cue was let go to shoot.</summary>
    public event Action<bool>? onStopCuePullInput;
    public event Action? onResetCuePullInput;
    public event Action? onInputHit;

    public InputHandler(RectTransform dragAreaFinishZone, ICuePullInputListener cuePullInputListener,
        IApplicationPauseInputListener applicationPauseInputListener, IModel controlStateModel, SelectedCue.IModel selectedCueModel,
        CuePullComponent.IModel cuePullModel, ICuePullInputController inputCuePullController, IHitInputController inputHitController,
        InputsCapture.IModel inputsCaptureModel, InputsCapture.IController inputsCaptureController,
        InputsCapture.IEvents inputsCaptureEvents, Action? overrideHitAction)
    {
        _dragAreaFinishZone = dragAreaFinishZone;
        _cuePullInputListener = cuePullInputListener;
        _applicationPauseInputListener = applicationPauseInputListener;
        _controlStateModel = controlStateModel;
        _selectedCueModel = selectedCueModel;
        _cuePullModel = cuePullModel;
        _inputCuePullController = inputCuePullController;
        _inputHitController = inputHitController;
        _hitOverride = overrideHitAction;
        _applicationPauseInputListener.onApplicationPause += OnApplicationPause;
        _cuePullInputListener.onDrag += OnDrag;
        _cuePullInputListener.onPointerUp += OnPointerUp;
        _cuePullInputListener.onPointerExit += OnPointerExit;
        _cuePullInputListener.onPointerDown += OnPointerDown;
        _capture = new GestureCapture(inputsCaptureModel, inputsCaptureController, inputsCaptureEvents);
        _capture.onInputStopped += OnInputStopped;
        _capture.onInputReset += OnInputReset;
    }

    public void Deinitialize()
    {
        _applicationPauseInputListener.onApplicationPause -= OnApplicationPause;
        _cuePullInputListener.onDrag -= OnDrag;
        _cuePullInputListener.onPointerUp -= OnPointerUp;
        _cuePullInputListener.onPointerExit -= OnPointerExit;
        _cuePullInputListener.onPointerDown -= OnPointerDown;
        _capture.Deinitialize();
    }

    private void OnPointerDown(PointerEvent pointer)
    {
        if (!_capture.TryCapture())
            return;
        _pointLocalPosition = ToLocal(pointer.position);
        ChangeClampedOffset(0);
        onStartCuePullInput?.Invoke();
    }

    private void OnDrag(Vector2 position, Vector2 delta)
    {
        if (!_capture.isHeld)
            return;
        if (!IsPointInScreenWorkArea(position))
        {
            Cancel();
            return;
        }
        ChangeClampedOffset(Math.Clamp(_pointLocalPosition.Y - ToLocal(position).Y, 0, _cuePullInputListener.maxOffset));
        onCuePullInput?.Invoke();
    }

    private void OnPointerUp(PointerEvent pointer)
    {
        if (!_capture.isHeld)
            return;
        var isInside = IsPointInScreenWorkArea(pointer.position);
        if (isInside && _hitOverride != null)
        {
            _hitOverride();
            return;
        }
        if (!isInside || _controlStateModel.state != State.Controlling || !_cuePullModel.isValidPullValue)
        {
            Cancel();
            return;
        }
        _capture.Release();
        onStopCuePullInput?.Invoke(true);
        _inputHitController.Hit();
        onInputHit?.Invoke();
    }

    private void OnPointerExit(PointerEvent pointer)
    {
        if (_capture.isHeld && !IsPointInScreenWorkArea(pointer.position))
            Cancel();
    }

    private void OnApplicationPause(bool pauseStatus)
    {
        if (pauseStatus && _capture.isHeld)
            Cancel();
    }

    private void Cancel()
    {
        _capture.Release();
        OnInputStopped();
    }

    private void OnInputStopped()
    {
        ChangeClampedOffset(0);
        onStopCuePullInput?.Invoke(false);
    }

    private void OnInputReset()
    {
        ChangeClampedOffset(0);
        onResetCuePullInput?.Invoke();
    }

    private void ChangeClampedOffset(float offset)
    {
        var pull = offset / _cuePullInputListener.maxOffset;
        _inputCuePullController.Set(pull, (quelnum)_selectedCueModel.GetNormalizedForce(pull));
    }

    private bool IsPointInScreenWorkArea(Vector2 screenPoint) => _dragAreaFinishZone.ContainsScreenPoint(screenPoint);

    private Vector2 ToLocal(Vector2 screenPoint) => _cuePullInputListener.referenceParentTransform.ScreenToLocal(screenPoint);
}
