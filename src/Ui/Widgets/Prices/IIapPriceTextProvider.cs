using Orvex;

namespace Common.Ui.Widgets.Prices;

public interface IIapPriceTextProvider
{
    /// <summary>Empty while the store knows no price. The font decides whether the sign of a currency can be written.</summary>
    string? GetPriceText(Font fontAsset);
}
