/*
 * Carries soft-currency prices for exchanging hard currency, empty rather than null by default.
 */
using static Common.Logic.Player.HardToSoftExchangeRate.Helpers;

namespace Common.Core.Components.DataTypes;

public class CurrencyExchangeContext
{
    public SoftPrice[] softPrices = [];
}
