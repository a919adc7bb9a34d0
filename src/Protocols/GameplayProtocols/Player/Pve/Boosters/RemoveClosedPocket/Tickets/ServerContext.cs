/*
 * Holds the closed pocket removal ticket count, zero unless set.
 */
namespace Common.GameplayProtocols.Player.Pve.Boosters.RemoveClosedPocket.Tickets;

public sealed class ServerContext
{
    public int amount;
}
