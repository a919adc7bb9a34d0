using Orvex;

namespace QuarnMobile.Ui.AnimationController.Logic;

public abstract class BaseAnimationState
{
    /// <summary>A state never replaces itself: it asks to be left.</summary>
    public event Action<BaseTransition>? onWillLeave;

    public abstract float normalizedTime { get; }
    public abstract bool isPlaying { get; }

    public virtual void Update() { }

    public abstract void SetAnimationClip(Clip clip);

    public abstract void SetNormalizeTimeWithStop(float normalizedTime);

    public virtual void OnEntering() { }

    public virtual void OnLeaving() { }

    protected void Leave(BaseTransition transition) => onWillLeave?.Invoke(transition);
}

public sealed class AnimationStateProvider(ClipPlayer animation)
{
    public ClipState First() => First(static _ => true);

    public ClipState First(Clip clip) => First(state => state.clip == clip);

    private ClipState First(Func<ClipState, bool> condition)
        => animation.states.FirstOrDefault(condition) ?? throw new Exception("Animation Clip doesn't exist in animator");
}

public sealed record StatesContext(
    ClipPlayer animation, SceneObject gameObject, ActivityTrigger activityTrigger, AnimationStateProvider animationStateProvider)
{
    /// <summary>Lets the player hold the pose of its clip, which moves on only as its time is set.</summary>
    public void Play()
    {
        animation.enabled = true;
        animation.Play();
    }

    public void Stop()
    {
        animation.Stop();
        animation.enabled = false;
    }

    /// <summary>Shows the clip as it stands, once.</summary>
    public void Pose()
    {
        animation.Play();
        animation.Sample();
        animation.Stop();
    }
}

/// <summary>Carries what the next state needs out of the one that is left.</summary>
public abstract class BaseTransition
{
    public abstract BaseNextState Execute();

    public sealed record BaseNextState(BaseAnimationState state, Action? onNextStateEntered = null);
}

/// <summary>Tells the current state that the object comes on or goes off.</summary>
public sealed class ActivityTrigger
{
    public event Action? onEnable;
    public event Action? onDisable;

    public void FireOnEnable() => onEnable?.Invoke();

    public void FireOnDisable() => onDisable?.Invoke();
}

/// <summary>The animation can't do this now: play while it plays, or stop while it stands.</summary>
public sealed class WrongStateException : Exception
{
    private readonly BaseAnimationState _currentState;

    public WrongStateException(BaseAnimationState currentState, Type targetState)
    {
        _currentState = currentState;
        Data["CurrentState"] = currentState.GetType().FullName;
        Data["TargetState"] = targetState.FullName;
    }

    public BaseAnimationState currentState => _currentState;
}
