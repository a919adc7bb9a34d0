/*
 * Price in soft currency; its type tells the currency, not a field.
 */
namespace Client.Ui.Views.Prices;

public class SoftCurrencyPriceView : ICurrencyPriceView
{
    public long amount { get; set; }
}
