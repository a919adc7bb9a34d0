using System.Collections;
using Client.Scenarios.AppliedGoods;
using Client.Scenarios.Exchange;
using Client.Scenarios.Flows.ToolTips;
using Client.Ui.Roads;
using Client.Ui.Seasons;
using Client.Ui.Views.Seasons;
using Common.GameplayProtocols.Player.Goods;
using Common.Scenarios.Result;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.Analytics.Events.Client.Constants;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using ActiveSeason = Common.GameplayProtocols.Player.SeasonCore.ServerContext.ActiveSeason;

namespace Client.Scenarios.Seasons;

/// <summary>The tab of the rewards: plays what the player hasn't seen yet, and pays what is clicked.</summary>
internal sealed class SeasonRewardLineScenario(LobbyMainFlowScenariosContext context, SeasonVisit seasonVisit, SeasonMenu seasonMenu, bool needShowUncollectedReward)
    : SeasonTabScenario(context, seasonVisit, seasonMenu, SectionMode.RewardsLine)
{
    private int? _playedTokens;
    private bool _isPassShown;

    private ActiveSeason season => visit.season;
    private SeasonRewardsTabWidget tab => menu.rewardsTabWidget;
    private Player.SeasonCore.IController controller => player.seasonCoreController;

    protected override void Subscribe()
    {
        var events = player.seasonCoreEvents;
        events.onBasicRewardCollected += SetDirty;
        events.onPassRewardCollected += SetDirty;
        events.onBonusRewardsCollected += SetDirty;
        events.onBonusRewardsRefreshed += SetDirty;
        events.onPassPurchaseLocked += SetDirty;
    }

    protected override void Unsubscribe()
    {
        var events = player.seasonCoreEvents;
        events.onBasicRewardCollected -= SetDirty;
        events.onPassRewardCollected -= SetDirty;
        events.onBonusRewardsCollected -= SetDirty;
        events.onBonusRewardsRefreshed -= SetDirty;
        events.onPassPurchaseLocked -= SetDirty;
    }

    protected override IEnumerator OpenProcess()
    {
        tab.SetPassPurchaseButtonActive(!season.isPurchaseLocked);
        if (!season.isWatched && !visit.isOver)
            yield return Show(controller.SetWatched(season.key), tab.StartFirstScrollAnimation);
        if (!visit.isOver && ShowProgressProcessIfExist() is { } progress)
        {
            yield return progress;
            if (!visit.isOver)
                Refresh();
        }

        if (needShowUncollectedReward && !visit.isOver)
            yield return ScrollToStage(scenarios.seasonsViewModel.GetFirstUncollectedOrCurrentRewardIndex());
    }

    protected override IEnumerator? ShowNews() => ShowPassUnlock() ?? ShowProgressProcessIfExist();

    protected override void Refresh()
    {
        menu.RefreshRewardsLineWidget(visit.GenerateSeasonRewardsTabWidgetContext(), visit.GenerateSeasonNextStageProgressWidgetContext());
        tab.SetPassPurchaseButtonActive(!season.isPurchaseLocked);
    }

    protected override Builder DeclareClicks(Builder clicks)
    {
        var (left, right) = (tab.road.leftNavigationToolTip, tab.road.rightNavigationToolTip);
        clicks
            .AddAction(tab.activatePassClickRegistrator, () => new SeasonOfferScenario(lobby).Process(PurchaseSources.SeasonMenu))
            .AddAction(menu.stageProgressWidget.toolTipClickRegistrator, () => { toolTip = lobby.toolTipsManager.ShowText(menu.stageProgressWidget.toolTipSetup); })
            .AddAction(tab.bonusReward.clickRegistrator, () => OnBonusRewardClicked(tab.bonusReward))
            .AddAction(left.clickRegistrator, () => ScrollToStage(left.targetStageIndex))
            .AddAction(right.clickRegistrator, () => ScrollToStage(right.targetStageIndex));
        foreach (var (stage, slot) in tab.rewardsSlotWidgetsProxy.Index())
        {
            clicks
                .AddAction(
                    slot.basicRewardClickRegistrator,
                    () => OnRewardClicked(slot.view.basicReward, slot.widget!.basicCard, () => controller.CollectBasicReward(season.key, stage)))
                .AddAction(
                    slot.passRewardClickRegistrator,
                    () => OnRewardClicked(slot.view.passReward, slot.widget!.passCard, () => controller.CollectPassReward(season.key, stage)))
                .AddAction(slot.unlockNextStageClickRegistrator, () => new SeasonsApproveNextStageUnlockScenario(lobby).Process(season));
        }

        return clicks;
    }

    /// <summary>Once in a visit to the tab, even if the server refuses to note it.</summary>
    private IEnumerator? ShowPassUnlock()
    {
        if (_isPassShown || !season.passIsActive || season.isPassActivationWatched)
            return null;
        _isPassShown = true;
        return visit.WithoutWayBack(Show(controller.SetPassActivationWatched(season.key), _ => tab.StartPassUnlockAnimation()));
    }

    private IEnumerator? ShowProgressProcessIfExist()
    {
        var (from, to) = (season.lastWatchedTokens, season.tokens.current);
        if (_playedTokens == to)
            return null;
        _playedTokens = to;
        menu.stageProgressWidget.Fill(visit.GenerateSeasonNextStageProgressWidgetContext());

        // the bar ends at the first bonus
        return from < to && from < tab.bonusReward.points
            ? Show(controller.SetLastWatchedTokens(season.key, to), pace => tab.StartProgressAnimation(from, to, pace))
            : null;
    }

    /// <param name="watching">Tells the server that it has been seen.</param>
    private IEnumerator Show(IAsyncOperation watching, Func<Pace, IEnumerator> play)
    {
        using var pace = menu.StartShow(visit);
        yield return play(pace);
        yield return watching.WaitFinishedProcess();
    }

    private IEnumerator ScrollToStage(int stageIndex)
    {
        using var pace = menu.StartShow(visit);
        yield return tab.ScrollToStage(stageIndex, pace);
    }

    private IEnumerator OnRewardClicked(SeasonRewardView reward, RewardCardWidget card, Func<IAsyncOperation<IAppliedGood>> collect)
    {
        if (reward.isCollectionAvailable)
        {
            yield return new AwaitAndApplyGoodScenario(lobby).Process(collect());
        }
        else if (!reward.isCollected)
        {
            var description = reward.isLockedByPass ? "SeasonPassRewardToolTipDescription" : "SeasonBasicRewardToolTipDescription";
            toolTip = lobby.toolTipsManager.ShowLockedGood(card.toolTip, reward.goodView, "SeasonPassRewardToolTipTitle", description);
        }
    }

    private IEnumerator OnBonusRewardClicked(BonusRewardProxy bonus)
    {
        if (season.passIsActive && season.rewards.bonus.availableRewardsGoods.Length > 0)
            yield return new AwaitAndApplyGoodScenario(lobby).Process(controller.CollectBonusRewards(season.key));
        else
            toolTip = lobby.toolTipsManager.ShowGoods(bonus.widget!.toolTipSetup, bonus.rewardView.goodViews);
    }
}

