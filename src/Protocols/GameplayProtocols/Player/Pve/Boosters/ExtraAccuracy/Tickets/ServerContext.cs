/*
 * Holds the extra accuracy ticket count, zero unless set.
 */
namespace Common.GameplayProtocols.Player.Pve.Boosters.ExtraAccuracy.Tickets;

public sealed class ServerContext
{
    public int amount;
}
