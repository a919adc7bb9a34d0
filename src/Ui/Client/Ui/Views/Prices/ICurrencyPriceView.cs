/*
 * Lets code read an amount without knowing which currency it is.
 */
namespace Client.Ui.Views.Prices;

public interface ICurrencyPriceView : IPriceView
{
    long amount { get; set; }
}
