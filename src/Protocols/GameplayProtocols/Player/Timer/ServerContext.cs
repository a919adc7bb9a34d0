/*
 * Holds a single UTC moment, which doesn't advance by itself.
 */
namespace Common.GameplayProtocols.Player.Timer;

public sealed class ServerContext
{
    public DateTime utcNow;
}
