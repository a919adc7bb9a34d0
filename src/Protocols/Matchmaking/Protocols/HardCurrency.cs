/*
 * Holds one amount of hard currency as this protocol's state.
 */
namespace Common.Matchmaking.Protocols.HardCurrency;

public sealed class ServerContext
{
    public long amount;
}
