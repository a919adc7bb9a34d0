using Client.Player;
using Client.Ui.Views.Goods;
using Client.Ui.Views.Goods.Pve;
using Client.Ui.Views.Goods.Pve.Boosters;
using Client.Ui.Views.Promotions;
using Client.Ui.Views.SpinWheel;
using Client.ViewConfigs.SpinWheel;
using Common.DataTypes;
using Common.GameplayProtocols.Player.Goods;
using Orvex;

namespace Client.DataModels.SpinWheel
{
    /// <summary>Not to be asked while the wheel is locked.</summary>
    public sealed class DataModel(IPlayer player)
    {
        private int freeSpins =>
            player.spinWheelModel.freeSpinCount + (player.spinWheelSeasonBonusModel is { isActive: true } bonus ? bonus.spinCount : 0);

        public int GetStoredTickets(WheelType type) => player.wheelTicketsStorageModel.tickets.GetValueOrDefault(type);

        /// <summary>Free spins count as basic tickets.</summary>
        public int GetTicketsCount(WheelType type) => GetStoredTickets(type) + (type == WheelType.Basic ? freeSpins : 0);

        public WheelType GetActualWheelType() => GetTicketsCount(WheelType.Basic) < 1 ? WheelType.Premium : WheelType.Basic;

        public bool CanSpinForTickets(WheelType type) => GetStoredTickets(type) >= player.spinWheelModel.GetPrice(type);

        public bool HasFreeSpin() => freeSpins > 0;
    }
}

namespace Client.ViewModels.SpinWheel
{
    public sealed class ViewModel(Scenarios.ScenariosContext context)
    {
        private const float Turn = 360;

        private readonly SpinWheelConfig _config = context.configuration.spinWheelConfig;
        private readonly Player.SpinWheel.IModel _model = context.player.spinWheelModel;

        public WheelInfoView GetWheelInfoView(WheelType type) =>
            new() { infoTitleKey = _config.infoTitleKey, infoGoodsTitleKey = _config.GetWheel(type).infoGoodsTitleKey, goodViews = GetWheelRewards(type) };

        public WheelView GetWheelView(WheelType type) => new()
        {
            type = type,
            rewardViews = GetWheelRewardViews(type),
            ticketsCount = context.spinWheelDataModel.GetTicketsCount(type),
            maxSpeed = _config.maxSpeed / Turn,
            decelerationDuration = _config.decelerationDuration,
            accelerationDuration = _config.accelerationDuration,
            waitingReward = _config.waitingReward,
            waitingJackpotReward = _config.waitingJackpotReward,
            maxPointerDeviation = _config.maxPointerDeviation,
            pointerSpringForce = _config.pointerSpringForce,
            backwardPointerDeviationOffset = _config.backwardPointerDeviationOffset / Turn,
            forwardPointerDeviationOffset = _config.forwardPointerDeviationOffset / Turn,
            minSwipeForce = _config.minSwipeForce,
            autoRotationSpeed = _config.autoRotationSpeed / Turn,
            hintShowingDelay = _config.hintShowingDelay
        };

        public PremiumTicketItemView GetPremiumTicketItemView() => new()
        {
            iapPriceTextProvider = context.iapPriceViewModel.GetPriceTextProvider(context.player.wheelTicketsBuyerModel.purchaseInsidePremiumWheel.price.iapKey)
        };

        public Ui.Views.SpinWheelSeasonBonus.SpinWheelSeasonBonusView GetSpinWheelSeasonBonusView() => new() { state = GetSpinWheelSeasonBonusState() };

        private Ui.Views.SpinWheelSeasonBonus.BaseState GetSpinWheelSeasonBonusState()
        {
            if (context.player.seasonCoreModel.activeSeason is not { } season
                || !season.rewards.pass.Any(reward => reward.good is SpinWheelSeasonBonusActivationClientGood))
                return new Ui.Views.SpinWheelSeasonBonus.InactiveState();
            var spins = context.player.spinWheelSeasonBonusModel.dailySpinCount;
            if (context.player.spinWheelSeasonBonusModel.isActive)
                return new Ui.Views.SpinWheelSeasonBonus.ActiveState
                {
                    timeLeftProvider = context.timerDataModel.CountDownTo(season.finishUtc),
                    dailyBonusSpins = spins,
                };
            if (season.passIsActive)
                return new Ui.Views.SpinWheelSeasonBonus.GetMotivationState();
            return season.isPurchaseLocked
                ? new Ui.Views.SpinWheelSeasonBonus.InactiveState()
                : new Ui.Views.SpinWheelSeasonBonus.BuyPassMotivationState { dailyBonusSpins = spins };
        }

