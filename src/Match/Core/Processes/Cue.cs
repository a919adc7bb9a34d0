using System.Numerics;
using Common.Core.Components.ControlState;
using Common.Core.Visualizers.Cue;
using CueAngle = Common.Core.Components.CueAngle;
using CueBall = Common.Core.Components.CueBall;
using CuePull = Common.Core.Components.CuePull;
using DraggingBall = Common.Core.Components.DraggingBall;
using Hit = Common.Core.Components.Hit;
using SelectedCue = Common.Core.Components.SelectedCue;
using SpinPosition = Common.Core.Components.SpinPosition;

namespace Common.Pool.Core.Processes.Cue;

/// <summary>Lays the selected cue on the table.</summary>
public sealed class CueDeckRefresher
{
    private readonly ICue _cue;
    private readonly SelectedCue.IModel _selectedCueModel;
    private bool _isDirty;

    public CueDeckRefresher(ICue cue, SelectedCue.IModel selectedCueModel, SelectedCue.IEvents selectedCueEvents)
    {
        _cue = cue;
        _selectedCueModel = selectedCueModel;
        selectedCueEvents.onCurrentCueChanged += () => _isDirty = true;
        UpdateCue();
    }

    public void Tick()
    {
        if (!_isDirty)
            return;
        UpdateCue();
        _isDirty = false;
    }

    private void UpdateCue()
    {
        if (_selectedCueModel.hasContext)
            _cue.Prepare(_selectedCueModel.cuePrefab);
    }
}

/// <summary>Keeps the cue behind the cue ball while the player aims, and moves it through the stroke.</summary>
public sealed class CueRefresher(ICue cue, CueAngle.IModel cueAngleModel, IModel controlStateModel, CueBall.IModel cueBallModel,
    SpinPosition.IModel spinPositionModel, CuePull.IModel cuePullModel, DraggingBall.IModel ballDraggingModel, Hit.IModel hittingModel)
{
    public void Tick()
    {
        if (cue.cueVisualization is { } visualization)
            UpdateCue(visualization);
    }

    private void UpdateCue(ICueVisualization visualization)
    {
        var state = controlStateModel.state;
        var isActive = state == State.Controlling && !ballDraggingModel.dragging
            || state == State.Hitting && hittingModel.currentHitDelay > 0;
        visualization.SetActive(isActive);
        if (!isActive)
            return;

        var ball = cueBallModel.ball!;
        var hasHitDelay = hittingModel.cueHitDelay > 0;
        var direction = (Vector2)cueAngleModel.direction;
        visualization.RefreshPosition(ball.radius, ball.viewTransform.position, new Vector3(direction.X, 0, direction.Y),
            (Vector2)spinPositionModel.spinPosition, cuePullModel.cuePullValue, (float)cueAngleModel.angle,
            state == State.Hitting && hasHitDelay,
            hasHitDelay ? float.Clamp(1 - hittingModel.currentHitDelay / hittingModel.cueHitDelay, 0, 1) : 0);
    }
}
