/*
 * Runs the pitfall race: its main screen, the animation after a match, the win dialog and the
 * invitation to start. Both public entries of PitfallScenario lead to one private Process, which
 * opens the menu and goes through fixed steps: jump animation, last chance collection, first-time
 * info, then the click loop. Changes in the view model set _isDirty, and the loop redraws or
 * closes the menu from CheckDirtyFlags. _closed ends the loop and is not reset, so an instance
 * serves one showing. The invitation closes through the event's state change, not through its
 * start button.
 */
using System.Collections;
using Client.Scenarios.AppliedGoods;
using Client.Scenarios.Flows.ToolTips;
using Client.Ui.Pve.Pitfall;
using Client.ViewModels.Pve.Events;
using Common.CancellationToken;
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.Pve.Events.PitfallEvent;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Ui.MenuSystem;
using Invitation = Client.Ui.Views.Pve.Events.Pitfall.ReadyToStartState;

namespace Client.Scenarios.Pve.Events;

/// <summary>The screen of the race; without a running one it does nothing.</summary>
public sealed class PitfallScenario(LobbyMainFlowScenariosContext lobby)
{
    private readonly CancellationToken _closed = new();
    private IToolTipHandler? _tooltipHandler;
    private bool _isDirty;

    private Player.Pve.Events.PitfallEvent.IModel model => lobby.player.pvePitfallEventModel;
    private PitfallViewModel viewModel => lobby.scenariosContext.pvePitfallViewModel;

    public IEnumerator Process() => Process(showAnimation: false);

    /// <summary>After a match: shows the jump or the fall that it brought, if any. The screen is gone when this ends.</summary>
    public IEnumerator ShowAnimationProcess()
    {
        var animations = lobby.scenariosContext.pvePitfallDataModel;
        if (!model.running || !animations.hasUnshownAnimation)
            yield break;
        // Consumed before it is shown, so the same jump or fall is not played again by a later
        // call.
        animations.ConsumeUnshownAnimation();
        yield return Process(showAnimation: true);
    }

    private IEnumerator Process(bool showAnimation)
    {
        if (!model.running)
            yield break;
        // Subscribed before the view is created, so a change during opening marks the screen dirty
        // and is drawn by the loop.
        viewModel.onChanged += SetDirty;
        // showAnimation also sets waitsForHiding, which makes ShowAnimationProcess end after the
        // menu has gone. A plain opening does not wait for that.
        yield return lobby.RunWithoutTopPanel(
            lobby.mainFlowMenuManager.Run<PvePitfallMenu, PvePitfallMenu.Context>(
                new(viewModel.CreateActiveView(), viewModel.GetPointsAnimationTarget(), !showAnimation),
                menu => LifeCycleProcess(menu, showAnimation), waitsForHiding: showAnimation));
        viewModel.onChanged -= SetDirty;
    }

    private IEnumerator LifeCycleProcess(PvePitfallMenu menu, bool showAnimation)
    {
        var clicks = new Builder()
            .AddAction(menu.header.closeClickRegistrator, _closed.CancelRequest)
            .AddAction(menu.continueClickRegistrator, _closed.CancelRequest)
            .AddAction(menu.header.infoClickRegistrator, ShowInfoMenuProcess)
            .AddAction(menu.animationsWidget.rewardClickRegistrator, () => RewardInfoClickProcess(menu))
            .Build();
        if (showAnimation)
            yield return ShowJumpAnimation(menu);
        // This step cancels _closed itself, so the click loop further down ends without waiting
        // for a click.
        if (model.state is ServerContext.LastChanceState)
            yield return CollectAndFinishProcess(menu);
        if (model.runningState is { infoWatched: false })
        {
            // The request is made before the info opens and awaited after it closes, so the player
            // need not wait for it to start reading.
            var marking = lobby.player.pvePitfallEventController.MarkInfoAsWatched();
            yield return ShowInfoMenuProcess();
            yield return marking.WaitFinishedProcess();
        }
        yield return clicks.LoopProcess(_closed, () => CheckDirtyFlags(menu));
        lobby.toolTipsManager.HideIfShown(_tooltipHandler);
    }

    private void CheckDirtyFlags(PvePitfallMenu menu)
    {
        if (!_isDirty)
            return;
        // Cleared before the view is built, so a change that arrives meanwhile is kept for the
        // next check.
        _isDirty = false;
        // A race in progress or in its last chance is redrawn. In any other state there is nothing
        // left to show, and the screen closes.
        if (model.state is ServerContext.ProgressState or ServerContext.LastChanceState)
            menu.ChangeState(viewModel.CreateActiveView());
        else
            _closed.CancelRequest();
    }

