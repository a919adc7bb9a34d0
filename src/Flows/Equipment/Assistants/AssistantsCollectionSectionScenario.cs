/*
 * Fills the assistants' section of the equipment menu and opens an assistant's card on a click. It
 * gives SectionScenario the parts that differ between sections: events, tutorial, card refreshes
 * and clicks. Changes of an assistant and of its watched state both go to SetDirty.
 */
using System.Collections;
using Client.Scenarios.MetaTutorialAnalytics;
using Client.Scenarios.SelectAssistant;
using Client.Ui.Equipment;
using Client.Ui.Views.Equipment;
using Common.Scenarios.SingleActionExecutor;
using QuarnMobile.Analytics.Events.Client.Constants;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Ui.MenuSystem;

namespace Client.Scenarios.Equipment;

internal sealed class AssistantsCollectionSectionScenario(LobbyMainFlowScenariosContext lobby)
    : SectionScenario(lobby, SectionMode.Assistants, "AssistantsCollectionHeader")
{
    protected override bool hasAvailableTutorial => scenarios.tutorialsDataModel.IsSelectAssistantTutorialAvailable();

    protected override void Subscribe()
    {
        scenarios.playerAssistantDataModel.onAssistantChanged += SetDirty;
        player.assistantsCollectionEvents.onAssistantWatched += SetDirty;
    }

    /// <summary>
    /// Must mirror Subscribe: a handler left on these events would keep this section reachable
    /// after its use.
    /// </summary>
    protected override void Unsubscribe()
    {
        scenarios.playerAssistantDataModel.onAssistantChanged -= SetDirty;
        player.assistantsCollectionEvents.onAssistantWatched -= SetDirty;
    }

    /// <summary>
    /// One key is used for both steps and their analytics, so they point at the same assistant. The
    /// collection step gets the menu's show operation to work with, and must end before the card
    /// opens.
    /// </summary>
    protected override IEnumerator SelectTutorialProcess(IAsyncOperation<StartShowAsyncOperationResult<EquipmentMenu>> showing)
    {
        var key = scenarios.tutorialsDataModel.GetSelectAssistantTutorialTargetAssistantKey();
        var analytics = new Sender(lobby.globalContext, MetaTutorials.SelectAssistant.Name, Sender.TutorialType.Soft);
        yield return new SelectAssistantTutorialCollectionStepScenario(lobby, analytics, key).Process(showing);
        yield return new AssistantCardInfoScenario(lobby, key).Process(new(), new SelectAssistantTutorialCardStepScenario(lobby, analytics, key));
    }

    protected override void Refill() => menu.assistantsCollectionWidget.Refresh(scenarios.playerAssistantsViewModel.GetAllOrderedAssistants());

    protected override void RefreshCard(string key) => menu.assistantsCollectionWidget.RefreshCard(scenarios.playerAssistantViewModel.GetAssistant(key));

    /// <summary>
    /// The card is opened without its change button, so the result it is given is not looked at.
    /// </summary>
    protected override void DeclareClicks(Builder clicks)
        => AddCards(clicks, menu.assistantsCollectionWidget.cards, key => new AssistantCardInfoScenario(lobby, key).Process(new()));
}
