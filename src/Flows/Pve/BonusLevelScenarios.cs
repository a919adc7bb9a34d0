using System.Collections;
using System.Runtime.ExceptionServices;
using Client.Player;
using Client.Ui.Pve;
using Client.Ui.Views.Pve.Episodes;
using Common.GameplayProtocols.Player.Pve.BonusLevelMatchLobby;
using Common.Scenarios.Result;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Ui.MenuSystem;

namespace Client.Scenarios.Pve.BonusLevelMatch;

public sealed class BonusLevelMatchLobbyScenario(LobbyMainFlowScenariosContext lobby)
{
    /// <summary>
    /// Process shows this panel and LobbyProcess takes its clicks from it, so both must use the
    /// same instance.
    /// </summary>
    private readonly PveTopPanel _topPanel = new(lobby);

    private IPlayer player => lobby.player;

    public IEnumerator Process(ScenarioResult<bool> isAccepted) => _topPanel.Run(
        lobby.scenariosContext.pveViewModel.GetBonusLevelEpisodeNameLocalizationKey(),
        lobby.mainFlowMenuManager.Run<PveBonusLevelMatchLobbyMenu>(menu => LobbyProcess(menu, isAccepted), waitsForHiding: false));

    private IEnumerator LobbyProcess(PveBonusLevelMatchLobbyMenu menu, ScenarioResult<bool> isAccepted) => _topPanel.DeclareClicks(() => isAccepted.SetResult(false))
        .AddClosing(menu, () => isAccepted.SetResult(false))
        .AddAction(menu.playClickRegistrator, () => RequestProcess(isAccepted))
        .Build().LoopProcess(() => isAccepted.hasResult);

    private IEnumerator RequestProcess(ScenarioResult<bool> isAccepted)
    {
        var requesting = player.pveBonusLevelMatchLobbyController.RequestMatch(new() { bonusLevelIndex = player.pveBonusLevelsProgressModel.currentLevelIndex });
        yield return requesting.WaitFinishedProcess();
        // Success sets the result and so ends the lobby loop. A ValidationException leaves it
        // unset, so the lobby stays open for another try. Other exceptions are rethrown through
        // ExceptionDispatchInfo, which keeps their first stack trace.
        if (!requesting.isFailed)
            isAccepted.SetResult(true);
        else if (requesting.exception is not ValidationException)
            ExceptionDispatchInfo.Throw(requesting.exception!);
    }
}

/// <summary>Two buttons that stand in for the table of a bonus level.</summary>
public sealed class BonusLevelMatchCoreDummyScenario(LobbyMainFlowScenariosContext lobby)
{
    /// <summary>
    /// Null until the finish event arrives. Nothing resets it, so each match needs a new instance.
    /// </summary>
    private bool? _receivedMatchResult;

    private IPlayer player => lobby.player;

    public IEnumerator Process()
    {
        while (!player.pveBonusLevelMatchModel.running)
            yield return null;
        // Subscribed before the dialog opens, so that a result is not missed while the menu is
        // being shown.
        player.pveBonusLevelMatchEvents.onMatchFinished += OnMatchFinished;
        yield return lobby.RunDialog<PveBonusLevelMatchCoreDummyMenu, EpisodeView>(lobby.scenariosContext.pveViewModel.CreateBonusLevelEpisodeView(), menu => new Builder()
            .AddAction(menu.winClickRegistrator, () => WriteResultProcess(won: true))
            .AddAction(menu.loseClickRegistrator, () => WriteResultProcess(won: false))
            .Build().LoopProcess(() => _receivedMatchResult != null));
        player.pveBonusLevelMatchEvents.onMatchFinished -= OnMatchFinished;
    }

    private IEnumerator WriteResultProcess(bool won)
    {
        var writing = player.pveBonusLevelMatchController.WriteMatchResult(won);
        yield return writing.WaitFinishedProcess();
        // After a failed write no result is awaited, and the buttons can be used again.
        if (writing.isFailed)
            yield break;
        // The request may finish before the event is raised, so the event is awaited frame by
        // frame.
        while (_receivedMatchResult == null)
            yield return null;
        if (_receivedMatchResult != won)
            throw new Exception("PVE Bonus Level Match result doesnt match");
    }

    private void OnMatchFinished(bool won) => _receivedMatchResult = won;
}
