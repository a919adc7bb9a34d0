using System.Collections;
using Client.Ui.LobbyClientState;
using Common.GameplayProtocols.Player.Prices;
using Common.Scenarios.Result;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;

namespace Client.Scenarios.Equipment;

/// <summary>Ends only when its card has gone, which would else be in the picture behind the choice of a slot.</summary>
public sealed class ReactionCardScenario(LobbyMainFlowScenariosContext lobby, string reactionKey)
    : CardScenario<ReactionCardMenu, ReactionCardMenu.Context>(lobby, "ReactionInfoHeader", waitsForHiding: true)
{
    private IAsyncOperation? _setWatchedRpcAwaiter;
    private bool _isSelectedForDeck;

    /// <param name="result">Stays empty when the card is merely closed.</param>
    public IEnumerator Process(ScenarioResult<SelectForDeckAction> result)
    {
        yield return ShowCardProcess();
        if (_isSelectedForDeck)
            result.SetResult(new(reactionKey));
    }

    protected override ReactionCardMenu.Context CreateMenuContext() => new(
        scenarios.reactionsCollectionViewModel.GetReactionView(reactionKey), scenarios.reactionsCollectionViewModel.GetDeckView(),
        scenarios.reactionDirectSaleViewModel.GetProduct(reactionKey));

    protected override void DeclareClicks(Builder clicks) => clicks
        .AddAction(menu.selectForDeckClickRegistrator, SelectForDeck)
        .AddAction(menu.directSaleBuyButton, DirectSaleProcess);

    protected override void OnShown()
    {
        if (player.reactionsCollectionModel.IsUnwatched(reactionKey))
            _setWatchedRpcAwaiter ??= player.reactionsCollectionController.SetReactionWatched(reactionKey);
    }

    /// <summary>So that the collection behind the card no longer shows the reaction as new.</summary>
    protected override IEnumerator BeforeHidingProcess()
    {
        if (_setWatchedRpcAwaiter != null)
            yield return _setWatchedRpcAwaiter.WaitFinishedProcess();
    }

    private IEnumerator DirectSaleProcess()
    {
        if (player.reactionDirectSaleModel.products.GetValueOrDefault(reactionKey) is { price: HardCurrencyClientPrice price })
            yield return BuyProcess(() => player.reactionDirectHardBuyer.Buy(reactionKey), price.amount);
    }

    private void SelectForDeck()
    {
        _isSelectedForDeck = true;
        Close();
    }

    public sealed record SelectForDeckAction(string reactionKey);
}
