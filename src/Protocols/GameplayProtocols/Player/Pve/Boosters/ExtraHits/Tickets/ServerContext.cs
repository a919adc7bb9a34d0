/*
 * Holds the extra hits ticket count, zero unless set.
 */
namespace Common.GameplayProtocols.Player.Pve.Boosters.ExtraHits.Tickets;

public sealed class ServerContext
{
    public int amount;
}
