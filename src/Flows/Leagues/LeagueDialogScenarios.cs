using System.Collections;
using Client.Scenarios.AppliedGoods;
using Client.Ui.Leagues;
using Common.CancellationToken;
using Common.DataTypes;
using Common.GameplayProtocols.Player.Goods;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Ui.MenuSystem;
using static Common.GameplayProtocols.Player.NewestLeagues.ActiveStateInfo;

namespace Client.Scenarios.Leagues;

/// <summary>A screen whose one button claims a result and reveals its goods.</summary>
public abstract class LeagueClaimScenario(LobbyMainFlowScenariosContext lobby)
{
    private bool _isClosed;

    protected LobbyMainFlowScenariosContext lobby { get; } = lobby;

    protected void Close() => _isClosed = true;

    protected IEnumerator Run<TMenu, TContext>(TContext context, Func<IAsyncOperation<IAppliedGood[]>> claim, bool waitsForHiding = false)
        where TMenu : LeagueVerdictMenu, IMenu<TContext> =>
        lobby.RunWithoutTopPanel(lobby.mainFlowMenuManager.Run<TMenu, TContext>(context, menu =>
            new Builder().AddAction(menu.continueClickRegistrator, () => ContinueProcess(claim())).Build().LoopProcess(() => _isClosed), waitsForHiding));

    private IEnumerator ContinueProcess(IAsyncOperation<IAppliedGood[]> claiming)
    {
        yield return claiming.WaitFinishedProcess();
        if (claiming is { isFailed: false, result: [_, ..] goods })
            yield return new AppliedGoodsScenario(lobby).Process(goods);
        Close();
    }
}

/// <summary>Where the player goes after a week. The model still names the old league.</summary>
public sealed class LeagueMotionScenario(LobbyMainFlowScenariosContext context, ILeaguesDataModel league) : LeagueClaimScenario(context)
{
    public IEnumerator Process(PromotionState promotionState)
    {
        var step = promotionState switch { PromotionState.Up => 1, PromotionState.Down => -1, _ => 0 };
        return Run<LeagueMotionMenu, LeagueMotionMenu.Context>(
            new(league.viewModel.GetLeagueInfoView(league.standing.leagueIndex + step), promotionState, league.viewModel.GetCurrentPlayerResultView()),
            league.ApplyResults);
    }
}

/// <summary>The week's result in the league that has ended; another way to tell what <see cref="LeagueMotionScenario"/> tells, and not run by the game.</summary>
public sealed class LeagueResultsScenario(LobbyMainFlowScenariosContext context) : LeagueClaimScenario(context)
{
    public IEnumerator Process()
    {
        var (views, index) = (lobby.scenariosContext.newestLeaguesViewModel, lobby.player.newestLeaguesModel.leagueIndex);
        return Run<LeagueResultsMenu, LeagueResultsMenu.Context>(
            new(views.GetLeagueInfoView(index), views.GetCurrentPlayerResultView(), lobby.scenariosContext.leaguesDataModel.CalculatePromotionState(),
                views.GetLeagueName(index + 1), views.GetLeagueName(index - 1)),
            lobby.player.newestLeaguesController.ApplyResults, waitsForHiding: true);
    }
}

public sealed class LeagueForcePromotionScenario(LobbyMainFlowScenariosContext context) : LeagueClaimScenario(context)
{
    public IEnumerator Process()
    {
        var (views, model) = (lobby.scenariosContext.newestLeaguesViewModel, lobby.player.newestLeaguesModel);
        var promotion = model.GetActiveTypedState<WaitApplyForcePromoteResultState>();
        lobby.player.newestLeaguesEvents.onLeagueStateChanged += Close;
        yield return Run<LeagueForcePromotionMenu, LeagueForcePromotionMenu.Context>(
            new(views.GetLeagueInfoView(model.leagueIndex + 1), views.GetCurrentPlayerResultView(), views.GetFinishTimeProvider(promotion.eventFinishUtc),
                lobby.scenariosContext.goodsViewModel.GetViews(promotion.clientGoods)),
            lobby.player.newestLeaguesController.ApplyForcePromoteResult);
        lobby.player.newestLeaguesEvents.onLeagueStateChanged -= Close;
    }
}

public sealed class LeagueLateJoinScenario(LobbyMainFlowScenariosContext lobby)
{
    public IEnumerator Process()
    {
        var (model, closed) = (lobby.player.newestLeaguesModel, new CancellationToken());
        return lobby.RunDialog<LeagueLateJoinMenu, LeagueLateJoinMenu.Context>(
            new(lobby.scenariosContext.newestLeaguesViewModel.GetFinishTimeProvider(model.GetActiveTypedState<EntranceLockedState>().eventFinishUtc)),
            menu => new Builder()
                .AddClosing(menu, closed.CancelRequest)
                .AddAction(menu.continueClickRegistrator, closed.CancelRequest)
                .Build().LoopProcess(() => closed.IsCancellationRequested() || !model.IsInActiveTypedState<EntranceLockedState>()));
    }
}
