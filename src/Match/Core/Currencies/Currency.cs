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

public sealed class HardCurrency(long amount) : Currency(amount);

public sealed class SoftCurrency(long amount) : Currency(amount);
