/*
 * Drives one menu by handing requests to the state it is in and switching that state when a
 * successor is named. MenuController forwards to currentState of the MenuStateMachine; the state
 * calls SetNextState on the repository, whose event makes the machine leave the old state, consume
 * the slot and enter the new one. This happens inside the caller's call, so an immediate request
 * ends in a resting state, while a Start request returns an operation to wait for. The controller
 * adds one flag, which tells a stash made by a flow from one made by the manager.
 */
using QuarnMobile.AsyncOperation;

namespace QuarnMobile.Ui.MenuSystem;

using AsyncOperation = AsyncOperation.AsyncOperation;

/// <summary>What a menu manager can ask of a menu. What doesn't fit the menu's state is refused with an exception.</summary>
public interface IMenuController
{
    /// <summary>The menu was stashed by a flow, so the manager neither stashes nor unstashes it.</summary>
    bool isHandleStashActivated { get; }

    /// <summary>
    /// Only a hidden menu accepts this; the operation finishes once the menu has entered
    /// ShownState.
    /// </summary>
    IAsyncOperation StartShow(int sortOrder);

    void ShowImmediately(int sortOrder);

    IAsyncOperation StartHide();

    void HideImmediately();

    void StashImmediately();

    void UnStashImmediately();

    void HandleStashImmediately();

    /// <summary>
    /// Throws unless HandleStashImmediately came before and no hide has cleared the flag since.
    /// </summary>
    void HandleUnStashImmediately();

    void SetSortOrder(int sortOrder);
}

public sealed class MenuController(MenuStateMachine menuStateMachine) : IMenuController
{
    private bool _isHandleStashActivated;

    public bool isHandleStashActivated => _isHandleStashActivated;

    /// <summary>
    /// Read anew for each call, because a call may replace the state before it returns.
    /// </summary>
    private BaseState state => menuStateMachine.currentState;

    public IAsyncOperation StartShow(int sortOrder) => state.StartShowMenu(sortOrder);

    public void ShowImmediately(int sortOrder) => state.ShowMenuImmediately(sortOrder);

    public IAsyncOperation StartHide()
    {
        // The state is asked first: if it refuses, the exception leaves the flag as it was. The
        // flag drops as the hiding starts, not when it ends.
        var operation = state.StartHideMenu();
        ForgetHandleStash();
        return operation;
    }

    public void HideImmediately()
    {
        state.HideMenuImmediately();
        ForgetHandleStash();
    }

    public void StashImmediately() => state.StashMenuImmediately();

    public void UnStashImmediately() => state.UnStashMenuImmediately();

    public void HandleStashImmediately()
    {
        if (_isHandleStashActivated)
            throw new Exception("handle stash already activated");
        _isHandleStashActivated = true;
        StashImmediately();
    }

    public void HandleUnStashImmediately()
    {
        if (!_isHandleStashActivated)
            throw new Exception("handle stash is not active");
        _isHandleStashActivated = false;
        UnStashImmediately();
    }

    public void SetSortOrder(int sortOrder) => state.SetSortOrder(sortOrder);

    /// <summary>The instance goes back to the pool, where its next user must not find it stashed.</summary>
    private void ForgetHandleStash() => _isHandleStashActivated = false;
}

public sealed class MenuStateMachine
{
    private readonly IMenuNextStateRepository _menuNextStateRepository;
    private BaseState _currentState;

    public MenuStateMachine(IMenuNextStateRepository menuNextStateRepository, BaseState initialState)
    {
        _menuNextStateRepository = menuNextStateRepository;
        _currentState = initialState;
        // Only OnEnter runs for the initial state; starting or executing a transition is left to
        // ChangeState, so a menu must begin in a resting state such as HiddenState.
        initialState.OnEnter();
        menuNextStateRepository.onNextStateContextSet += ChangeState;
    }

    public BaseState currentState => _currentState;

    /// <summary>An immediate transition sets its successor from inside this call, so the slot is emptied before the new state runs.</summary>
    private void ChangeState()
    {
        // The slot is still full here, so an OnExit that called SetNextState would get its
        // exception.
        _currentState.OnExit();
        var next = _menuNextStateRepository.ConsumeNextStateContext();
        // Types are compared, not instances: a new ShownState can't follow a ShownState, but it
        // can follow UnStashingImmediatelyTransitionState.
        if (next.nextState.GetType() == _currentState.GetType())
            throw new Exception("Attempt to change activityComponent to the same state")
            {
                Data = { ["CurrentState"] = _currentState.GetType(), ["NextState"] = next.nextState.GetType() },
            };
        _currentState = next.nextState;
        _currentState.OnEnter();
        // ShowMenuImmediately goes from HiddenState to ShowingImmediatelyTransitionState, then
        // through a nested ChangeState to ShownState, so _currentState may have moved on when this
        // branch returns.
        if (_currentState is IAsyncTransitionState asyncTransition)
            asyncTransition.StartExecuteTransition();
        else if (_currentState is IImmediatelyTransitionState immediateTransition)
            immediateTransition.ExecuteTransitionImmediately();
        // Comes last, so whoever waits on the operation finds the new state entered.
        next.transitionStateAsyncOperation?.SetFinished();
    }
}

public interface IMenuStateChanger
{
    /// <summary>The operation is finished once the state has been entered.</summary>
    void SetNextState(BaseState nextState, AsyncOperation? transitionStateAsyncOperation = null);
}

public interface IMenuNextStateRepository
{
    event Action? onNextStateContextSet;

    NextStateContext ConsumeNextStateContext();

    public sealed record NextStateContext(BaseState nextState, AsyncOperation? transitionStateAsyncOperation);
}

/// <summary>The slot through which a state names its successor.</summary>
public sealed class MenuNextStateRepository : IMenuStateChanger, IMenuNextStateRepository
{
    private IMenuNextStateRepository.NextStateContext? _nextStateContext;

    public event Action? onNextStateContextSet;

    public void SetNextState(BaseState nextState, AsyncOperation? transitionStateAsyncOperation = null)
    {
        if (_nextStateContext != null)
            throw new Exception("MenuSystem: next menu state already set")
            {
                Data = { ["SetNextState"] = _nextStateContext.nextState.GetType(), ["NewNextState"] = nextState.GetType() },
            };
        _nextStateContext = new IMenuNextStateRepository.NextStateContext(nextState, transitionStateAsyncOperation);
        onNextStateContextSet?.Invoke();
    }

    public IMenuNextStateRepository.NextStateContext ConsumeNextStateContext()
    {
        var context = _nextStateContext ?? throw new Exception("MenuNextStateRepository: nothing to consume");
        _nextStateContext = null;
        return context;
    }
}
