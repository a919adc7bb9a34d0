/*
 * Holds a single flag on whether the client's address was requested.
 */
namespace Common.GameplayProtocols.Player.ClientIp;

public sealed class ServerContext
{
    public bool requested;
}
