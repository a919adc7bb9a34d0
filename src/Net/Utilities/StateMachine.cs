using QuarnMobile.Events;

namespace QuarnMobile.Network.Utilities;

/// <summary>A state that changes only along the given transitions and tells of each change.</summary>
public sealed class StateMachine<TState>(TState initialState, IReadOnlyCollection<(TState from, TState to)> allowedTransitions)
    : IStateMachine<TState> where TState : struct, Enum
{
    private readonly EventWithException<Action<TState>> _onStateChanged = new();
    private TState _state = initialState;

    public IEventWithException<Action<TState>> onStateChanged => _onStateChanged;
    public TState state => _state;

    public void SetState(TState newState)
    {
        if (EqualityComparer<TState>.Default.Equals(_state, newState) || !allowedTransitions.Contains((_state, newState)))
            throw new ForbiddenTransitionException<TState>(_state, newState);
        _state = newState;
        _onStateChanged.Fire(action => action(newState));
    }
}
