/*
 * Sells chests and core parameter boosters, each in a section of cards whose click opens a dialog
 * for one slot. The slot index travels from the card's position through the dialog to the view
 * model and the buyer, so all of them must keep the same order. Purchases run through
 * HardSaleScenario with the price taken from the buyer's model. A chest dialog closes after a
 * successful purchase, while a booster dialog redraws with the new count. The pack buttons are
 * bound by an extension that needs only the lobby, not a shop visit.
 */
using System.Collections;
using Client.Scenarios.Exchange;
using Client.Scenarios.Leagues;
using Client.Scenarios.SingleActionExecutor.Conditions;
using Client.Ui.ShopMenu;
using Client.Ui.ShopMenu.CoreParametersBoosters;
using Client.Ui.ShopMenu.LootBoxes;
using Client.Ui.Views.Shop.CoreParametersBoosters;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;

namespace Client.Scenarios.Shop;

/// <summary>
/// Subscribes to nothing and never sets isDirty, so its cards are drawn once each time the section
/// is entered.
/// </summary>
internal sealed class LootBoxesSectionScenario(ShopVisit shopVisit) : SectionScenario(shopVisit, "ShopChestsHeader")
{
    public override ShopMenu.IActiveSection CreateContext() => new LootBoxesSectionWidget.Context(visit.viewModel.lootBoxesViewModel.GetLootBoxSaleViews());

    protected override void DeclareClicks(Builder clicks)
    {
        // Each pass of the loop has its own slotIndex, so each click keeps the index of its card.
        foreach (var (slotIndex, card) in menu.lootBoxesSectionWidget.lootBoxItemCardWidgets.Index())
            clicks.AddAction(card.clickRegistrator, () => new LootBoxApproveSaleScenario(visit, slotIndex).Process());
    }
}

internal sealed class LootBoxApproveSaleScenario(ShopVisit shopVisit, int slotIndex)
    : SaleScenario<LootBoxSaleApproveMenu, LootBoxItemCardWidget.Context>(shopVisit, "ShopChestsHeader")
{
    protected override LootBoxItemCardWidget.Context CreateMenuContext() => visit.viewModel.lootBoxesViewModel.GetLootBoxSaleView(slotIndex);

    protected override void DeclareClicks(Builder clicks, LootBoxSaleApproveMenu menu) => clicks
        .AddClosing(menu, Close)
        .AddLeaguePerks(lobby, menu.leagueLootBoxPerksWidget)
        .AddAction(menu.purchaseClickRegistrator, PurchaseProcess);

    private IEnumerator PurchaseProcess()
    {
        var sale = new HardSaleScenario(lobby);
        // The price is looked up at the click, from the same slot that is bought, and not taken
        // from the card on screen.
        yield return sale.Process(() => player.lootBoxesHardBuyer.Buy(slotIndex), player.lootBoxesBuyerModel.lootBoxesSale[slotIndex].hardCurrencyPrice.amount);
        // If nothing was bought, the loop goes on and the dialog stays.
        if (sale.isBought)
            Close();
    }
}

internal sealed class CoreParametersBoostersSectionScenario(ShopVisit shopVisit) : SectionScenario(shopVisit, "ShopCoreParametersBoostersHeader")
{
    public override ShopMenu.IActiveSection CreateContext() =>
        new CoreParametersBoostersSectionWidget.Context(visit.viewModel.coreParametersBoostersViewModel.GetBoosterSaleViews());

    protected override void DeclareClicks(Builder clicks)
    {
        foreach (var (slotIndex, slot) in menu.coreParametersBoostersSectionWidget.slotWidgets.Index())
            clicks.AddAction(slot.buyClickRegistrator, () => new CoreParametersBoosterApproveSaleScenario(visit, slotIndex).Process());
    }
}

/// <summary>Stays open for a further pack.</summary>
internal sealed class CoreParametersBoosterApproveSaleScenario(ShopVisit shopVisit, int slotIndex)
    : SaleScenario<CoreParametersBoosterSaleMenu, BoosterSaleView>(shopVisit, "ShopCoreParametersBoostersHeader")
{
    protected override BoosterSaleView CreateMenuContext() => visit.viewModel.coreParametersBoostersViewModel.GetBoosterSaleView(slotIndex);

    /// <summary>
    /// A changed count sets isDirty, upon which the dialog's loop prepares the open menu with a new
    /// view.
    /// </summary>
    protected override void Subscribe() => player.coreParametersBoostersEvents.onBoosterCountChanged += SetDirty;

    protected override void Unsubscribe() => player.coreParametersBoostersEvents.onBoosterCountChanged -= SetDirty;

    /// <summary>
    /// No purchase calls Close here, unlike in the chest dialog; only the closing clicks, the back
    /// button or a counter of the top panel end it.
    /// </summary>
    protected override void DeclareClicks(Builder clicks, CoreParametersBoosterSaleMenu menu) => clicks
        .AddClosing(menu, Close)
        .AddBoosterPacks(lobby, menu.coreParametersBoostersBuyPackButtonsWidget, slotIndex);
}

public static class BoosterPackClicks
{
    /// <summary>
    /// Binds each button to the pack at the same position. For slot 2 the second button buys pack 1
    /// of slot 2, at the price in sales[2].packs[1]. The same builder is returned, so that calls
    /// can be chained.
    /// </summary>
    public static Builder AddBoosterPacks(this Builder clicks, LobbyMainFlowScenariosContext lobby, CoreParametersBoostersBuyPackButtonsWidget buttons, int slotIndex)
    {
        // Only the list is fetched now; the pack and its price are read from it at the click.
        var sales = lobby.player.coreParametersBoostersBuyerModel.coreParametersBoostersSales;
        foreach (var (packIndex, button) in buttons.buyPackWidgets.Index())
        {
            clicks.AddAction(button.buyClickRegistrator, () => new HardSaleScenario(lobby).Process(
                () => lobby.player.coreParametersBoostersHardBuyer.Buy(slotIndex, packIndex), sales[slotIndex].packs[packIndex].hardCurrencyPrice.amount));
        }
        return clicks;
    }
}
