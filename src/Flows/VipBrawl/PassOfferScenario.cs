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
    private readonly Player.VipBrawl.Facade.IModel _model = lobby.player.vipBrawlFacade;
    private bool _priceDirty;
    private bool _isClosed;

    public IEnumerator Process(string purchaseSource)
    {
        var (prices, offer) = (lobby.scenariosContext.iapPriceViewModel, lobby.scenariosContext.vipBrawlViewModel.GetPassOfferMenuContext());
        prices.onPriceTextChanged += OnPriceTextChanged;
        yield return lobby.RunDialog<PassOfferMenu, PassOfferMenu.Context>(offer, menu => new Builder()
            .AddAction(menu.closeButton, () => _isClosed = true)
            .AddAction(menu.buyButton, () => BuyPassProcess(purchaseSource))
            .AddAction(menu.backgroundButton, () => _isClosed = true)
            .Build().LoopProcess(() => _isClosed || _model.state is not ActiveStateInfo { isPassPurchased: false }, () => RefreshPrice(menu, offer)));
        prices.onPriceTextChanged -= OnPriceTextChanged;
    }

    /// <summary>For a pass that was paid outside this flow.</summary>
    public IEnumerator DeferredProcess() => new DeferredIapProcessedScenario(lobby).Process(ApplyProcess);

    private void OnPriceTextChanged() => _priceDirty = true;

    private void RefreshPrice(PassOfferMenu menu, PassOfferMenu.Context offer)
    {
        if (_priceDirty)
            menu.Prepare(offer);
        _priceDirty = false;
    }

    private IEnumerator BuyPassProcess(string purchaseSource)
    {
        if (_model.activeState.isPassPurchased)
            throw new Exception("Pass is already purchased");
        yield return new IapCurrencyBuyScenario(lobby).Process(_model.activeState.passIapPrice.iapKey, purchaseSource, _ => ApplyProcess());
        _isClosed = true;
    }

    private IEnumerator ApplyProcess() => lobby.player.vipBrawlFacade.ApplyPurchase().WaitFinishedProcess();
}
