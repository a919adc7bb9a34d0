using Client.Ui.Views.Equipment;
using Common.Scenarios.SingleActionExecutor;

namespace Client.Scenarios.Equipment;

internal sealed class AssistantsCollectionSectionScenario(LobbyMainFlowScenariosContext lobby)
    : SectionScenario(lobby, SectionMode.Assistants, "AssistantsCollectionHeader")
{
    protected override void Subscribe()
    {
        scenarios.playerAssistantDataModel.onAssistantChanged += SetDirty;
        player.assistantsCollectionEvents.onAssistantWatched += SetDirty;
    }

    protected override void Unsubscribe()
    {
        scenarios.playerAssistantDataModel.onAssistantChanged -= SetDirty;
        player.assistantsCollectionEvents.onAssistantWatched -= SetDirty;
    }

    protected override void Refill() => menu.assistantsCollectionWidget.Refresh(scenarios.playerAssistantsViewModel.GetAllOrderedAssistants());

    protected override void RefreshCard(string key) => menu.assistantsCollectionWidget.RefreshCard(scenarios.playerAssistantViewModel.GetAssistant(key));

    protected override void DeclareClicks(Builder clicks)
        => AddCards(clicks, menu.assistantsCollectionWidget.cards, key => new AssistantCardInfoScenario(lobby, key).Process(new()));
}
