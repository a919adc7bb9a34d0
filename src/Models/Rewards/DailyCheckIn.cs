using Client.Ui.Views;
using Client.Ui.Views.DailyCheckIn;
using Common.DataTypes;
using Reward = Common.GameplayProtocols.Player.DailyCheckIn.ServerContext.Reward;

namespace Client.DataModels.DailyCheckIn
{
    /// <summary>Minor rewards are the days of a week, major ones the gifts between weeks. Only for a check-in that is active.</summary>
    public sealed class DataModel(Player.DailyCheckIn.IModel model, Timer.DataModel timer)
    {
        public Reward[] minors => model.availableState!.minorRewards;
        public Reward[] majors => model.availableState!.majorRewards;

        public int GetNextToBeUnlockedMinorRewardIndex() => Array.FindIndex(minors, IsLocked);

        public int GetNextToBeUnlockedMajorRewardIndex() => Array.FindIndex(majors, IsLocked);

        /// <summary>The gift that this week's days fill the bar of.</summary>
        public int GetCurrentMajorRewardIndex() => Count(minors, RewardState.Collected) == minors.Length
            ? Array.FindLastIndex(majors, major => !IsLocked(major))
            : GetNextToBeUnlockedMajorRewardIndex();

        public int GetMajorRewardMaxProgress() => minors.Length;

        public int GetMajorRewardProgress(int indexReward) => (indexReward - GetCurrentMajorRewardIndex()) switch
        {
            < 0 => minors.Length,
            0 => Count(minors, RewardState.Collected),
            _ => 0
        };

        /// <summary>The days that it takes.</summary>
        public int GetNumberMajorReward(int indexReward) => indexReward * minors.Length;

        public int GetReadyToCollectRewardsCount() => Count(majors, RewardState.Unlocked) + Count(minors, RewardState.Unlocked);

        public IDynamicDataProvider<TimeSpan>? GetTimeLeftProvider() => model.availableState!.nextRefreshUtc is { } next ? timer.CountDownTo(next) : null;

        private static bool IsLocked(Reward reward) => reward.rewardState == RewardState.Locked;

        private static int Count(Reward[] line, RewardState state) => line.Count(reward => reward.rewardState == state);
    }
}

namespace Client.ViewModels.DailyCheckIn
{
    public sealed class ViewModel(Goods.ViewModel goodsViewModel, DataModels.DailyCheckIn.DataModel dataModel)
    {
        public DailyCheckInView GetView() => new()
        {
            rewardLineIndex = dataModel.GetCurrentMajorRewardIndex(),
            minorRewards = [.. dataModel.minors.Select((_, i) => GetMinorRewardView(i))],
            majorRewardProgressViews = [.. dataModel.majors.Select((_, i) => new MajorRewardProgressView
            {
                majorReward = GetMajorRewardView(i),
                rewardNumber = dataModel.GetNumberMajorReward(i),
                maxProgress = dataModel.GetMajorRewardMaxProgress(),
                currentProgress = dataModel.GetMajorRewardProgress(i)
            })],
            countdownTimerView = new() { timeLeftProvider = dataModel.GetTimeLeftProvider() }
        };

        public GoodRewardView GetMinorRewardView(int rewardIndex) => GetView(dataModel.minors, rewardIndex, "DailyCheckInGoodsRulesTitle");

        public GoodRewardView GetMajorRewardView(int rewardIndex) => GetView(dataModel.majors, rewardIndex, null);

        private GoodRewardView GetView(Reward[] line, int index, string? rulesTitleKey) => new()
        {
            rewardIndex = index,
            rewardState = line[index].rewardState,
            goodViews = goodsViewModel.GetViews(line[index].goods),
            infoTitleKey = "DailyCheckInGoodsTitle",
            infoGoodsTitleKey = "GetGoodsTitle",
            infoGoodsRulesTitleKey = rulesTitleKey
        };
    }
}
