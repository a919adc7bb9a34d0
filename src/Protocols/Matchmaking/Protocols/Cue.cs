/*
 * Identifies a cue by its key and its level index.
 */
namespace Common.Matchmaking.Protocols.Cue;

public sealed class ServerContext
{
    public required string key;
    public int levelIndex;
}
