/*
 * Holds a nickname together with the flag for premium players.
 */
namespace Common.Matchmaking.Protocols.Nickname;

public sealed class ServerContext
{
    public required string value;
    public bool isPremium;
}
