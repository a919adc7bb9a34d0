/*
 * Holds the player's soft currency as one 64-bit amount.
 */
namespace Common.GameplayProtocols.Player.Pve.SoftCurrency;

public sealed class ServerContext
{
    public long amount;
}
