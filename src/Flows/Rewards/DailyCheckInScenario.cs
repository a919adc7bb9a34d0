using System.Collections;
using Client.Scenarios.AppliedGoods;
using Client.Scenarios.Flows.ToolTips;
using Client.Scenarios.RewardsScreenScenario;
using Client.Scenarios.Shop.Offers.Info;
using Client.Ui.DailyCheckIn;
using Client.Ui.Views.DailyCheckIn;
using Client.Ui.Views.Rewards;
using Common.DataTypes;
using Common.GameplayProtocols.Player.DailyCheckIn;
using Common.Localization;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;

namespace Client.Scenarios.DailyCheckIn;

internal sealed class DailyCheckInScenario(LobbyMainFlowScenariosContext context, AnalyticSource analyticSource)
    : SectionScenario(context, SectionMode.DailyCheckIn, "DailyCheckInMenuName")
{
    private IAsyncOperation? _watching;

    private DataModels.DailyCheckIn.DataModel dataModel => scenarios.dailyCheckInDataModel;

    protected override void Subscribe()
    {
        player.dailyCheckInEvents.onChange += SetDirty;
        player.dailyCheckInEvents.onMinorRewardUnlocked += SetDirty;
    }

    protected override void Unsubscribe()
    {
        player.dailyCheckInEvents.onChange -= SetDirty;
        player.dailyCheckInEvents.onMinorRewardUnlocked -= SetDirty;
    }

    /// <summary>Until the server knows that it was seen, the lobby would open the check-in again.</summary>
    protected override IEnumerator CloseProcess()
    {
        while (_watching is { isFinished: false })
            yield return null;
    }

    protected override void Refresh()
    {
        menu.dailyCheckInWidget.Refresh(scenarios.dailyCheckInViewModel.GetView());
        if (!player.dailyCheckInModel.availableState!.isWatched && _watching is not { isFinished: false })
            _watching = player.dailyCheckInController.SetWatched();
    }

    protected override Builder DeclareClicks()
    {
        var clicks = new Builder();
        foreach (var day in menu.dailyCheckInWidget.minorRewardWidgets)
            clicks.AddAction(day.clickRegistrator, () => HandleMinorRewardClick(day));
        foreach (var gift in menu.dailyCheckInWidget.majorRewardProgressWidgets)
            clicks.AddAction(gift.clickRegistrator, () => HandleMajorRewardClick(gift));
        return clicks;
    }

    private IEnumerator HandleMinorRewardClick(MinorRewardWidget day)
    {
        if (!dataModel.MinorRewardInState(RewardState.Unlocked, day.rewardIndex))
        {
            var reward = scenarios.dailyCheckInViewModel.GetMinorRewardView(day.rewardIndex);
            yield return ExplainProcess(day, reward, "Minor", dataModel.GetNextToBeUnlockedMinorRewardIndex());
            yield break;
        }
        var collecting = player.dailyCheckInController.CollectMinorReward(day.rewardIndex, analyticSource);
        yield return Cover(new AwaitAndApplyGoodScenario(lobby).Process(collecting));
        if (collecting.isFailed)
            yield break;
        yield return Await(day.PlayCollectAnimation());
        var week = dataModel.GetCurrentMajorRewardIndex();
        yield return Await(menu.dailyCheckInWidget.majorRewardProgressWidgets[week]
            .PlayProgressAnimation(dataModel.GetMajorRewardProgress(week), dataModel.GetMajorRewardMaxProgress()));
    }

    private IEnumerator HandleMajorRewardClick(MajorRewardProgressWidget gift)
    {
        if (!dataModel.MajorRewardInState(RewardState.Unlocked, gift.rewardIndex))
        {
            var reward = scenarios.dailyCheckInViewModel.GetMajorRewardView(gift.rewardIndex);
            yield return ExplainProcess(gift, reward, "Major", dataModel.GetNextToBeUnlockedMajorRewardIndex());
            yield break;
        }
        var collecting = player.dailyCheckInController.CollectMajorReward(gift.rewardIndex);
        yield return collecting.WaitFinishedProcess();
        if (collecting.isFailed)
            yield break;
        yield return Cover(new AppliedGoodsScenario(lobby).Process([.. scenarios.goodsSummaryViewModel.UnpackGoods([collecting.result])]));
        yield return Await(gift.PlayCollectAnimation());
    }

    /// <param name="line">The middle of the keys of its texts.</param>
    private IEnumerator ExplainProcess(CheckInRewardWidget widget, GoodRewardView reward, string line, int nextIndex)
    {
        var key = $"{(reward.rewardIndex == nextIndex ? "NextToBeUnlocked" : "Locked")}{line}RewardToolTip";
        if (reward.goodViews is not [var good])
            yield return new GoodsInfoScenario(lobby).Process(
                new(reward.infoTitleKey, new(reward.infoGoodsTitleKey, reward.goodViews),
                    new(reward.infoGoodsRulesTitleKey, Texts.Get(key + "Description", reward.rewardIndex))),
                new());
        else if (reward.rewardState == RewardState.Collected)
            lobby.toolTipsManager.ShowGood(widget.toolTip, good);
        else
            lobby.toolTipsManager.ShowLockedGood(widget.toolTip, good, key + "Title", key + "Description", reward.rewardIndex);
    }
}
