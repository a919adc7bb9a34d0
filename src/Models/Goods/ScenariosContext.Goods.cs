namespace Client.Scenarios;

partial class ScenariosContext
{
    public ViewModels.Goods.LootBox.ViewModel lootBoxViewModel => field ??= new(configuration.lootBoxViews, localizationModel);
    public ViewModels.AccountProgress.ViewModel accountProgressViewModel => field ??= new(player.accountProgressModel);
    public ViewModels.Goods.SummaryViewModel goodsSummaryViewModel { get; } = new();
    public ViewModels.EventTokens.ViewModel eventTokensViewModel =>
        field ??= new(player.bullsEyeFreeTokensModel, player.bullsEyePaidTokensModel, configuration.eventTokensViewConfig);
    public ViewModels.Goods.ViewModel goodsViewModel => field ??= new(this);
    public ViewModels.Prices.IapPriceViewModel iapPriceViewModel => field ??= new(player.iapCurrencyBuyerModel, player.iapCurrencyBuyerEvents);
    public ViewModels.Prices.ViewModel pricesViewModel => field ??= new(iapPriceViewModel);
    public DataModels.Shop.Currency.CurrencyDataModel currencyDataModel => field ??= new(player.softCurrencyBuyerHardSlotsModel, player.hardCurrencyModel);
    public ViewModels.FlyingEffects.ViewModel flyingEffectsViewModel => field ??= new(configuration.flyingEffectsViewConfig);
}
