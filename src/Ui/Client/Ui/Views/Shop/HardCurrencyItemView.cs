/*
 * Carries a hard currency pack sold by in-app purchase, with its price text provider and look. The
 * multiplied item is null when there is no larger good to show.
 */
using Client.Ui.Views.Goods;
using Common.Ui.Widgets.Prices;
using Orvex;

namespace Client.Ui.Views.Shop;

public class HardCurrencyItemView
{
    public IIapPriceTextProvider iapPriceTextProvider;
    public HardCurrencyGoodView good;
    public HardCurrencyMultipliedItemView? multipliedItem;
    public Sprite icon;
    public Gradient cardGradient;

    /// <summary>The same pack while it gives more for its price.</summary>
    public class HardCurrencyMultipliedItemView
    {
        public HardCurrencyGoodView multipliedGood;
        public float multiplier;
    }
}
