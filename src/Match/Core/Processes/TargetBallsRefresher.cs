using Common.Core.Components.PlayerBallsTarget;
using Common.Core.Configuration.Ball;
using Common.Core.Processes.UserInputs.Api;
using Balls = Common.Core.Components.Balls;
using SimulatorState = Common.Core.Components.SimulatorState;

namespace Common.Core.Processes.TargetBalls;

using BilliardBall = BilliardBall.BilliardBall;

/// <summary>
/// Shows the balls that a participant still has to pot, as they are whenever the table rests.
/// Those that are gone fade before the others close up, also if one of them has come back by then.
/// </summary>
public sealed class TargetBallsRefresher(IModel playerBallsTargetModel, Balls.IModel ballsModel, SimulatorState.IModel simulatorStateModel,
    BallsConfig ballsConfig, IParticipantTargetBallsWidget participantTargetBallsWidget)
{
    private readonly List<BilliardBall> _shownBalls = [];
    private bool _needRefreshBalls = true;

    public void Tick()
    {
        if (!_needRefreshBalls && !simulatorStateModel.isSimulating && !AreRightBallsShown())
            HideGoneBalls();
        if (!_needRefreshBalls || participantTargetBallsWidget.GetIndicatorHideAnimationControllers().Any(animation => animation.isPlaying))
            return;
        _needRefreshBalls = false;
        _shownBalls.Clear();
        var views = ballsConfig.ballViews;
        _shownBalls.AddRange(ballsModel.balls.Values.Where(IsToPot).OrderBy(ball => Array.FindIndex(views, view => view.id == ball.viewId)));
        participantTargetBallsWidget.UpdateBallsIndicator([.. _shownBalls.Select(ball => views.First(view => view.id == ball.viewId).icon)]);
    }

    private bool IsToPot(BilliardBall ball) => !ball.pocketed && ball.targetType == playerBallsTargetModel.targets;

    private bool AreRightBallsShown()
    {
        var count = 0;
        for (var i = 0; i < ballsModel.ballsCount; i++)
        {
            var ball = ballsModel.GetBallAt(i);
            if (!IsToPot(ball))
                continue;
            if (!_shownBalls.Contains(ball))
                return false;
            count++;
        }
        return count == _shownBalls.Count;
    }

    private void HideGoneBalls()
    {
        _needRefreshBalls = true;
        var animations = participantTargetBallsWidget.GetIndicatorHideAnimationControllers();
        for (var i = 0; i < _shownBalls.Count; i++)
        {
            if (IsToPot(_shownBalls[i]))
                continue;
            animations[i].SetNormalizedTimeWithStop(0);
            animations[i].Play(1);
        }
    }
}
