using System.Collections;
using Client.Scenarios.FirstIapGift;
using Client.Scenarios.Shop.Offers.Info;
using Client.Scenarios.SingleActionExecutor.Conditions;
using Client.Ui.Offers;
using Common.CancellationToken;
using Common.Scenarios.Result;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.Analytics.Events.Client.Constants;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Ui.MenuSystem;

namespace Client.Scenarios.Offers;

/// <summary>An offer's pop-up, until the player closes it or the offer ends.</summary>
internal sealed class OfferMenuScenario<TMenu, TContext>(Offer offer, string source, Func<TContext> createContext) where TMenu : BaseOfferMenu, IMenu<TContext>
{
    private readonly CancellationToken _closed = new();
    private ScenarioResult<GoodsInfoScenario.IResult>? _goodsInfoScenarioResult;
    private bool _isDirty;

    /// <summary>Such a pop-up also takes its open details with it when the offer ends.</summary>
    public bool closesAfterPurchase { get; init; }

    /// <summary>Not for an offer that has ended while its menu opened.</summary>
    public Action? onShown { get; init; }

    public IEnumerator Process()
    {
        var offers = offer.lobby.scenariosContext.shopViewModel.offersViewModel;
        offers.onTermsChanged += SetDirty;
        offers.onOfferActivityChanged += OnOfferActivityChanged;
        yield return offer.lobby.RunDialog<TMenu, TContext>(createContext(), LifeCycleProcess);
        offers.onTermsChanged -= SetDirty;
        offers.onOfferActivityChanged -= OnOfferActivityChanged;
    }

    private IEnumerator LifeCycleProcess(TMenu menu)
    {
        if (!_closed.IsCancellationRequested())
            onShown?.Invoke();
        var card = (BaseOfferWidget)menu.offerCardWidget;
        card.ShowEffects(true);
        yield return new Builder()
            .AddAction(menu.closeClickRegistrator, _closed.CancelRequest)
            .AddCard(offer.lobby, card, PurchaseProcess, entryKey => offer.InfoProcess(entryKey, _goodsInfoScenarioResult = new()))
            .Build().LoopProcess(_closed, () => RefreshIfDirty(menu));
        card.ShowEffects(false);
    }

    private IEnumerator PurchaseProcess(string entryKey)
    {
        yield return offer.PurchaseProcess(entryKey, source);
        if (closesAfterPurchase)
            _closed.CancelRequest();
    }

    private void RefreshIfDirty(TMenu menu)
    {
        if (_isDirty)
            menu.Prepare(createContext());
        _isDirty = false;
    }

    private void SetDirty() => _isDirty = true;

    private void OnOfferActivityChanged(string offerKey)
    {
        if (offer.isAvailable)
            return;
        _closed.CancelRequest();
        if (closesAfterPurchase && _goodsInfoScenarioResult is { hasResult: false })
            _goodsInfoScenarioResult.SetResult(new GoodsInfoScenario.ClosedResult());
    }
}

internal static class OfferClicks
{
    /// <param name="purchase">Both flows are given the key of the entry that was clicked.</param>
    public static Builder AddCard(
        this Builder clicks, LobbyMainFlowScenariosContext lobby, BaseOfferWidget card, Func<string, IEnumerator> purchase, Func<string, IEnumerator> info)
    {
        foreach (var entry in card.entries)
            clicks.AddAction(entry.buyClickRegistrator, () => purchase(entry.entryKey)).AddAction(entry.infoClickRegistrator, () => info(entry.entryKey));
        return clicks.AddAction(card.firstIapGiftClickRegistrator, () => new FirstIapGiftScenario(lobby).Process(needBackButton: true));
    }
}

/// <summary>Shows the offers that the server wants seen again, one after another.</summary>
public sealed class OffersSequenceScenario(LobbyMainFlowScenariosContext lobby)
{
    public IEnumerator Process(string[] offerKeys)
    {
        foreach (var key in offerKeys)
        {
            lobby.player.offersToShowController.SetOfferShown(key);
            if (Offer.GetActive(lobby).FirstOrDefault(offer => offer.showKey == key) is { } offer)
                yield return offer.ShowProcess(PurchaseSources.OfferReminder);
        }
        yield return lobby.player.offersToShowController.SetWatched().WaitFinishedProcess();
    }
}
