/*
 * Holds the energy ticket count together with its upper limit.
 */
namespace Common.GameplayProtocols.Player.Pve.Energy.Tickets;

public sealed class ServerContext
{
    public int amount;
    public int maxAmount;
}
