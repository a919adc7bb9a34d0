using System.Collections;
using Client.Scenarios.MetaTutorialAnalytics;
using Client.Scenarios.SlotLootBox;
using Client.Ui.SlotLootBoxMenu;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using static QuarnMobile.Analytics.Events.Client.Constants.MetaTutorials;

namespace Client.Scenarios.FirstOpenSlotLootBoxTutorial;

/// <summary>The dialog of the first box: it can't be closed, offers no ad, and a hand points at its one button.</summary>
public sealed class FirstOpenSlotLootBoxTutorialScenario(LobbyMainFlowScenariosContext context, int slotIndex, Sender analytics)
    : BaseSlotLootBoxScenario(context, slotIndex, analytics)
{
    public IEnumerator Process() => Run<SlotLootBoxMenu, SlotLootBoxMenu.Context>(CreateMenuContext() with { isTutorial = true }, menu => lobby.RunWithOverlay(overlay =>
    {
        overlay.AddFollowingOverlayItem(scenarios.configuration.tutorialOverlayConfig.generalPrefabs.helperHand, menu.startUnlockingClickRegistrator.rect);
        return LifeCycleProcess(menu, new Builder()
            .AddAction(menu.startUnlockingClickRegistrator, () => Reported(OpenFirstLootbox.StartUnlockingLootBoxStep, UnlockingProcess()))
            .AddAction(menu.openNowClickRegistrator, OpenNowProcess)
            .AddAction(menu.openClickRegistrator, () => Reported(OpenFirstLootbox.OpenStep, OpenProcess())));
    }));

    protected override SlotLootBoxMenu.State GetState()
        => base.GetState() is var state && state is SlotLootBoxMenu.UnlockingState unlocking ? unlocking with { adsTimeSkipAvailable = false } : state;

    private IEnumerator Reported(int step, IEnumerator process)
    {
        tutorialAnalytics!.SendStepEvent(step);
        return process;
    }
}
