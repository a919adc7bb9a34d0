using System.Collections;
using Client.Scenarios.IapBuy;
using Client.Ui.VipBrawl;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.AsyncOperation.Extensions;
using static Common.GameplayProtocols.Player.VipBrawl.Facade.ServerContext;

namespace Client.Scenarios.VipBrawl;

/// <summary>Sells the pass. The offer closes after any attempt, and when it no longer applies.</summary>
public sealed class PassOfferScenario(LobbyMainFlowScenariosContext lobby)
{
    private readonly Player.VipBrawl.Facade.IModel _model = lobby.player.vipBrawlFacadeModel;
    private bool _isClosed;

    public IEnumerator Process(string purchaseSource) =>
        lobby.RunDialog<PassOfferMenu, PassOfferMenu.Context>(lobby.scenariosContext.vipBrawlViewModel.GetPassOfferMenuContext(), menu => new Builder()
            .AddAction(menu.closeButton, () => _isClosed = true)
            .AddAction(menu.buyButton, () => BuyPassProcess(purchaseSource))
            .AddAction(menu.backgroundButton, () => _isClosed = true)
            .Build().LoopProcess(() => _isClosed || _model.state is not ActiveStateInfo { isPassPurchased: false }));

    /// <summary>For a pass that was paid outside this flow.</summary>
    public IEnumerator DeferredProcess() => new DeferredIapProcessedScenario(lobby).Process(ApplyProcess);

    private IEnumerator BuyPassProcess(string purchaseSource)
    {
        yield return new IapCurrencyBuyScenario(lobby).Process(_model.activeState.passIapPrice.iapKey, purchaseSource, _ => ApplyProcess());
        _isClosed = true;
    }

    private IEnumerator ApplyProcess() => lobby.player.vipBrawlFacadeController.ApplyPurchase().WaitFinishedProcess();
}