/// <summary>Sells the tokens that are missing to the next stage.</summary>
internal sealed class SeasonsApproveNextStageUnlockScenario(LobbyMainFlowScenariosContext lobby)
{
    private bool _isClosed;

    public IEnumerator Process(ActiveSeason season) => lobby.RunDialog<ApproveNextStageUnlockMenu, ApproveNextStageUnlockMenu.Context>(
        new(new() { amount = season.unlockNextStageHardPrice.amount }, lobby.scenariosContext.seasonsDataModel.GetTokensToNextStage()),
        menu => new Builder()
            .AddAction(menu.closeClickRegistrator, Close)
            .AddAction(menu.backgroundClickRegistrator, Close)
            .AddAction(menu.buyClickRegistrator, () => ApproveProcess(season))
            .Build().LoopProcess(() => _isClosed || !lobby.player.IsCurrent(season)));

    private void Close() => _isClosed = true;

    private IEnumerator ApproveProcess(ActiveSeason season)
    {
        var result = new ScenarioResult<Result>();
        yield return new HardBuyScenario(lobby)
            .Process(() => lobby.player.nextStageUnlockHardBuyer.UnlockNextStage(season.key), result, season.unlockNextStageHardPrice.amount);
        _isClosed = result.GetValue().isSuccess;
    }
}
