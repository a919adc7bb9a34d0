/*
 * Holds the cue ball drag ticket count, zero unless set.
 */
namespace Common.GameplayProtocols.Player.Pve.Boosters.DragCueBall.Tickets;

public sealed class ServerContext
{
    public int amount;
}
