/*
 * Runs the reward road of the likes event. On opening it plays the progress gained since the last
 * visit and scrolls to the first reward waiting to be collected. After that each pass refreshes
 * the road, declares its clicks anew and serves them until the player leaves or something changes.
 * When the event has reached its last chance, the remaining rewards are collected and the event is
 * finished.
 */
using System.Collections;
using Client.Scenarios.AppliedGoods;
using Client.Ui.Pve.LikesEvent;
using Client.Ui.Roads;
using Common.GameplayProtocols.Player.Pve.Events.LikesEvent;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;

namespace Client.Scenarios.Pve.Events;

internal sealed class LikesEventScenario(LobbyMainFlowScenariosContext lobby)
    : RewardLineScenario<PveLikesEventMenu, EventWidget>(lobby, RewardLine.Likes(lobby))
{
    private bool isLastChance => line.model.runningState is ServerContext.LastChanceState;

    protected override IEnumerator LifeCycleProcess()
    {
        // Kept to notice a change of state later. An event must be running when the screen opens.
        var openedState = line.model.runningState!;
        if (!openedState.watched)
            lobby.player.pveLikesEventController.MarkBadgeAsWatched();
        yield return OpeningProcess();
        // Clicks are declared again on every pass, after Refresh, so that they match the road as
        // it now stands. A running state other than the opened one ends the loop.
        while (!isLeft && !isLastChance && line.model.runningState == openedState)
        {
            Refresh();
            yield return DeclareRoadClicks().Build().LoopProcess(() => isLeft || isDirty);
        }
        // Also reached when the player has left the road, so leaving does not skip the last
        // collection.
        if (isLastChance)
            yield return new AwaitAndApplyGoodScenario(lobby).Process(lobby.player.pveLikesEventController.CollectRewardsAndFinish());
    }

    private IEnumerator OpeningProcess()
    {
        using var pace = widget.road.StartShow(this);
        var progress = line.viewModel.CreateActiveView().progressView;
        if (progress.hasCurrentPointsPositiveProgressOnProgress)
        {
            yield return pace.Wait(EventWidget.ScrollDelay);
            yield return widget.PlayProgressAnimation(progress.currentPointsPositiveProgressOnProgress, progress.points, pace);
            // Comes after the animation, so progress counts as seen once it has been played.
            yield return MarkProgressAsSeen(progress.points);
        }
        // Min throws on an empty sequence of numbers, hence the check. With uncollected indexes 4,
        // 2 and 7 the road scrolls to 2.
        if (progress.uncollectedRewardsIndexes.Count > 0)
            yield return widget.road.ScrollTo(progress.uncollectedRewardsIndexes.Min(), pace, EventWidget.ScrollDelay);
    }

    private Builder DeclareRoadClicks()
    {
        var clicks = DeclareClicks();
        foreach (var pointer in new[] { widget.road.leftNavigationToolTip, widget.road.rightNavigationToolTip })
            clicks.AddAction(pointer.clickRegistrator, () => NavigateProcess(pointer.targetStageIndex));
        // The index ties each stop to its reward, so the order of the proxies must match that of
        // the rewards.
        foreach (var (index, stop) in widget.slotWidgetProxies.Index())
            clicks.AddAction(stop.clickRegistrator, () => RewardClickProcess(index, stop));
        return clicks;
    }

    private IEnumerator NavigateProcess(int stageIndex)
    {
        using var pace = widget.road.StartShow(this);
        yield return widget.road.ScrollTo(stageIndex, pace);
    }

    private IEnumerator RewardClickProcess(int rewardIndex, RoadStop stop)
    {
        // Single rewards can be collected just during normal progress. In the last chance state a
        // click shows the tooltip, as LifeCycleProcess collects everything at once.
        if (line.model.runningState is ServerContext.ProgressState && line.viewModel.IsUncollectedReward(rewardIndex))
            yield return CollectProcess<ProgressStoppedSoftProtocolExecption>(rewardIndex);
        else
            ShowRewardToolTip(stop.widget!.goodToolTip, rewardIndex);
    }
}
