/*
 * Holds the ball removal ticket count, zero unless set.
 */
namespace Common.GameplayProtocols.Player.Pve.Boosters.BallRemoval.Tickets;

public sealed class ServerContext
{
    public int amount;
}
