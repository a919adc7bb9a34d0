using System.Collections;
using Client.LobbyTopPanelsVisualization.MainPanel;
using Client.Player;
using Client.Scenarios.AppliedGoods;
using Client.Scenarios.Seasons;
using Client.Scenarios.Shop;
using Client.Scenarios.Shop.Offers.Info;
using Client.Scenarios.SingleActionExecutor.Conditions;
using Client.Ui.SpinWheel;
using Common.CancellationToken;
using Common.DataTypes;
using Common.GameplayProtocols.Player.SpinWheel;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.Analytics.Events.Client.Constants;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;

namespace Client.Scenarios.SpinWheel;

/// <summary>The basic wheel while the player has spins for it, and after that the premium one.</summary>
public sealed class SpinWheelScenario(LobbyMainFlowScenariosContext lobby)
{
    private readonly BackButtonHandler _back = new();
    private readonly ShopCounters _counters = new(lobby);
    private readonly IPlayer _player = lobby.player;
    private readonly DataModels.SpinWheel.DataModel _wheel = lobby.scenariosContext.spinWheelDataModel;
    private readonly ViewModels.SpinWheel.ViewModel _viewModel = lobby.scenariosContext.spinWheelViewModel;
    private int _shownRevision = lobby.player.revision;

    public IEnumerator Process() => lobby.topPanelsContextStackController.Run(
        new ContextBuilder().WithBackButton(_back).WithShopCounters(_counters), MenuProcess());

    private IEnumerator MenuProcess()
    {
        var shown = lobby.mainFlowMenuManager.ShowMenuImmediately<SpinWheelMenu, SpinWheelMenu.Context>(new(
            _viewModel.GetWheelView(_wheel.GetActualWheelType()), _viewModel.GetPremiumTicketItemView(), _viewModel.GetSpinWheelSeasonBonusView()));
        var (menu, closed) = (shown.menu, new CancellationToken());
        yield return new Builder().AddShopCounters(_counters)
            .AddAction(menu.infoButtonClickRegistrator, () => WithoutDragging(menu, OpenInfoProcess(menu)))
            .AddAction(menu.activateSeasonBonusClickRegistrator, () => WithoutDragging(menu, new SeasonOfferScenario(lobby).Process(PurchaseSources.SpinWheelMenu)))
            .AddAction(menu.getSeasonBonusClickRegistrator, () => WithoutDragging(menu, new SeasonsMenuScenario(lobby).Process()))
            .AddAction(menu.spinButtonClickRegistrator, () => HandleSpinButtonClick(menu))
            .AddAction(menu.rotationRootWidget, () => HandleSpinButtonClick(menu))
            .AddAction(_back, closed.CancelRequest)
            .Build().LoopProcess(closed, () =>
            {
                // midnight brings a free spin, the season's rewards bring tickets
                if (menu.type == WheelType.Premium && _wheel.GetActualWheelType() == WheelType.Basic)
                    menu.SetWheel(_viewModel.GetWheelView(WheelType.Basic));
                RefreshIfChanged(menu);
            });

        lobby.mainFlowMenuManager.HideCurrentMenuImmediately(shown.hideMenuHandler);
    }

    private static IEnumerator WithoutDragging(SpinWheelMenu menu, IEnumerator flow)
    {
        menu.rotationRootWidget.ForbidDragging();
        yield return flow;
        menu.rotationRootWidget.AllowDragging();
    }

    private IEnumerator OpenInfoProcess(SpinWheelMenu menu)
    {
        var info = _viewModel.GetWheelInfoView(menu.type);
        return new GoodsInfoScenario(lobby).Process(new(info.infoTitleKey, new(info.infoGoodsTitleKey, info.goodViews), null), new());
    }

    private IEnumerator HandleSpinButtonClick(SpinWheelMenu menu)
    {
        var controller = _player.spinWheelController;
        var isPremium = menu.type == WheelType.Premium;
        if (!isPremium && _wheel.HasFreeSpin())
            yield return SpinWheelProcess(menu, controller.SpinBasicWheelForFree());
        else if (_wheel.CanSpinForTickets(menu.type))
            yield return SpinWheelProcess(menu, isPremium ? controller.SpinPremiumWheel() : controller.SpinBasicWheel());
        else if (isPremium)
            yield return WithoutDragging(menu, new WheelTicketBuyScenario(lobby).Process(new()));
    }

    private IEnumerator SpinWheelProcess(SpinWheelMenu menu, IAsyncOperation<AppliedReward> spinning)
    {
        yield return lobby.RunWithoutNotifications(lobby.RunWithoutTopPanel(TurnProcess(menu, spinning)));
        if (spinning.isFailed)
            yield break;

        var isPremiumNext = menu.type == WheelType.Basic && _wheel.GetActualWheelType() == WheelType.Premium;
        if (isPremiumNext)
            menu.SetWheel(_viewModel.GetWheelView(WheelType.Premium));
        yield return WithoutDragging(menu, new AppliedGoodsScenario(lobby).Process(spinning.result.appliedGood));
        if (isPremiumNext)
            menu.PresentPremiumWheel();
    }

    private IEnumerator TurnProcess(SpinWheelMenu menu, IAsyncOperation<AppliedReward> spinning)
    {
        var turning = menu.SpinOperation(spinning);
        yield return spinning.WaitFinishedProcess();
        RefreshIfChanged(menu);
        yield return turning.WaitFinishedProcess();
    }

    private void RefreshIfChanged(SpinWheelMenu menu)
    {
        if (!_player.HasChangedSince(ref _shownRevision))
            return;
        menu.SetTicketsCount(_wheel.GetTicketsCount(menu.type));
        menu.RefreshSpinWheelSeasonBonus(_viewModel.GetSpinWheelSeasonBonusView());
    }
}
