using Client.Player;
using Client.Ui.Views.Shop;
using Client.ViewConfigs.Shop;
using Client.ViewModels.Goods;
using Client.ViewModels.Prices;

namespace Client.ViewModels.Shop.Currency;

/// <summary>The packs of currency that are on sale.</summary>
public sealed class ViewModel(IPlayer player, CurrencySectionViewConfig viewConfig, IapPriceViewModel iapPriceViewModel)
{
    public IReadOnlyList<HardCurrencyItemView> GetHardCurrencyItemViews() =>
    [
        .. player.hardCurrencyBuyerModel.items.Select((item, index) => new HardCurrencyItemView
        {
            iapPriceTextProvider = iapPriceViewModel.GetPriceTextProvider(item.price.iapKey),
            good = HardCurrencyViewModel.GetView(item.good),
            multipliedItem = item.multipliedGood is { unused: true } bonus
                ? new() { multipliedGood = HardCurrencyViewModel.GetView(bonus.good), multiplier = bonus.muptiplier }
                : null,
            icon = viewConfig.hardCurrencyItems[index],
            cardGradient = viewConfig.hardCurrencyItemCardGradient,
        })
    ];
}
