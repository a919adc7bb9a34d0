/*
 * Holds the step reversal ticket count, zero unless set.
 */
namespace Common.GameplayProtocols.Player.Pve.Boosters.ReverseStep.Tickets;

public sealed class ServerContext
{
    public int amount;
}
