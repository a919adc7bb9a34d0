namespace Client.Scenarios;

partial class ScenariosContext
{
    public DataModels.Shop.Currency.AdSlotsWatchedFlagRepository adSlotsWatchedFlagRepository => field ??= new(player.softCurrencyBuyerAdSlotsEvents);
    public ViewModels.Shop.ViewModel shopViewModel => field ??= new(this);
    public Promotions.SoftCurrencyAd.Promotion softCurrencyAdPromotion => field ??= new(this);
}
