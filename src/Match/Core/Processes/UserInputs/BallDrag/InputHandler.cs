using System.Numerics;
using Common.Core.Camera;
using Common.Core.Components.ControlState;
using Common.Core.Helpers;
using Common.Core.Input;
using Common.Core.Processes.UserInputs.Api;
using Core.Configs.BallsDrag;
using Quelnum;
using Balls = Common.Core.Components.Balls;
using DraggingBall = Common.Core.Components.DraggingBall;
using InputsCapture = Common.Core.Components.InputsCapture;

namespace Common.Core.Processes.UserInputs.BallDrag;

/// <summary>
/// Drags a ball when the gesture begins on it. Made before the gesture that turns the cue, which listens to the same drags and gets
/// those that this one leaves.
/// </summary>
public sealed class InputHandler
{
    private readonly IModel _controlStateModel;
    private readonly DraggingBall.IModel _draggingBallModel;
    private readonly Balls.IModel _ballsModel;
    private readonly IBallDragInputController _inputBallDragController;
    private readonly IBallDragInputListener _inputListener;
    private readonly IBilliardCamera _billiardCamera;
    private readonly BallsDragConfig _ballsDragConfig;
    private readonly InputsCapture.IModel _inputsCaptureModel;
    private readonly GestureCapture _capture;

    public event Action? onBallDragStart;
    public event Action? onBallDragShiftPosition;
    public event Action? onBallDragEnd;
    public event Action? onResetBallDrag;

    public InputHandler(IBallDragInputListener inputListener, IModel controlStateModel, InputsCapture.IModel inputsCaptureModel,
        InputsCapture.IController inputsCaptureController, InputsCapture.IEvents inputsCaptureEvents,
        DraggingBall.IModel draggingBallModel, Balls.IModel ballsModel, IBallDragInputController inputBallDragController,
        IBilliardCamera billiardCamera, BallsDragConfig ballsDragConfig)
    {
        _inputListener = inputListener;
        _controlStateModel = controlStateModel;
        _inputsCaptureModel = inputsCaptureModel;
        _draggingBallModel = draggingBallModel;
        _ballsModel = ballsModel;
        _inputBallDragController = inputBallDragController;
        _billiardCamera = billiardCamera;
        _ballsDragConfig = ballsDragConfig;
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

    private void OnBeginDrag(Vector2 position)
    {
        if (!_inputsCaptureModel.CanCaptureControl()
            || _ballsModel.GetDraggableBall(_billiardCamera.GetWorldPosition(position), _ballsDragConfig.dragControlRadius,
                _draggingBallModel.allBallDraggableByCheat) is not { } ball
            || !_capture.TryCapture())
            return;
        _inputBallDragController.StartDrag(ball.physBallId);
        onBallDragStart?.Invoke();
    }

    private void OnDrag(Vector2 position, Vector2 delta)
    {
        if (!_capture.isHeld || _controlStateModel.state != State.Controlling || !_draggingBallModel.dragging)
            return;
        _inputBallDragController.Drag(GetShiftedPosition(position));
        onBallDragShiftPosition?.Invoke();
    }

    private void OnEndDrag(Vector2 position)
    {
        if (!_capture.isHeld)
            return;
        _inputBallDragController.EndDrag(GetShiftedPosition(position));
        _capture.Release();
        onBallDragEnd?.Invoke();
    }

    private void OnInputStopped() => onBallDragEnd?.Invoke();

    private void OnInputReset() => onResetBallDrag?.Invoke();

    private QVector2 GetShiftedPosition(Vector2 screenPosition) =>
        _billiardCamera.GetWorldPosition(screenPosition).ToPhysPos() + (QVector2)_ballsDragConfig.dragOffset;
}
