/*
 * Shows prices in soft currency, hard currency or the store's money, with one text per widget. The
 * base class makes that text in Build and the setters of the derived widgets write into it, so a
 * price can be set only after building. The currency widgets format an amount or take a finished
 * string, while the store's widget asks a provider.
 */
using Art.Theme;
using Common.Localization;
using Orvex;
using TextFormatting;
using Ui.Templates;

namespace Common.Ui.Widgets.Prices;

/// <summary>A price as a text; usually on a button.</summary>
public abstract class BasePriceWidget(TextStyle? style = null) : KelvoBehavior
{
    private Text _priceText;

    protected Text priceText => _priceText;

    /// <summary>
    /// Starts out empty; the button number style is used only when the constructor got no style.
    /// </summary>
    protected override Node Build() => Parts.Text("", style ?? Parts.ButtonNumber).As(out _priceText);
}

public sealed class SoftCurrencyPriceWidget(TextStyle? style = null) : BasePriceWidget(style)
{
    public SoftCurrencyPriceWidget() : this(null) { }

    public void SetPriceWithFormat(SoftCurrencyPriceView priceView)
        => SetFormattedPrice(CurrencyHelpers.FormatPrice(Currency.Soft, Position.Prefix, priceView.amount));

    public void SetFormattedPrice(string formattedPrice) => priceText.text = formattedPrice;
}

public sealed class HardCurrencyPriceWidget(TextStyle? style = null) : BasePriceWidget(style)
{
    public HardCurrencyPriceWidget() : this(null) { }

    public void SetPriceWithFormat(HardCurrencyPriceView priceView)
        => SetFormattedPrice(CurrencyHelpers.FormatPrice(Currency.Hard, Position.Prefix, priceView.amount));

    public void SetFormattedPrice(string formattedPrice) => priceText.text = formattedPrice;
}

public sealed class IapPriceWidget(TextStyle? style = null) : BasePriceWidget(style)
{
    private const string NotReadyKey = "IapNotReadyPriceText";

    public IapPriceWidget() : this(null) { }

    /// <summary>To be called again when the store has come to know its prices.</summary>
    public void SetPrice(IapPriceView priceView)
    {
        var text = priceView.priceTextProvider.GetPriceText(priceText.font);
        // Null and empty are treated alike and give the localized placeholder, which stays until
        // SetPrice is called again.
        priceText.text = string.IsNullOrEmpty(text) ? Texts.Get(NotReadyKey) : text;
    }
}
