using System.Collections;
using Client.Scenarios.AppliedGoods;
using Client.Scenarios.Leagues;
using Client.Ui;
using Common.CancellationToken;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using static Client.Player.PottedBallsReward.IModel;

namespace Client.Scenarios.PottedBallsReward;

/// <summary>Opens the box for potted balls, or says how far off it is.</summary>
public sealed class PottedBallsRewardScenario(LobbyMainFlowScenariosContext lobby)
{
    private readonly CancellationToken _closed = new();

    private ScenariosContext scenarios => lobby.scenariosContext;

    public IEnumerator Process() => lobby.player.pottedBallsRewardModel.GetState() switch
    {
        State.ConsumeAvailable => new AwaitAndApplyGoodScenario(lobby).Process(lobby.player.pottedBallsRewardController.ConsumeReward()),
        State.WaitUntilRefresh or State.CollectingPottedBalls => InfoProcess(),
        var state => throw new ArgumentOutOfRangeException(nameof(state), state, null)
    };

    private IEnumerator InfoProcess()
    {
        lobby.player.pottedBallsRewardEvents.onStateChanged += _closed.CancelRequest;
        yield return lobby.RunDialog<PottedBallsRewardInfoMenu, PottedBallsRewardInfoMenu.Context>(
            CreateContext(),
            menu => new Builder().AddClosing(menu, _closed.CancelRequest).AddLeaguePerks(lobby, menu.leagueLootBoxPerksWidget).Build().LoopProcess(_closed));
        lobby.player.pottedBallsRewardEvents.onStateChanged -= _closed.CancelRequest;
    }

    private PottedBallsRewardInfoMenu.Context CreateContext()
    {
        var view = scenarios.pottedBallsRewardDataModel.GetView()!;
        return new(
            view,
            scenarios.goodsViewModel.GetView(scenarios.pottedBallsRewardDataModel.GetLootBoxClientGood()),
            scenarios.lootBoxViewModel.GetTitle(view.lootBoxKey),
            scenarios.lootBoxViewModel.GetLootBoxSkelmoAnimationPrefab(view.lootBoxKey),
            scenarios.newestLeaguesViewModel.GetLootBoxPerks());
    }
}
