using Art.Theme;
using Common.Localization;

namespace Common.Ui.Widgets.Prices;

public sealed class IapPriceWidget(TextStyle? style = null) : BasePriceWidget(style)
{
    private const string NotReadyKey = "IapNotReadyPriceText";

    public IapPriceWidget() : this(null) { }

    /// <summary>To be called again when the store has come to know its prices.</summary>
    public void SetPrice(IapPriceView priceView)
    {
        var text = priceView.priceTextProvider.GetPriceText(priceText.font);
        priceText.text = string.IsNullOrEmpty(text) ? Texts.Get(NotReadyKey) : text;
    }
}
