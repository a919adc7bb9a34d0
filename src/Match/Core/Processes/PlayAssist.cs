/*
 * Shows the rotation arrows at the cue ball, turned to the cue's angle, or hides them. The angle
 * events only set a flag; Refresh combines that flag with the models' current values and passes
 * the outcome to the widget. Tick therefore has to run for a change to be seen, and Deinitialize
 * has to be called to end the event subscriptions.
 */
using System.Numerics;
using Common.Core.Components.PlayAssist;
using Common.Core.Visualizers.Cue;
using ControllingParticipant = Common.Core.Components.ControllingParticipant;
using ControlState = Common.Core.Components.ControlState;
using CueAngle = Common.Core.Components.CueAngle;
using CueBall = Common.Core.Components.CueBall;
using DraggingBall = Common.Core.Components.DraggingBall;

namespace Common.Core.Processes.PlayAssist;

/// <summary>Shows arrows around the cue ball while the player turns the cue by hand.</summary>
public sealed class PlayAssist
{
    private readonly ICueRotationArrows _cueRotationArrowsWidget;
    private readonly IModel _playAssistModel;
    private readonly CueBall.IModel _cueBall;
    private readonly CueAngle.IModel _cueAngleModel;
    private readonly CueAngle.IEvents _cueAngleEvents;
    private readonly DraggingBall.IModel _draggingBallModel;
    private readonly ControllingParticipant.IIsPlayerTurn _controllingParticipantModel;
    private readonly ControlState.IModel _controlStateModel;
    /// <summary>
    /// True from a start event until the next stop event. It begins false, so the arrows begin
    /// hidden.
    /// </summary>
    private bool _isCueAngleChanging;

    public PlayAssist(ICueRotationArrows cueRotationArrowsWidget, IModel playAssistModel, CueBall.IModel cueBall,
        CueAngle.IModel cueAngleModel, CueAngle.IEvents cueAngleEvents, DraggingBall.IModel draggingBallModel,
        ControllingParticipant.IIsPlayerTurn controllingParticipantModel, ControlState.IModel controlStateModel)
    {
        _cueRotationArrowsWidget = cueRotationArrowsWidget;
        _playAssistModel = playAssistModel;
        _cueBall = cueBall;
        _cueAngleModel = cueAngleModel;
        _cueAngleEvents = cueAngleEvents;
        _draggingBallModel = draggingBallModel;
        _controllingParticipantModel = controllingParticipantModel;
        _controlStateModel = controlStateModel;
        _cueAngleEvents.onStartLocalAngleChange += OnStartLocalAngleChange;
        _cueAngleEvents.onStopLocalAngleChange += OnStopLocalAngleChange;
        // Hides the arrows at once, as the flag is still false; with play assist off, Tick would
        // not do it.
        Refresh();
    }

    public void Deinitialize()
    {
        _cueAngleEvents.onStartLocalAngleChange -= OnStartLocalAngleChange;
        _cueAngleEvents.onStopLocalAngleChange -= OnStopLocalAngleChange;
    }

    public void Tick()
    {
        if (_playAssistModel.playAssistEnabled)
            Refresh();
    }

    private void Refresh()
    {
        // All five conditions must hold together; dragging a ball or leaving the state Controlling
        // hides the arrows even while the angle still changes.
        var isVisible = _isCueAngleChanging
            && _playAssistModel.playAssistEnabled
            && !_draggingBallModel.dragging
            && _controllingParticipantModel.isPlayerTurn
            && _controlStateModel.state == ControlState.State.Controlling;
        _cueRotationArrowsWidget.sceneObject.SetActive(isVisible);
        if (!isVisible)
            return;
        // Without a cue ball the arrows keep their last position but are still turned.
        if (_cueBall.ball is { } ball)
            _cueRotationArrowsWidget.SetPosition(ball.viewTransform.position);
        // The angle is in degrees and turns about the Y axis, so 90 becomes a rotation of about
        // 1.57 radians.
        _cueRotationArrowsWidget.SetRotation(
            Quaternion.CreateFromAxisAngle(Vector3.UnitY, float.DegreesToRadians((float)_cueAngleModel.angle)));
    }

    private void OnStartLocalAngleChange() => _isCueAngleChanging = true;

    private void OnStopLocalAngleChange() => _isCueAngleChanging = false;
}
