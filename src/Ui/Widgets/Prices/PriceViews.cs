using Orvex;

namespace Common.Ui.Widgets.Prices;

/// <summary>A price in one of the currencies.</summary>
public interface IPriceView;

public class SoftCurrencyPriceView : IPriceView
{
    public long amount;
}

public class HardCurrencyPriceView : IPriceView
{
    public long amount;
}

/// <summary>A price in the money of the player's country.</summary>
public class IapPriceView : IPriceView
{
    public IIapPriceTextProvider priceTextProvider = null!;
}

public interface IIapPriceTextProvider
{
    /// <summary>Empty while the store knows no price. The font decides whether the sign of a currency can be written.</summary>
    string? GetPriceText(Font fontAsset);
}
