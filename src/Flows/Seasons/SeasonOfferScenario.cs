using System.Collections;
using Client.Player.IapCurrencyBuyer;
using Client.Scenarios.IapBuy;
using Client.Scenarios.Shop.Offers.Info;
using Client.Ui.Offers;
using Common.Scenarios.Result;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.AsyncOperation.Extensions;
using ActiveSeason = Common.GameplayProtocols.Player.SeasonCore.ServerContext.ActiveSeason;
using OfferCard = Client.Ui.Offers.SeasonOffer.OfferCardWidget;

namespace Client.Scenarios.Seasons;

/// <summary>Sells the pass, alone or with stages. It opens only while the pass is on sale, and any attempt to buy closes it.</summary>
public sealed class SeasonOfferScenario(LobbyMainFlowScenariosContext lobby)
{
    private bool _isClosed;

    public bool isPassBought { get; private set; }

    private ScenariosContext scenarios => lobby.scenariosContext;
    private Player.SeasonCore.IModel model => lobby.player.seasonCoreModel;

    public IEnumerator Process(string purchaseSource)
    {
        if (model.activeSeason is not { isPurchaseLocked: false, passIsActive: false } season)
            yield break;
        var card = new OfferCard.Context(
            scenarios.cueViewModel.GetCueLocalizedName(scenarios.configuration.seasonsConfig.GetSeasonView(season.key).cueKey),
            scenarios.iapPriceViewModel.GetPriceTextProvider(model.passIap.iapKey), scenarios.iapPriceViewModel.GetPriceTextProvider(model.bundlePassIap.iapKey),
            season.bundlePassBonusStages);
        yield return lobby.RunDialog<OfferMenu, OfferMenu.Context>(
            new(scenarios.localizationModel.GetText("SeasonPass"), SlotFiller.Create(OfferLooks.Load<OfferCard>(OfferLooks.SeasonOffer), card)),
            menu => LifeCycleProcess(menu, (OfferCard)menu.offerCardWidget, season, purchaseSource));
    }

    private IEnumerator LifeCycleProcess(OfferMenu menu, OfferCard card, ActiveSeason season, string purchaseSource) => new Builder()
        .AddAction(menu.closeClickRegistrator, () => _isClosed = true)
        .AddAction(card.infoClickRegistrator, () => InfoProcess(season))
        .AddAction(card.buyDefaultPassClickRegistrator, () => BuyProcess(model.passIap.iapKey, purchaseSource))
        .AddAction(card.buyBundlePassClickRegistrator, () => BuyProcess(model.bundlePassIap.iapKey, purchaseSource))
        .Build().LoopProcess(() => _isClosed || !lobby.player.IsPassOnSale(season));

    private IEnumerator InfoProcess(ActiveSeason season)
    {
        var (result, events) = (new ScenarioResult<GoodsInfoScenario.IResult>(), lobby.player.seasonCoreEvents);
        events.onSeasonChanged += Close;
        events.onPassPurchaseLocked += Close;
        yield return new GoodsInfoScenario(lobby).Process(
            new("SeasonPass", new("SeasonOfferGoodsTitle", scenarios.seasonsViewModel.GetPassGoodViews(season.rewards.pass.Length)),
                new("SeasonOfferRulesTitle", scenarios.localizationModel.GetText("SeasonOfferRules"))),
            result);
        events.onSeasonChanged -= Close;
        events.onPassPurchaseLocked -= Close;

        void Close()
        {
            if (!result.hasResult)
                result.SetResult(new GoodsInfoScenario.ClosedResult());
        }
    }

    private IEnumerator BuyProcess(string iapKey, string purchaseSource)
    {
        _isClosed = true;
        var (paid, apply) = (new ScenarioResult<ResultType>(), new SeasonPassApplyScenario(lobby));
        yield return new IapCurrencyBuyScenario(lobby).Process(iapKey, purchaseSource, paid);
        if (paid.GetValue() == ResultType.AlreadyExist)
        {
            yield return apply.DeferredProcess(iapKey);
        }
        else if (paid.GetValue() == ResultType.Success)
        {
            yield return apply.Process(iapKey);
            isPassBought = apply.isApplied;
            if (!isPassBought)
                yield return new IapCurrencyBuyErrorShowMenuScenario(lobby).Process(new WillBeProcessedLaterException());
        }
    }
}

/// <summary>Turns the key of a paid pass or bundle into the pass. A key that is refused waits for a later season.</summary>
public sealed class SeasonPassApplyScenario(LobbyMainFlowScenariosContext lobby)
{
    public bool isApplied { get; private set; }

    public IEnumerator Process(string iapKey)
    {
        var controller = lobby.player.seasonPassController;
        var applying = iapKey == lobby.player.seasonCoreModel.bundlePassIap.iapKey ? controller.ApplyBundlePurchase() : controller.ApplyPurchase();
        yield return applying.WaitFinishedProcess();
        isApplied = !applying.isFailed;
    }

    /// <summary>For a purchase that was paid while the player was elsewhere.</summary>
    public IEnumerator DeferredProcess(string iapKey)
    {
        if (lobby.player.seasonCoreModel.activeSeason is { passIsActive: false })
            yield return new DeferredIapProcessedScenario(lobby).Process(() => Process(iapKey));
    }
}
