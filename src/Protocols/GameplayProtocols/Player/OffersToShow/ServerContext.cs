/*
 * Holds the current state, which may be null.
 */
namespace Common.GameplayProtocols.Player.OffersToShow;

public sealed class ServerContext
{
    public IState? state;
}
