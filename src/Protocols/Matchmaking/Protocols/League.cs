/*
 * Holds the index of a league as this protocol's state.
 */
namespace Common.Matchmaking.Protocols.League;

public sealed class ServerContext
{
    public int index;
}
