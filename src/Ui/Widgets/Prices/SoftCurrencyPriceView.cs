/*
 * Carries an amount of soft currency to the widget showing it.
 */
namespace Common.Ui.Widgets.Prices;

public class SoftCurrencyPriceView : IPriceView
{
    public long amount;
}
