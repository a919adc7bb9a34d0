/*
 * Holds the player's hard currency as one 64-bit amount.
 */
namespace Common.GameplayProtocols.Player.Pve.HardCurrency;

public sealed class ServerContext
{
    public long amount;
}
