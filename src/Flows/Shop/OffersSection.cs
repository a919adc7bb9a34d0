/*
 * Runs the carousel of special offers. The monitor keeps the sorted keys of the active offers and
 * the one in the middle; it belongs to the visit, so the choice survives a change of section. The
 * section draws that offer with its neighbours, carries the player's scrolling over to the monitor
 * and ties clicks to the middle card. A refresh drops the focus, redraws, and then OnShown takes
 * up the new middle card before the clicks are declared.
 */
using System.Collections;
using Client.Scenarios.Offers;
using Client.Scenarios.SingleActionExecutor.Conditions;
using Client.Ui.Offers;
using Client.Ui.ShopMenu;
using Client.Ui.ShopMenu.Offers;
using Client.ViewModels.Shop;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.Analytics.Events.Client.Constants;

namespace Client.Scenarios.Shop;

/// <summary>Which offer stands in the middle of the carousel, and which beside it.</summary>
internal sealed class OffersActivityMonitor : IDisposable
{
    private readonly OffersViewModel _offers;
    private string[] _activeOfferKeys = [];

    public OffersActivityMonitor(OffersViewModel offers)
    {
        _offers = offers;
        offers.onOfferActivityChanged += OnOfferActivityChanged;
        // Called by hand to fill the keys and choose the first offer before anything reads them;
        // the argument isn't used.
        OnOfferActivityChanged("");
    }

    /// <summary>
    /// Null only while no offer is active.
    /// </summary>
    public string? currentKey { get; private set; }
    public int activeOffersCount => _activeOfferKeys.Length;
    /// <summary>
    /// Gives -1 when the current key is null or has left the list.
    /// </summary>
    public int currentIndex => Array.IndexOf(_activeOfferKeys, currentKey);

    /// <summary>Round the ring of offers, from the current one.</summary>
    public string GetKey(int steps) => _activeOfferKeys[((currentIndex + steps) % activeOffersCount + activeOffersCount) % activeOffersCount];

    /// <summary>
    /// The double remainder in GetKey wraps both ways: among 3 offers, one step back from index 0
    /// gives -1, then 2. It needs at least one active offer, since it divides by their count.
    /// </summary>
    public void RotateOffers(int rotateSlotsCount) => currentKey = GetKey(rotateSlotsCount);

    public void Dispose() => _offers.onOfferActivityChanged -= OnOfferActivityChanged;

    /// <summary>An offer that leaves the middle is followed by the first in priority, not by its neighbour.</summary>
    private void OnOfferActivityChanged(string offerKey)
    {
        // Replaced first, because currentIndex searches this list. If b is current and the keys
        // become c, b, it stays current; if they become a, c, then a takes its place.
        _activeOfferKeys = _offers.GetSortedActiveKeys();
        if (currentIndex < 0)
            currentKey = _activeOfferKeys.FirstOrDefault();
    }
}

/// <summary>The carousel: the offer in its middle takes clicks, those beside it are only kept up to date.</summary>
internal sealed class OffersSectionScenario(ShopVisit shopVisit) : SectionScenario(shopVisit, "ShopSpecialOffersHeader")
{
    private readonly OffersActivityMonitor _offers = shopVisit.offers;
    /// <summary>
    /// The key last drawn, or null when the empty state was. CreateState sets it, and a difference
    /// from the monitor's key means that the middle offer was replaced.
    /// </summary>
    private string? _shownKey;
    private BaseOfferWidget? _focusedCard;

    /// <summary>
    /// Scrolling is polled rather than announced. The null check keeps the carousel from being
    /// asked when there are no offers.
    /// </summary>
    protected override bool needsRefresh => isDirty || _shownKey != null && carousel.rotatedSlotsCount != 0;

    private ScrollWidget carousel => menu.offersSectionWidget.scrollWidget;

    public override ShopMenu.IActiveSection CreateContext() => CreateState();

    protected override void Subscribe()
    {
        visit.viewModel.offersViewModel.onOfferActivityChanged += SetDirty;
        visit.viewModel.offersViewModel.onTermsChanged += SetDirty;
    }

    protected override void Unsubscribe()
    {
        visit.viewModel.offersViewModel.onOfferActivityChanged -= SetDirty;
        visit.viewModel.offersViewModel.onTermsChanged -= SetDirty;
        Unfocus();
    }

    protected override IEnumerator RefreshProcess()
    {
        // The effects are turned off while the reference still points to the old middle card.
        Unfocus();
        // Compared before CreateState overwrites _shownKey and before any rotation, so the
        // player's own scrolling doesn't count as a replacement.
        var isReplaced = _shownKey != _offers.currentKey;
        if (!isReplaced && _shownKey != null)
            _offers.RotateOffers(carousel.TakeRotation());
        var state = CreateState();
        // With the same offer, or after scrolling, the cards are only updated. A replaced offer or
        // an empty carousel needs the whole state set anew.
        if (!isReplaced && state is OffersSectionWidget.OffersState offers)
        {
            menu.offersSectionWidget.RefreshOffers(offers);
            yield break;
        }
        menu.offersSectionWidget.RefreshState(state);
        if (_shownKey != null)
            yield return carousel.ShowCurrentSlotContent();
    }

    protected override void OnShown()
    {
        _focusedCard = _shownKey == null ? null : (BaseOfferWidget?)carousel.currentSlotWidget.card;
        _focusedCard?.ShowEffects(true);
    }

    protected override void DeclareClicks(Builder clicks)
    {
        // Without offers only the top panel takes clicks. A focused card implies that _shownKey
        // isn't null.
        if (_focusedCard == null)
            return;
        var offer = Offer.Get(lobby, _shownKey!);
        clicks.AddCard(lobby, _focusedCard, entryKey => offer.PurchaseProcess(entryKey, PurchaseSources.OfferShopSection), entryKey => offer.InfoProcess(entryKey, new()))
            .AddAction(menu.offersSectionWidget.scrollLeftClickRegistrator, () => carousel.Scroll(toLeft: true))
            .AddAction(menu.offersSectionWidget.scrollRightClickRegistrator, () => carousel.Scroll(toLeft: false));
    }

    private OffersSectionWidget.IState CreateState()
    {
        _shownKey = _offers.currentKey;
        if (_shownKey == null)
            return new OffersSectionWidget.NoOffersState();
        // A lone offer has no neighbours. With two, the other one stands on both sides, as -1 and
        // 1 lead to the same key.
        var isAlone = _offers.activeOffersCount == 1;
        return new OffersSectionWidget.OffersState(
            _offers.activeOffersCount, _offers.currentIndex, CreateFiller(0), isAlone ? null : CreateFiller(-1), isAlone ? null : CreateFiller(1));
    }

    private ISlotFiller CreateFiller(int steps) => Offer.Get(lobby, _offers.GetKey(steps)).GenerateSlotFiller();

    private void Unfocus()
    {
        _focusedCard?.ShowEffects(false);
        _focusedCard = null;
    }
}
