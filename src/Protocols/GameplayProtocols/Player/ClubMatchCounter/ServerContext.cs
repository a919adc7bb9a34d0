/*
 * Holds the number of club matches finished, as a plain total.
 */
namespace Common.GameplayProtocols.Player.ClubMatchCounter;

public sealed class ServerContext
{
    public int matchesFinished;
}
