using System.Collections;
using Client.Player;
using Client.Scenarios.AppliedGoods;
using Client.Scenarios.Flows.ToolTips;
using Client.Scenarios.IapBuy;
using Client.Ui.Seasons;
using Client.Ui.Views.Goods;
using Common.GameplayProtocols.Player.Prices;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.Analytics.Events.Client.Constants;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;

namespace Client.Scenarios.Seasons;

/// <summary>Announces a season, and opens it if the player likes.</summary>
public sealed class SeasonStartScenario(LobbyMainFlowScenariosContext lobby)
{
    public IEnumerator Process()
    {
        var season = lobby.player.seasonCoreModel.activeSeason!;
        IAsyncOperation? watching = null;
        bool? opensSeason = null;
        yield return lobby.RunWithoutNotifications(
            lobby.RunDialog<SeasonStartMenu, SeasonHeading>(lobby.scenariosContext.seasonsViewModel.GetHeading(season), LifeCycleProcess));
        yield return watching!.WaitFinishedProcess();
        if (opensSeason == true)
            yield return new SeasonsMenuScenario(lobby).Process();

        IEnumerator LifeCycleProcess(SeasonStartMenu menu)
        {
            watching = lobby.player.seasonCoreController.SetStartSeasonMenuWatched(season.key);
            return new Builder()
                .AddAction(menu.closeClickRegistrator, () => opensSeason = false)
                .AddAction(menu.startClickRegistrator, () => opensSeason = true)
                .Build().LoopProcess(() => opensSeason != null || !lobby.player.IsCurrent(season));
        }
    }
}

/// <summary>Shows a player without the pass what it would bring by now.</summary>
public sealed class SeasonProgressScenario(LobbyMainFlowScenariosContext lobby)
{
    private readonly SeasonOfferScenario _offer = new(lobby);
    private bool _isClosed;

    public IEnumerator Process(int watchStageIndex)
    {
        var (scenarios, season) = (lobby.scenariosContext, lobby.player.seasonCoreModel.activeSeason!);
        var goods = scenarios.seasonsViewModel.GetPassGoodViews(scenarios.seasonsDataModel.GetMaxAvailableStageIndex() + 1);
        yield return lobby.RunDialog<SeasonProgressMenu, PassGoodsMenu.Context>(
            scenarios.DescribeSale(scenarios.seasonsViewModel.GetHeading(season), goods, lobby.player.seasonCoreModel.passIap), LifeCycleProcess);
        if (!lobby.player.IsCurrent(season))
            scenarios.lobbyActionsModeController.SkipAfterClubMatchUsage();
        else if (_offer.isPassBought)
            yield return new SeasonsMenuScenario(lobby).Process();

        IEnumerator LifeCycleProcess(SeasonProgressMenu menu)
        {
            var watching = lobby.player.seasonCoreController.SetSeasonProgressionMenuWatched(season.key, watchStageIndex);
            var clicks = new Builder().AddAction(menu.closeClickRegistrator, () => _isClosed = true).AddAction(menu.buyClickRegistrator, BuyProcess);
            yield return lobby.RunSale(menu, clicks, () => _isClosed || !lobby.player.IsPassOnSale(season));
            yield return watching.WaitFinishedProcess();
        }
    }

    private IEnumerator BuyProcess()
    {
        yield return _offer.Process(PurchaseSources.SeasonProgressMenu);
        _isClosed = true;
    }
}

/// <summary>Offers the pass rewards of a season that has ended. Leaving ends the offer, and so does a purchase, whatever comes of it.</summary>
public sealed class LastChanceScenario(LobbyMainFlowScenariosContext lobby)
{
    private bool _isClosed;

    private IPlayer player => lobby.player;

    public IEnumerator Process()
    {
        var (scenarios, seasonKey, season) = (lobby.scenariosContext, player.lastChanceModel.seasonKey, player.seasonCoreModel.activeSeason);
        var goods = scenarios.goodsViewModel.GetViews(player.lastChanceModel.GetGoods());
        return lobby.RunDialog<LastChanceMenu, PassGoodsMenu.Context>(
            scenarios.DescribeSale(scenarios.seasonsViewModel.GetHeading(seasonKey), goods, player.seasonCoreModel.lastChanceIap),
            menu => lobby.RunSale(
                menu,
                new Builder().AddAction(menu.closeClickRegistrator, () => OnClickClose(seasonKey)).AddAction(menu.buyClickRegistrator, () => OnClickBuy(seasonKey)),
                () => _isClosed || player.seasonCoreModel.activeSeason != season));
    }

    /// <summary>For a purchase that was paid while the player was elsewhere.</summary>
    public IEnumerator DeferredProcess() => new DeferredIapProcessedScenario(lobby).Process(ApplyProcess);

    private IEnumerator ApplyProcess() => new AwaitAndApplyGoodScenario(lobby).Process(player.lastChanceController.ApplyGoods());

    private IEnumerator OnClickClose(string seasonKey)
    {
        bool? leaves = null;
        yield return lobby.RunDialog<LastChanceLeaveApproveMenu>(dialog => new Builder()
            .AddAction(dialog.backClickRegistrator, () => leaves = false)
            .AddAction(dialog.leaveClickRegistrator, () => leaves = true)
            .Build().LoopProcess(() => leaves != null));
        if (leaves == true)
            yield return EndOffer(seasonKey);
    }

    private IEnumerator OnClickBuy(string seasonKey)
    {
        yield return EndOffer(seasonKey);
        yield return new IapCurrencyBuyScenario(lobby).Process(player.seasonCoreModel.lastChanceIap.iapKey, PurchaseSources.LastChance, _ => ApplyProcess());
    }

    private IEnumerator EndOffer(string seasonKey)
    {
        _isClosed = true;
        return player.lastChanceController.SetWatched(seasonKey).WaitFinishedProcess();
    }
}

internal static class PassGoodsSales
{
    public static PassGoodsMenu.Context DescribeSale(this ScenariosContext scenarios, SeasonHeading heading, BaseGoodView[] goods, IapClientPrice price) =>
        new(heading, goods, new() { priceTextProvider = scenarios.iapPriceViewModel.GetPriceTextProvider(price.iapKey) });

    /// <summary>The menu's loop, in which each card also tells what it is.</summary>
    public static IEnumerator RunSale(this LobbyMainFlowScenariosContext lobby, PassGoodsMenu menu, Builder clicks, Func<bool> isOver)
    {
        IToolTipHandler? toolTip = null;
        foreach (var card in menu.containers)
            clicks.AddAction(card.toolTipcClickRegistrator, () => { toolTip = lobby.toolTipsManager.ShowGood(card.toolTip, card.goodView); });
        yield return clicks.Build().LoopProcess(isOver);
        lobby.toolTipsManager.HideIfShown(toolTip);
    }
}
