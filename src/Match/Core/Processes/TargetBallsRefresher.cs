using Common.Core.Components.PlayerBallsTarget;
using Common.Core.Configuration.Ball;
using Common.Core.Processes.UserInputs.Api;
using Common.DataTypes;
using Balls = Common.Core.Components.Balls;
using SimulatorState = Common.Core.Components.SimulatorState;

namespace Common.Core.Processes.TargetBalls;

/// <summary>Shows the balls that a participant still has to pot. The row closes up once potted balls have faded away.</summary>
public sealed class TargetBallsRefresher
{
    private readonly IModel _playerBallsTargetModel;
    private readonly IEvents _playerBallsTargetEvents;
    private readonly Balls.IModel _ballsModel;
    private readonly SimulatorState.IEvents _simulatorStateEvents;
    private readonly BallsConfig _ballsConfig;
    private readonly IParticipantTargetBallsWidget _participantTargetBallsWidget;
    private readonly List<string> _showBallIds = [];
    private PlayerBallsTargets _playerBallsTarget = PlayerBallsTargets.None;
    private bool _needRefreshBalls = true;

    public TargetBallsRefresher(IModel playerBallsTargetModel, IEvents playerBallsTargetEvents, Balls.IModel ballsModel,
        SimulatorState.IEvents simulatorStateEvents, BallsConfig ballsConfig, IParticipantTargetBallsWidget participantTargetBallsWidget)
    {
        _playerBallsTargetModel = playerBallsTargetModel;
        _playerBallsTargetEvents = playerBallsTargetEvents;
        _ballsModel = ballsModel;
        _simulatorStateEvents = simulatorStateEvents;
        _ballsConfig = ballsConfig;
        _participantTargetBallsWidget = participantTargetBallsWidget;
        _simulatorStateEvents.onSimulationEnd += RefreshBalls;
        _playerBallsTargetEvents.onTargetBallsChanged += RefreshBalls;
        SetBallsToShow(_playerBallsTargetModel.targets);
    }

    public void Deinitialize()
    {
        _simulatorStateEvents.onSimulationEnd -= RefreshBalls;
        _playerBallsTargetEvents.onTargetBallsChanged -= RefreshBalls;
    }

    public void Tick()
    {
        if (!_needRefreshBalls
            || _participantTargetBallsWidget.GetIndicatorHideAnimationControllers().Any(animation => animation.isPlaying))
            return;
        _participantTargetBallsWidget.UpdateBallsIndicator([.. _showBallIds.Select(id => GetBallView(id).icon)]);
        _needRefreshBalls = false;
    }

    private void RefreshBalls()
    {
        if (_playerBallsTarget == _playerBallsTargetModel.targets)
            HidePocketedBalls();
        else
            ChangeTarget(_playerBallsTargetModel.targets);
    }

    private void HidePocketedBalls()
    {
        for (var i = _showBallIds.Count - 1; i >= 0; i--)
        {
            if (!_ballsModel.balls.Values.First(ball => ball.viewId == _showBallIds[i]).pocketed)
                continue;
            _showBallIds.RemoveAt(i);
            HideIndicator(i);
            _needRefreshBalls = true;
        }
    }

    private void ChangeTarget(PlayerBallsTargets target)
    {
        for (var i = 0; i < _showBallIds.Count; i++)
            HideIndicator(i);
        _playerBallsTarget = target;
        SetBallsToShow(target);
        _needRefreshBalls = true;
    }

    private void HideIndicator(int index)
    {
        var animation = _participantTargetBallsWidget.GetIndicatorHideAnimationControllers()[index];
        animation.SetNormalizedTimeWithStop(0);
        animation.Play(1);
    }

    private void SetBallsToShow(PlayerBallsTargets target)
    {
        _showBallIds.Clear();
        _showBallIds.AddRange(_ballsModel.GetUnPocketedBallsByTargetType(target).Select(ball => GetBallView(ball.viewId).id));
    }

    private BallViewConfig GetBallView(string id) => _ballsConfig.ballViews.First(view => view.id == id);
}
