using System.Collections;
using Client.LobbyTopPanelsVisualization.MainPanel;
using Client.Player;
using Client.Scenarios.Ads;
using Client.Scenarios.AppliedGoods;
using Client.Scenarios.Exchange;
using Client.Scenarios.Flows.ToolTips;
using Client.Scenarios.SingleActionExecutor.Conditions;
using Client.Ui.Pve;
using Common.CancellationToken;
using Common.DataTypes.Pve;
using Common.GameplayProtocols.Player.Goods;
using Common.Scenarios.Result;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;

namespace Client.Scenarios.Pve.Energy
{
    using Menu = PveEnergyTicketsFullRechargeOfferMenu;

    /// <summary>A refill for gems; to a player who wants to play and can't, also one try for an ad.</summary>
    public sealed class TicketsFullRechargeOfferScenario(LobbyMainFlowScenariosContext lobby)
    {
        private readonly BackButtonHandler _back = new();
        private int _shownRevision = lobby.player.revision;

        public enum ScenarioEntryOrigin { PlayButton, RechargeEnergyButton }

        public enum Result { Closed, Bought, MatchFreeAd }

        private IPlayer player => lobby.player;
        private long price => player.pveEnergyTicketsFullRechargeBuyerModel.fullRechargeOffer.price.amount;

        public IEnumerator Process(ScenarioResult<Result> result, ScenarioEntryOrigin origin) => lobby.RunScreen<Menu, Menu.Context>(
            PveTopPanel.DeclareForOffer(_back).WithPveEnergy(null), CreateContext(origin), menu => LifeCycleProcess(menu, result, origin));

        private Menu.Context CreateContext(ScenarioEntryOrigin origin) => new(
            player.pveEnergyTicketsModel.amount,
            player.pveEnergyTicketsModel.maxAmount,
            price,
            player.pveEnergyTicketsAutoRechargeModel.endUtc is { } end ? lobby.scenariosContext.timerDataModel.CountDownTo(end) : null,
            origin == ScenarioEntryOrigin.PlayButton && player.pveMatchFreeAdEntryModel.isReady && lobby.globalContext.adMerraService.rewardedAdUnit.model.canShow);

        private IEnumerator LifeCycleProcess(Menu menu, ScenarioResult<Result> result, ScenarioEntryOrigin origin) => new Builder()
            .AddAction(_back, () => result.SetResult(Result.Closed))
            .AddClosing(menu, () => result.SetResult(Result.Closed))
            .AddAction(menu.adClickRegistrator, () => AdProcess(result))
            .AddAction(menu.purchaseClickRegistrator, () => PurchaseProcess(result))
            .Build().LoopProcess(() => result.hasResult, () =>
            {
                if (player.HasChangedSince(ref _shownRevision))
                    menu.Prepare(CreateContext(origin));
            });

        private IEnumerator AdProcess(ScenarioResult<Result> result)
        {
            var ad = new ScenarioResult<RewardedAdScenario.BaseResult>();
            yield return new RewardedAdScenario(lobby).Process(ad, player.pveMatchFreeAdEntryModel.placementId);
            if (ad.GetValue() is RewardedAdScenario.SuccessResult)
                result.SetResult(Result.MatchFreeAd);
        }

        private IEnumerator PurchaseProcess(ScenarioResult<Result> result)
        {
            var purchase = new ScenarioResult<Exchange.Result>();
            yield return new HardBuyScenario(lobby).Process(player.pveEnergyTicketsFullRechargeBuyerController.Buy, purchase, price);
            if (purchase.GetValue().isSuccess)
                result.SetResult(Result.Bought);
        }
    }
}

namespace Client.Scenarios.Pve.Boosters
{
    using Menu = PveBoosterEmptyTicketsOfferMenu;

    public sealed class BoosterEmptyTicketsOfferScenario(LobbyMainFlowScenariosContext lobby, PveMetaBoosterType type)
    {
        private readonly BackButtonHandler _back = new();
        private readonly CancellationToken _closed = new();
        private readonly Player.Pve.Boosters.Booster _booster = lobby.player.pveBoosters[type];
        private IToolTipHandler? _tooltipHandler;

        private long price => _booster.ticketsBuyerModel.emptyTicketsOffer.price.amount;

        public IEnumerator Process() => lobby.RunScreen<Menu, Menu.Context>(
            PveTopPanel.DeclareForOffer(_back),
            new(type, lobby.scenariosContext.goodsViewModel.GetView(_booster.ticketsBuyerModel.emptyTicketsOffer.good), price), LifeCycleProcess);

        private IEnumerator LifeCycleProcess(Menu menu)
        {
            yield return new Builder()
                .AddAction(_back, _closed.CancelRequest)
                .AddClosing(menu, _closed.CancelRequest)
                .AddAction(menu.purchaseClickRegistrator, PurchaseProcess)
                .AddAction(menu.boosterClickRegistrator, () => { _tooltipHandler = lobby.toolTipsManager.ShowText(menu.toolTipSetup); })
                .Build().LoopProcess(_closed);
            lobby.toolTipsManager.HideIfShown(_tooltipHandler);
        }

        private IEnumerator PurchaseProcess()
        {
            var purchase = new ScenarioResult<Result<IAppliedGood>>();
            yield return new HardBuyScenario(lobby).Process(_booster.ticketsBuyerController.BuyEmptyTicketsOffer, purchase, price);
            if (!purchase.GetValue().isSuccess)
                yield break;
            yield return new AppliedGoodsScenario(lobby).Process(purchase.GetValue().result);
            _closed.CancelRequest();
        }
    }
}