        /// <summary>The larger a sector's share of the most that the wheel gives of a currency, the larger its heap.</summary>
        private static Sprite GetHeap(SpinWheelConfig.RewardSpriteVariant[] variants, long amount, long largest) =>
            (amount == largest ? variants[^1] : Array.Find(variants, variant => MathF.Round(variant.threshold * largest) >= amount) ?? variants[0]).sprite;

        private BaseGoodView[] GetWheelRewards(WheelType type) => Array.ConvertAll(_model.GetRewards(type), reward => context.goodsViewModel.GetView(reward.clientGood));

        private SectorView[] GetWheelRewardViews(WheelType type)
        {
            var (rewards, goods, colors) = (_model.GetRewards(type), GetWheelRewards(type), _config.GetWheel(type).sectorsColor);
            return [.. goods.Select((good, i) => new SectorView
            {
                indexReward = i,
                centralAngleDegrees = Turn / goods.Length,
                colorBackground = rewards[i].jackpot ? _config.jackpotSectorColor : colors[i % colors.Length],
                goodView = good,
                goodSprite = rewards[i].jackpot ? _config.jackpotSprite : GetGoodSprite(good, goods)
            })];
        }

        private Sprite GetGoodSprite(BaseGoodView goodView, BaseGoodView[] all) => goodView switch
        {
            SoftCurrencyGoodView chips => GetHeap(_config.softCurrencySpriteVariants, chips.delta, all.OfType<SoftCurrencyGoodView>().Max(other => other.delta)),
            HardCurrencyGoodView gems => GetHeap(_config.hardCurrencySpriteVariants, gems.delta, all.OfType<HardCurrencyGoodView>().Max(other => other.delta)),
            LootBoxGoodView box => box.icon,
            AssistantsEnergyTokensGoodView => _config.assistantsEnergyTokensSprite,
            CoreParametersBoosterGoodView booster => booster.rouletteBoosterIcon,
            RandomCoreParametersBoosterGoodView booster => booster.rouletteBoosterIcon,
            BallRemovalTicketsBoosterGoodView booster => booster.icon,
            BallRemovalFreePeriodBoosterGoodView booster => booster.icon,
            BlastHitTicketsBoosterGoodView booster => booster.icon,
            DragCueBallTicketsBoosterGoodView booster => booster.icon,
            ExtraAccuracyTicketsBoosterGoodView booster => booster.icon,
            ExtraAccuracyFreePeriodBoosterGoodView booster => booster.icon,
            ExtraHitsTicketsBoosterGoodView booster => booster.icon,
            ExtraHitsFreePeriodBoosterGoodView booster => booster.icon,
            RemoveClosedPocketTicketsBoosterGoodView booster => booster.icon,
            ReverseStepTicketsBoosterGoodView booster => booster.icon,
            EnergyTicketsGoodView or EnergyFreePeriodGoodView => _config.pveEnergyIcon,
            _ => throw new Exception("Missing implementation for type " + goodView.GetType().FullName)
        };
    }
}

namespace Client.Promotions.SpinWheel
{
    public sealed class Promotion : BasePromotionProvider
    {
        private readonly Scenarios.ScenariosContext _context;

        public Promotion(Scenarios.ScenariosContext context) : base(context.configuration.promotionsConfig.spinWheelPromotion)
        {
            _context = context;
            var player = context.player;
            player.spinWheelEvents.onBecameAvailable += Refresh;
            player.spinWheelEvents.onFreeSpinsChanged += Refresh;
            player.spinWheelEvents.onRotationUtcChanged += Refresh;
            player.spinWheelSeasonBonusEvents.onStateChanged += Refresh;
            player.spinWheelSeasonBonusEvents.onSpinsChanged += Refresh;
            player.wheelTicketsStorageEvents.onChanged += _ => Refresh();
            Refresh();

            void Refresh() => this.Refresh(player.spinWheelModel.isAvailable);
        }

        public override BasePromotionView GetView() => _context.spinWheelDataModel switch
        {
            _ when !_context.player.spinWheelModel.isAvailable => new UnavailableWheelPromotionView(),
            var wheel when wheel.HasFreeSpin() => new FreeBasicWheelPromotionView(),
            var wheel when wheel.CanSpinForTickets(WheelType.Basic) => new BasicWheelPromotionView { ticketsCount = wheel.GetStoredTickets(WheelType.Basic) },
            var wheel when wheel.CanSpinForTickets(WheelType.Premium) => new PremiumWheelPromotionView { ticketsCount = wheel.GetStoredTickets(WheelType.Premium) },
            _ => new WaitForRotationWheelPromotionView
            {
                nextRotationTimeProvider = _context.timerDataModel.CountDownTo(_context.player.spinWheelModel.nextRotationUtc)
            }
        };
    }
}
