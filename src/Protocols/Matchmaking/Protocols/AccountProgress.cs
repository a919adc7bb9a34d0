/*
 * Snapshot of the account level, held as an index.
 */
namespace Common.Matchmaking.Protocols.AccountProgress;

public sealed class ServerContext
{
    public int levelIndex;
}
