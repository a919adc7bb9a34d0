/*
 * Reports a refused state change, with both states in Data so that the message is the same for all
 * pairs.
 */
namespace QuarnMobile.Network.Utilities;

public sealed class ForbiddenTransitionException<TState> : Exception where TState : struct, Enum
{
    public ForbiddenTransitionException(TState from, TState to) : base("Forbidden transition")
    {
        Data["From"] = from;
        Data["To"] = to;
    }
}
