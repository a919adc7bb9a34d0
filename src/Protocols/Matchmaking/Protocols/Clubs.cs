/*
 * Holds the clubs part of the server's context, a single points count.
 */
namespace Common.Matchmaking.Protocols.Clubs;

public sealed class ServerContext
{
    public int clubPoints;
}
