namespace QuarnMobile.Ui.AnimationController.Logic;

/// <summary>Carries what the next state needs out of the one that is left.</summary>
public abstract class BaseTransition
{
    public abstract BaseNextState Execute();

    public sealed record BaseNextState(BaseAnimationState state, Action? onNextStateEntered = null);
}
