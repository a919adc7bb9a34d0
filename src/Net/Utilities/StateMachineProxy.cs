/*
 * Translates the state of an inner machine through a fixed map. The constructor maps the current
 * state and then subscribes; from there on each inner change is mapped, compared and passed on
 * only if the outer value differs.
 */
using QuarnMobile.Events;

namespace QuarnMobile.Network.Utilities;

/// <summary>Shows another machine's state in other terms. A change between two states that map to the same one is not told.</summary>
public sealed class StateMachineProxy<TInternalState, TExternalState> : IStateMachine<TExternalState>
    where TInternalState : struct, Enum where TExternalState : struct, Enum
{
    /// <summary>
    /// Must cover each inner state that can occur, since the lookup throws on a missing key.
    /// </summary>
    private readonly IReadOnlyDictionary<TInternalState, TExternalState> _statesMap;
    private readonly EventWithException<Action<TExternalState>> _onStateChanged = new();

    public StateMachineProxy(IStateMachine<TInternalState> internalConnectionStateMachine, IReadOnlyDictionary<TInternalState, TExternalState> statesMap)
    {
        _statesMap = statesMap;
        state = statesMap[internalConnectionStateMachine.state];
        internalConnectionStateMachine.onStateChanged.Subscribe(OnInternalStateChanged);
    }

    public IEventWithException<Action<TExternalState>> onStateChanged => _onStateChanged;
    public TExternalState state { get; private set; }

    private void OnInternalStateChanged(TInternalState internalState)
    {
        var newState = _statesMap[internalState];
        if (EqualityComparer<TExternalState>.Default.Equals(state, newState))
            return;
        // Updated before the event, so observers that read the state during the call find the new
        // value.
        state = newState;
        _onStateChanged.Fire(action => action(newState));
    }
}
