using Common.Core.Components.ClickRegistrator;
using Common.Core.Processes.UserInputs.Api;
using Balls = Common.Core.Components.Balls;

namespace Common.Core.Processes.UserInputs.TableClick;

/// <summary>Lights up a ball that was tapped, by either side.</summary>
public sealed class ViewRefresher
{
    private readonly IAimBallHighlighter _aimBallHighlighter;
    private readonly IEvents _clickRegistratorEvents;
    private readonly Balls.IModel _ballModel;
    private readonly Predicate<int>? _canHighlight;

    /// <param name="ballModel">By the ids that the clicks come with.</param>
    /// <param name="clickRegistratorEvents">Of both sides.</param>
    /// <param name="aimBallHighlighter">Lights up the ball.</param>
    /// <param name="canHighlight">None lets every ball light up.</param>
    public ViewRefresher(Balls.IModel ballModel, IEvents clickRegistratorEvents, IAimBallHighlighter aimBallHighlighter,
        Predicate<int>? canHighlight = null)
    {
        _canHighlight = canHighlight;
        _ballModel = ballModel;
        _clickRegistratorEvents = clickRegistratorEvents;
        _aimBallHighlighter = aimBallHighlighter;
        _clickRegistratorEvents.onBallClicked += OnBallClicked;
    }

    public void Deinitialize() => _clickRegistratorEvents.onBallClicked -= OnBallClicked;

    private void OnBallClicked(int ballId)
    {
        if (_canHighlight?.Invoke(ballId) != false)
            _aimBallHighlighter.HighlightAimBall(_ballModel.balls[ballId].viewTransform.position);
    }
}
