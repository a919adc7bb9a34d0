/*
 * Holds the current state and replaces it when that state asks to be left. The old state is
 * detached and told it is leaving, the transition builds the next one, that is entered, and last
 * its callback runs. Callers reach abilities of the state through a cast that throws if they are
 * missing.
 */
namespace QuarnMobile.Ui.AnimationController.Logic;

public sealed class StateMachine : IDisposable
{
    /// <summary>
    /// Null while a transition executes and after Dispose.
    /// </summary>
    private BaseAnimationState? _currentState;
    private bool _inTransition;
    private bool _disposed;

    public StateMachine(BaseAnimationState initialState) => SetCurrentState(initialState);

    public BaseAnimationState currentState => _currentState!;

    public T GetCurrentStateAs<T>() where T : class
        => _currentState as T ?? throw new WrongStateException(currentState, typeof(T));

    public void Dispose()
    {
        if (_disposed)
            throw new Exception("StateMachine already disposed");
        ResetCurrentState();
        _disposed = true;
    }

    private void SetCurrentState(BaseAnimationState state)
    {
        _currentState = state;
        // Entered before the machine listens, so a state must not ask to be left in OnEntering:
        // the request would reach nobody.
        state.OnEntering();
        state.onWillLeave += OnStateWillLeave;
    }

    private void ResetCurrentState()
    {
        if (_currentState == null)
            return;
        _currentState.onWillLeave -= OnStateWillLeave;
        _currentState.OnLeaving();
        _currentState = null;
    }

    private void OnStateWillLeave(BaseTransition transition)
    {
        // The next state is already listened to when its entered callback runs; a leave from there
        // ends here.
        if (_inTransition)
            throw new Exception("Attempt to leave state during transition");
        _inTransition = true;
        ResetCurrentState();
        var next = transition.Execute();
        SetCurrentState(next.state);
        next.onNextStateEntered?.Invoke();
        _inTransition = false;
    }
}
