/*
 * Fills the missions tab, declares which clicks it answers and plays the swaps that the server
 * reports. Events of the player either mark the tab dirty, for a later Refresh, or queue a swap,
 * which ShowNews turns into an animation. The flag _inSwapState picks one of two sets of clicks in
 * DeclareClicks, so changing it has to go through SetSwapState, which also marks the tab dirty. A
 * swap begins with a click on a card, passes through the approval dialog and comes back as an
 * event.
 */
using System.Collections;
using Client.Scenarios.Flows.ToolTips;
using Client.Ui.Seasons;
using Client.Ui.ToolTips.Content;
using Client.Ui.Views.Seasons;
using Common.CancellationToken;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.Analytics.Events.Client.Constants;
using QuarnMobile.AsyncOperation.Extensions;
using Mission = Common.GameplayProtocols.Player.Missions.ServerContext.BaseClientMission;

namespace Client.Scenarios.Seasons;

/// <summary>The tab of the missions. In the swap state a click on a card asks to swap it, and nothing else answers.</summary>
internal sealed class SeasonMissionsScenario(LobbyMainFlowScenariosContext context, SeasonVisit seasonVisit, SeasonMenu seasonMenu)
    : SeasonTabScenario(context, seasonVisit, seasonMenu, SectionMode.Missions)
{
    /// <summary>
    /// Swaps wait here in order of arrival until ShowNews takes them one at a time, so two that
    /// come close together are played one after the other.
    /// </summary>
    private readonly Queue<(string oldKey, string newKey, Mission mission)> _swappedMissions = [];
    /// <summary>
    /// Remembered apart from toolTip, which other tooltips overwrite, so that a change in tokens
    /// can tell whether this very one is open.
    /// </summary>
    private IToolTipHandler? _matchTokensToolTipHandler;
    private bool _inSwapState;

    private MissionsTabWidget tab => menu.missionsTabWidget;
    private MissionsProgressWidget progress => menu.missionsProgressWidget;

    protected override void Subscribe()
    {
        player.seasonCoreEvents.onActivatePass += SetDirty;
        player.seasonCoreEvents.onPassPurchaseLocked += SetDirty;
        player.seasonCoreEvents.onAssistantRotated += SetDirty;
        player.seasonCoreEvents.onAvailableMatchTokensChanged += OnAvailableMatchTokensChanged;
        player.missionEvents.onMissionsAdded += SetDirty;
        player.missionEvents.onMissionsSwapRefreshed += SetDirty;
        player.missionEvents.onMissionRemoved += SetDirty;
        // Unlike the handlers above, this one does not mark the tab dirty; it queues the swap, so
        // that the old card is still there to be animated.
        player.missionEvents.onMissionSwapped += OnMissionSwapped;
    }

    /// <summary>
    /// Mirrors Subscribe line by line. An event added there and forgotten here would go on calling
    /// this scenario after its end.
    /// </summary>
    protected override void Unsubscribe()
    {
        player.seasonCoreEvents.onActivatePass -= SetDirty;
        player.seasonCoreEvents.onPassPurchaseLocked -= SetDirty;
        player.seasonCoreEvents.onAssistantRotated -= SetDirty;
        player.seasonCoreEvents.onAvailableMatchTokensChanged -= OnAvailableMatchTokensChanged;
        player.missionEvents.onMissionsAdded -= SetDirty;
        player.missionEvents.onMissionsSwapRefreshed -= SetDirty;
        player.missionEvents.onMissionRemoved -= SetDirty;
        player.missionEvents.onMissionSwapped -= OnMissionSwapped;
    }

    protected override IEnumerator OpenProcess()
    {
        tab.ScrollToStart();
        yield break;
    }

    // before any refill, which would take the old card away
    protected override IEnumerator? ShowNews() =>
        _swappedMissions.TryDequeue(out var swap) ? SwapProcess(swap.oldKey, scenarios.missionsViewModel.GenerateMissionView(swap.newKey, swap.mission)) : null;

    protected override void Refresh()
    {
        // Both contexts are generated anew from the visit, and the swap state is applied after the
        // refill, so the new content shows it too.
        menu.RefreshMissionsTabWidget(visit.GenerateMissionsProgressWidgetContext(), visit.GenerateMissionsTabWidget());
        menu.SetSwapStateActive(_inSwapState);
    }

    protected override Builder DeclareClicks(Builder clicks)
    {
        if (_inSwapState)
        {
            // The pattern skips cards without a view as well as those that cannot be swapped,
            // which is why the click may use card.view as non-null.
            foreach (var card in tab.cards.Where(card => card.view is { swapAvailable: true }))
                clicks.AddAction(card.clickRegistrator, () => RequestMissionSwap(card.view!));
            // Returning here keeps the ordinary clicks below from being declared while swapping.
            return clicks.AddAction(progress.swapWidget.deactivateSwapClickRegistrator, () => SetSwapState(false));
        }

        // Cards fall into three groups: those locked by the pass open the offer, empty ones that
        // are not locked explain themselves in a tooltip, and unlocked ones with a mission get no
        // click.
        foreach (var card in tab.cards.Where(card => card.lockedByPass))
            clicks.AddAction(card.clickRegistrator, ShowSeasonOffer);
        foreach (var card in tab.cards.Where(card => card is { view: null, lockedByPass: false }))
            clicks.AddAction(card.clickRegistrator, () => { toolTip = lobby.toolTipsManager.ShowText(card.widget!.toolTipSetup); });
        // With no swaps remaining the click passes false, so the tab stays in its normal state.
        return clicks
            .AddAction(tab.seasonAssistantWidget.clickRegistrator, ShowAssistantToolTip)
            .AddAction(progress.matchTokensClickRegistrator, ShowMatchTokensToolTip)
            .AddAction(progress.swapWidget.activateSwapClickRegistrator, () => SetSwapState(visit.missions.swapsRemaining > 0));
    }

    private void SetSwapState(bool isOn)
    {
        _inSwapState = isOn;
        SetDirty();
    }

    private IEnumerator SwapProcess(string oldKey, MissionView mission)
    {
        // The news plays ahead of Refresh, so a swap state that Approve has just turned off must
        // be applied here, or the animation would run with the old look.
        menu.SetSwapStateActive(_inSwapState);
        // the dialog that asked for it is still on its way out
        while (lobby.mainFlowMenuManager.inTransition)
            yield return null;
        yield return tab.SwapMission(oldKey, mission);
    }

    private void OnMissionSwapped(string oldKey, string newKey, Mission mission) => _swappedMissions.Enqueue((oldKey, newKey, mission));

    private void OnAvailableMatchTokensChanged()
    {
        SetDirty();
        // An open tooltip is shown again with the new numbers; one that is closed, or was not
        // opened yet, is left alone.
        if (_matchTokensToolTipHandler is { state: ToolTipState.Shown })
            ShowMatchTokensToolTip();
    }

    /// <summary>A refusal is silent: the swap comes as a push, or not at all.</summary>
    private IEnumerator RequestMissionSwap(MissionView mission)
    {
        // The token ends the dialog's loop on cancel, close, a background click or after an
        // approval. The end of the visit closes it as well, without a click.
        var closed = new CancellationToken();
        return lobby.RunDialog<ApproveMissionsSwapMenu, ApproveMissionsSwapMenu.Context>(
            new(mission, scenarios.missionsViewModel.GenerateDummyView(mission.isPass, mission.tokens), visit.missions.swapsRemaining),
            dialog => new Builder()
                .AddAction(dialog.cancelClickRegistrator, closed.CancelRequest)
                .AddAction(dialog.closeClickRegistrator, closed.CancelRequest)
                .AddAction(dialog.backgroundClickRegistrator, closed.CancelRequest)
                .AddAction(dialog.approveClickRegistrator, Approve)
                .Build().LoopProcess(() => closed.IsCancellationRequested() || visit.isOver));

        IEnumerator Approve()
        {
            // Waits for the request to finish but does not look at its outcome; the swap state and
            // the dialog end either way. The card itself changes through OnMissionSwapped.
            yield return player.missionController.RequestMissionSwap(mission.missionKey).WaitFinishedProcess();
            SetSwapState(false);
            closed.CancelRequest();
        }
    }

    private IEnumerator ShowSeasonOffer()
    {
        var offer = new SeasonOfferScenario(lobby);
        yield return offer.Process(PurchaseSources.SeasonPassMission);
        // The section moves to the rewards only after a purchase; a declined offer leaves the
        // player among the missions.
        if (offer.isPassBought)
            menu.navigationWidget.SetSelectedSection(SectionMode.RewardsLine);
    }

    private void ShowAssistantToolTip() =>
        toolTip = lobby.toolTipsManager.Show(tab.seasonAssistantWidget.toolTip, new SeasonAssistantToolTipContext(visit.season.assistant.matchTokensMultiplier));

    private void ShowMatchTokensToolTip()
    {
        // Below the maximum, the tooltip names the next refill, capped by the room that is left:
        // with a step of 20 and a maximum of 100, 50 tokens give min(20, 50) = 20 and 90 give
        // min(20, 10) = 10. At 100 the full tooltip appears. The partial one needs
        // finishRefillStepUtc for its countdown and throws without it.
        var tokens = visit.season.matchTokens;
        toolTip = _matchTokensToolTipHandler = tokens.availableCount < tokens.maxCount
            ? lobby.toolTipsManager.Show(progress.partialMatchTokensToolTip, new MatchTokensToolTipContext(
                Math.Min(tokens.refillStepPoints, tokens.maxCount - tokens.availableCount),
                visit.CountDownTo(tokens.finishRefillStepUtc ?? throw new Exception("Try to display partial match tokens without finishRefillStepUtc"))))
            : lobby.toolTipsManager.Show(progress.fullMatchTokensToolTip, new FullMatchTokensToolTipContext());
    }
}
