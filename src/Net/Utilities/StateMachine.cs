/*
 * Keeps an enum state that moves only along listed transitions, and lets others watch it.
 * StateMachine.SetState checks a change, stores it and fires the event. A StateMachineProxy
 * subscribed to that event maps the new state, and fires its own event if the mapped value
 * differs. Transitions.Forward builds the list for states that only advance.
 */
using QuarnMobile.Events;

namespace QuarnMobile.Network.Utilities;

public interface IStateMachine<TState> where TState : struct, Enum
{
    IEventWithException<Action<TState>> onStateChanged { get; }
    TState state { get; }
}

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
        // Setting the current state again throws even if that pair is listed. A refused change
        // leaves the state as it was and fires nothing.
        if (EqualityComparer<TState>.Default.Equals(_state, newState) || !allowedTransitions.Contains((_state, newState)))
            throw new ForbiddenTransitionException<TState>(_state, newState);
        // Stored before the event, so a subscriber that reads the state sees the new value. If a
        // subscriber sets yet another state, this event still passes on the value it was fired
        // for.
        _state = newState;
        _onStateChanged.Fire(action => action(newState));
    }
}

/// <summary>Shows another machine's state in other terms. A change between two states that map to the same one is not told.</summary>
public sealed class StateMachineProxy<TInternalState, TExternalState> : IStateMachine<TExternalState>
    where TInternalState : struct, Enum where TExternalState : struct, Enum
{
    /// <summary>
    /// Needs an entry for each state the inner machine can reach, because a missing one throws on
    /// lookup.
    /// </summary>
    private readonly IReadOnlyDictionary<TInternalState, TExternalState> _statesMap;
    private readonly EventWithException<Action<TExternalState>> _onStateChanged = new();

    public StateMachineProxy(IStateMachine<TInternalState> internalConnectionStateMachine, IReadOnlyDictionary<TInternalState, TExternalState> statesMap)
    {
        _statesMap = statesMap;
        // The starting state is taken over without an event, so a subscriber has to read it for
        // itself.
        state = statesMap[internalConnectionStateMachine.state];
        internalConnectionStateMachine.onStateChanged.Subscribe(OnInternalStateChanged);
    }

    public IEventWithException<Action<TExternalState>> onStateChanged => _onStateChanged;
    public TExternalState state { get; private set; }

    private void OnInternalStateChanged(TInternalState internalState)
    {
        var newState = _statesMap[internalState];
        // If A and B both map to X, going from A to B ends here, and observers see X throughout.
        if (EqualityComparer<TExternalState>.Default.Equals(state, newState))
            return;
        state = newState;
        _onStateChanged.Fire(action => action(newState));
    }
}

public static class Transitions
{
    /// <summary>From each state to every later one.</summary>
    public static (TState from, TState to)[] Forward<TState>() where TState : struct, Enum
    {
        // GetValues sorts by numeric value, not by place in the source. Values A, B and C give (A,
        // B), (A, C) and (B, C): steps may be skipped but not taken back.
        var states = Enum.GetValues<TState>();
        return [.. states.SelectMany((from, index) => states.Skip(index + 1).Select(to => (from, to)))];
    }
}

/// <summary>
/// Both states go into Data, so the message doesn't vary with them.
/// </summary>
public sealed class ForbiddenTransitionException<TState> : Exception where TState : struct, Enum
{
    public ForbiddenTransitionException(TState from, TState to) : base("Forbidden transition")
    {
        Data["From"] = from;
        Data["To"] = to;
    }
}
