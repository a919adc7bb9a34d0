using Client.DataModels.Shop.Currency;
using Client.Scenarios;
using Client.Ui.Views.Badges;
using Client.Ui.Views.Shop;
using Client.ViewModels.Badge;
using Common.GameplayProtocols.Player.SoftCurrencyBuyer.AdSlots;

namespace Client.ViewModels.Shop
{
    /// <summary>The view models of the shop's sections and offers, and the shop's badges.</summary>
    public sealed class ViewModel
    {
        private readonly ScenariosContext _context;
        private readonly IBadgesCounter _cuesBadgeCounter;
        private readonly IBadgesCounter _currencyBadgeCounter;

        public ViewModel(ScenariosContext context)
        {
            _context = context;
            var (player, offers) = (context.player, context.configuration.shopViewConfigConfig.offersSectionViewConfig);
            _cuesBadgeCounter = new DirectCueCardBuyer.BadgeCounter(player.directCueCardBuyerModel, player.directCueCardBuyerEvents);
            _currencyBadgeCounter = new Currency.BadgeCounter(this, player.softCurrencyBuyerAdSlotsEvents, context.adSlotsWatchedFlagRepository);
            shopBadgesCounter = new BadgesCounter(_cuesBadgeCounter, _currencyBadgeCounter);
            currencyViewModel = new(context, context.configuration.shopViewConfigConfig.currencySectionViewConfig);
            lootBoxesViewModel = new(context);
            coreParametersBoostersViewModel = new(context);
            offersViewModel = new(player, context.iapPriceViewModel, offers);
            starterPackViewModel = new(context, offers.starterPackOffer);
            hardOfferViewModel = new(context, offers.hardOffer);
            bankruptcyOfferViewModel = new(context, offers.bankruptcyOffer);
            progressionOffersViewModel = new(context, offers.progressionOffers);
            coreParametersBoostersOffersViewModel = new(context, offers.coreParametersBoostersOffers);
            timeOffersViewModel = new(context, offers.timeOffers);
        }

        public SectionModeRepository sectionModeRepository { get; } = new();
        public IBadgesCounter shopBadgesCounter { get; }
        public Currency.ViewModel currencyViewModel { get; }
        public LootBoxes.ViewModel lootBoxesViewModel { get; }
        public CoreParametersBoosters.ViewModel coreParametersBoostersViewModel { get; }
        public OffersViewModel offersViewModel { get; }
        public StarterPack.ViewModel starterPackViewModel { get; }
        public HardOffer.ViewModel hardOfferViewModel { get; }
        public BankruptcyOffer.ViewModel bankruptcyOfferViewModel { get; }
        public ProgressionOffers.ViewModel progressionOffersViewModel { get; }
        public CoreParametersBoostersOffers.ViewModel coreParametersBoostersOffersViewModel { get; }
        public TimeOffers.ViewModel timeOffersViewModel { get; }

        internal int readyAdSlotsCount =>
            currencyViewModel.hasAds ? _context.player.softCurrencyBuyerAdSlotsModel.slots.Count(static slot => slot.state is Slot.ReadyState) : 0;

        public bool HasActiveOffers() => offersViewModel.activeKeys.Any();

        public bool HasReadySoftAdSlot() => currencyViewModel.canShowAd && readyAdSlotsCount > 0;

        public BadgesCounterView GetBadgesCounterView() =>
            new() { cuesBadgesCount = _cuesBadgeCounter.GetCount(), softCurrencyBadgesCount = _currencyBadgeCounter.GetCount() };
    }

    namespace Currency
    {
        /// <summary>The ad slots that are ready, until the player has looked at them.</summary>
        internal sealed class BadgeCounter : IBadgesCounter
        {
            private readonly Shop.ViewModel _shop;
            private readonly AdSlotsWatchedFlagRepository _watchedFlag;

            public BadgeCounter(Shop.ViewModel shop, Player.SoftCurrencyBuyer.AdSlots.IEvents events, AdSlotsWatchedFlagRepository watchedFlag)
            {
                (_shop, _watchedFlag) = (shop, watchedFlag);
                events.onCooldownBegun += _ => onCountChanged?.Invoke();
                events.onBecomeReady += _ => onCountChanged?.Invoke();
                watchedFlag.onFlagChanged += () => onCountChanged?.Invoke();
            }

            public event Action? onCountChanged;

            public BadgesCount GetCount() => new() { primaryNotificationsCount = _watchedFlag.isWatched ? 0 : _shop.readyAdSlotsCount };
        }
    }
}

namespace Client.ViewModels.DirectCueCardBuyer
{
    /// <summary>One for cue cards on sale that the player hasn't seen.</summary>
    internal sealed class BadgeCounter : IBadgesCounter
    {
        private readonly Player.DirectCueCardBuyer.IModel _model;

        public BadgeCounter(Player.DirectCueCardBuyer.IModel model, Player.DirectCueCardBuyer.IEvents events)
        {
            _model = model;
            events.onActivated += () => onCountChanged?.Invoke();
            events.onSlotRefreshed += _ => onCountChanged?.Invoke();
            events.onWatched += () => onCountChanged?.Invoke();
        }

        public event Action? onCountChanged;

        public BadgesCount GetCount() => new() { primaryNotificationsCount = _model is { isActive: true, isWatched: false } ? 1 : 0 };
    }
}
