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

        public int GetRewardCountInState(bool isMajor, RewardState rewardState) => GetLine(isMajor).Count(reward => reward.rewardState == rewardState);

        public bool MinorRewardInState(RewardState rewardState, int rewardIndex) => minors[rewardIndex].rewardState == rewardState;

        public bool MajorRewardInState(RewardState rewardState, int rewardIndex) => majors[rewardIndex].rewardState == rewardState;

        public bool AllMinorRewardsCollected() => GetRewardCountInState(isMajor: false, RewardState.Collected) == minors.Length;

        /// <summary>-1 if there is none.</summary>
        public int GetFirstLockedRewardIndex(bool isMajor) => Array.FindIndex(GetLine(isMajor), IsLocked);

        public int GetNextToBeUnlockedMinorRewardIndex() => GetFirstLockedRewardIndex(isMajor: false);

        public int GetNextToBeUnlockedMajorRewardIndex() => GetFirstLockedRewardIndex(isMajor: true);

        public int GetLastNotLockedMajorReward() => Array.FindLastIndex(majors, major => !IsLocked(major));

        /// <summary>The gift that this week's days fill the bar of.</summary>
        public int GetCurrentMajorRewardIndex() => AllMinorRewardsCollected() ? GetLastNotLockedMajorReward() : GetNextToBeUnlockedMajorRewardIndex();

        public int GetMajorRewardMaxProgress() => minors.Length;

        public int GetMajorRewardProgress(int indexReward) => (indexReward - GetCurrentMajorRewardIndex()) switch
        {
            < 0 => minors.Length,
            0 => GetRewardCountInState(isMajor: false, RewardState.Collected),
            _ => 0
        };

        /// <summary>The days that it takes.</summary>
        public int GetNumberMajorReward(int indexReward) => indexReward * minors.Length;

        public int GetReadyToCollectRewardsCount() =>
            GetRewardCountInState(isMajor: true, RewardState.Unlocked) + GetRewardCountInState(isMajor: false, RewardState.Unlocked);

        public IDynamicDataProvider<TimeSpan>? GetTimeLeftProvider() => model.availableState!.nextRefreshUtc is { } next ? timer.CountDownTo(next) : null;

        private Reward[] GetLine(bool isMajor) => isMajor ? majors : minors;

        private static bool IsLocked(Reward reward) => reward.rewardState == RewardState.Locked;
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
