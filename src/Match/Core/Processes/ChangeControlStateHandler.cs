using Common.Core.Components.ControlState;
using Common.Core.Helpers;
using Common.Core.Input;
using Quelnum;
using DraggingBall = Common.Core.Components.DraggingBall;

namespace Common.Pool.Core.Processes;

/// <summary>
/// Each turn at the controls begins with the cue at rest and no spin, and no ball in hand outlives a change of the state.
/// All of it goes the way of the player's own inputs, so that a recorded match has it too.
/// </summary>
public sealed class ChangeControlStateHandler
{
    private readonly IModel _controlStateModel;
    private readonly IEvents _controlStateEvents;
    private readonly DraggingBall.IModel _draggingBallModel;
    private readonly ICuePullInputController _cuePullInputController;
    private readonly ISpinPositionInputController _spinPositionInputController;
    private readonly IBallDragInputController _dragInputController;

    public ChangeControlStateHandler(IModel controlStateModel, IEvents controlStateEvents,
        DraggingBall.IModel draggingBallModel, ICuePullInputController cuePullInputController,
        ISpinPositionInputController spinPositionInputController, IBallDragInputController dragInputController)
    {
        _controlStateModel = controlStateModel;
        _controlStateEvents = controlStateEvents;
        _draggingBallModel = draggingBallModel;
        _cuePullInputController = cuePullInputController;
        _spinPositionInputController = spinPositionInputController;
        _dragInputController = dragInputController;
        _controlStateEvents.onControlStateChanged += OnControlStateChanged;
    }

    public void Deinitialize() => _controlStateEvents.onControlStateChanged -= OnControlStateChanged;

    private void OnControlStateChanged()
    {
        if (_controlStateModel.state is State.CallingPocket or State.Controlling)
        {
            _cuePullInputController.Set(0, quelnum.Zero);
            _spinPositionInputController.Set(QVector2.zero);
        }
        if (_draggingBallModel.draggingBall is { } ball)
            _dragInputController.EndDrag(ball.viewTransform.position.ToPhysPos());
    }
}
