/*
 * Takes one shot at the bull's-eye table from paying its cost to applying its outcome.
 * LifeCycleProcess asks the server to start the attempt, runs the table's buttons until the shot
 * has a result or is given up, then goes through WinProcess or LoseProcess. The object is itself
 * the cancellation token for those buttons and their dialogs, joining the table's result with the
 * session's token. Giving up cancels the session token, which also ends the session loop that
 * started this attempt.
 */
using System.Collections;
using Client.Core.Dialogs;
using Client.Core.Modes;
using Client.Ui.BullsEyeCore;
using Client.ViewConfigs;
using Common.CancellationToken;
using Common.Core.Common.Ui;
using Common.GameplayProtocols.Player.BullsEye;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Ui.MenuSystem;

namespace Client.Scenarios.BullsEye;

/// <summary>One shot, from its token to its reward.</summary>
/// <param name="sessionCancellationToken">Cancelled when the player gives the shot up.</param>
internal sealed class AttemptScenario(LobbyMainFlowScenariosContext lobby, BullsEyePve bullsEyePve, CancellationToken sessionCancellationToken)
    : ICancellationToken
{
    private readonly Player.BullsEye.IModel _model = lobby.player.bullsEyeModel;
    private readonly Player.BullsEye.IController _controller = lobby.player.bullsEyeController;
    /// <summary>
    /// Read once at construction, so the start request, the icon and the cost agree for the whole
    /// attempt.
    /// </summary>
    private readonly bool _isFree = lobby.player.bullsEyeModel.GetRewards() is AvailableServerStateContext.FreeRewards;

    /// <summary>The dialogs over the table close by themselves then.</summary>
    public bool IsCancellationRequested() => bullsEyePve.hasResult || sessionCancellationToken.IsCancellationRequested();

    public IEnumerator Process() => lobby.mainFlowMenuManager.Run<BullsEyeAttemptMenu>(LifeCycleProcess);

    private IEnumerator LifeCycleProcess(BullsEyeAttemptMenu menu)
    {
        var starting = _isFree ? _controller.StartFreeAttempt() : _controller.StartPaidAttempt();
        yield return starting.WaitFinishedProcess();
        // A failed start leaves the table untouched; the session goes on to its next round and
        // offers the choice again.
        if (starting.isFailed)
            yield break;

        bullsEyePve.StartMatch();
        yield return new TableButtons(
            menu.sceneObject, dialogs => new Builder().AddAction(menu.settingClickRegistrator, () => SettingsProcess(dialogs)), ForfeitProcess).Process(this);
        // Giving up comes first: with the session cancelled the shot counts as lost, whatever
        // result the table holds.
        if (!sessionCancellationToken.IsCancellationRequested() && bullsEyePve.result is BullsEyePve.SuccessResult { knockedOutIndex: var ring })
            yield return WinProcess(ring);
        else
            yield return LoseProcess();
        // The session reuses the same table object, and a result left on it would make the next
        // attempt's token read as cancelled from the start.
        bullsEyePve.DropResult();
    }

    private IEnumerator WinProcess(int ring)
    {
        // The outcome is sent before the animation, so the deferred rewards are checked after the
        // server's answer.
        yield return _controller.ApplyAttemptResult(new SuccessAttemptResult { knockedOutIndex = ring }).WaitFinishedProcess();
        yield return bullsEyePve.PlayWinAnimation(ring).WaitFinishedProcess();
        if (_model.hasDeferredRewards)
            yield return new CollectRewardScenario(lobby).Process();
    }

    private IEnumerator LoseProcess()
    {
        yield return _controller.ApplyAttemptResult(new FailedAttemptResult()).WaitFinishedProcess();
        // A player who has given up is leaving, so the losing animation is skipped; the failed
        // result is still sent above.
        if (!sessionCancellationToken.IsCancellationRequested())
            yield return bullsEyePve.PlayLoseAnimation().WaitFinishedProcess();
    }

    private IEnumerator SettingsProcess(ICancellationToken token)
    {
        // A token of its own, built on the caller's, lets the close button end this dialog without
        // touching the attempt.
        var (options, closed) = (new GameOptions(lobby), new CancellationToken(token));
        var shown = options.CreateContext();
        return lobby.mainFlowMenuManager.Run<CoreSettingsMenu, CoreSettingsMenu.Context>(new() { gameOptionsWidgetContext = shown }, menu =>
            options.AddTo(new Builder(), menu.gameOptionsWidget)
                .AddAction(menu.forfeitClickRegistrator, () => ForfeitProcess(closed))
                .AddClosing(menu, closed.CancelRequest)
                .Build().LoopProcess(closed, () =>
                {
                    // Options are compared on each pass, and the menu is redrawn when they differ.
                    // Assigning shown at the same time makes the next pass compare with what is
                    // now drawn.
                    if (options.CreateContext() is var current && current != shown)
                        menu.Prepare(new() { gameOptionsWidgetContext = shown = current });
                }), waitsForHiding: false);
    }

    private IEnumerator ForfeitProcess(ICancellationToken token)
    {
        var (tag, cost) = _isFree ? (TokenTag.BullsEyeFreeAttempt, _model.freeTokensAttemptCost) : (TokenTag.BullsEyePaidAttempt, _model.paidTokensAttemptCost);
        var closed = new CancellationToken(token);
        return lobby.mainFlowMenuManager.Run<BullsEyeForfeitMenu, BullsEyeForfeitMenu.Context>(
            new(lobby.scenariosContext.eventTokensViewModel.GetTokenIcon(tag), $"{cost}"), menu => new Builder()
                .AddAction(menu.confirmClickRegistrator, ConfirmForfeit)
                .AddClosing(menu, closed.CancelRequest)
                .Build().LoopProcess(closed), waitsForHiding: false);
    }

    private void ConfirmForfeit()
    {
        // The table is told first, then the session; after this IsCancellationRequested is true
        // even if the table reports no result.
        bullsEyePve.Forfeit();
        sessionCancellationToken.CancelRequest();
    }
}
