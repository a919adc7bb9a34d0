using Art.Events;
using Client.PlayerEventActions.Repository;
using Client.Scenarios;
using Client.Ui;
using Client.Ui.Clubs;
using Client.Ui.Views.Events;
using Client.Ui.Views.Goods;
using Client.Ui.Views.Promotions;
using Client.Ui.VipBrawl;
using Common.GameplayProtocols.Player.VipBrawl.Facade;
using static Common.GameplayProtocols.Player.VipBrawl.Facade.ServerContext;

namespace Client.ViewModels.VipBrawl
{
    public sealed class ViewModel(ScenariosContext context)
    {
        private readonly Player.VipBrawl.Facade.IModel _model = context.player.vipBrawlFacade;

        public LeaderboardContextFactory leaderboardContextFactory { get; } = new(context);

        /// <summary>The tiers of places that win a crown; none unless the brawl runs or its result waits.</summary>
        public Reward[]? rewards => (_model.state as ActiveStateInfo)?.rewards ?? (_model.state as WaitApplyResultStateInfo)?.rewards;

        public PassOfferMenu.Context GetPassOfferMenuContext() =>
            new(new() { priceTextProvider = context.iapPriceViewModel.GetPriceTextProvider(_model.activeState.passIapPrice.iapKey) });

        public EventEndMenu.BaseResult GetEventEndMenuContext(ParticipatedResult result) => result.crownAppliedGood is { } crown
            ? new EventEndMenu.TopResult(result.placeNumber, (VipBrawlCrownAppliedGoodView)context.goodsViewModel.GetView(crown))
            : new EventEndMenu.RegularResult(result.placeNumber, leaderboardContextFactory.CreateCurrentPlayerRow(result.placeNumber, result.winsCount));

        public GeneralMenu.BaseContext GetGeneralMenuContext(TableWidget.BaseContext leaderboardTable) => _model.state switch
        {
            ActiveStateInfo active => new GeneralMenu.ActiveContext(leaderboardTable, GetTimeLeft(active), active.isPassPurchased),
            WaitApplyResultStateInfo => new GeneralMenu.WaitApplyResultContext(leaderboardTable),
            SummingUpStateInfo => new GeneralMenu.SummingUpStateInfo(leaderboardTable),
            var state => throw new ArgumentOutOfRangeException(nameof(state), state, null)
        };

        /// <summary>Its entry among the clubs; none while there is nothing to enter or to look forward to.</summary>
        public VipBrawlEventWidget.Context? GetVipBrawlEventWidgetContext() => _model.state switch
        {
            InactiveStateInfo { state: InactiveStateInfo.LockedState { hasActiveEvent: true } locked } =>
                new() { state = new VipBrawlEventWidget.Context.LockedState { ratingToUnlock = locked.clubPointsToUnlock } },
            ActiveStateInfo active =>
                new() { state = new VipBrawlEventWidget.Context.UnlockedState { eventTimeLeft = GetTimeLeft(active), hasFreePass = active.freeAttemptsCount > 0 } },
            WaitApplyResultStateInfo => new() { state = new VipBrawlEventWidget.Context.UnlockedState() },
            _ => null
        };

        /// <summary>Right after the last club whose conditions are met.</summary>
        public int GetVipBrawlWidgetPositionIndex()
        {
            var (level, points) = (context.cuesCollectionProgressionStagesDataModel.GetCurrentCuesCollectionLevel(), context.player.clubsModel.GetTotalPoints());
            return 1 + Array.FindLastIndex(
                context.player.clubUnlockingModel.clubConfigs, club => club.cuesCollectionLevelToUnlock <= level && club.totalClubPointsToUnlock <= points);
        }

        public VipBrawlEventCardView GetEventCardView() => new()
        {
            cardBackground = EventLook.brawl.eventCardBackground,
            state = _model.state switch
            {
                InactiveStateInfo { state: InactiveStateInfo.NoEventsState } => new VipBrawlEventCardView.NoEventsState(),
                InactiveStateInfo { state: InactiveStateInfo.LockedState locked } =>
                    new VipBrawlEventCardView.UnavailableByClubPointsState { pointsToUnlock = locked.clubPointsToUnlock },
                InactiveStateInfo { state: InactiveStateInfo.AwaitingEventStartState next } =>
                    new VipBrawlEventCardView.WaitToStartEventState { nextStartEventDataProvider = context.timerDataModel.CountDownTo(next.eventStartUtc) },
                ActiveStateInfo active => new VipBrawlEventCardView.AvaliableState
                {
                    remainingEventDataProvider = context.timerDataModel.CountDownTo(active.eventFinishUtc), hasFreePass = active.freeAttemptsCount > 0, isTimerAvailable = true
                },
                SummingUpStateInfo => new VipBrawlEventCardView.SummingUpState(),
                WaitApplyResultStateInfo => new VipBrawlEventCardView.WaitApplyResultState(),
                var state => throw new ArgumentOutOfRangeException(nameof(state), state, null)
            }
        };

