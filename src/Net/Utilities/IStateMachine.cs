/*
 * Shows a state and its changes to observers without a way to set it.
 */
using QuarnMobile.Events;

namespace QuarnMobile.Network.Utilities;

public interface IStateMachine<TState> where TState : struct, Enum
{
    IEventWithException<Action<TState>> onStateChanged { get; }
    TState state { get; }
}
