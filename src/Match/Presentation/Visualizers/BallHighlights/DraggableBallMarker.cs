/*
 * Drives the marker that follows a movable ball: a hand, arrows and a big ball. SetState picks
 * which of these objects are active, sets the arrows' animator switches and chooses the hand's
 * skeleton track, while SetBall only stores the ball whose position is copied in late update. The
 * newest hand track is kept in _handAnimation, so one state can carry on with a track that another
 * has left paused.
 */
using Orvex;
using static SkelmoAnimationsLibrary.BallDragAnimations;

namespace Common.Core.Visualizers.BallHighlights;

using BilliardBall = BilliardBall.BilliardBall;

/// <summary>Shows on a ball that it can be moved by hand, and that it is being moved.</summary>
public sealed partial class DraggableBallMarker : KelvoBehavior
{
    private const float LockedHandFillPhase = 0.45f;

    private Animator _arrowsAnimator = null!;
    private SceneSkeleton _handSkeletonAnimation = null!;
    private HandPicture _handMeshRenderer = null!;
    private LockableView _lockableArrows = null!;
    private SceneObject _handObject = null!;
    private SceneObject _bigBallObject = null!;
    private SceneObject _arrowsObject = null!;
    private SkeletonTrack? _handAnimation;
    private BilliardBall? _ball;

    public enum State
    {
        Disabled = 0,
        Intro = 1,
        Hidden = 2,
        Passive = 3,
        PassiveOpponent = 4,
        Active = 5,
        ActiveOpponent = 6,
    }

    public State state { get; private set; }
    public BilliardBall? ball => _ball;

    public void SetBall(BilliardBall ball) => _ball = ball;

    public void SetLocked(bool isLocked)
    {
        _handMeshRenderer.fillPhase = isLocked ? LockedHandFillPhase : 0;
        // The hand dims at once, the arrows only in LockableView's next late update.
        _lockableArrows.SetLocked(isLocked);
    }

    /// <summary>Nothing of it is seen any more.</summary>
    public bool IsHidden() => !_arrowsObject.activeSelf || _arrowsAnimator.state == "Disabled";

    public void SetState(State newState)
    {
        state = newState;
        switch (newState)
        {
            case State.Disabled:
            case State.Hidden:
                // Show isn't called here, so active arrows stay active while their animator
                // leaves; IsHidden turns true once it reaches "Disabled".
                _arrowsAnimator.SetBool("Enabled", false);
                HoldHandBack();
                break;
            case State.Intro:
                Show(hand: true, bigBall: false);
                SetArrows(isActive: false);
                BringHand();
                break;
            // No hand track is started here: an arrival begun by Intro runs on until its separator
            // event pauses it.
            case State.Passive:
                Show(hand: true, bigBall: false);
                SetArrows(isActive: false);
                break;
            case State.PassiveOpponent:
                Show(hand: true, bigBall: false);
                SetArrows(isActive: false);
                PlayHand(EndDrag, false);
                break;
            case State.Active:
                Show(hand: false, bigBall: true);
                break;
            case State.ActiveOpponent:
                Show(hand: true, bigBall: false);
                SetArrows(isActive: true);
                CloseHand();
                break;
        }
    }

    protected override void OnLateUpdate()
    {
        // Hidden still follows the ball; only Disabled, or having no ball, leaves the marker where
        // it was.
        if (state != State.Disabled && _ball != null)
            transform.localPosition = _ball.viewTransform.position;
    }

    private void Show(bool hand, bool bigBall)
    {
        _handObject.SetActive(hand);
        _bigBallObject.SetActive(bigBall);
        _arrowsObject.SetActive(!bigBall);
    }

    private void SetArrows(bool isActive)
    {
        _arrowsAnimator.SetBool("Enabled", true);
        _arrowsAnimator.SetBool("Active", isActive);
    }

    /// <summary>
    /// A time scale of 0 keeps the new track at its start, ready for CloseHand to let it run.
    /// </summary>
    private void HoldHandBack() => PlayHand(StartDrag, false).timeScale = 0;

    private void BringHand()
    {
        var arrival = PlayHand(StartDrag, false);
        arrival.onEvent += passed =>
        {
            // The state is read when the event fires, not when the track starts. If the opponent
            // has begun to drag by then, the hand must not stop halfway.
            if (passed.method == IntroSeparator.value && state != State.ActiveOpponent)
                arrival.timeScale = 0;
        };
    }

    /// <summary>Goes on where the hand waits, and keeps hold of the ball after that.</summary>
    private void CloseHand()
    {
        // A StartDrag track, paused or running, is continued from where it is; with another track
        // or none, StartDrag starts from the beginning.
        var arrival = _handAnimation?.animation.name == StartDrag.value ? _handAnimation : PlayHand(StartDrag, false);
        arrival.timeScale = 1;
        arrival.onComplete += () =>
        {
            // A track that has been replaced must not start the loop over its successor. This also
            // keeps a second handler on the same track from restarting InDrag.
            if (_handAnimation == arrival)
                PlayHand(InDrag, true);
        };
    }

    private SkeletonTrack PlayHand(SkelmoAnimationsLibrary.AnimationName animation, bool loop)
        => _handAnimation = _handSkeletonAnimation.SetAnimation(0, animation.value, loop);
}