    private IEnumerator ShowJumpAnimation(PvePitfallMenu menu)
    {
        // With no yield in this method, the sound starts on the call itself and the returned
        // animation runs next.
        lobby.PlaySound(sounds => sounds.pitfallEventJumpSoundName);
        return menu.animationsWidget.PlayJump(viewModel.GetPointsAnimationTarget());
    }

    private IEnumerator CollectAndFinishProcess(PvePitfallMenu menu)
    {
        // Cancelled first, so the race screen closes afterwards whether or not the collection
        // succeeds.
        _closed.CancelRequest();
        var collecting = lobby.player.pvePitfallEventController.CollectRewardsAndFinish();
        yield return collecting.WaitFinishedProcess();
        // Without collected rewards there is no share to show, so the jump and the win dialog are
        // skipped.
        if (collecting.isFailed)
            yield break;
        yield return ShowJumpAnimation(menu);
        lobby.PlaySound(sounds => sounds.pitfallEventCompleteSoundName);
        yield return lobby.RunDialog<PvePitfallWinMenu, PvePitfallWinMenu.Context>(
            new(viewModel.CreateActiveView(), lobby.scenariosContext.playerAvatar.CreateCurrentProfileAvatar(), viewModel.CreateWinnerCompetitorsViews()),
            winMenu => ClaimProcess(winMenu, collecting.result));
    }

    private IEnumerator ClaimProcess(PvePitfallWinMenu menu, HardCurrencyAppliedGood share)
    {
        // Counts up the gain, not the balance: going from 500 to 750 plays 250. The claim click is
        // awaited after the count, and the goods are applied last.
        yield return menu.PlayCountChange(share.newAmount - share.previousAmount);
        yield return menu.claimClickRegistrator.WaitProcess();
        yield return new AppliedGoodsScenario(lobby).Process(share);
    }

    private IEnumerator ShowInfoMenuProcess() =>
        new EventInfoScenario(lobby).Process(new(PitfallInfoWidget.prefab, model.GetProgress().maxWinstreak, model.GetReward().good.amount));

    private IEnumerator RewardInfoClickProcess(PvePitfallMenu menu)
    {
        // Runs on the call, as this method has no yield; the handler is kept so that
        // LifeCycleProcess can hide the tooltip when the screen closes.
        _tooltipHandler = lobby.toolTipsManager.ShowLockedGood(
            menu.animationsWidget.rewardToolTipSetup, viewModel.CreateActiveView().rewardView.good, "PvePitfallRewardToolTipTitle", "PvPitfallRewardToolTipDescription");
        return menu.animationsWidget.PlayRewardClick();
    }

    /// <summary>
    /// Records the change and leaves the redraw to the loop, so several changes between two checks
    /// lead to one redraw.
    /// </summary>
    private void SetDirty() => _isDirty = true;
}

/// <summary>The invitation to a race. It closes with any change of the event, of which the start is one.</summary>
internal sealed class PitfallReadyToStartMenuScenario(LobbyMainFlowScenariosContext lobby)
{
    private readonly CancellationToken _closed = new();

    public IEnumerator Process()
    {
        lobby.PlaySound(sounds => sounds.pitfallEventStartSoundName);
        // A successful start raises this event too, which is how the start button gets the dialog
        // closed.
        lobby.player.pvePitfallEventEvents.onStateChanged += _closed.CancelRequest;
        // The cast requires the event to be ready to start; in another state it throws before the
        // dialog opens.
        yield return lobby.RunDialog<PvePitfallReadyToStartMenu, Invitation>((Invitation)lobby.scenariosContext.pvePitfallViewModel.CreateView(), menu => new Builder()
            .AddAction(menu.closeClickRegistrator, _closed.CancelRequest)
            .AddAction(menu.startClickRegistrator, StartClickedProcess)
            .Build().LoopProcess(_closed));
        lobby.player.pvePitfallEventEvents.onStateChanged -= _closed.CancelRequest;
    }

    private IEnumerator StartClickedProcess()
    {
        var starting = lobby.player.pvePitfallEventController.Start();
        yield return starting.WaitFinishedProcess();
        // A start refused because progress has stopped is tolerated, and the dialog stays until
        // the state changes or the player closes it. Any other failure is wrapped, with its cause
        // as the inner exception.
        if (starting is { isFailed: true, exception: not ProgressStoppedSoftProtocolExecption })
            throw new Exception("Unhandled error during Pve Pitfall start", starting.exception);
    }
}
