/*
 * Holds one amount of soft currency as this protocol's state.
 */
namespace Common.Matchmaking.Protocols.SoftCurrency;

public sealed class ServerContext
{
    public long amount;
}
