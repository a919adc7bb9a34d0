using System.Collections;
using Client.LobbyTopPanelsVisualization.MainPanel;
using Client.Player;
using Client.Scenarios.Exchange;
using Client.Scenarios.Shop;
using Client.Scenarios.SingleActionExecutor.Conditions;
using Client.Ui.MatchEntry;
using Common.Scenarios.Result;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.AsyncOperation;

namespace Client.Scenarios.ClubMatch.MatchEntry;

/// <summary>Shows the club and the deck, and sees to it that the entry can be paid. The server takes it when the match starts.</summary>
public sealed class MatchEntryScenario(LobbyMainFlowScenariosContext lobby, int clubIndex)
{
    private readonly BackButtonHandler _back = new();
    private readonly ShopCounters _counters = new(lobby);

    private ScenariosContext scenarios => lobby.scenariosContext;
    private IPlayer player => lobby.player;

    public IEnumerator Process(ScenarioResult<BaseResult> result) => lobby.RunScreen<ClubMatchEntryMenu, ClubMatchEntryMenu.Context>(
        new ContextBuilder().WithCurrentMenuName("MatchEntryHeader").WithBackButton(_back).WithShopCounters(_counters),
        new(scenarios.deckViewModel.GetView(), scenarios.clubsViewModel.GetClub(clubIndex)), menu => LifeCycleProcess(menu, result));

    private IEnumerator LifeCycleProcess(ClubMatchEntryMenu menu, ScenarioResult<BaseResult> result)
    {
        var entry = menu.clubMatchEntryWidget;
        var clicks = new Builder().AddShopCounters(_counters)
            .AddAction(_back, () => result.SetResult(new QuitResult()))
            .AddAction(menu.closeBackgroundClickRegistrator, () => result.SetResult(new QuitResult()))
            .AddAction(entry.startMatchClickRegistrator, () => StartMatchProcess(result));
        return new EntryDeck(lobby, entry, () => result.SetResult(new GoToSeasonResult())).LoopProcess(clicks, () => result.hasResult);
    }

    private IEnumerator StartMatchProcess(ScenarioResult<BaseResult> result)
    {
        var price = player.clubMatchModel.clubMatchConfigs[clubIndex].softCurrencyPrice.amount;
        var exchange = new ScenarioResult<Result<bool>>();
        yield return new SoftBuyScenario(lobby).Process(MatchSoftBuyer.Buy, exchange, price);
        if (exchange.GetValue().isSuccess)
            result.SetResult(new StartMatchResult(exchange.GetValue().result));
    }

    public abstract record BaseResult;

    public sealed record QuitResult : BaseResult;

    public sealed record GoToSeasonResult : BaseResult;

    public sealed record StartMatchResult(bool exchangeEnabled) : BaseResult;
}

/// <summary>Spends nothing: all that is wanted of the purchase is that a player who is short agrees to the exchange.</summary>
internal static class MatchSoftBuyer
{
    public static IAsyncOperation<bool> Buy() => Operations.Of(() => true);
}
