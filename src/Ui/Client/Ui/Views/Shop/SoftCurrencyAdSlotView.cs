namespace Client.Ui.Views.Shop;

/// <summary>Soft currency for watching an ad.</summary>
public class SoftCurrencyAdSlotView : SoftCurrencyBaseSlotView
{
    /// <summary>The time until the next ad may be watched; null when that is now.</summary>
    public IDynamicDataProvider<TimeSpan>? readyUtcProvider;

    public bool hasAvailableAd;
}
