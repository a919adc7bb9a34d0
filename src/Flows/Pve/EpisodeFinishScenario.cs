/*
 * Shows the finished episode's dialog, lets its entrance play, and then waits for the claim before
 * the finish is applied on the player and its goods are shown. The claim button has two roles in
 * turn: skipping the entrance, then claiming.
 */
using System.Collections;
using Client.Scenarios.AppliedGoods;
using Client.Ui.Pve;
using Client.Ui.Views.Pve.Episodes;
using Common.CancellationToken;
using Common.Helpers;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;

namespace Client.Scenarios.Pve;

/// <summary>The host's keepsake for a finished episode; claiming it is the only way out.</summary>
public sealed class EpisodeFinishScenario(LobbyMainFlowScenariosContext lobby)
{
    public IEnumerator Process()
        => lobby.RunDialog<PveEpisodeFinishMenu, EpisodeView>(lobby.scenariosContext.pveViewModel.CreateCurrentEpisodeView(), LifeCycleProcess);

    private IEnumerator LifeCycleProcess(PveEpisodeFinishMenu menu)
    {
        var skipped = new CancellationToken();
        var appearing = menu.StartOperation(menu.Appear(skipped));
        // The loop ends with the entrance, not with the click. A press during it just requests the
        // skip, and a further press is awaited below, so an impatient tap does not claim.
        yield return new Builder().AddAction(menu.claimButton, skipped.CancelRequest).Build().LoopProcess(() => appearing.isFinished);

        yield return menu.claimButton.WaitProcess();
        yield return new AwaitAndApplyGoodScenario(lobby).Process(lobby.player.pveEpisodesProgressController.ApplyEpisodeFinish());
    }
}
