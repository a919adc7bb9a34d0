/*
 * Stands on one pose while the object is on. The player is not running, so a new clip or time must
 * be posed at once to be seen. Play leaves for the playing state from the held time, and the
 * object's going off leaves for the inactive state.
 */
using Implementation.Logic.StateMachine.Abstract;
using Orvex;

namespace QuarnMobile.Ui.AnimationController.Logic;

/// <summary>
/// Neither stoppable nor force-finishable, so Stop and ForceFinish throw WrongStateException here.
/// </summary>
public sealed class StoppedActivatedState(StatesContext statesContext, ClipState currentAnimationState, float normalizedTime)
    : InitializedActiveState(statesContext, currentAnimationState, normalizedTime), IPlayableState
{
    public override bool isPlaying => false;

    public override void OnEntering() => _statesContext.activityTrigger.onDisable += OnDeactivated;

    public override void OnLeaving() => _statesContext.activityTrigger.onDisable -= OnDeactivated;

    /// <summary>
    /// At the clip's end, Play(1) stops again on its first update and sends no events, while
    /// Play(-1) runs back from there.
    /// </summary>
    public void Play(float speed) => Leave(new TransitionByPlaying(_statesContext, _currentAnimationState, normalizedTime, speed));

    public override void SetAnimationState(ClipState animationState)
    {
        base.SetAnimationState(animationState);
        // The base class has set the time to 0, so this shows the new clip's first frame.
        _statesContext.Pose();
    }

    public override void SetNormalizeTimeWithStop(float normalizedTime)
    {
        SetNormalizedTimeInternal(normalizedTime);
        _statesContext.Pose();
    }

    private void OnDeactivated() => Leave(new TransitionByDeactivating(_statesContext, _currentAnimationState, normalizedTime));

    private sealed class TransitionByPlaying(StatesContext context, ClipState state, float normalizedTime, float speed) : BaseTransition
    {
        public override BaseNextState Execute()
        {
            state.normalizedTime = normalizedTime;
            context.Play();
            return new BaseNextState(new PlayingActivatedState(context, state, normalizedTime, speed));
        }
    }

    private sealed class TransitionByDeactivating(StatesContext context, ClipState state, float normalizedTime) : BaseTransition
    {
        public override BaseNextState Execute()
        {
            context.Stop();
            // With no speed the object comes back standing, unless Play is called while it is off.
            return new BaseNextState(new InactiveState(context, state, normalizedTime, null));
        }
    }
}
