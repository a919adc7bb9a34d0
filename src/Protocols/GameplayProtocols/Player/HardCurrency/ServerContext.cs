/*
 * Holds the player's hard currency as a single 64-bit amount.
 */
namespace Common.GameplayProtocols.Player.HardCurrency;

public sealed class ServerContext
{
    public long amount;
}
