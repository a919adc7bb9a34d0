/*
 * Plain data for one booster on sale: the booster, the packs it comes in with their gem prices,
 * and the gradient behind its shop slot.
 */
using Client.Ui.Views.Equipment.CoreParametersBoosters;
using Common.Ui.Widgets.Prices;
using Orvex;

namespace Client.Ui.Views.Shop.CoreParametersBoosters;

public class BoosterPackView
{
    public string boostersCountText;
    public HardCurrencyPriceView hardCurrencyPriceView;
}

public class BoosterSaleView
{
    public BoosterView boosterView;
    public BoosterPackView[] packViews;
    public Gradient shopSlotBackgroundGradient;
}
