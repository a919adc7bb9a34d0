/*
 * Carries an amount of hard currency to the widget showing it.
 */
namespace Common.Ui.Widgets.Prices;

public class HardCurrencyPriceView : IPriceView
{
    public long amount;
}
