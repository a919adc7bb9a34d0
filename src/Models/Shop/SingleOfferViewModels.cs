using Client.Scenarios;
using Client.Ui.Views.Goods;
using Client.Ui.Views.Shop;
using Common.DataTypes;
using Common.GameplayProtocols.Player.Goods;
using TextFormatting;
using static Client.ViewConfigs.Shop.OffersSectionViewConfig;
using OfferConfigs = Client.ViewConfigs.Shop.OffersSectionViewConfig;

// An offer that waits to be seen shows all of its time.
namespace Client.ViewModels.Shop
{
    namespace StarterPack
    {
        public sealed class ViewModel(ScenariosContext context, Offer config)
        {
            private readonly Player.StarterPack.IModel _model = context.player.starterPackModel;

            public string GetOfferKey() => config.offerKey;

            public StarterPackOfferView GetView() => new()
            {
                expirationUtc = _model.isFirstWatch ? context.player.timer.utcNow + _model.duration : _model.expirationUtc,
                titleLocalizationKey = config.titleLocalizationKey,
                infoRulesLocalizationKey = config.infoRulesLocalizationKey,
                assistantEnergyCount = Rewards<AssistantsEnergyTokensClientGood>().First().count,
                coreParametersBoostersCount = Rewards<CoreParametersBoosterClientGood>().First().count,
                spinWheelTicketsCount = Rewards<BullsEyePaidTokensClientGood>().First().count,
                spinWheelPremiumTicketsCount = Rewards<WheelTicketsClientGood>().First(tickets => tickets.type == WheelType.Premium).count,
                hardCurrencyAmount = Rewards<HardCurrencyClientGood>().First().amount,
            };

            public BaseGoodView[] GetGoodViews() => context.goodsViewModel.GetViews(_model.rewards);

            private IEnumerable<T> Rewards<T>() => _model.rewards.OfType<T>();
        }
    }

    namespace HardOffer
    {
        public sealed class ViewModel(ScenariosContext context, OfferConfigs.HardOffer config)
        {
            private readonly Player.HardOffer.IModel _model = context.player.hardOfferModel;

            public string GetOfferKey() => config.offerKey;

            public AmountOfferView GetView() => new()
            {
                expirationUtc = _model.isFirstWatch ? context.player.timer.utcNow + _model.duration : _model.expirationUtc,
                titleLocalizationKey = config.titleLocalizationKey,
                infoRulesLocalizationKey = config.infoRulesLocalizationKey,
                amountText = string.Format(NumberHelpers.spaceSeparated, config.rewardText, _model.reward.amount),
                profitText = context.localizationModel.Format(config.profitTextLocalizationKey, config.salePercentByTier[_model.tier]),
            };

            public BaseGoodView[] GetGoodViews() => context.goodsViewModel.GetViews([_model.reward]);
        }
    }

    namespace BankruptcyOffer
    {
        public sealed class ViewModel(ScenariosContext context, OfferConfigs.BankruptcyOffer config)
        {
            private readonly Player.BankruptcyOffer.IModel _model = context.player.bankruptcyOfferModel;

            public string GetOfferKey() => config.offerKey;

            public AmountOfferView GetView() => new()
            {
                expirationUtc = _model.isActive ? _model.expirationUtc : context.player.timer.utcNow + _model.duration,
                titleLocalizationKey = config.titleLocalizationKey,
                infoRulesLocalizationKey = config.infoRulesLocalizationKey,
                amountText = NumberHelpers.FormatWithSpaceSeparator(_model.rewards.OfType<SoftCurrencyClientGood>().First().amount),
                profitText = context.localizationModel.Format(config.profitTextLocalizationKey, config.profitByClub[_model.clubIndex][_model.payabilityTier]),
            };

            public BaseGoodView[] GetGoodViews() => context.goodsViewModel.GetViews(_model.rewards);
        }
    }
}
