using Currencies;

namespace Common.Core.Configuration;

/// <summary>How prices are written.</summary>
public class CurrenciesConfig
{
    public CurrencyViewConfig softCurrencyViewConfig = null!;
    public CurrencyViewConfig hardCurrencyViewConfig = null!;
    public string freePriceLocalizationKey = null!;

    public CurrencyViewConfig GetCurrencyViewConfig(Currency currency) => currency switch
    {
        SoftCurrency => softCurrencyViewConfig,
        HardCurrency => hardCurrencyViewConfig,
        _ => throw new ArgumentException("Invalid currency"),
    };

    public class CurrencyViewConfig
    {
        /// <summary>The tag that draws the currency's icon within a text.</summary>
        public string letterforgeSprite = null!;
    }
}
