/*
 * Holds a menu's current state and replaces it whenever the repository announces a successor: the
 * old state is left, the new one entered, its transition started or run, and the waiting operation
 * finished.
 */
namespace QuarnMobile.Ui.MenuSystem;

public sealed class MenuStateMachine
{
    private readonly IMenuNextStateRepository _menuNextStateRepository;
    private BaseState _currentState;

    public MenuStateMachine(IMenuNextStateRepository menuNextStateRepository, BaseState initialState)
    {
        _menuNextStateRepository = menuNextStateRepository;
        _currentState = initialState;
        initialState.OnEnter();
        menuNextStateRepository.onNextStateContextSet += ChangeState;
    }

    public BaseState currentState => _currentState;

    /// <summary>An immediate transition sets its successor from inside this call, so the slot is emptied before the new state runs.</summary>
    private void ChangeState()
    {
        _currentState.OnExit();
        var next = _menuNextStateRepository.ConsumeNextStateContext();
        if (next.nextState.GetType() == _currentState.GetType())
            throw new Exception("Attempt to change activityComponent to the same state")
            {
                Data = { ["CurrentState"] = _currentState.GetType(), ["NextState"] = next.nextState.GetType() },
            };
        _currentState = next.nextState;
        _currentState.OnEnter();
        // An immediate transition calls SetNextState in here and so re-enters ChangeState; the
        // inner call finishes first and leaves the resting state in _currentState.
        if (_currentState is IAsyncTransitionState asyncTransition)
            asyncTransition.StartExecuteTransition();
        else if (_currentState is IImmediatelyTransitionState immediateTransition)
            immediateTransition.ExecuteTransitionImmediately();
        // Passed by the async transition states as they end; for the other changes it is null.
        next.transitionStateAsyncOperation?.SetFinished();
    }
}
