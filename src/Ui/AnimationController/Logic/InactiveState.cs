/*
 * Keeps clip, time and speed while the object is off, and leaves the player alone. Play, Stop and
 * the setters only change these values. When the object comes on, the state leaves by one of two
 * transitions, which write the time into the clip's state and then either play or show a single
 * pose.
 */
using Implementation.Logic.StateMachine.Abstract;
using Orvex;

namespace QuarnMobile.Ui.AnimationController.Logic;

/// <summary>The object is off; a play goes on from its place when it comes on again.</summary>
public sealed class InactiveState(StatesContext statesContext, ClipState currentAnimationState, float normalizedTime, float? animationSpeed)
    : BaseAnimationState, IPlayableState, IStoppableState
{
    private ClipState _currentAnimationState = currentAnimationState;
    private float _normalizedTime = normalizedTime;
    /// <summary>
    /// Null means that the object comes back standing still.
    /// </summary>
    private float? _animationSpeed = animationSpeed;

    public override float normalizedTime => _normalizedTime;
    /// <summary>
    /// False even with a speed waiting, so a process that loops on isPlaying ends when the object
    /// goes off.
    /// </summary>
    public override bool isPlaying => false;

    public override void OnEntering() => statesContext.activityTrigger.onEnable += OnActivated;

    public override void OnLeaving() => statesContext.activityTrigger.onEnable -= OnActivated;

    /// <summary>
    /// May be called again and again here: the last speed wins, where a playing state would make
    /// the second call throw.
    /// </summary>
    public void Play(float speed) => _animationSpeed = speed;

    public void Stop() => _animationSpeed = null;

    public override void SetAnimationClip(Clip clip)
        => _currentAnimationState = statesContext.animationStateProvider.First(clip);

    public override void SetNormalizeTimeWithStop(float normalizedTime) => _normalizedTime = normalizedTime;

    /// <summary>
    /// Gone off at 0.4 with speed 1, it comes back playing from 0.4; after a Stop in the meantime
    /// it comes back posed at 0.4.
    /// </summary>
    private void OnActivated() => Leave(_animationSpeed is { } speed
        ? new TransitionByActivatingToPlay(statesContext, _currentAnimationState, _normalizedTime, speed)
        : new TransitionByActivatingWithStop(statesContext, _currentAnimationState, _normalizedTime));

    private sealed class TransitionByActivatingToPlay(StatesContext context, ClipState state, float normalizedTime, float speed) : BaseTransition
    {
        public override BaseNextState Execute()
        {
            // The time goes in before the player starts, so that it takes up the held place.
            state.normalizedTime = normalizedTime;
            context.Play();
            return new BaseNextState(new PlayingActivatedState(context, state, normalizedTime, speed));
        }
    }

    private sealed class TransitionByActivatingWithStop(StatesContext context, ClipState state, float normalizedTime) : BaseTransition
    {
        public override BaseNextState Execute()
        {
            state.normalizedTime = normalizedTime;
            context.Pose();
            return new BaseNextState(new StoppedActivatedState(context, state, normalizedTime));
        }
    }
}
