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
    private bool _couldShowAd;

    private EventsLobbyWidget.IContext CreateEventsContext()
        => lobby.player.spinWheelModel.isAvailable || lobby.player.bullsEyeModel.isAvailable ? new EventsLobbyWidget.ActivateContext() : new EventsLobbyWidget.DisabledContext();

    private void WatchRewards()
    {
        var refreshSlots = Refreshes(RefreshSlots);
        lobby.player.slotLootBoxesEvents.onChanged += refreshSlots;
        lobby.player.slotLootBoxesAdsTimeSkipperEvents.onActiveChanged += refreshSlots;
        var refreshEvents = Refreshes(menu => menu.eventsLobbyWidget.Refresh(CreateEventsContext()));
        lobby.player.spinWheelEvents.onBecameAvailable += refreshEvents;
        lobby.player.bullsEyeEvents.onBecameAvailable += refreshEvents;
        var badge = scenarios.rewardsBadgesCounterViewModel.rewardsBadgesCounter;
        badge.onCountChanged += Refreshes(menu => menu.rewardsLobbyButtonWidget.SetBadge(badge.GetCount()));
    }

    /// <summary>The ads outlive the session, and would keep it alive through a handler.</summary>
    private void CheckAds(MainMenu menu)
    {
        if (_couldShowAd == lobby.globalContext.adMerraService.rewardedAdUnit.model.canShow)
            return;
        _couldShowAd = !_couldShowAd;
        RefreshSlots(menu);
    }

    private void RefreshSlots(MainMenu menu) => menu.slotLootBoxesWidget.Refresh(scenarios.slotLootBoxesViewModel.CreateSlotViewContexts());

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
