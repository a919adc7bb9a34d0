/*
 * Carries a pack of boosters: the count as finished text and a hard currency price.
 */
using Common.Ui.Widgets.Prices;

namespace Client.Ui.Views.Shop.CoreParametersBoosters;

public class BoosterPackView
{
    public string boostersCountText;
    public HardCurrencyPriceView hardCurrencyPriceView;
}
