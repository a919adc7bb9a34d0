/*
 * Keeps the LiteNetLib state in Data under "State", so the message text is the same whatever the
 * state was.
 */
using LiteNetLib;

namespace QuarnMobile.Network.DgramixAdapter;

public sealed class WrongUnderlyingClientStateException : Exception
{
    public WrongUnderlyingClientStateException(ConnectionState state) : base("Wrong underlying client state") => Data["State"] = state;
}
