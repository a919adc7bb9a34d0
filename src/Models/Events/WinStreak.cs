using Art.Events;
using Client.PlayerEventActions.Repository;
using Client.Scenarios;
using Client.Ui.Views.Events;
using Client.Ui.Views.Promotions;
using Client.Ui.Views.WinStreak;
using Client.Ui.WinStreak;
using static Common.GameplayProtocols.Player.WinStreakCore.ServerContext;
using static Common.GameplayProtocols.Player.WinStreakCore.ServerContext.ActiveState;

namespace Client.ViewModels.WinStreak
{
    /// <summary>Only the card and <see cref="AllRewardsCollected"/> may be asked for outside a run.</summary>
    public sealed class ViewModel(ScenariosContext context)
    {
        private readonly Player.WinStreakCore.IModel _model = context.player.winStreakCoreModel;
        private readonly ViewConfigs.WinStreaksConfig _config = context.configuration.winStreakConfig;

        public EventLook look => _config.GetViewConfig(active.winStreakKey);

        private ActiveState active => _model.GetTypedState<ActiveState>();

        public bool AllRewardsCollected() =>
            _model.currentState is ActiveState run && run.stagesReward.rewards.All(reward => reward.state is StagesReward.CollectedState);

        public WinStreakMenu.Context GenerateMenuContext() =>
            new(look, GetRewardViews(), active.streakCount, active.maxStreakCount, active.currentLives, active.maxLives, context.timerDataModel.CountDownTo(active.finishUtc));

        public BaseRewardView[] GetRewardViews() => [.. active.stagesReward.rewards.Select(GetRewardView)];

        public WinStreakPromotionView GetPromotionView() => new()
        {
            winCountText = context.localizationModel.Format("WinStreakWinCount", $"{active.streakCount}/{active.maxStreakCount}"),
            finishTimeProvider = context.timerDataModel.CountDownTo(active.finishUtc),
            backgroundSprite = look.promotionBackground,
            logo = look.logo,
            remainingStreak = GetAvailableRewardsCount()
        };

        public WinStreakEventCardView GetWinStreakEventCardView()
        {
            var theme = _model.currentState is BaseKnownState known ? _config.GetViewConfig(known.winStreakKey) : _config.GetDefaultWinStreakView();
            return new()
            {
                cardBackground = theme.eventCardBackground,
                logo = theme.logo,
                state = _model.currentState switch
                {
                    DisabledState => new WinStreakEventCardView.DisabledState(),
                    EmptyScheduleState => new WinStreakEventCardView.EmptyScheduleState(),
                    UnavailableState => new WinStreakEventCardView.UnavailableByClubPointsState { pointsToUnlock = _model.minimumRequiredClubPoints },
                    UpcomingState upcoming => new WinStreakEventCardView.WaitToStartEventState
                    {
                        winStreakKey = theme.key,
                        nextStartEventDataProvider = context.timerDataModel.CountDownTo(upcoming.startUtc),
                    },
                    _ => new WinStreakEventCardView.AvaliableState
                    {
                        winStreakKey = theme.key, remainingEventDataProvider = context.timerDataModel.CountDownTo(active.finishUtc), remainingStreak = GetAvailableRewardsCount()
                    }
                }
            };
        }

        private int GetAvailableRewardsCount() => active.stagesReward.rewards.Count(reward => reward.state is StagesReward.ReadyToCollectState);

        private BaseRewardView GetRewardView(StagesReward.BaseReward reward, int stageIndex)
        {
            BaseRewardView view = reward switch
            {
                StagesReward.BasicReward basic => new BasicRewardView { goodView = context.goodsViewModel.GetView(basic.clientGood) },
                StagesReward.MultiReward multi => new MultiRewardView { goodViews = context.goodsViewModel.GetViews(multi.clientGoods) },
                _ => throw new ArgumentOutOfRangeException(nameof(reward))
            };
            (view.streakIndexToUnlock, view.rewardKey) = (stageIndex, reward.rewardKey);
            view.state = reward.state switch
            {
                StagesReward.LockedState => BaseRewardView.State.Locked,
                StagesReward.ReadyToCollectState => BaseRewardView.State.ReadyToCollect,
                StagesReward.CollectedState => BaseRewardView.State.Collected,
                _ => throw new Exception("Unhandled Converting Reward Type")
            };
            return view;
        }
    }
}

namespace Client.Promotions.WinStreak
{
    public sealed class Promotion : BasePromotionProvider
    {
        private readonly ViewModels.WinStreak.ViewModel _viewModel;

        public Promotion(ScenariosContext context) : base(context.configuration.promotionsConfig.winStreakPromotion)
        {
            _viewModel = context.winStreakViewModel;
            var events = context.player.winStreakCoreEvents;
            events.onWinStreakChanged += Refresh;
            events.onStreakCountChanged += Refresh;
            events.onRewardsChanged += Refresh;
            Refresh();

            void Refresh() => this.Refresh(context.player.winStreakCoreModel.IsStateCurrent<ActiveState>() && !_viewModel.AllRewardsCollected());
        }

        public override BasePromotionView GetView() => _viewModel.GetPromotionView();
    }
}

namespace Client.PlayerEventActions.Actions.WinStreakStartWatch
{
    public sealed record WatchAction : IAction;

    public static class Observer
    {
        public static void Watch(IInternalController queue, Player.WinStreakCore.IModel model, Player.WinStreakCore.IEvents events)
        {
            var slot = new ActionSlot(queue);
            events.onWinStreakChanged += TryAdd;
            events.onStartMenuWatched += slot.TakeBack;
            TryAdd();

            void TryAdd()
            {
                if (model.currentState is ActiveState { isStartMenuWatched: false })
                    slot.Replace(new WatchAction());
            }
        }
    }
}
