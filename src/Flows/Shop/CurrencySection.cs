/*
 * Runs the two currency tabs of the shop: gems bought through in-app purchases, and chips bought
 * for gems or earned with an ad. Each tab draws its cards from the shared currency view model and
 * ties each card to a purchase flow by position. A chip pack for gems passes through an approval
 * dialog, which reports back through isBought, while an ad slot goes through cooldown, ad and
 * purchase without one. After a success the currency flies from the clicked card to its counter in
 * the top panel.
 */
using System.Collections;
using Client.Scenarios.Ads;
using Client.Scenarios.Exchange;
using Client.Scenarios.FirstIapGift;
using Client.Scenarios.Shop.Currency.Hard.Purchase;
using Client.Scenarios.SingleActionExecutor.Conditions;
using Client.Ui.ShopMenu;
using Client.Ui.ShopMenu.Currency;
using Client.Ui.Views.Shop;
using Client.Ui.Views.Shop.Currency;
using Common.FlyingEffects;
using Common.Localization;
using Common.Scenarios.Result;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using Orvex;
using QuarnMobile.Analytics.Events.Client.Constants;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Monitoring.Log;

namespace Client.Scenarios.Shop;

/// <summary>
/// The tab is handed on as the unclickable one, so the counter of the currency already on screen
/// leads nowhere.
/// </summary>
internal abstract class CurrencyTabScenario(ShopVisit shopVisit, TabMode tab) : SectionScenario(shopVisit, "ShopCurrenciesHeader", tab)
{
    protected ViewModels.Shop.Currency.ViewModel viewModel => visit.viewModel.currencyViewModel;
}

internal sealed class HardCurrencyTabScenario(ShopVisit shopVisit) : CurrencyTabScenario(shopVisit, TabMode.Hard)
{
    public override ShopMenu.IActiveSection CreateContext() =>
        new CurrencySectionWidget.HardCurrencyActiveTabContext(viewModel.GetHardCurrencyItemViews(), player.firstIapGiftModel.isToBeEarned);

    /// <summary>
    /// The cards are rebuilt when the terms of the offers change, since their views may carry a
    /// multiplied good.
    /// </summary>
    protected override void Subscribe() => visit.viewModel.offersViewModel.onTermsChanged += SetDirty;

    protected override void Unsubscribe() => visit.viewModel.offersViewModel.onTermsChanged -= SetDirty;

    protected override void DeclareClicks(Builder clicks)
    {
        clicks.AddAction(menu.currencySectionWidget.firstIapGiftClickRegistrator, () => new FirstIapGiftScenario(lobby).Process(needBackButton: true));
        // The position of a card is also its index in the list of views and in the purchase, so
        // the widgets must keep the order of the view model.
        foreach (var (itemIndex, card) in menu.currencySectionWidget.hardCurrencyItemsWidget.items.Index())
            clicks.AddAction(card.clickRegistrator, () => PurchaseProcess(itemIndex, card));
    }

    private IEnumerator PurchaseProcess(int itemIndex, Component card)
    {
        // the purchase uses the bonus up
        var pack = viewModel.GetHardCurrencyItemViews()[itemIndex];
        // Filled in by the purchase flow, and so read only after that flow has ended.
        var result = new ScenarioResult<HardCurrencyPurchaseScenario.BaseResult>();
        yield return new HardCurrencyPurchaseScenario(lobby).Process(itemIndex, PurchaseSources.HardShopSection, result, showGood: false);
        // A pack of 100 with a multiplied good of 200 sends 200 flying; without a multiplied item
        // it sends its plain 100.
        if (result.GetValue() is HardCurrencyPurchaseScenario.SuccessResult)
            lobby.Fly(
                FlyingEffectType.Hard, (pack.multipliedItem?.multipliedGood ?? pack.good).delta,
                card.transform, lobby.lobbyTopMenuSlotAnchors.hardCurrencySlotAnchorTransform);
        // Done whatever the result, so the cards are drawn again with the bonus as it now stands.
        SetDirty();
    }
}

internal sealed class SoftCurrencyTabScenario(ShopVisit shopVisit) : CurrencyTabScenario(shopVisit, TabMode.Soft)
{
    /// <summary>
    /// The views last drawn. CreateContext must fill the list before DeclareClicks pairs it with
    /// the cards; while it is empty, no card gets a click.
    /// </summary>
    private IReadOnlyList<SoftCurrencyBaseSlotView> _softSaleViews = [];
    /// <summary>
    /// Whether an ad could be shown at the last drawing, for comparison with the present state.
    /// </summary>
    private bool _couldShowAd;

    /// <summary>
    /// Ad availability is polled here by the click loop, besides the events that set isDirty.
    /// </summary>
    protected override bool needsRefresh => isDirty || _couldShowAd != viewModel.canShowAd;

    public override ShopMenu.IActiveSection CreateContext()
    {
        // Stored on each drawing, because otherwise needsRefresh would stay true and the section
        // would refresh without end.
        _couldShowAd = viewModel.canShowAd;
        return new CurrencySectionWidget.SoftCurrencyActiveTabContext(_softSaleViews = viewModel.GetSoftSaleViews());
    }

