/*
 * Writes a hard currency price into the text that the base class builds, formatted from an amount
 * or finished by the caller. Build must come first.
 */
using Art.Theme;
using TextFormatting;

namespace Common.Ui.Widgets.Prices;

public sealed class HardCurrencyPriceWidget(TextStyle? style = null) : BasePriceWidget(style)
{
    public HardCurrencyPriceWidget() : this(null) { }

    public void SetPriceWithFormat(HardCurrencyPriceView priceView)
        => SetFormattedPrice(CurrencyHelpers.FormatPrice(Currency.Hard, Position.Prefix, priceView.amount));

    public void SetFormattedPrice(string formattedPrice) => priceText.text = formattedPrice;
}
