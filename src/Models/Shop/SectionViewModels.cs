using Client.Player;
using Client.Scenarios;
using Client.Ui.ShopMenu.LootBoxes;
using Client.Ui.Views.Shop;
using Client.Ui.Views.Shop.CoreParametersBoosters;
using Client.ViewConfigs.Shop;
using Client.ViewModels.Goods;
using Common.GameplayProtocols.Player.SoftCurrencyBuyer.AdSlots;
using TextFormatting;

namespace Client.ViewModels.Shop.Currency
{
    /// <summary>The packs of currency that are on sale.</summary>
    public sealed class ViewModel(ScenariosContext context, CurrencySectionViewConfig viewConfig)
    {
        private readonly IPlayer _player = context.player;

        public TabModeRepository tabModeRepository { get; } = new();

        /// <summary>A child never sees an ad.</summary>
        public bool hasAds => context.globalContext.adMerraService.adsShowLimiter.showAllowed;

        public bool canShowAd => context.globalContext.adMerraService.rewardedAdUnit.model.canShow;

        /// <summary>The ad slots come first, so a view's place is not its slot's index.</summary>
        public IReadOnlyList<SoftCurrencyBaseSlotView> GetSoftSaleViews() =>
        [
            .. hasAds ? _player.softCurrencyBuyerAdSlotsModel.slots.Select((_, slotIndex) => GetAdSlotView(slotIndex)) : [],
            .. _player.softCurrencyBuyerHardSlotsModel.slots.Select((_, slotIndex) => GetHardSlotView(slotIndex)),
        ];

        public SoftCurrencyAdSlotView GetAdSlotView(int slotIndex)
        {
            var (slot, look) = (_player.softCurrencyBuyerAdSlotsModel.slots[slotIndex], viewConfig.adSoftSales[slotIndex]);
            return new()
            {
                slotIndex = slotIndex,
                softAmount = slot.softAmount,
                icon = look.sprite,
                titleLocalizationKey = look.titleLocalizationKey,
                cardGradient = viewConfig.softCardAdGradient,
                readyUtcProvider = slot.state is Slot.CooldownState cooldown ? context.timerDataModel.CountDownTo(cooldown.readyUtc) : null,
                hasAvailableAd = canShowAd,
            };
        }

        public SoftCurrencyHardSlotView GetHardSlotView(int slotIndex)
        {
            var (slot, look) = (_player.softCurrencyBuyerHardSlotsModel.slots[slotIndex], viewConfig.hardSoftSales[slotIndex]);
            return new()
            {
                slotIndex = slotIndex,
                softAmount = slot.softAmount,
                price = slot.price,
                icon = look.sprite,
                titleLocalizationKey = look.titleLocalizationKey,
                cardGradient = viewConfig.softCardGradient,
            };
        }

        public IReadOnlyList<HardCurrencyItemView> GetHardCurrencyItemViews() =>
        [
            .. _player.hardCurrencyBuyerModel.items.Select((item, index) => new HardCurrencyItemView
            {
                iapPriceTextProvider = context.iapPriceViewModel.GetPriceTextProvider(item.price.iapKey),
                good = HardCurrencyViewModel.GetView(item.good),
                multipliedItem = item.multipliedGood is { unused: true } bonus
                    ? new() { multipliedGood = HardCurrencyViewModel.GetView(bonus.good), multiplier = bonus.muptiplier }
                    : null,
                icon = viewConfig.hardCurrencyItems[index],
                cardGradient = viewConfig.hardCurrencyItemCardGradient,
            })
        ];
    }
}

namespace Client.ViewModels.Shop.LootBoxes
{
    public sealed class ViewModel(ScenariosContext context)
    {
        public LootBoxItemCardWidget.Context[] GetLootBoxSaleViews() =>
            [.. context.player.lootBoxesBuyerModel.lootBoxesSale.Select((_, index) => GetLootBoxSaleView(index))];

        public LootBoxItemCardWidget.Context GetLootBoxSaleView(int index)
        {
            var sale = context.player.lootBoxesBuyerModel.lootBoxesSale[index];
            var key = sale.lootBoxGood.lootBoxKey;
            var box = context.slotLootBoxesViewModel.GetWonLootBox(key, sale.lootBoxGood);
            return new(box with { lootBoxAnimationPrefab = context.lootBoxViewModel.GetShopLootBoxSkelmoAnimationPrefab(key) }, sale.hardCurrencyPrice.amount);
        }
    }
}

namespace Client.ViewModels.Shop.CoreParametersBoosters
{
    public sealed class ViewModel(ScenariosContext context)
    {
        private readonly Player.CoreParametersBoostersBuyer.IModel _model = context.player.coreParametersBoostersBuyerModel;

        public BoosterSaleView[] GetBoosterSaleViews() => [.. _model.coreParametersBoostersSales.Select((_, slotIndex) => GetBoosterSaleView(slotIndex))];

        public BoosterSaleView GetBoosterSaleView(int slotIndex)
        {
            var sale = _model.coreParametersBoostersSales[slotIndex];
            var booster = context.coreParametersBoostersViewModel.GetBoosterView(sale.boosterKey);
            return new()
            {
                boosterView = booster,
                shopSlotBackgroundGradient = booster.cardBackgroundGradient,
                packViews = Array.ConvertAll(sale.packs, pack => new BoosterPackView
                {
                    boostersCountText = NumberHelpers.FormatWithSign(pack.count, Sign.Multiply, Position.Prefix),
                    hardCurrencyPriceView = new() { amount = pack.hardCurrencyPrice.amount },
                }),
            };
        }

        public BoosterSaleView? GetBoosterSaleView(string boosterKey) => GetBoosterSlotIndex(boosterKey) is >= 0 and var slotIndex ? GetBoosterSaleView(slotIndex) : null;

        /// <summary>-1 for a booster that isn't on sale.</summary>
        public int GetBoosterSlotIndex(string boosterKey) => Array.FindIndex(_model.coreParametersBoostersSales, sale => sale.boosterKey == boosterKey);
    }
}
