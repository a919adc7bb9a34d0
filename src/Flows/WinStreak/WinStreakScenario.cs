using System.Collections;
using Art.Events;
using Client.LobbyTopPanelsVisualization.MainPanel;
using Client.Player;
using Client.Scenarios.AppliedGoods;
using Client.Scenarios.Exchange;
using Client.Scenarios.Flows.ToolTips;
using Client.Scenarios.Pvp;
using Client.Scenarios.Shop;
using Client.Scenarios.SingleActionExecutor.Conditions;
using Client.Ui.ToolTips.Content;
using Client.Ui.Views.WinStreak;
using Client.Ui.WinStreak;
using Common.CancellationToken;
using Common.Localization;
using Common.Scenarios.Result;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.AsyncOperation.Extensions;
using ActiveState = Common.GameplayProtocols.Player.WinStreakCore.ServerContext.ActiveState;

namespace Client.Scenarios.WinStreak;

/// <summary>The screen of the run that is active. It closes with that run, and so does all that it has opened.</summary>
public sealed class WinStreakScenario(LobbyMainFlowScenariosContext lobby)
{
    private readonly ViewModels.WinStreak.ViewModel _viewModel = lobby.scenariosContext.winStreakViewModel;
    private readonly EventLook _look = lobby.scenariosContext.winStreakViewModel.look;

    /// <summary>Pushes change it in place, until another state takes its place in the model.</summary>
    private readonly ActiveState _run = lobby.player.winStreakCoreModel.GetTypedState<ActiveState>();

    private readonly BackButtonHandler _back = new();
    private readonly ShopCounters _counters = new(lobby);
    private readonly CancellationToken _runEnded = new();
    private IToolTipHandler? _tooltipHandler;
    private int _currentStreakCount;
    private int _shownRevision = lobby.player.revision;
    private bool _isLeft;

    private bool isOver => _isLeft || _runEnded.IsCancellationRequested();

    public IEnumerator Process()
    {
        var events = lobby.player.winStreakCoreEvents;
        events.onWinStreakChanged += _runEnded.CancelRequest;
        _currentStreakCount = _run.streakCount;
        yield return lobby.RunScreen<WinStreakMenu, WinStreakMenu.Context>(
            new ContextBuilder().WithBackButton(_back).WithShopCounters(_counters),
            _viewModel.GenerateMenuContext(), LifeCycle);
        lobby.toolTipsManager.HideIfShown(_tooltipHandler);
        events.onWinStreakChanged -= _runEnded.CancelRequest;
    }

    private IEnumerator LifeCycle(WinStreakMenu menu)
    {
        if (!lobby.player.winStreakTutorialModel.isFinished)
        {
            var watching = lobby.player.winStreakTutorialController.Watch();
            yield return ShowInfoMenuProcess();
            yield return watching.WaitFinishedProcess();
        }

        var clicks = new Builder().AddAction(_back, () => _isLeft = true).AddShopCounters(_counters)
            .AddAction(menu.playClickRegistrator, () => new EventMatchEntryScenario(lobby, _look, needsBooster: false, _runEnded).Process(PlayProcess))
            .AddAction(menu.infoClickRegistrator, ShowInfoMenuProcess);
        foreach (var (stageIndex, stop) in menu.rewardWidgets.Index())
            clicks.AddAction(stop.clickRegistrator, () => OnStageRewardClicked(stageIndex, (WinStreakRewardCardWidget)stop.widget!));

        while (!isOver)
        {
            yield return clicks.Build().LoopProcess(() => isOver || _currentStreakCount != _run.streakCount, () => RefreshIfChanged(menu));
            if (isOver)
                yield break;
            menu.RefreshLives(_run.maxLives, _run.currentLives);
            yield return menu.ShowProgressAnimation(_currentStreakCount, _currentStreakCount = _run.streakCount);
        }
    }

    private void RefreshIfChanged(WinStreakMenu menu)
    {
        if (!lobby.player.HasChangedSince(ref _shownRevision))
            return;
        menu.RefreshLives(_run.maxLives, _run.currentLives);
        menu.RefreshMaxStreakCountReachedState(_run.streakCount == _run.maxStreakCount);
        menu.RefreshRewards(_viewModel.GetRewardViews());
    }

    private IEnumerator OnStageRewardClicked(int stageIndex, WinStreakRewardCardWidget card)
    {
        switch (_viewModel.GetRewardViews()[stageIndex])
        {
            case { state: BaseRewardView.State.ReadyToCollect }:
                yield return new AwaitAndApplyGoodScenario(lobby).Process(lobby.player.winStreakCoreController.CollectStageReward(_run.scheduleKey, stageIndex));
                break;
            case BasicRewardView { state: BaseRewardView.State.Locked } basic:
                _tooltipHandler = lobby.toolTipsManager.Show(
                    card.goodToolTip, (GoodToolTipContext)new LockedGoodToolTipContext(basic.goodView, Texts.Get("WinStreakRewardToolTipTitle"), ""));
                break;
            case MultiRewardView { state: BaseRewardView.State.Locked } multi:
                _tooltipHandler = lobby.toolTipsManager.Show(card.goodsToolTip, new TitledToolTipGoodsContext(Texts.Get(card.goodsToolTip.titleKey), multi.goodViews));
                break;
        }
    }

    private IEnumerator ShowInfoMenuProcess()
    {
        var closed = new CancellationToken();
        return lobby.RunDialog<WinStreakInfoMenu, WinStreakInfoMenu.Context>(new(_look, _run.maxStreakCount), menu => new Builder()
            .AddAction(menu.closeClickRegistrator, closed.CancelRequest)
            .AddAction(menu.backgroundClickRegistrator, closed.CancelRequest)
            .AddAction(menu.switchScreenClickRegistrator, menu.SwitchScreen)
            .Build().LoopProcess(closed));
    }

    private IEnumerator PlayProcess()
    {
        if (_run.currentLives < 1)
            yield return ApproveMatchEntryByHardProcess();
        if (_run.currentLives >= 1 && !isOver)
            yield return new EventMatchScenario(lobby, new WinStreakMatchEvent(lobby.player, _look))
                .Process(lobby.player.winStreakCoreController.StartPvpMatch(_run.scheduleKey));
    }

    /// <summary>After a purchase that fails, or a trip to buy gems, the dialog stays.</summary>
    private IEnumerator ApproveMatchEntryByHardProcess()
    {
        var closed = new CancellationToken(_runEnded);
        return lobby.RunDialog<WinStreakApproveMatchEntryByHardMenu, WinStreakApproveMatchEntryByHardMenu.Context>(
            new(_run.attemptHardPrice.amount),
            menu => new Builder().AddClosing(menu, closed.CancelRequest).AddAction(menu.purchaseClickRegistrator, OnClickContinue).Build().LoopProcess(closed));

        IEnumerator OnClickContinue()
        {
            var purchase = new ScenarioResult<Result>();
            yield return new HardBuyScenario(lobby)
                .Process(() => lobby.player.winStreakCoreHardBuyer.PurchaseLife(_run.scheduleKey), purchase, _run.attemptHardPrice.amount);
            if (purchase.GetValue().isSuccess)
                closed.CancelRequest();
        }
    }
}
