/*
 * Holds the rank of a cue collection as an index.
 */
namespace Common.Matchmaking.Protocols.CueCollectionRank;

public sealed class ServerContext
{
    public int index;
}
