/*
 * Collects clip, time, speed and a forced finish until the component starts, then applies them
 * together. Initialize picks the clip, takes its movement away from the player, shows the pose and
 * leaves for the playing or the stopped state. Until then nothing is sent to the player, and later
 * calls overwrite earlier ones.
 */
using Implementation.Logic.StateMachine.Abstract;
using Orvex;

namespace QuarnMobile.Ui.AnimationController.Logic;

/// <summary>Remembers what is asked before the component has started.</summary>
public sealed class UninitializedState(StatesContext statesContext)
    : BaseAnimationState, IPlayableState, IStoppableState, IForceFinishableState
{
    /// <summary>
    /// Null picks the player's first clip. A clip the player doesn't have throws only in
    /// Initialize, where it is looked up.
    /// </summary>
    private Clip? _targetAnimationClip;
    private float? _targetSpeed;
    private float? _targetNormalizedTime;
    /// <summary>
    /// Not taken back once set, so a later Play throws.
    /// </summary>
    private bool _forceFinished;

    public override float normalizedTime => _targetNormalizedTime ?? 0;
    /// <summary>
    /// True as soon as a play is asked for, so a process waiting for its end doesn't finish before
    /// the start.
    /// </summary>
    public override bool isPlaying => _targetSpeed != null;

    public void Play(float speed)
    {
        if (_forceFinished)
            throw new Exception("Cannot continue skipped animation");
        _targetSpeed = speed;
    }

    public void Stop() => _targetSpeed = null;

    /// <summary>
    /// Only noted here; the events wait for Initialize, where the clip is known.
    /// </summary>
    public void ForceFinish() => _forceFinished = true;

    public override void SetAnimationClip(Clip clip) => _targetAnimationClip = clip;

    public override void SetNormalizeTimeWithStop(float normalizedTime) => _targetNormalizedTime = normalizedTime;

    public void Initialize()
    {
        var (animation, gameObject, _, provider) = statesContext;
        animation.playAutomatically = false;
        var state = _targetAnimationClip == null ? provider.First() : provider.First(_targetAnimationClip);
        animation.clip = state.clip;
        state.speed = 0;
        // A skipped animation ends at 1 and stopped, and all the clip's events are sent, also
        // those before a time set earlier.
        if (_forceFinished)
        {
            _targetNormalizedTime = 1;
            _targetSpeed = null;
            foreach (var passed in state.clip.events)
                passed.Send(gameObject);
        }
        // Reads the remembered time, so it must follow the block above: 1 after a forced finish, 0
        // if no time was set.
        state.normalizedTime = normalizedTime;
        statesContext.Pose();
        // The transition to play switches the player on again; the one to stop leaves it off.
        animation.enabled = false;
        Leave(_targetSpeed is { } speed
            ? new TransitionByInitializingToPlay(statesContext, state, normalizedTime, speed)
            : new TransitionByInitializingToStop(statesContext, state, normalizedTime));
    }

    private sealed class TransitionByInitializingToPlay(StatesContext context, ClipState state, float normalizedTime, float speed)
        : BaseTransition
    {
        public override BaseNextState Execute()
        {
            state.normalizedTime = normalizedTime;
            context.Play();
            return new BaseNextState(new PlayingActivatedState(context, state, normalizedTime, speed));
        }
    }

    private sealed class TransitionByInitializingToStop(StatesContext context, ClipState state, float normalizedTime) : BaseTransition
    {
        /// <summary>
        /// Initialize has already posed the object, so there is nothing left to show.
        /// </summary>
        public override BaseNextState Execute() => new(new StoppedActivatedState(context, state, normalizedTime));
    }
}
