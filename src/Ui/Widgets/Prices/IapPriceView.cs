namespace Common.Ui.Widgets.Prices;

/// <summary>A price in the money of the player's country.</summary>
public class IapPriceView : IPriceView
{
    public IIapPriceTextProvider priceTextProvider = null!;
}
