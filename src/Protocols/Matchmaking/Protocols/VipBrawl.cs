/*
 * Holds the key of the current crown, or null without one.
 */
namespace Common.Matchmaking.Protocols.VipBrawl;

public sealed class ServerContext
{
    public string? currentCrownKey;
}
