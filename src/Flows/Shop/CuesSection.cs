/*
 * Shows the cue slots of the shop and sells the cards of one slot in a dialog. The section turns
 * each slot of the player's buyer model into a widget context, and a buy click starts the dialog
 * with that slot's index. Both read the same model afresh whenever they redraw, and only the
 * dialog keeps something of its own, the key of its cue. When the buyer is activated, the section
 * redraws with the new slots, while the dialog closes.
 */
using System.Collections;
using Client.Scenarios.Equipment;
using Client.Scenarios.Exchange;
using Client.Scenarios.SingleActionExecutor.Conditions;
using Client.Ui.LobbyClientState;
using Client.Ui.ShopMenu;
using Client.Ui.ShopMenu.Cues;
using Common.GameplayProtocols.Player.CuesCharge;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using static Client.Ui.ShopMenu.Cues.CuesSectionSlotWidget;
using static Common.GameplayProtocols.Player.DirectCueCardBuyer.ServerContext;

namespace Client.Scenarios.Shop;

internal sealed class CuesSectionScenario(ShopVisit shopVisit) : SectionScenario(shopVisit, "ShopCuesHeader")
{
    private Player.DirectCueCardBuyer.IModel sale => player.directCueCardBuyerModel;

    /// <summary>The best of the open slots stands first, the locked ones last.</summary>
    public override ShopMenu.IActiveSection CreateContext()
    {
        // Each context takes its index from the model's order here, before the list is rearranged
        // for display, so a purchase still reaches the right slot.
        var slots = sale.slots.Select(CreateSlotContext).ToArray();
        // With slots 0, 1 and 2 open and 3 and 4 locked, the widgets show 2, 1, 0, 3, 4.
        return new CuesSectionWidget.Context(
            [.. slots.OfType<AvailableContext>().Reverse(), .. slots.OfType<UnavailableContext>()], scenarios.timerDataModel.CountDownTo(sale.refreshUtc));
    }

    protected override void Subscribe()
    {
        player.directCueCardBuyerEvents.onSlotRefreshed += SetDirty;
        player.directCueCardBuyerEvents.onActivated += SetDirty;
    }

    protected override void Unsubscribe()
    {
        player.directCueCardBuyerEvents.onSlotRefreshed -= SetDirty;
        player.directCueCardBuyerEvents.onActivated -= SetDirty;
    }

    protected override void OnShown()
    {
        // Runs after each refresh, so the flag keeps the command from being sent again.
        if (!sale.isWatched)
            player.directCueCardBuyerController.SetWatched();
    }

    protected override void DeclareClicks(Builder clicks)
    {
        // The index comes from the widget, not from its place in the row, because the two differ
        // once the open slots are reversed.
        foreach (var slot in menu.cuesSectionWidget.slots)
            clicks.AddAction(slot.buyClickRegistrator, () => new ShowDirectCueBuyMenuScenario(visit, slot.slotIndex).Process());
    }

    /// <summary>
    /// A locked slot carries the club that opens it, one in stock its price, one sold out its
    /// limit. Any other kind of slot or offer throws, so a new one needs a case here.
    /// </summary>
    private BaseContext CreateSlotContext(ISlot slot, int slotIndex) => slot switch
    {
        UnavailableSlot locked => new UnavailableContext(slotIndex, locked.openClubIndex),
        AvailableSlot { cueOffer: AvailableSlot.InStockCueOffer offer } =>
            new InStockCueOfferContext(slotIndex, scenarios.cueViewModel.GetCue(offer.cueKey), offer.cardsPerStep, offer.price.amount),
        AvailableSlot { cueOffer: AvailableSlot.OutOfStockCueOffer offer } =>
            new OutOfStockOfferContext(slotIndex, scenarios.cueViewModel.GetCue(offer.cueKey), offer.cardsPerStep, offer.maxOut),
        _ => throw new ArgumentOutOfRangeException(nameof(slot)),
    };
}

/// <summary>Sells the cards of one slot, until it has no more or the day's cues are replaced.</summary>
internal sealed class ShowDirectCueBuyMenuScenario(ShopVisit shopVisit, int slotIndex)
    : SaleScenario<DirectCueBuyMenu, DirectCueBuyMenu.Context>(shopVisit, "ShopCuesHeader")
{
    /// <summary>
    /// Read once, when the dialog is created, so that it stays with the cue the player chose.
    /// Price, step size and steps left are looked up by slot index on each redraw instead.
    /// </summary>
    private readonly string _cueKey = shopVisit.lobby.player.directCueCardBuyerModel.GetCueKey(slotIndex);
    private readonly CardToolTips _toolTips = new(shopVisit.lobby);

    private Player.DirectCueCardBuyer.IModel sale => player.directCueCardBuyerModel;

    protected override DirectCueBuyMenu.Context CreateMenuContext() => new(
        scenarios.cueViewModel.GetCue(_cueKey), scenarios.cuesCollectionRankBonusesViewModel.GenerateCurrentRankBonusesView(),
        sale.GetCardPrice(slotIndex), sale.GetCardsPerStep(slotIndex), sale.GetStepsLeftCount(slotIndex),
        scenarios.timerDataModel.CountDownTo(sale.refreshUtc));

    protected override void Subscribe()
    {
        player.cueChargesEvents.onCueChargeValueChanged += SetDirty;
        player.cueChargesEvents.onCueAutoChargeChanged += SetDirty;
        player.directCueCardBuyerEvents.onSlotRefreshed += OnSlotRefreshed;
        // After activation the slot may hold another cue than the stored key, so the dialog ends
        // rather than redraws.
        player.directCueCardBuyerEvents.onActivated += Close;
    }

    protected override void Unsubscribe()
    {
        player.cueChargesEvents.onCueChargeValueChanged -= SetDirty;
        player.cueChargesEvents.onCueAutoChargeChanged -= SetDirty;
        player.directCueCardBuyerEvents.onSlotRefreshed -= OnSlotRefreshed;
        player.directCueCardBuyerEvents.onActivated -= Close;
        // Runs once the dialog is over, so that an open tooltip doesn't outlast it.
        _toolTips.Hide();
    }

    protected override void DeclareClicks(Builder clicks, DirectCueBuyMenu menu)
    {
        // The purchase reads ownership and price at the click, so a second purchase in the same
        // dialog counts the cue as owned if the first one brought it.
        clicks.AddClosing(menu, Close).AddAction(menu.buyCardClickRegistrator, BuyCueCard);
        new CueCharging(lobby, _cueKey, RechargePlaces.Shop).AddTo(clicks, menu.cueChargePanelWidget);
        _toolTips.AddTo(clicks, menu, _cueKey);
    }

    /// <summary>Only a new cue is revealed; for one that is owned the bar grows.</summary>
    private IEnumerator BuyCueCard() => new HardSaleScenario(lobby) { reveals = !scenarios.cueDataModel.IsCueOwned(_cueKey) }
        .Process(() => player.directCueCardHardBuyer.Buy(slotIndex), sale.GetCardPrice(slotIndex));

    /// <summary>
    /// The index is ignored: a refresh of another slot only costs a redraw. With 1 step left the
    /// dialog stays open, with 0 it closes.
    /// </summary>
    private void OnSlotRefreshed(int refreshedIndex)
    {
        SetDirty();
        if (sale.GetStepsLeftCount(slotIndex) < 1)
            Close();
    }
}
