using Common.Core.Configuration;
using Countables;
using Prices;

namespace Currencies;

public abstract class Currency(long amount) : IPrice, ICountable
{
    public long amount { get; } = amount;

    public long GetAmount() => amount;

    public string GetLetterforgeSprite(CoreConfiguration configuration) =>
        configuration.currenciesConfig.GetCurrencyViewConfig(this).letterforgeSprite;
}
