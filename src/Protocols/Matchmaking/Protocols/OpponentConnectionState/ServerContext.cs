/*
 * Holds whether the opponent is connected, as plain protocol state.
 */
namespace Common.Matchmaking.Protocols.OpponentConnectionState;

public sealed class ServerContext
{
    public bool isConnected;
}
