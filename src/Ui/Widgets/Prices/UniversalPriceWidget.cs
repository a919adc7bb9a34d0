/*
 * Holds one widget for each of three kinds of price and shows the one that fits the price at hand.
 * Build creates them all with the same style; SetPrice then chooses by the runtime type of the
 * price, so it can be called only after Build.
 */
using Art.Theme;
using Orvex;
using static Orvex.Nodes;

namespace Common.Ui.Widgets.Prices;

/// <summary>Shows a price of any kind.</summary>
public sealed class UniversalPriceWidget(TextStyle? style = null) : KelvoBehavior
{
    private IapPriceWidget _iapPriceWidget;
    private SoftCurrencyPriceWidget _softCurrencyPriceWidget;
    private HardCurrencyPriceWidget _hardCurrencyPriceWidget;

    public UniversalPriceWidget() : this(null) { }

    public void SetPrice(IPriceView priceView)
    {
        // All three are hidden first, so that a change from one kind of price to another doesn't
        // leave the old one showing.
        _iapPriceWidget.sceneObject.SetActive(false);
        _softCurrencyPriceWidget.sceneObject.SetActive(false);
        _hardCurrencyPriceWidget.sceneObject.SetActive(false);
        switch (priceView)
        {
            case IapPriceView iap:
                _iapPriceWidget.sceneObject.SetActive(true);
                _iapPriceWidget.SetPrice(iap);
                break;
            case HardCurrencyPriceView hard:
                _hardCurrencyPriceWidget.sceneObject.SetActive(true);
                _hardCurrencyPriceWidget.SetPriceWithFormat(hard);
                break;
            case SoftCurrencyPriceView soft:
                _softCurrencyPriceWidget.sceneObject.SetActive(true);
                _softCurrencyPriceWidget.SetPriceWithFormat(soft);
                break;
            default:
                // Null ends here too, since no type pattern matches it. A new kind of price needs
                // a widget and a case of its own.
                throw new ArgumentOutOfRangeException(nameof(priceView), priceView, null);
        }
    }

    protected override Node Build() => Stack(
        New(() => new IapPriceWidget(style), out _iapPriceWidget),
        New(() => new SoftCurrencyPriceWidget(style), out _softCurrencyPriceWidget),
        New(() => new HardCurrencyPriceWidget(style), out _hardCurrencyPriceWidget));
}