    protected override void Subscribe()
    {
        player.softCurrencyBuyerAdSlotsEvents.onBecomeReady += SetDirty;
        player.softCurrencyBuyerAdSlotsEvents.onCooldownBegun += SetDirty;
        player.softCurrencyBuyerAdSlotsEvents.onSoftAmountsChanged += SetDirty;
        player.softCurrencyBuyerHardSlotsEvents.onSoftAmountsChanged += SetDirty;
    }

    protected override void Unsubscribe()
    {
        player.softCurrencyBuyerAdSlotsEvents.onBecomeReady -= SetDirty;
        player.softCurrencyBuyerAdSlotsEvents.onCooldownBegun -= SetDirty;
        player.softCurrencyBuyerAdSlotsEvents.onSoftAmountsChanged -= SetDirty;
        player.softCurrencyBuyerHardSlotsEvents.onSoftAmountsChanged -= SetDirty;
    }

    protected override void OnShown() => scenarios.adSlotsWatchedFlagRepository.SetWatched();

    protected override void DeclareClicks(Builder clicks)
    {
        // Pairs by position and stops at the shorter list, so widgets beyond the last view stay
        // without a click. The type of the view decides between the approval dialog and the ad.
        foreach (var (view, card) in _softSaleViews.Zip(menu.currencySectionWidget.softCurrencyItemsWidget.items))
            clicks.AddAction(card.clickRegistrator, () => view is SoftCurrencyHardSlotView pack ? BuyPackProcess(pack, card) : WatchAdProcess(view, card));
    }

    private IEnumerator BuyPackProcess(SoftCurrencyHardSlotView pack, Component card)
    {
        // The dialog is kept in a variable because its outcome is read after it has closed. If the
        // player closes it without buying, no chips fly.
        var sale = new SoftCurrencyApproveSaleScenario(visit, pack);
        yield return sale.Process();
        if (sale.isBought)
            FlyChips(pack, card);
    }

    /// <summary>The cooldown starts first, and stands whatever becomes of the ad.</summary>
    private IEnumerator WatchAdProcess(SoftCurrencyBaseSlotView slot, Component card)
    {
        var controller = player.softCurrencyBuyerAdSlotsController;
        yield return controller.StartCooldown(slot.slotIndex).WaitFinishedProcess();
        var ad = new ScenarioResult<RewardedAdScenario.BaseResult>();
        yield return new RewardedAdScenario(lobby).Process(ad, player.softCurrencyBuyerAdSlotsModel.slots[slot.slotIndex].placementId);
        // An error is logged and ends the flow before Buy, so no chips are given. The cooldown
        // already begun isn't taken back.
        if (ad.GetValue() is RewardedAdScenario.ErrorResult error)
        {
            lobby.globalContext.logger.Log(Severity.Warning, new LogData(error.exception.Message));
            yield break;
        }
        // The operation is kept so that its failure can be checked once it has finished; chips fly
        // only if it succeeded.
        var purchase = controller.Buy(slot.slotIndex);
        yield return purchase.WaitFinishedProcess();
        if (!purchase.isFailed)
            FlyChips(slot, card);
    }

    /// <summary>
    /// Shows the amount from the view that was clicked, not one reported by the purchase.
    /// </summary>
    private void FlyChips(SoftCurrencyBaseSlotView slot, Component card) =>
        lobby.Fly(FlyingEffectType.SoftChips, slot.softAmount, card.transform, lobby.lobbyTopMenuSlotAnchors.softCurrencySlotAnchorTransform);
}

/// <summary>
/// Both counters are unclickable here, so the dialog ends only through its closing clicks, the back
/// button or a purchase.
/// </summary>
internal sealed class SoftCurrencyApproveSaleScenario(ShopVisit shopVisit, SoftCurrencyHardSlotView pack)
    : SaleScenario<SoftSaleApproveMenu, SoftSaleApproveMenu.Context>(shopVisit, "ShopCurrenciesHeader", TabMode.Soft, TabMode.Hard)
{
    /// <summary>
    /// False until a purchase succeeds; the tab reads it after Process has ended.
    /// </summary>
    public bool isBought { get; private set; }

    protected override SoftSaleApproveMenu.Context CreateMenuContext() =>
        new(Texts.Get(pack.titleLocalizationKey), pack.price, pack.icon, pack.cardGradient, pack.softAmount);

    protected override void DeclareClicks(Builder clicks, SoftSaleApproveMenu menu) => clicks
        .AddClosing(menu, Close)
        .AddAction(menu.purchaseClickRegistrator, PurchaseProcess);

    /// <summary>
    /// A purchase that fails leaves the dialog open for another try. The price charged is that of
    /// the view the dialog was opened with.
    /// </summary>
    private IEnumerator PurchaseProcess()
    {
        var sale = new HardSaleScenario(lobby) { reveals = false };
        yield return sale.Process(() => player.softCurrencyBuyerHardSlotsController.Buy(pack.slotIndex), pack.price);
        isBought = sale.isBought;
        if (isBought)
            Close();
    }
}
