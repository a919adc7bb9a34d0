/*
 * Shows tutorial hints one at a time when Billiard8Pool asks for them. Show hides what is there,
 * picks the hint for the type and starts a procedure that hides it again after four seconds. The
 * hint for the ball in hand is first moved to the cue ball, and goes early once the ball is
 * dragged. The running procedure is kept in _hintShowProcess so that each way of hiding can stop
 * it.
 */
using System.Collections;
using Orvex;

namespace Client.Core.Tutorials;

/// <summary>Explains one thing on the screen at a time in a player's first matches.</summary>
public sealed partial class CorePool8TutorialHints : KelvoBehavior
{
    private readonly float _hintShowTime = 4;

    /// <summary>
    /// Kept so that the handler is taken off the same object it was put on.
    /// </summary>
    private Billiard8Pool _billiard8Pool = null!;
    private SceneObject _timerHint;
    private SceneObject _ballInHandHint;
    private SceneObject _groupSelectedHint;
    private SceneObject _profileHint;
    private SceneObject _prizeHint;
    private SceneObject _menuButtonHint;
    private Procedure? _hintShowProcess;

    protected override void OnStarted()
    {
        _billiard8Pool = Billiard8Pool.instance;
        HideAll();
        _billiard8Pool.onCoreTutorialHintShow += Show;
    }

    protected override void OnDisabled()
    {
        // The field is still null if this is disabled before OnStarted has run.
        if (Billiard8Pool.instance == null || _billiard8Pool == null)
            return;
        _billiard8Pool.onCoreTutorialHintShow -= Show;
        // Harmless when no ball hint was shown, as removing an absent handler does nothing.
        Billiard.instance.draggingBallEvents.onDragBall -= HideBallInHandHint;
    }

    private void Show(TutorialHintType type)
    {
        // Also stops the earlier countdown, which could otherwise hide the same hint too soon when
        // it is shown again.
        HideAll();
        var hint = type switch
        {
            TutorialHintType.Timer => _timerHint,
            TutorialHintType.BallInHand => _ballInHandHint,
            TutorialHintType.TargetBalls => _groupSelectedHint,
            TutorialHintType.Profile => _profileHint,
            TutorialHintType.Prize => _prizeHint,
            TutorialHintType.MenuButton => _menuButtonHint,
            _ => throw new ArgumentOutOfRangeException(nameof(type), type, null),
        };
        if (type == TutorialHintType.BallInHand)
        {
            var billiard = Billiard.instance;
            // Placed once, from the ball's position at this moment; it doesn't follow the ball.
            // The cue ball must exist by now.
            hint.transform.position = new(
                billiard.billiardCamera.GetScreenPosition(billiard.cueBallModel.ball!.viewTransform.position), 0);
            billiard.draggingBallEvents.onDragBall += HideBallInHandHint;
        }
        _hintShowProcess = StartProcedure(ShowForAWhile(hint));
    }

    private IEnumerator ShowForAWhile(SceneObject hint)
    {
        hint.SetActive(true);
        // Counts by real time since startup and not by frames, so the frame rate doesn't change
        // how long a hint stays.
        var end = frame.realtimeSinceStartup + _hintShowTime;
        while (frame.realtimeSinceStartup < end)
            yield return null;
        hint.SetActive(false);
        _hintShowProcess = null;
    }

    private void HideBallInHandHint()
    {
        // One drag is enough, so the handler removes itself.
        Billiard.instance.draggingBallEvents.onDragBall -= HideBallInHandHint;
        _hintShowProcess?.Stop();
        _hintShowProcess = null;
        _ballInHandHint.SetActive(false);
    }

    private void HideAll()
    {
        _hintShowProcess?.Stop();
        _hintShowProcess = null;
        foreach (var hint in new[] { _timerHint, _ballInHandHint, _groupSelectedHint, _profileHint, _prizeHint, _menuButtonHint })
            hint.SetActive(false);
    }
}
