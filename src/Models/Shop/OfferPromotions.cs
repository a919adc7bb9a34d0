using Client.DataModels;
using Client.Scenarios;
using Client.Ui.Offers;
using Client.Ui.Views.Promotions;

namespace Client.Promotions
{
    /// <summary>The banner of one offer, for as long as that runs.</summary>
    public sealed class OfferPromotion : BasePromotionProvider
    {
        private readonly Func<BasePromotionView> _getView;

        private OfferPromotion(ScenariosContext context, string offerKey, ViewConfigs.BasePromotion config, Func<BasePromotionView> getView) : base(config)
        {
            (this.offerKey, _getView) = (offerKey, getView);
            var offers = context.shopViewModel.offersViewModel;
            offers.onOfferActivityChanged += OnActivityChanged;
            OnActivityChanged(offerKey);

            void OnActivityChanged(string key)
            {
                if (key == offerKey)
                    Refresh(offers.activeKeys.Contains(key));
            }
        }

        public string offerKey { get; }

        public static IEnumerable<OfferPromotion> CreateAll(ScenariosContext context)
        {
            var (player, config, banners) = (context.player, context.configuration.shopViewConfigConfig.offersSectionViewConfig, context.configuration.promotionsConfig);
            foreach (var (key, titleKey, _, _) in config.timeOffers)
            {
                yield return new(context, key, banners.offerPromotion, () => new TimeOfferPromotionView
                {
                    offerKey = key, localizedKey = titleKey, sprite = OfferLooks.GetBanner(key),
                    timeLeftProvider = To(player.timeOffersModel.GetActiveOfferExpirationTime(key)),
                });
            }
            foreach (var (key, _) in config.progressionOffers)
            {
                yield return new(context, key, banners.offerPromotion, () =>
                    new ProgressionOfferPromotionView
                    {
                        offerBackground = OfferLooks.GetBanner(key),
                        timeLeftProvider = To(player.progressionOffersModel.GetExpirationUtc(key)),
                    });
            }
            foreach (var (key, _) in config.coreParametersBoostersOffers)
                yield return new(context, key, banners.offerPromotion, () => new CoreParametersBoostersOfferPromotionView { background = OfferLooks.GetBanner(key) });
            yield return new(context, config.starterPackOffer.offerKey, banners.starterPackPromotion, () =>
                new StarterPackPromotionView { timeLeftProvider = To(player.starterPackModel.expirationUtc) });
            yield return new(context, config.bankruptcyOffer.offerKey, banners.bankruptcyOfferPromotion, () =>
                new BankruptcyOfferPromotionView { timeLeftProvider = To(player.bankruptcyOfferModel.expirationUtc) });
            yield return new(context, config.hardOffer.offerKey, banners.hardOfferPromotion, () =>
                new HardOfferPromotionView { timeLeftProvider = To(player.hardOfferModel.expirationUtc) });

            CountdownTimer To(DateTime utc) => context.timerDataModel.CountDownTo(utc);
        }

        public override BasePromotionView GetView() => _getView();
    }

    namespace FirstIapGift
    {
        public sealed class Promotion : BasePromotionProvider
        {
            private readonly Player.FirstIapGift.IModel _model;

            public Promotion(ScenariosContext context) : base(context.configuration.promotionsConfig.firstIapPromotion)
            {
                _model = context.player.firstIapGiftModel;
                context.player.firstIapGiftEvents.onReached += Check;
                context.player.firstIapGiftEvents.onConsumed += Check;
                Check();
            }

            public override BasePromotionView GetView() => new FirstIapGiftPromotionView { isReached = _model.isReached };

            private void Check() => Refresh(_model.isActive);
        }
    }

    namespace SoftCurrencyAd
    {
        public sealed class Promotion(ScenariosContext context) : BasePromotionProvider(context.configuration.promotionsConfig.softCurrencyAd)
        {
            private bool _isReady;

            /// <summary>The lobby asks each frame: the ad service outlives a login, so a handler on it would keep this one alive.</summary>
            public void Check()
            {
                if (_isReady != context.shopViewModel.HasReadySoftAdSlot())
                    Refresh(_isReady = !_isReady);
            }

            public override BasePromotionView GetView() => new SoftCurrencyAdPromotionView();
        }
    }
}
