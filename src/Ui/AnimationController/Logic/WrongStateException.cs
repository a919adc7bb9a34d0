namespace QuarnMobile.Ui.AnimationController.Logic;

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
