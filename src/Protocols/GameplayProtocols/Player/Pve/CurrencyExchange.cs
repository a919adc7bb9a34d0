/*
 * Carries the soft currency prices offered in exchange for hard currency.
 */
using Common.Logic.Player.HardToSoftExchangeRate;

namespace Common.GameplayProtocols.Player.Pve.CurrencyExchange;

public sealed class ServerContext
{
    public required Helpers.SoftPrice[] softPrices;
}
