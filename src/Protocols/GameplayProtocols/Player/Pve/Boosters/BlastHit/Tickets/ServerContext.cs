/*
 * Holds the blast hit ticket count, zero unless set.
 */
namespace Common.GameplayProtocols.Player.Pve.Boosters.BlastHit.Tickets;

public sealed class ServerContext
{
    public int amount;
}
