/*
 * Writes a soft currency price into the text that the base class builds, formatted from an amount
 * or finished by the caller. Build must come first.
 */
using Art.Theme;
using TextFormatting;

namespace Common.Ui.Widgets.Prices;

public sealed class SoftCurrencyPriceWidget(TextStyle? style = null) : BasePriceWidget(style)
{
    public SoftCurrencyPriceWidget() : this(null) { }

    public void SetPriceWithFormat(SoftCurrencyPriceView priceView)
        => SetFormattedPrice(CurrencyHelpers.FormatPrice(Currency.Soft, Position.Prefix, priceView.amount));

    public void SetFormattedPrice(string formattedPrice) => priceText.text = formattedPrice;
}
