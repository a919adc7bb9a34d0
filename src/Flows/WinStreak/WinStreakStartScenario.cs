/*
 * Shows the start menu for the active run and goes on to the main scenario only after a play
 * click. Process is a coroutine that takes the run as it stands on entry, has its menu marked as
 * watched, waits for the dialog to end, and compares the run with the current state again before
 * it leads on.
 */
using System.Collections;
using Client.Ui.WinStreak;
using Common.CancellationToken;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.AsyncOperation.Extensions;
using ActiveState = Common.GameplayProtocols.Player.WinStreakCore.ServerContext.ActiveState;

namespace Client.Scenarios.WinStreak;

/// <summary>Announces a new run after the login, and leads into it if the player wants to play.</summary>
public sealed class WinStreakStartScenario(LobbyMainFlowScenariosContext lobby)
{
    private readonly Player.WinStreakCore.IModel _model = lobby.player.winStreakCoreModel;

    public IEnumerator Process()
    {
        if (_model.currentState is not ActiveState run)
            yield break;

        // Two tokens, because either click ends the dialog but only the play click may lead on.
        var (closed, chosen) = (new CancellationToken(), new CancellationToken());
        // Called before the dialog and awaited only after it, so the operation need not hold up
        // the menu.
        var watching = lobby.player.winStreakCoreController.SetStartWinStreakMenuWatched(run.scheduleKey);
        yield return lobby.RunWithoutNotifications(lobby.RunDialog<WinStreakStartMenu, Art.Events.EventLook>(lobby.scenariosContext.winStreakViewModel.look, menu => new Builder()
            .AddAction(menu.closeClickRegistrator, closed.CancelRequest)
            .AddAction(menu.playClickRegistrator, chosen.CancelRequest)
            .Build().LoopProcess(() => closed.IsCancellationRequested() || chosen.IsCancellationRequested() || _model.currentState != run)));
        yield return watching.WaitFinishedProcess();
        // The wait above also ends when the operation failed, without rethrowing. The state may
        // have changed meanwhile, hence the second comparison.
        if (chosen.IsCancellationRequested() && _model.currentState == run)
            yield return new WinStreakScenario(lobby).Process();
    }
}
