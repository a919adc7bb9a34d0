/*
 * Prices soft currency in hard currency, using the table of prices given at construction and a
 * shared helper.
 */
using static Common.Logic.Player.HardToSoftExchangeRate.Helpers;

namespace Common.Core.Components.CurrencyExchange;

public sealed class Component(SoftPrice[] exchangeSoftPrices) : IModel
{
    public IModel model => this;

    public long GetHardPrice(long softAmount) => GetExchangePrice(exchangeSoftPrices, softAmount);
}
