using Client.Scenarios;
using Client.Ui.Offers;
using Client.Ui.Offers.OffersConstructor;
using Client.Ui.Views.Goods;
using Client.Ui.Views.Shop;
using static Client.ViewConfigs.Shop.OffersSectionViewConfig;

namespace Client.ViewModels.Shop
{
    namespace ProgressionOffers
    {
        public sealed class ViewModel(ScenariosContext context, Offer[] configs)
        {
            private readonly Player.ProgressionOffers.IModel _model = context.player.progressionOffersModel;

            public ProgressionOfferView GetProgressionOfferView(string offerKey)
            {
                var config = configs.First(offer => offer.offerKey == offerKey);
                return new()
                {
                    expirationUtc = _model.GetExpirationUtc(offerKey),
                    titleLocalizationKey = config.titleLocalizationKey,
                    infoRulesLocalizationKey = config.infoRulesLocalizationKey,
                    cueReward = context.goodsViewModel.GetView(_model.GetCueClientGood(offerKey)),
                    additionalRewards = context.goodsViewModel.SquashAndGetViews(_model.GetAdditionalClientGoods(offerKey)),
                };
            }
        }
    }

    namespace CoreParametersBoostersOffers
    {
        public sealed class ViewModel(ScenariosContext context, Offer[] configs)
        {
            public CoreParametersBoostersOfferView GetOfferView(string offerKey)
            {
                var config = configs.First(offer => offer.offerKey == offerKey);
                var offer = context.player.coreParametersBoostersOfferModel.GetActiveOfferServerContext(offerKey);
                return new()
                {
                    expirationUtc = offer.expirationUtc,
                    titleLocalizationKey = "OfferInfoTitle",
                    infoRulesLocalizationKey = config.infoRulesLocalizationKey,
                    bundles = offer.bundles.ToDictionary(bundle => bundle.Key, bundle => new CoreParametersBoostersOfferView.Bundle
                    {
                        titleLocalizationKey = config.titleLocalizationKey,
                        primeGoodView = (CoreParametersBoosterGoodView)context.goodsViewModel.GetView(bundle.Value.primaryClientGood),
                        lootBoxGoodView = bundle.Value.lootBoxClientGood is { } box ? context.goodsViewModel.GetView(box) : null,
                    }),
                };
            }
        }
    }

    namespace TimeOffers
    {
        public sealed class ViewModel(ScenariosContext context, TimeOffer[] configs)
        {
            private readonly Player.Offers.TimeOffers.IModel _model = context.player.timeOffersModel;

            public TimeOfferItemView GetView(string offerKey, string itemKey)
            {
                var config = GetConfig(offerKey).items.First(item => item.itemKey == itemKey);
                return new()
                {
                    goodViews = GetGoodViews(offerKey, itemKey),
                    goodsInfo = new()
                    {
                        goodsInfoTitleLocalizationKey = config.goodsInfoTitleLocalizationKey,
                        goodsInfoRulesTitleLocalizationKey = config.goodsInfoRulesTitleLocalizationKey,
                        goodsInfoRulesDescriptionLocalizationKey = config.goodsInfoRulesDescriptionLocalizationKey,
                        goodsInfoDescriptionLocalizationKey = config.goodsInfoDescriptionLocalizationKey,
                    },
                };
            }

            public TimeOfferWidget.Context GetOfferWidgetShopContext(string offerKey) => GetWidgetContext(offerKey, GetHeader(offerKey));

            public OfferConstructorMenu.Context GetOfferConstructorMenuContext(string offerKey)
            {
                var (config, header) = (GetConfig(offerKey), GetHeader(offerKey));
                return new(
                    OfferLooks.Load<TimeOfferWidget>(offerKey), GetWidgetContext(offerKey, config.headerLocation == HeaderLocation.Widget ? header : null),
                    config.offerTitleLocalizationKey, config.headerLocation == HeaderLocation.Menu ? header : null);
            }

            private BaseGoodView[] GetGoodViews(string offerKey, string itemKey) =>
                context.goodsViewModel.SquashAndGetViews(_model.GetActiveOfferRewards(offerKey, itemKey));

            private TimeOffer GetConfig(string offerKey) => configs.First(offer => offer.offerKey == offerKey);

            private Header GetHeader(string offerKey) => new(
                context.player.firstIapGiftModel.isToBeEarned,
                new() { timeLeftProvider = context.timerDataModel.CountDownTo(_model.GetActiveOfferExpirationTime(offerKey)) });

            private TimeOfferWidget.Context GetWidgetContext(string offerKey, Header? header) => new(header, _model.GetActiveOfferItems(offerKey).ToDictionary(
                item => item.Key,
                item => new OfferItemWidget.Context(
                    context.pricesViewModel.ConvertWidgetPriceClientToView(item.Value.price), GetGoodViews(offerKey, item.Key), item.Value.consumed)));
        }
    }
}
