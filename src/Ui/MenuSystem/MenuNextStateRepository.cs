/*
 * Holds at most one pending successor: SetNextState fills the slot and raises
 * onNextStateContextSet, and the listener takes it with ConsumeNextStateContext inside the same
 * call.
 */
namespace QuarnMobile.Ui.MenuSystem;

using AsyncOperation = AsyncOperation.AsyncOperation;

/// <summary>The slot through which a state names its successor.</summary>
public sealed class MenuNextStateRepository : IMenuStateChanger, IMenuNextStateRepository
{
    private IMenuNextStateRepository.NextStateContext? _nextStateContext;

    public event Action? onNextStateContextSet;

    public void SetNextState(BaseState nextState, AsyncOperation? transitionStateAsyncOperation = null)
    {
        // A full slot means the earlier successor was not consumed, as when nobody listens or a
        // state's OnExit names another one.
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
        // Empties the slot, which SetNextState needs before it accepts again.
        var context = _nextStateContext ?? throw new Exception("MenuNextStateRepository: nothing to consume");
        _nextStateContext = null;
        return context;
    }
}
