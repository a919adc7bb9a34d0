/*
 * Holds the soft prices used for exchange, typed by the exchange rate helpers.
 */
using Common.Logic.Player.HardToSoftExchangeRate;

namespace Common.Matchmaking.Protocols.CurrencyExchange;

public sealed class ServerContext
{
    public required Helpers.SoftPrice[] softPrices;
}
