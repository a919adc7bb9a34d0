using Common.Core.Components.BallDragHighlightingToShow;
using Common.Core.Processes.UserInputs.Api;
using Common.DataTypes;
using Balls = Common.Core.Components.Balls;
using ControllingParticipant = Common.Core.Components.ControllingParticipant;
using ControlState = Common.Core.Components.ControlState;
using CuePullComponent = Common.Core.Components.CuePull;
using DraggingBall = Common.Core.Components.DraggingBall;

namespace Common.Core.Processes.UserInputs.BallDrag;

/// <summary>Marks the balls that may be dragged, and where to.</summary>
public sealed class ViewRefresher
{
    private readonly IModel _ballDragHighlightingToShowModel;
    private readonly IController _ballDragHighlightingToShowController;
    private readonly IEvents _ballDragHighlightingToShowEvents;
    private readonly ControllingParticipant.IIsPlayerTurn? _controllingParticipantModel;
    private readonly DraggingBall.IEvents _draggingBallEvents;
    private readonly DraggingBall.IModel _draggingBallModel;
    private readonly ControlState.IEvents _controlStateEvents;
    private readonly ControlState.IModel _controlStateModel;
    private readonly CuePullComponent.IModel _cuePullModel;
    private readonly CuePullComponent.IEvents _cuePullEvents;
    private readonly Balls.IModel _ballsModel;
    private readonly IBallDragHighlighter _ballDragHighlighter;
    private readonly IDragZoneHighlighter _dragZoneHighlighter;

    // whether the player was aiming when the markers were drawn last
    private bool _lastControlState;
    private bool _lastCuePulling;
    private bool _viewDirty;

    /// <param name="controllingParticipantModel">None where no match is played: no ball is marked there.</param>
    public ViewRefresher(IModel ballDragHighlightingToShowModel, IController ballDragHighlightingToShowController,
        IEvents ballDragHighlightingToShowEvents, DraggingBall.IEvents draggingBallEvents, DraggingBall.IModel draggingBallModel,
        ControlState.IModel controlStateModel, ControlState.IEvents controlStateEvents, CuePullComponent.IModel cuePullModel,
        CuePullComponent.IEvents cuePullEvents, Balls.IModel ballsModel, ControllingParticipant.IIsPlayerTurn? controllingParticipantModel,
        IBallDragHighlighter ballDragHighlighter, IDragZoneHighlighter dragZoneHighlighter)
    {
        _ballDragHighlightingToShowModel = ballDragHighlightingToShowModel;
        _ballDragHighlightingToShowController = ballDragHighlightingToShowController;
        _ballDragHighlightingToShowEvents = ballDragHighlightingToShowEvents;
        _draggingBallEvents = draggingBallEvents;
        _draggingBallModel = draggingBallModel;
        _controlStateModel = controlStateModel;
        _controlStateEvents = controlStateEvents;
        _cuePullModel = cuePullModel;
        _cuePullEvents = cuePullEvents;
        _ballsModel = ballsModel;
        _controllingParticipantModel = controllingParticipantModel;
        _ballDragHighlighter = ballDragHighlighter;
        _dragZoneHighlighter = dragZoneHighlighter;
        _lastCuePulling = isCuePulled;
        _draggingBallEvents.onDragStateChanged += SetDirty;
        _controlStateEvents.onControlStateChanged += SetDirty;
        _cuePullEvents.onCuePullChanged += OnCuePullChanged;
        _ballDragHighlightingToShowEvents.onBecomeDirty += SetDirty;
        UpdateViewState();
    }

    private bool isControlling => _controlStateModel.state == ControlState.State.Controlling;
    private bool isCuePulled => _cuePullModel.cuePullValue > 0;

    public void Deinitialize()
    {
        _draggingBallEvents.onDragStateChanged -= SetDirty;
        _controlStateEvents.onControlStateChanged -= SetDirty;
        _cuePullEvents.onCuePullChanged -= OnCuePullChanged;
        _ballDragHighlightingToShowEvents.onBecomeDirty -= SetDirty;
    }

    public void Tick()
    {
        _ballDragHighlighter.RefreshMarkers();
        _dragZoneHighlighter.RefreshDragZone();
        if (!_viewDirty && !_ballDragHighlightingToShowModel.isDirty)
            return;
        UpdateViewState();
        _viewDirty = false;
        _ballDragHighlightingToShowController.SetShown();
        _lastControlState = isControlling;
    }

    private void SetDirty() => _viewDirty = true;

    private void OnCuePullChanged()
    {
        if (_lastCuePulling == isCuePulled)
            return;
        _lastCuePulling = isCuePulled;
        SetDirty();
    }

    private void UpdateViewState()
    {
        if (!isControlling)
        {
            _dragZoneHighlighter.DisableDragZone();
            _ballDragHighlighter.DisableMarkers();
            return;
        }

        var isPlayerTurn = _controllingParticipantModel?.isPlayerTurn == true;
        if (_controllingParticipantModel != null)
            _ballDragHighlighter.EnableMarkers([.. _ballsModel.balls.Values], isPlayerTurn);
        if (isCuePulled)
        {
            _ballDragHighlighter.HideMarkers();
            _dragZoneHighlighter.HideDragZone();
        }
        else if (_draggingBallModel.draggingBall is { } ball)
        {
            if (ball.drag == BallDrags.FullTable)
                _dragZoneHighlighter.HideDragZone();
            else
                _dragZoneHighlighter.ResetDragArea(_draggingBallModel.dragArea!);
            _ballDragHighlighter.TryActivateMarkers(ball, isPlayerTurn);
        }
        else
        {
            if (_lastControlState)
                _ballDragHighlighter.ResetMarkers(isPlayerTurn);
            else
                _ballDragHighlighter.SetMarkersIntroState();
            _dragZoneHighlighter.HideDragZone();
        }
    }
}
