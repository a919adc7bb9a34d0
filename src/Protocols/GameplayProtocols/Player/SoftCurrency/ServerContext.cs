/*
 * Holds the full soft currency amount, to which deltas apply.
 */
namespace Common.GameplayProtocols.Player.SoftCurrency;

public sealed class ServerContext
{
    public long amount;
}
