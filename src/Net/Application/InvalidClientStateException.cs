/*
 * Reports a client in the wrong state for what was asked, with that state in Data.
 */
using QuarnMobile.Network.Transport;

namespace QuarnMobile.Network.Application;

public sealed class InvalidClientStateException : Exception
{
    public InvalidClientStateException(ClientState state) : base("Invalid IClient state") => Data["State"] = state;
}
