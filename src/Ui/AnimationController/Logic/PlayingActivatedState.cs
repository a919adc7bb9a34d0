/*
 * Moves the clip by hand: each update turns unscaled frame time into a step, writes the new time,
 * sends the events passed and stops at the end. Stop, a forced finish and a set time all leave for
 * the stopped state. The object's going off leaves for the inactive state and takes the speed
 * along, so that the play can go on later. Each of these transitions stops the player before the
 * next state is built.
 */
using Implementation.Logic.StateMachine.Abstract;
using Orvex;
using QuarnMobile.MathHelpers;

namespace QuarnMobile.Ui.AnimationController.Logic;

public sealed class PlayingActivatedState : InitializedActiveState, IStoppableState, IForceFinishableState
{
    /// <summary>A slower frame moves the clip no further than this, so that a hitch doesn't swallow the animation.</summary>
    private const float MinFps = 30;

    private readonly float _animationSpeed;
    /// <summary>
    /// Belongs to the current clip and must change with it, or events of the old clip would be
    /// sent.
    /// </summary>
    private IReadOnlyList<ClipEvent> _currentAnimationStateEvents;

    public PlayingActivatedState(StatesContext statesContext, ClipState currentAnimationState, float normalizedTime, float animationSpeed)
        : base(statesContext, currentAnimationState, normalizedTime)
    {
        _animationSpeed = animationSpeed;
        _currentAnimationStateEvents = currentAnimationState.clip.events;
    }

    /// <summary>
    /// Speed 0 counts as backward: at time 0 it stops on the first update, elsewhere it stands
    /// still and still counts as playing.
    /// </summary>
    public bool forward => _animationSpeed > 0;
    public override bool isPlaying => true;

    private SceneObject gameObject => _statesContext.gameObject;

    public override void OnEntering() => _statesContext.activityTrigger.onDisable += OnDeactivated;

    public override void OnLeaving() => _statesContext.activityTrigger.onDisable -= OnDeactivated;

    public override void Update()
    {
        var previous = normalizedTime;
        // A hitch of 0.2 s counts as 1/30 s: at speed 1 a clip of 2 s moves by about 0.017 instead
        // of 0.1.
        var delta = float.Clamp(gameObject.engine.frame.unscaledDeltaTime, 0, 1 / MinFps);
        var next = previous + delta * _animationSpeed / _currentAnimationState.length;
        SetNormalizedTimeInternal(next);
        var isLast = IsStopNeeded(next);
        // Events go out before Stop, so their receivers still find the animation playing.
        TryInvokeAnimationEvent(previous, isLast);
        if (isLast)
            Stop();
    }

    public void Stop()
    {
        // Puts the time just set on the object while the player still runs; the stopped state
        // doesn't pose on entering.
        _statesContext.animation.Sample();
        Leave(new TransitionByStopping(_statesContext, _currentAnimationState, normalizedTime));
    }

    /// <summary>
    /// Forward from 0.4 it jumps to 1 and sends the events from 0.4 up to and including 1. Backward
    /// it jumps to 0 and sends none.
    /// </summary>
    public void ForceFinish()
    {
        var previous = normalizedTime;
        SetNormalizedTimeInternal(forward ? 1 : 0);
        TryInvokeAnimationEvent(previous, true);
        Stop();
    }

    /// <summary>
    /// The play goes on at the same speed from the new clip's start.
    /// </summary>
    public override void SetAnimationState(ClipState animationState)
    {
        base.SetAnimationState(animationState);
        _currentAnimationStateEvents = animationState.clip.events;
        _statesContext.animation.Play();
    }

    /// <summary>
    /// Sends no events for the part it jumps over. The player is started again so that Stop has a
    /// running clip to sample.
    /// </summary>
    public override void SetNormalizeTimeWithStop(float normalizedTime)
    {
        SetNormalizedTimeInternal(normalizedTime);
        _statesContext.animation.Play();
        Stop();
    }

    private bool IsStopNeeded(float next) => forward ? next >= 1 : next <= 0;

    private void TryInvokeAnimationEvent(float previous, bool isLastUpdate)
    {
        // Events are sent only when time moves forward.
        if (previous >= normalizedTime)
            return;
        foreach (var passed in _currentAnimationStateEvents)
        {
            var time = passed.time / _currentAnimationState.length;
            // The range includes its start but not its end: with steps 0.45 to 0.5 and 0.5 to
            // 0.55, an event at 0.5 is sent once, in the second. The last update has no successor,
            // so it also takes an event at its very end.
            if (previous <= time && time < normalizedTime || isLastUpdate && Floats.Approximately(time, normalizedTime))
                passed.Send(gameObject);
        }
    }

    private void OnDeactivated()
        => Leave(new TransitionByDeactivating(_statesContext, _currentAnimationState, normalizedTime, _animationSpeed));

    private sealed class TransitionByStopping(StatesContext context, ClipState state, float normalizedTime) : BaseTransition
    {
        public override BaseNextState Execute()
        {
            context.Stop();
            return new BaseNextState(new StoppedActivatedState(context, state, normalizedTime));
        }
    }

    private sealed class TransitionByDeactivating(StatesContext context, ClipState state, float normalizedTime, float speed) : BaseTransition
    {
        public override BaseNextState Execute()
        {
            context.Stop();
            return new BaseNextState(new InactiveState(context, state, normalizedTime, speed));
        }
    }
}