        public VipBrawlPromotionView GetPromotionView() =>
            new() { finishTimeProvider = context.timerDataModel.CountDownTo(_model.activeState.eventFinishUtc), backgroundSprite = EventLook.brawl.promotionBackground };

        private CountdownTimerContext GetTimeLeft(ActiveStateInfo active) => new() { timeLeftProvider = context.timerDataModel.CountDownTo(active.eventFinishUtc) };
    }

    public sealed class LeaderboardContextFactory(ScenariosContext context)
    {
        /// <summary>The server leaves the player out of the others; among equals the player's place says who stands higher.</summary>
        public TableWidget.DataContext Create(LeaderboardData board, Reward[] rewards)
        {
            var own = board.currentPlayer;
            var ownIndex = board.topPlayers.TakeWhile(
                (other, index) => own == null || other.winsCount > own.winsCount || other.winsCount == own.winsCount && index < own.placeNumber - 1).Count();
            var rows = board.topPlayers.Select((other, index) => CreateOtherPlayerRow(index < ownIndex ? index + 1 : index + 2, other)).ToList();
            if (own != null)
                rows.Insert(ownIndex, CreateCurrentPlayerRow(own.placeNumber, own.winsCount));
            return new(rows.ConvertAll(row => row with { badge = CreateBadge(Array.FindIndex(rewards, reward => row.placeNumber <= reward.maxPlaceNumber)) }));
        }

        public RowWidget.Context CreateCurrentPlayerRow(long placeNumber, long winsCount)
        {
            var player = context.player;
            return new(
                placeNumber, context.playerAvatar.CreateCurrentProfileAvatar(), player.accountProgressModel.levelIndex,
                player.nicknameModel.nickname, player.premiumNicknameModel.isActive, winsCount)
            {
                levelBackground = context.newestLeaguesViewModel.GetPlayerLevelBackgroundPrefab(), hasSelection = true
            };
        }

        private RowWidget.Context CreateOtherPlayerRow(long placeNumber, LeaderboardData.PlayerData data) => new(
            placeNumber, context.playerAvatar.CreateListedAvatar(data.avatar.key, data.avatar.facebook, data.avatar.frameIndex, data.avatar.vipBrawlCrownKey),
            data.accountLevelIndex, data.nickname.text, data.nickname.isPremium, data.winsCount)
        {
            levelBackground = context.newestLeaguesViewModel.GetLevelBackgroundPrefab(data.leagueIndex)
        };

        private RowWidget.Badge? CreateBadge(int rewardIndex) =>
            context.configuration.vipBrawl.crownsByRewards.ElementAtOrDefault(rewardIndex) is { } crown ? new(crown.icon, crown.rowColor) : null;
    }
}

namespace Client.Promotions.VipBrawl
{
    /// <summary>A brawl that starts during the session gets its banner at the next login.</summary>
    public sealed class Promotion : BasePromotionProvider
    {
        private readonly ViewModels.VipBrawl.ViewModel _viewModel;

        public Promotion(ScenariosContext context) : base(context.configuration.promotionsConfig.vipBrawlPromotion)
        {
            _viewModel = context.vipBrawlViewModel;
            var brawl = context.player.vipBrawlFacade;
            brawl.onStateChanged += () => Refresh(brawl.eventActive && GetActivePromotions().Length > 0);
            Refresh(brawl.eventActive);
        }

        public override BasePromotionView GetView() => _viewModel.GetPromotionView();
    }
}

namespace Client.PlayerEventActions.Actions.VipBrawlEventFinish
{
    public sealed record Action : IAction;

    public static class Observer
    {
        public static void Watch(IInternalController queue, Player.VipBrawl.Facade.IModel model)
        {
            if (model.state is WaitApplyResultStateInfo)
                queue.AddAction(new Action());
        }
    }
}
