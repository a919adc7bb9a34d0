/*
 * Keeps a gem shop dialog open over a price and closes it once the balance covers that price.
 * Process stores the price, subscribes to balance and offer changes and runs the dialog; the
 * handlers only mark the state dirty, and the loop's callback, RefreshIfDirty, then redraws the
 * menu or cancels _closed. The price has to be stored before the first CreateContext, as lack is
 * computed from it. Process reports no outcome, so a caller has to read the balance itself.
 */
using System.Collections;
using Client.Scenarios.Shop.Currency.Hard.Purchase;
using Client.Ui.PurchaseLackingHardCurrency;
using Common.CancellationToken;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.Analytics.Events.Client.Constants;

namespace Client.Scenarios.Exchange.HardBuy;

using Menu = PurchaseLackingHardCurrencyMenu;

/// <summary>Sells gem packs until the player has enough for a price, or gives up.</summary>
public sealed class PurchaseLackingHardCurrencyScenario(LobbyMainFlowScenariosContext lobby)
{
    private readonly CancellationToken _closed = new();
    private long _hardPrice;
    private bool _isDirty;

    /// <summary>
    /// Computed from the live balance on each read: a price of 500 with 420 gems gives 80, with 520
    /// it gives -20. Zero or less means that the price is covered.
    /// </summary>
    private long lack => _hardPrice - lobby.player.hardCurrencyModel.amount;

    public IEnumerator Process(long hardPrice)
    {
        _hardPrice = hardPrice;
        lobby.player.hardCurrencyEvents.onAmountChanged += OnAmountChanged;
        lobby.scenariosContext.shopViewModel.offersViewModel.onTermsChanged += SetDirty;
        yield return lobby.RunDialog<Menu, Menu.Context>(CreateContext(), LifeCycleProcess);
        lobby.player.hardCurrencyEvents.onAmountChanged -= OnAmountChanged;
        lobby.scenariosContext.shopViewModel.offersViewModel.onTermsChanged -= SetDirty;
    }

    private Menu.Context CreateContext() =>
        new(new(lobby.scenariosContext.shopViewModel.currencyViewModel.GetHardCurrencyItemViews(), lack, lobby.player.firstIapGiftModel.isToBeEarned));

    private IEnumerator LifeCycleProcess(Menu menu)
    {
        var builder = new Builder()
            .AddAction(menu.closeClickRegistrator, _closed.CancelRequest)
            .AddAction(
                menu.purchaseLackingHardCurrencyWidget.firstIapGiftClickRegistrator,
                () => new FirstIapGift.FirstIapGiftScenario(lobby).Process(needBackButton: true));
        foreach (var (itemIndex, card) in menu.purchaseLackingHardCurrencyWidget.hardCurrencyItemsWidget.items.Index())
        {
            // The loop variables are new for each card, so each handler keeps its own itemIndex,
            // the card's position in the widget.
            builder.AddAction(card.clickRegistrator, () =>
                new HardCurrencyPurchaseScenario(lobby).Process(itemIndex, PurchaseSources.PopupBuyHardMenu, new(), showGood: true));
        }
        return builder.Build().LoopProcess(_closed, () => RefreshIfDirty(menu));
    }

    /// <summary>The packs too, as one that was bought has lost its bonus.</summary>
    private void RefreshIfDirty(Menu menu)
    {
        if (!_isDirty)
            return;
        // Cleared before the redraw, so a change raised during Prepare asks for another pass.
        _isDirty = false;
        if (lack > 0)
            menu.Prepare(CreateContext());
        else
            _closed.CancelRequest();
    }

    private void OnAmountChanged(long delta) => SetDirty();

    private void SetDirty() => _isDirty = true;
}
