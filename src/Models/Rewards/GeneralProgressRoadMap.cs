using Client.DataModels.GeneralProgressRoadMap;
using Client.Player;
using Client.Ui.Views.GeneralProgressRoadMap;
using Common.GameplayProtocols.Player.Goods;
using AvailableReward = Common.GameplayProtocols.Player.GeneralProgressRewards.ServerContext.AvailableReward;
using StreakAvailable = Common.GameplayProtocols.Player.WinStreakCore.ServerContext.BaseAvailableState;
using StreakDisabled = Common.GameplayProtocols.Player.WinStreakCore.ServerContext.DisabledState;

namespace Client.DataModels.GeneralProgressRoadMap
{
    /// <summary>A milestone of the trophy road: a good, or a feature that opens.</summary>
    public abstract record BaseReward(int requiredPoints, bool isAvailable);

    public sealed record Good(int requiredPoints, bool isAvailable, IClientGood good, bool isCollected) : BaseReward(requiredPoints, isAvailable);

    public sealed record BullsEye(int requiredPoints, bool isAvailable) : BaseReward(requiredPoints, isAvailable);

    public sealed record SpinWheel(int requiredPoints, bool isAvailable) : BaseReward(requiredPoints, isAvailable);

    public sealed record Season(int requiredPoints, bool isAvailable) : BaseReward(requiredPoints, isAvailable);

    public sealed record WinStreak(int requiredPoints, bool isAvailable) : BaseReward(requiredPoints, isAvailable);

    public sealed record VipBrawl(int requiredPoints, bool isAvailable) : BaseReward(requiredPoints, isAvailable);

    /// <summary>The road at one moment. Nothing behind the first closed milestone counts as open.</summary>
    public sealed record ProgressRoadMapViewContext(
        BaseReward[] milestones, int lastShownPoints, int lastShownMaxProgressPoints, int currentPoints, int maxProgressPoints)
    {
        public bool hasCurrentPointsPositiveProgress => lastShownPoints < currentPoints;
        public bool hasMaxPointsProgress => lastShownMaxProgressPoints < maxProgressPoints;
        public int availableToCollectRewardsAmount => opened.Count(milestone => milestone is Good { isCollected: false });
        public int lastOpenedMilestoneIndex => opened.Count() - 1;
        public int nextMilestoneIndex => Math.Min(lastOpenedMilestoneIndex + 1, milestones.Length - 1);
        public int nextMilestoneRequiredPoints => milestones[nextMilestoneIndex].requiredPoints;

        private IEnumerable<BaseReward> opened => milestones.TakeWhile(milestone => milestone.isAvailable);
    }

    public sealed class DataModel(IPlayer player)
    {
        public ProgressRoadMapViewContext GenerateProgressRoadMapViewContext() => new(
            CreateMilestones(), player.generalProgressRoadMapModel.lastShownPoints, player.generalProgressRoadMapModel.lastShownMaxProgress,
            player.clubsModel.GetTotalPoints(), player.generalProgressRewardsModel.maxAchievedPoints);

        private BaseReward[] CreateMilestones()
        {
            List<BaseReward> milestones = [.. player.generalProgressRewardsModel.rewards.Select(reward =>
                new Good(reward.requiredPoints, reward is AvailableReward, reward.good, reward is AvailableReward { isCollected: true }))];
            AddEvent(new BullsEye(player.bullsEyeModel.unlockRating, player.bullsEyeModel.isAvailable));
            AddEvent(new SpinWheel(player.spinWheelModel.unlockRating, player.spinWheelModel.isAvailable));
            if (player.seasonCoreModel is { hasSeason: true, requiredTotalClubPoints: not 0 } seasons)
                milestones.Add(new Season(seasons.requiredTotalClubPoints, seasons.IsSeasonAvailable()));
            if (player.winStreakCoreModel is { minimumRequiredClubPoints: not 0 } streak && !streak.IsStateCurrent<StreakDisabled>())
                milestones.Add(new WinStreak(streak.minimumRequiredClubPoints, streak.IsStateCurrent<StreakAvailable>()));
            milestones.Add(new VipBrawl(player.vipBrawlFacade.clubPointsToUnlock, player.vipBrawlFacade.IsVipBrawlAvaliable()));
            return [.. milestones.OrderBy(milestone => milestone.requiredPoints)];

            void AddEvent(BaseReward miniGame)
            {
                if (miniGame.requiredPoints != 0 && !milestones.Exists(milestone => milestone.requiredPoints == miniGame.requiredPoints))
                    milestones.Add(miniGame);
            }
        }
    }
}

namespace Client.ViewModels.GeneralProgressRoadMap
{
    public sealed class ViewModel(Goods.ViewModel goodsViewModel, DataModel dataModel)
    {
        /// <summary>As the player last saw it.</summary>
        public GeneralProgressRoadMapView GetView()
        {
            var road = dataModel.GenerateProgressRoadMapViewContext();
            return new()
            {
                milestones = [.. road.milestones.Select(GetView)],
                currentPoints = Math.Min(road.lastShownPoints, road.currentPoints),
                maxProgressPoints = road.lastShownMaxProgressPoints,
                hasCurrentPointsPositiveProgress = road.hasCurrentPointsPositiveProgress,
                hasMaxPointsProgress = road.hasMaxPointsProgress
            };
        }

        public SummaryView GetSummaryView()
        {
            var road = dataModel.GenerateProgressRoadMapViewContext();
            return new()
            {
                currentMilestone = GetLevel(road.lastOpenedMilestoneIndex),
                points = road.currentPoints,
                nextMilestoneRequiredPoints = road.nextMilestoneRequiredPoints,
                availableToCollectRewards = road.availableToCollectRewardsAmount
            };
        }

        /// <summary>Level 1 lies before the first milestone.</summary>
        private static int GetLevel(int milestoneIndex) => milestoneIndex + 2;

        private MilestoneView GetView(BaseReward milestone, int index)
        {
            MilestoneView view = milestone switch
            {
                Good good => new GoodMilestoneView { goodView = goodsViewModel.GetView(good.good), isCollected = good.isCollected },
                DataModels.GeneralProgressRoadMap.BullsEye => new EventMilestoneView { eventIndex = 0 },
                DataModels.GeneralProgressRoadMap.SpinWheel => new EventMilestoneView { eventIndex = 1 },
                DataModels.GeneralProgressRoadMap.Season => new SeasonMilestoneView(),
                DataModels.GeneralProgressRoadMap.WinStreak => new WinStreakMilestoneView(),
                DataModels.GeneralProgressRoadMap.VipBrawl => new VipBrawlMilestoneView(),
                _ => throw new ArgumentOutOfRangeException(nameof(milestone))
            };
            (view.isAvailable, view.requiredPoints, view.level) = (milestone.isAvailable, milestone.requiredPoints, GetLevel(index));
            return view;
        }
    }
}
