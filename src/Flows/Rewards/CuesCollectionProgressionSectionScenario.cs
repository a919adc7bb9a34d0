using System.Collections;
using Client.DataModels.CuesCollectionProgression;
using Client.LobbyTopPanelsVisualization.MainPanel;
using Client.Scenarios.AppliedGoods;
using Client.Scenarios.CuesCollectionProgression;
using Client.Scenarios.Flows.ToolTips;
using Client.Ui.RewardsScreen.CuesCollectionProgression;
using Client.Ui.Roads;
using Client.Ui.Views.Rewards;
using Common.GameplayProtocols.Player.Goods;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.AsyncOperation.Extensions;

namespace Client.Scenarios.RewardsScreenScenario.CuesCollectionProgression;

internal sealed class CuesCollectionProgressionSectionScenario(LobbyMainFlowScenariosContext context)
    : SectionScenario(context, SectionMode.CuesCollection, "CuesCollectionProgressionHeader")
{
    private MainWidget widget => menu.cuesCollectionProgressionWidget;
    private Player.CuesCollectionProgression.IModel model => player.cuesCollectionProgressionModel;
    private StagesDataModel stages => scenarios.cuesCollectionProgressionStagesDataModel;
    private ViewModels.Rewards.CuesCollectionProgression.ViewModel viewModel => scenarios.cuesCollectionProgressionViewModel;

    protected override ContextBuilder DeclareTopPanel(ContextBuilder panel) => panel.WithCuesProgressionPoints(null);

    protected override void Subscribe()
    {
        player.cuesCollectionProgressionEvents.onRankChanged += OnRankChanged;
        player.cuesCollectionProgressionEvents.onCollectedRewardsAdded += OnCollected;
        player.cuesCollectionProgressionEvents.onRewardsListChanged += SetDirty;
    }

    protected override void Unsubscribe()
    {
        player.cuesCollectionProgressionEvents.onRankChanged -= OnRankChanged;
        player.cuesCollectionProgressionEvents.onCollectedRewardsAdded -= OnCollected;
        player.cuesCollectionProgressionEvents.onRewardsListChanged -= SetDirty;
    }

    protected override IEnumerator OpenProcess()
    {
        widget.Prepare(viewModel.GenerateLastWatchedView());
        using var pace = widget.road.StartShow(this);
        if (model.lastWatchedPoints < model.points)
        {
            yield return Await(pace.Wait(MainWidget.ScrollDelay));
            yield return ShowUnwatchedProgress(model.lastWatchedPoints, model.points, pace);
        }
        if (isLeft)
            yield break;
        Refresh();
        yield return Await(widget.road.ScrollTo(viewModel.GetStartFocusStageIndex(), pace, MainWidget.ScrollDelay));
    }

    protected override void Refresh() => widget.Fill(viewModel.GenerateView());

    protected override Builder DeclareClicks()
    {
        var clicks = new Builder().AddAction(widget.infoClickRegistrator, () => new FeatureInfoScenario(lobby).Process());
        foreach (var (index, stop) in widget.stageWidgets.Index())
            clicks.AddAction(stop.clickRegistrator, () => OnStageClicked(index, stop));
        foreach (var pointer in new[] { widget.road.leftNavigationToolTip, widget.road.rightNavigationToolTip })
            clicks.AddAction(pointer.clickRegistrator, () => ScrollToStop(widget.road, pointer.targetStageIndex));
        foreach (var bonus in widget.rankPanel.parameters)
            clicks.AddAction(bonus.clickRegistrator, () => lobby.toolTipsManager.ShowText(bonus.toolTipSetup));
        return clicks;
    }

    /// <summary>Rank by rank. The server hears how far the player has watched, and only then are those ranks theirs.</summary>
    private IEnumerator ShowUnwatchedProgress(int last, int target, Pace pace)
    {
        var reached = last;
        var ranks = stages.GetStagesInRange(last < 1 ? 0 : last + 1, target,
            index => stages.IsStageRewardOfType<CuesCollectionRankClientGood>(index) && !stages.IsStageCollected(index));
        foreach (var rankStage in ranks.TakeWhile(_ => !isLeft))
        {
            yield return AdvanceTo(stages.GetPointsToUnlock(rankStage));
            if (!isLeft)
                yield return WithoutWayBack(AnimateCollectionRankGood(rankStage, pace));
        }
        if (!isLeft)
            yield return AdvanceTo(target);
        if (reached != last)
            yield return Await(player.cuesCollectionProgressionController.ApplyWatchedProgress(reached));

        IEnumerator AdvanceTo(int points)
        {
            yield return Await(widget.StartApplyProgressAnimation(reached, points, pace));
            if (!isLeft)
                reached = points;
        }
    }

    private IEnumerator AnimateCollectionRankGood(int stageIndex, Pace pace)
    {
        var (rank, points) = ((CuesCollectionRankClientGood)model.stages[stageIndex].reward, stages.GetPointsToUnlock(stageIndex));
        var panel = viewModel.GenerateRankPanelView(rank.rankIndex, points);
        widget.rankPanel.SetLevel(panel.level);
        yield return Await(widget.StartApplyRankAnimation(stageIndex, pace));
        yield return Cover(new ApplyCuesCollectionRankGoodScenario(lobby).Process(rank));
        widget.RefreshStagesPanel(viewModel.GenerateStagesListView(points));
        widget.rankPanel.Fill(panel);
    }

    private IEnumerator OnStageClicked(int index, RoadStop stop)
    {
        if (stages.IsStageReadyToCollect(index, model.points))
        {
            var collecting = player.cuesCollectionProgressionController.CollectRewards([index]);
            yield return collecting.AwaitWithExceptionRethrow();
            // a rank is left out of the answer
            if (collecting.result.Length > 0)
                yield return Cover(new AppliedGoodsScenario(lobby).Process(collecting.result));
        }
        else if (stages.IsStageLocked(index, model.points))
        {
            lobby.toolTipsManager.ShowLockedGood(stop.widget!.goodToolTip, scenarios.goodsViewModel.GetView(model.stages[index].reward),
                "CuesCollectionLockedRewardToolTipTitle", "CuesCollectionLockedRewardToolTipDescription");
        }
    }

    private void OnRankChanged(int rankIndex) => SetDirty();

    private void OnCollected(HashSet<int> stageIndexes) => SetDirty();
}
