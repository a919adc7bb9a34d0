using QuarnMobile.Events;

namespace QuarnMobile.Network.Utilities;

/// <summary>Shows a state machine in other terms; several of its states may look the same from outside.</summary>
public sealed class StateMachineProxy<TInternalState, TExternalState> : IStateMachine<TExternalState>
    where TInternalState : struct, Enum
    where TExternalState : struct, Enum
{
    private readonly IReadOnlyDictionary<TInternalState, TExternalState> _statesMap;
    private readonly EventWithException<Action<TExternalState>> _onStateChanged = new();
    private TExternalState _state;

    public StateMachineProxy(IStateMachine<TInternalState> internalStateMachine, IReadOnlyDictionary<TInternalState, TExternalState> statesMap)
    {
        _statesMap = statesMap;
        _state = statesMap[internalStateMachine.state];
        internalStateMachine.onStateChanged.Subscribe(OnInternalStateChanged);
    }

    public IEventWithException<Action<TExternalState>> onStateChanged => _onStateChanged;
    public TExternalState state => _state;

    private void OnInternalStateChanged(TInternalState internalState)
    {
        var newState = _statesMap[internalState];
        if (EqualityComparer<TExternalState>.Default.Equals(_state, newState))
            return;
        _state = newState;
        _onStateChanged.Fire(action => action(newState));
    }
}
