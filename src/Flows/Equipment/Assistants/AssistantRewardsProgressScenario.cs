/*
 * Runs the menu of an assistant's reward road. It opens with the points the player last watched,
 * animates up to the current ones, then loops over clicks until back is pressed. A claimed reward
 * reaches the loop through an event that marks the rewards dirty, which makes it refresh the menu
 * and build the clicks anew. The scenario is itself the cancellation token given to the road's
 * shows, so the back click ends both them and the loop.
 */
using System.Collections;
using Client.Scenarios.AppliedGoods;
using Client.Scenarios.Flows.ToolTips;
using Client.Ui.Roads;
using Client.Ui.ToolTips;
using Client.Ui.Views.Equipment;
using Common.CancellationToken;
using Common.GameplayProtocols.Player.AssistantsProgression;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Ui.MenuSystem;
using Menu = Client.Ui.AssistantRewardsProgressMenu.AssistantRewardsProgressMenu;

namespace Client.Scenarios.Equipment;

/// <summary>An assistant's road: it opens where the player last saw it, catches up, and hands out what was reached.</summary>
public sealed class AssistantRewardsProgressScenario(LobbyMainFlowScenariosContext lobby, string assistantKey) : ICancellationToken
{
    private const float ScrollDelay = 1;

    private readonly TopPanelShortcuts _topPanel = new(lobby, "AssistantRewardsProgressHeader", showsCuesPoints: false);
    /// <summary>
    /// Holds the latest locked reward's tool tip, so that leaving can hide it; null until one has
    /// been shown.
    /// </summary>
    private IToolTipHandler? _toolTipHandler;
    private bool _areRewardsDirty;

    private ScenariosContext scenarios => lobby.scenariosContext;
    private Player.AssistantsProgression.IModel progression => lobby.player.assistantsProgressionModel;
    /// <summary>
    /// An assistant without progression counts as 0 here and in lastWatchedPoints, so the two are
    /// equal and no progress is shown or reported for it.
    /// </summary>
    private int points => progression.HasProgression(assistantKey) ? progression.GetPoints(assistantKey) : 0;
    private int lastWatchedPoints => progression.HasProgression(assistantKey) ? progression.GetLastWatchedPoints(assistantKey) : 0;

    public IEnumerator Process()
    {
        // Subscribed before the menu opens and unsubscribed after it ends, so claims made during
        // its whole run are noticed.
        lobby.player.assistantsProgressionEvents.onAssistantRewardClaimed += OnAssistantRewardClaimed;
        yield return _topPanel.Run(lobby.mainFlowMenuManager.Run<Menu, Menu.Context>(CreateMenuContext(lastWatchedPoints), LifeCycleProcess, waitsForHiding: false));
        lobby.player.assistantsProgressionEvents.onAssistantRewardClaimed -= OnAssistantRewardClaimed;
    }

    /// <summary>Leaving cuts every show short.</summary>
    public bool IsCancellationRequested() => _topPanel.back.isClicked;

    private Menu.Context CreateMenuContext(int shownPoints) => new(scenarios.playerAssistantViewModel.GetAssistantViewByPoints(assistantKey, shownPoints));

    private IEnumerator LifeCycleProcess(Menu menu)
    {
        yield return AnimateUserFocus(menu);
        while (!IsCancellationRequested())
        {
            // The loop must end when rewards turn dirty, because its clicks were chosen by the
            // stops' looks before the claim.
            yield return BuildExecutor(menu).LoopProcess(() => _areRewardsDirty || IsCancellationRequested());
            if (_areRewardsDirty)
                menu.Refresh(CreateMenuContext(points));
            // Cleared only after the refresh, so the next executor starts clean and waits for a
            // new claim.
            _areRewardsDirty = false;
        }
        lobby.toolTipsManager.HideIfShown(_toolTipHandler);
    }

    /// <summary>
    /// With 30 watched and 50 reached, the road plays from 30 to 50, stores 50 and is refreshed at
    /// 50. With 50 and 50 it goes straight to scrolling.
    /// </summary>
    private IEnumerator AnimateUserFocus(Menu menu)
    {
        using var pace = menu.road.StartShow(this);
        yield return pace.Wait(ScrollDelay);
        if (lastWatchedPoints < points)
        {
            yield return menu.ShowProgressAnimation(lastWatchedPoints, points, pace).WaitFinishedProcess();
            // The report is started before the refresh and awaited after it, so the new road
            // appears without waiting for the report to finish.
            var reporting = lobby.player.assistantsProgressionController.SetLastWatchedPoints(assistantKey, points);
            menu.Refresh(CreateMenuContext(points));
            yield return reporting.WaitFinishedProcess();
        }
        yield return menu.ScrollToFirstUnclaimedReward(pace).WaitFinishedProcess();
    }

    /// <summary>
    /// Built for the looks the stops have now: ready ones claim, locked ones explain themselves,
    /// and others get no click.
    /// </summary>
    private Executor BuildExecutor(Menu menu)
    {
        var clicks = _topPanel.AddTo(new Builder())
            .AddAction(menu.road.leftNavigationToolTip.clickRegistrator, () => ScrollToFirstUnclaimedReward(menu))
            .AddAction(menu.road.rightNavigationToolTip.clickRegistrator, () => ScrollToFirstUnclaimedReward(menu));
        // A stop's position is used as its reward index, so menu.stops must keep the order of the
        // assistant's rewards.
        foreach (var (index, stop) in menu.stops.Index())
        {
            if (stop.look == RewardLook.ReadyToCollect)
                clicks.AddAction(stop.clickRegistrator, () => lobby.RunWithoutNotifications(ClaimRewardProcess(index)));
            else if (stop.look == RewardLook.Locked)
                clicks.AddAction(stop.clickRegistrator, () => ShowToolTip(stop.widget!.goodToolTip, index));
        }
        return clicks.Build();
    }

    private IEnumerator ScrollToFirstUnclaimedReward(Menu menu)
    {
        using var pace = menu.road.StartShow(this);
        yield return menu.ScrollToFirstUnclaimedReward(pace).WaitFinishedProcess();
    }

    private IEnumerator ClaimRewardProcess(int rewardIndex)
    {
        // Asked again at the click, since the stop's look dates from the last refresh and the
        // reward may no longer be claimable.
        if (!scenarios.playerAssistantProgressionDataModel.IsRewardReadyToClaim(assistantKey, rewardIndex, points))
            yield break;
        var claiming = lobby.player.assistantsProgressionController.ClaimReward(assistantKey, rewardIndex);
        yield return claiming.WaitFinishedProcess();
        // The result is read only after the claim has finished. Without an applied good there is
        // nothing to reveal, and the process just ends.
        if (claiming.result is GoodAppliedReward reward)
            yield return new AppliedGoodsScenario(lobby).Process(reward.appliedGood);
    }

    private void ShowToolTip(GoodToolTipSetup setup, int rewardIndex)
    {
        // The cast requires this stage to hold a good; another kind of stage would throw here.
        var stage = (GoodAssistantStageView)scenarios.playerAssistantProgressionViewModel.GetStageView(assistantKey, rewardIndex, points);
        _toolTipHandler = lobby.toolTipsManager.ShowLockedGood(setup, stage.goodView, "LockedAssistantRewardToolTipTitle", "LockedAssistantRewardToolTipDescription");
    }

    /// <summary>
    /// Claims for other assistants are ignored, and |= keeps a mark that is already set.
    /// </summary>
    private void OnAssistantRewardClaimed(string key, int rewardIndex) => _areRewardsDirty |= key == assistantKey;
}
