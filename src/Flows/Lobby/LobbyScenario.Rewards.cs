using System.Collections;
using Client.Scenarios.AppliedGoods;
using Client.Scenarios.FirstOpenSlotLootBoxTutorial;
using Client.Scenarios.SlotLootBox;
using Client.Ui.MainMenu;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using static QuarnMobile.Analytics.Events.Client.Constants.MetaTutorials;

namespace Client.Scenarios.LobbyScenario;

// the slots of won boxes, and the ways to the rewards
partial class LobbyScenario
{
    private bool _couldShowAd;

    private EventsLobbyWidget.IContext CreateEventsContext()
        => !isOnboardingFinished ? new EventsLobbyWidget.OnboardingContext()
        : lobby.player.spinWheelModel.isAvailable || lobby.player.bullsEyeModel.isAvailable ? new EventsLobbyWidget.ActivateContext()
        : new EventsLobbyWidget.DisabledContext();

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
        var isTutorial = model.IsUnlocked(slotIndex) ? !player.firstLootBoxOpenTutorialModel.isFinished : NeedFirstSlotLootBoxOpenTutorial(slotIndex);
        var tutorial = isTutorial ? new MetaTutorialAnalytics.Sender(lobby.globalContext, OpenFirstLootbox.Name) : null;
        if (model.IsUnlocked(slotIndex))
        {
            tutorial?.SendStepEvent(OpenFirstLootbox.OpenStep);
            var opening = BaseSlotLootBoxScenario.ConsumeRewards(player, slotIndex);
            yield return new AwaitAndApplyGoodScenario(lobby).Process(opening);
            if (!opening.isFailed)
                slotWidget.SetEmpty();
        }
        else if (!model.IsSlotEmpty(slotIndex))
        {
            tutorial?.SendStepEvent(OpenFirstLootbox.OpenLootboxInfoStep);
            yield return tutorial != null && model.IsLocked(slotIndex)
                ? new FirstOpenSlotLootBoxTutorialScenario(lobby, slotIndex, tutorial).Process()
                : new SlotLootBoxScenario(lobby, slotIndex, tutorial).Process();
        }
    }

    private bool NeedFirstSlotLootBoxOpenTutorial(int slotIndex) => _tutorials.GetPrioritizedMetaTutorial().Equals(new FirstLootBoxOpen(slotIndex))
        && !(player.slotLootBoxesModel.IsLocked(slotIndex) && player.slotLootBoxesModel.HasUnlockingLootBoxes());
}
