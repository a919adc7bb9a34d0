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
