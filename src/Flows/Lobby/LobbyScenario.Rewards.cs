using System.Collections;
using Client.Scenarios.AppliedGoods;
using Client.Scenarios.SlotLootBox;
using Client.Ui.MainMenu;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;

namespace Client.Scenarios.LobbyScenario;

// the slots of won boxes, and the ways to the rewards
partial class LobbyScenario
{
    private EventsLobbyWidget.IContext CreateEventsContext()
        => lobby.player.spinWheelModel.isAvailable ? new EventsLobbyWidget.ActivateContext() : new EventsLobbyWidget.DisabledContext();

    private void WatchRewards()
    {
        var refreshSlots = Refreshes(menu => menu.slotLootBoxesWidget.Refresh(scenarios.slotLootBoxesViewModel.CreateSlotViewContexts()));
        lobby.player.slotLootBoxesEvents.onChanged += refreshSlots;
        lobby.player.slotLootBoxesAdsTimeSkipperEvents.onActiveChanged += refreshSlots;
        lobby.globalContext.adMerraService.rewardedAdUnit.events.onLoaded += (_, _) => refreshSlots();
        lobby.player.spinWheelEvents.onBecameAvailable += Refreshes(menu => menu.eventsLobbyWidget.Refresh(CreateEventsContext()));
        var badge = scenarios.rewardsBadgesCounterViewModel.rewardsBadgesCounter;
        badge.onCountChanged += Refreshes(menu => menu.rewardsLobbyButtonWidget.SetBadge(badge.GetCount()));
    }

    private Builder AddSlotClicks(Builder clicks, MainMenu menu)
    {
        foreach (var (index, slot) in menu.slotLootBoxesWidget.slots.Index())
            clicks.AddAction(slot.clickRegistrator, () => SlotLootBoxProcess(index, slot));
        return clicks;
    }

    private IEnumerator SlotLootBoxProcess(int slotIndex, Ui.Widgets.SlotLootBoxes.SlotWidget slotWidget)
    {
        var model = lobby.player.slotLootBoxesModel;
        if (model.IsUnlocked(slotIndex))
        {
            var opening = lobby.player.slotLootBoxesController.ConsumeRewards(slotIndex);
            yield return new AwaitAndApplyGoodScenario(lobby).Process(opening);
            if (!opening.isFailed)
                slotWidget.SetEmpty();
        }
        else if (!model.IsSlotEmpty(slotIndex))
        {
            yield return new SlotLootBoxScenario(lobby, slotIndex).Process();
        }
    }
}
