using System.Collections;
using Art.Events;
using Client.Scenarios.Flows.ToolTips;
using Client.Scenarios.Pvp;
using Client.Ui.VipBrawl;
using Common.CancellationToken;
using Common.GameplayProtocols.Player.VipBrawl.Facade;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.AsyncOperation.Extensions;
using static Common.GameplayProtocols.Player.VipBrawl.Facade.ServerContext;
using FinishAction = Client.PlayerEventActions.Actions.VipBrawlEventFinish.Action;

namespace Client.Scenarios.VipBrawl;

/// <summary>The brawl's screen. A result that waits is taken as the player leaves it.</summary>
/// <param name="purchaseSource">Where the player came from, as the analytics names it.</param>
public sealed class GeneralScenario(LobbyMainFlowScenariosContext lobby, string purchaseSource)
{
    private readonly Player.VipBrawl.Facade.IModel _model = lobby.player.vipBrawlFacade;
    private readonly ViewModels.VipBrawl.ViewModel _viewModel = lobby.scenariosContext.vipBrawlViewModel;
    private TableWidget.BaseContext _leaderboardContext = new TableWidget.DataContext([]);

    /// <summary>Each change of the state closes what the screen has opened, and brings a new token.</summary>
    private CancellationToken _stateChanged = new();

    private IToolTipHandler? _tooltipHandler;
    private bool _menuDirty;
    private bool _isLeft;

    private bool isOver => _isLeft || _model.state is InactiveStateInfo;
    private bool isLeaderboardLive => _model.state is ActiveStateInfo { isPassPurchased: true } or WaitApplyResultStateInfo;

    public IEnumerator Process()
    {
        if (isOver)
            yield break;
        if (isLeaderboardLive)
            _leaderboardContext = new TableWidget.LoadingContext();
        lobby.player.vipBrawlFacade.onStateChanged += OnStateChanged;
        yield return lobby.RunDialog<GeneralMenu, GeneralMenu.BaseContext>(_viewModel.GetGeneralMenuContext(_leaderboardContext), LifeCycleProcess);
        lobby.player.vipBrawlFacade.onStateChanged -= OnStateChanged;
    }

    private void OnStateChanged()
    {
        _stateChanged.CancelRequest();
        (_stateChanged, _menuDirty) = (new(), true);
    }

    private IEnumerator LifeCycleProcess(GeneralMenu menu)
    {
        yield return RefreshLeaderboardProcess(menu);
        while (!isOver)
        {
            // the board is called final from here on, so it must be
            if (_menuDirty && _model.state is WaitApplyResultStateInfo)
                yield return RefreshLeaderboardProcess(menu);
            if (isOver)
                break;
            if (_menuDirty)
                menu.Refresh(_viewModel.GetGeneralMenuContext(_leaderboardContext));
            _menuDirty = false;
            var rows = menu.leaderboardTable.rows;
            yield return BuildActions(menu).LoopProcess(() => isOver || _menuDirty || rows != menu.leaderboardTable.rows);
        }

        lobby.toolTipsManager.HideIfShown(_tooltipHandler);
        if (_model.state is not WaitApplyResultStateInfo)
            yield break;
        if (lobby.scenariosContext.playerEventActionsModel.HasAction<FinishAction>())
            lobby.scenariosContext.playerEventActionsController.ConsumeAction<FinishAction>();
        yield return new EventEndScenario(lobby).Process();
    }

    private Executor BuildActions(GeneralMenu menu)
    {
        var clicks = new Builder()
            .AddAction(menu.backButton, () => _isLeft = true)
            .AddAction(menu.infoButton, InfoProcess)
            .AddAction(menu.getPassButton, () => BuyPassProcess(menu))
            .AddAction(menu.playButton, () => new EventMatchEntryScenario(lobby, EventLook.brawl, needsBooster: true, _stateChanged).Process(() => PlayProcess(menu)))
            .AddAction(menu.dressCodeHintButton, () => _tooltipHandler = lobby.toolTipsManager.ShowText(menu.dressCodeHintTooltipSetup));
        foreach (var (index, row) in menu.leaderboardTable.rows.Index())
            clicks.AddAction(row.crownBadgeButton, () => ShowCrownBadgeToolTip(row.widget!, index + 1));
        return clicks.Build();
    }

    private IEnumerator InfoProcess()
    {
        var closed = new CancellationToken(_stateChanged);
        return lobby.RunDialog<InfoMenu, InfoMenu.Context>(new(_viewModel.rewards![^1].maxPlaceNumber), menu => new Builder()
            .AddAction(menu.closeButton, closed.CancelRequest)
            .AddAction(menu.backgroundButton, closed.CancelRequest)
            .Build().LoopProcess(closed));
    }

    private IEnumerator BuyPassProcess(GeneralMenu menu)
    {
        yield return new PassOfferScenario(lobby).Process(purchaseSource);
        yield return RefreshLeaderboardProcess(menu);
    }

    private IEnumerator PlayProcess(GeneralMenu menu)
    {
        var match = new EventMatchScenario(lobby, new VipBrawlMatchEvent(lobby.player));
        yield return match.Process(lobby.player.vipBrawlFacade.StartMatch());
        if (!match.isCancelled)
            yield return RefreshLeaderboardProcess(menu);
    }

    /// <summary>An answer that finds the brawl over is dropped; the new state refreshes the menu.</summary>
    private IEnumerator RefreshLeaderboardProcess(GeneralMenu menu)
    {
        if (!isLeaderboardLive)
            yield break;
        var request = lobby.player.vipBrawlFacade.GetLeaderboardData();
        menu.Refresh(_viewModel.GetGeneralMenuContext(new TableWidget.LoadingContext()));
        _menuDirty = false;
        yield return request.WaitFinishedProcess();
        if (request.exception is EventIsNotActiveSoftProtocolException || _viewModel.rewards is not { } rewards)
            yield break;
        yield return request.AwaitWithExceptionRethrow();

        var previousIndex = (_leaderboardContext as TableWidget.DataContext)?.playerIndex;
        var board = _viewModel.leaderboardContextFactory.Create(request.result, rewards);
        _leaderboardContext = board;
        menu.SetRayCastLock(true);
        yield return menu.leaderboardTable.ShowProcess(board, previousIndex);
        menu.SetRayCastLock(false);
    }

    private void ShowCrownBadgeToolTip(RowWidget row, int placeNumber)
    {
        if (_viewModel.rewards is not { } tiers)
            return;
        var first = tiers.LastOrDefault(tier => tier.maxPlaceNumber < placeNumber)?.maxPlaceNumber + 1 ?? 1;
        var last = tiers.First(tier => tier.maxPlaceNumber >= placeNumber).maxPlaceNumber;
        _tooltipHandler = lobby.toolTipsManager.ShowText(placeNumber == 1 ? row.firstCrownTooltipSetup : row.crownTooltipSetup, first, last);
    }
}

/// <summary>Takes the result of a brawl that is over, and shows it if it counts.</summary>
public sealed class EventEndScenario(LobbyMainFlowScenariosContext lobby)
{
    public IEnumerator Process()
    {
        var applying = lobby.player.vipBrawlFacade.ApplyEventResult();
        yield return applying.AwaitWithExceptionRethrow();
        if (applying.result is not ParticipatedResult result)
            yield break;

        yield return lobby.RunDialog<EventEndMenu, EventEndMenu.BaseResult>(
            lobby.scenariosContext.vipBrawlViewModel.GetEventEndMenuContext(result), menu => menu.backgroundButton.WaitProcess());
    }
}
