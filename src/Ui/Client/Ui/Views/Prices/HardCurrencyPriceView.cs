/*
 * Price in hard currency; its type tells the currency, not a field.
 */
namespace Client.Ui.Views.Prices;

public class HardCurrencyPriceView : ICurrencyPriceView
{
    public long amount { get; set; }
}
