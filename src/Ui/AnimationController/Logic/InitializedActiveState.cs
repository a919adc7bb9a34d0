/*
 * Serves as the base of the states in which the object is on and the clip is known. It keeps its
 * own time and that of the clip's state in step, within 0 to 1. Subclasses extend the change of
 * clip to refresh the player.
 */
using Orvex;

namespace QuarnMobile.Ui.AnimationController.Logic;

public abstract class InitializedActiveState(StatesContext statesContext, ClipState currentAnimationState, float normalizedTime)
    : BaseAnimationState
{
    protected readonly StatesContext _statesContext = statesContext;
    protected ClipState _currentAnimationState = currentAnimationState;
    /// <summary>
    /// Clamps only this copy; the clip's state gets its time from the transition that builds this
    /// one.
    /// </summary>
    private float _normalizedTime = float.Clamp(normalizedTime, 0, 1);

    public override float normalizedTime => _normalizedTime;

    public override void SetAnimationClip(Clip clip) => SetAnimationState(_statesContext.animationStateProvider.First(clip));

    public virtual void SetAnimationState(ClipState animationState)
    {
        _currentAnimationState = animationState ?? throw new Exception("Animation state is null");
        _statesContext.animation.clip = animationState.clip;
        // At speed 0 the player doesn't move the clip by itself; only the times set here do.
        animationState.speed = 0;
        SetNormalizedTimeInternal(0);
    }

    /// <summary>
    /// A step to 1.03 is stored as 1 in both places.
    /// </summary>
    protected void SetNormalizedTimeInternal(float normalizedTime)
    {
        _normalizedTime = float.Clamp(normalizedTime, 0, 1);
        _currentAnimationState.normalizedTime = _normalizedTime;
    }
}
