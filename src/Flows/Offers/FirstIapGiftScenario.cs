using System.Collections;
using Client.Scenarios.AppliedGoods;
using Client.Scenarios.Shop;
using Client.Scenarios.Shop.Offers.Info;
using Client.Scenarios.SingleActionExecutor.Conditions;
using Client.Ui.FirstIapGift;
using Common.CancellationToken;
using Common.Localization;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.AsyncOperation.Extensions;

namespace Client.Scenarios.FirstIapGift;

/// <summary>Explains the gift for the first purchase, and collects it once that is made.</summary>
public sealed class FirstIapGiftScenario(LobbyMainFlowScenariosContext lobby)
{
    private readonly Player.FirstIapGift.IModel _model = lobby.player.firstIapGiftModel;
    private readonly CancellationToken _closed = new();
    private IEnumerator? _afterwards;

    /// <param name="needBackButton">In place of the way to the shop, for a player who can buy something where they came from.</param>
    public IEnumerator Process(bool needBackButton) => lobby.RunUndisturbed(DialogProcess(needBackButton));

    private IEnumerator DialogProcess(bool needBackButton)
    {
        yield return lobby.RunDialog<FirstIapGiftMenu, FirstIapGiftMenu.Context>(
            new(new() { isReached = _model.isReached, needBackButton = needBackButton }), LifeCycleProcess);
        if (_afterwards != null)
            yield return _afterwards;
    }

    private IEnumerator LifeCycleProcess(FirstIapGiftMenu menu) => new Builder()
        .AddAction(menu.closeClickRegistrator, _closed.CancelRequest)
        .AddAction(menu.giftCardWidget.shopClickRegistrator, () => Close(new ShopScenario(lobby).OpenPriorityIapSectionProcess()))
        .AddAction(menu.giftCardWidget.closeClickRegistrator, _closed.CancelRequest)
        .AddAction(menu.giftCardWidget.infoClickRegistrator, InfoProcess)
        .AddAction(menu.giftCardWidget.consumeClickRegistrator, ConsumeProcess)
        .Build().LoopProcess(_closed, () => menu.Refresh(_model.isReached));

    private IEnumerator InfoProcess() => new GoodsInfoScenario(lobby).Process(
        new("FirstIapGiftInfoTitle", new("GetGoodsTitle", lobby.scenariosContext.goodsViewModel.GetViews([_model.reward])),
            new("FirstIapGiftInfoRulesTitle", Texts.Get("FirstIapGiftInfoRules"))),
        new());

    private IEnumerator ConsumeProcess()
    {
        var claim = lobby.player.firstIapGiftController.ApplyGoods();
        yield return claim.WaitFinishedProcess();
        Close(claim.isFailed ? null : new AppliedGoodsScenario(lobby).Process(claim.result));
    }

    private void Close(IEnumerator? afterwards)
    {
        _afterwards = afterwards;
        _closed.CancelRequest();
    }
}
