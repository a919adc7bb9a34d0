namespace Client.Scenarios;

partial class ScenariosContext
{
    public ViewModels.Goods.LootBox.ViewModel lootBoxViewModel { get; }
    public ViewModels.AccountProgress.ViewModel accountProgressViewModel { get; }
    public ViewModels.Goods.SummaryViewModel goodsSummaryViewModel { get; } = new();
    public ViewModels.EventTokens.ViewModel eventTokensViewModel { get; }
    public ViewModels.Goods.ViewModel goodsViewModel { get; }
    public ViewModels.Prices.IapPriceViewModel iapPriceViewModel { get; }
    public ViewModels.Prices.ViewModel pricesViewModel { get; }
    public DataModels.Shop.Currency.CurrencyDataModel currencyDataModel { get; }
    public ViewModels.FlyingEffects.ViewModel flyingEffectsViewModel { get; }
}
