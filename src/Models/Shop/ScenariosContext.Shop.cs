namespace Client.Scenarios;

partial class ScenariosContext
{
    public DataModels.Shop.Currency.AdSlotsWatchedFlagRepository adSlotsWatchedFlagRepository { get; }
    public ViewModels.Shop.ViewModel shopViewModel { get; }
    public Promotions.SoftCurrencyAd.Promotion softCurrencyAdPromotion { get; }
}
