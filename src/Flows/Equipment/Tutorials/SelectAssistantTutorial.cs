using System.Collections;
using Client.Scenarios.Equipment;
using Client.Scenarios.MetaTutorialAnalytics;
using Client.Ui.AssistantCardInfoMenu;
using Client.Ui.Equipment;
using Client.Ui.Views.Equipment;
using QuarnMobile.AsyncOperation.Extensions;
using static QuarnMobile.Analytics.Events.Client.Constants.MetaTutorials.SelectAssistant;

namespace Client.Scenarios.SelectAssistant;

/// <summary>From the tab to the click on the player's first assistant.</summary>
public sealed class SelectAssistantTutorialCollectionStepScenario(LobbyMainFlowScenariosContext context, Sender sender, string targetAssistantKey)
    : EquipmentTutorial<EquipmentMenu>(context, sender.SendStepEvent(OpenEquipmentTabStep))
{
    protected override IEnumerator LeadProcess(EquipmentMenu menu)
    {
        var (collection, view) = (menu.assistantsCollectionWidget, hints.assistantSelectTutorialView);
        menu.ActivateMode(SectionMode.Assistants);
        collection.Refresh(scenarios.playerAssistantsViewModel.GetAllOrderedAssistants());
        yield return Explain(menu.navigationWidget.GetTutorialAnchors(SectionMode.Assistants), view.assistantsCollectionHint, CollectionNavigationInfoStep);

        var card = collection.cards.GetValueOrDefault(targetAssistantKey) ?? throw new Exception("Target assistant card not found");
        collection.ScrollToLeft();
        collection.DisableScroll(card);
        yield return Explain(card, view.collectionSelectCardHint, CollectionCardHintStep);
        yield return PointAt(card, CollectionCardClickStep);
        collection.EnableScroll();
    }
}

public sealed class SelectAssistantTutorialCardStepScenario(LobbyMainFlowScenariosContext context, Sender sender, string assistantKey)
    : EquipmentTutorial<AssistantCardInfoMenu>(context, sender)
{
    protected override IEnumerator LeadProcess(AssistantCardInfoMenu menu)
    {
        var (parts, view) = (menu.selectAssistantTutorialPositionActualizeSources, hints.assistantSelectTutorialView);
        if (!lobby.player.assistantsCollectionModel.IsAssistantWatched(assistantKey))
            lobby.player.assistantsCollectionController.SetWatched(assistantKey);
        yield return Explain(parts.abilityClickStage, view.abilityHint, AbilityClickStep);
        yield return Explain(parts.energyClickStage, view.energyHint, EnergyClickStep);
        yield return Explain(parts.experienceClickStage, view.experienceHint, ExperienceClickStep);
        yield return Suggest(parts.selectClickButtonStage, () => lobby.player.deckController.SelectAssistant(assistantKey), view.selectHint, SelectClickStep);
        yield return lobby.player.selectAssistantTutorialController.FinishTutorial().WaitFinishedProcess();
    }
}
