/*
 * Runs the trophy road section: fills the road widget, plays the progress made since the last
 * visit, then answers clicks on its stops. The base class drives it: OpenProcess runs once, then
 * DeclareClicks supplies the handlers, and after SetDirty both Refresh and DeclareClicks are
 * called again. Club points arriving, a collected good and a return from the events screen all go
 * through SetDirty rather than redrawing directly. The view context is generated anew in
 * OpenProcess and in DeclareClicks, so the two don't share one object.
 */
using System.Collections;
using Client.DataModels.GeneralProgressRoadMap;
using Client.LobbyTopPanelsVisualization.MainPanel;
using Client.Scenarios.AppliedGoods;
using Client.Scenarios.Flows.ToolTips;
using Client.Scenarios.RewardsScreenScenario;
using Client.Scenarios.SingleActionExecutor.Conditions;
using Client.Ui.GeneralProgressRodMap;
using Client.Ui.Roads;
using Client.Ui.Views.Rewards;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using Milestones = Client.DataModels.GeneralProgressRoadMap;

namespace Client.Scenarios.GeneralProgressRoadMap;

/// <summary>The trophy road.</summary>
internal sealed class GeneralProgressRoadMapScenario(LobbyMainFlowScenariosContext context) : SectionScenario(context, SectionMode.GeneralProgress, "TrophyRoad")
{
    private readonly CounterButtonHandler _rating = new();

    private GeneralProgressRoadMapWidget roadMapWidget => menu.generalProgressRoadMapWidget;

    protected override ContextBuilder DeclareTopPanel(ContextBuilder panel) => panel.WithRating(_rating);

    protected override void Subscribe() => player.clubsEvents.onPointsAdded += OnClubPointsAdded;

    protected override void Unsubscribe() => player.clubsEvents.onPointsAdded -= OnClubPointsAdded;

    protected override IEnumerator OpenProcess()
    {
        roadMapWidget.Prepare(scenarios.generalProgressRoadMapViewModel.GetView());
        var road = scenarios.generalProgressRoadMapDataModel.GenerateProgressRoadMapViewContext();
        // Passing this scenario as the cancellation token ties the show to isLeft, so the back
        // button ends it early.
        using var pace = roadMapWidget.road.StartShow(this);
        if (road.hasCurrentPointsPositiveProgress || road.hasMaxPointsProgress)
        {
            yield return Await(pace.Wait(GeneralProgressRoadMapWidget.ScrollDelay));
            yield return Await(roadMapWidget.PlayProgressAnimation(
                new(road.lastShownPoints, road.lastShownMaxProgressPoints), new(road.currentPoints, road.maxProgressPoints), pace));
        }
        // FindIndex gives -1 when no good waits to be collected, and the pattern then skips the
        // scroll. With a collected good, an available uncollected one and a locked one, waiting is
        // 1.
        if (Array.FindIndex(road.milestones, milestone => milestone is Good { isAvailable: true, isCollected: false }) is >= 0 and var waiting)
            yield return Await(roadMapWidget.road.ScrollTo(waiting, pace, GeneralProgressRoadMapWidget.ScrollDelay));
        // Stored only after the animation, which starts from the values last shown, and with the
        // same road it ran up to.
        player.generalProgressRoadMapController.SetLastShownPoints(road.currentPoints, road.maxProgressPoints);
        Refresh();
    }

    protected override void Refresh() => roadMapWidget.Refresh(scenarios.generalProgressRoadMapViewModel.GetView());

    protected override Builder DeclareClicks()
    {
        var road = scenarios.generalProgressRoadMapDataModel.GenerateProgressRoadMapViewContext();
        var clicks = new Builder().AddAction(_rating, () => ScrollToStop(roadMapWidget.road, road.nextMilestoneIndex));
        // Pairs by position, so milestones and slots must be in the same order. Zip stops at the
        // shorter of the two, and whatever is left over gets no click.
        foreach (var (milestone, stop) in road.milestones.Zip(roadMapWidget.milestoneSlotWidgetProxies))
            clicks.AddAction(stop.clickRegistrator, () => OnMilestoneClicked(milestone, stop));
        return clicks;
    }

    private IEnumerator OnMilestoneClicked(BaseReward milestone, RoadStop stop)
    {
        // The order of cases matters: a locked good is caught first, so the second case only sees
        // available ones. An available good already collected matches nothing, and its click does
        // nothing. Bulls-eye and spin wheel stops open the events whether or not they are
        // available, because their case precedes the general locked one.
        switch (milestone)
        {
            case Good { isAvailable: false } locked:
                lobby.toolTipsManager.ShowLockedGood(stop.widget!.goodToolTip, scenarios.goodsViewModel.GetView(locked.good),
                    "LockedAssistantRewardToolTipTitle", "LockedAssistantRewardToolTipDescription");
                break;
            case Good { isCollected: false }:
                var index = player.generalProgressRewardsModel.GetRewardIndex(milestone.requiredPoints);
                yield return Cover(new AwaitAndApplyGoodScenario(lobby).Process(player.generalProgressRewardsController.CollectReward(index)));
                SetDirty();
                break;
            case Milestones.BullsEye or Milestones.SpinWheel:
                yield return Cover(new Events.EventsScenario(lobby).Process());
                SetDirty();
                break;
            case { isAvailable: false }:
                lobby.toolTipsManager.ShowText(((GeneralProgressFeatureMilestoneWidget)stop.widget!).lockedToolTip);
                break;
        }
    }

    private void OnClubPointsAdded(int clubIndex, int points) => SetDirty();
}
