using System.Collections;
using Client.Scenarios.Equipment;
using Client.Scenarios.MetaTutorialAnalytics;
using Client.Ui.CoreParametersBoosterCardInfoMenu;
using Client.Ui.Equipment;
using Client.Ui.Views.Equipment;
using QuarnMobile.AsyncOperation.Extensions;
using static QuarnMobile.Analytics.Events.Client.Constants.MetaTutorials.SelectCoreParametersBooster;

namespace Client.Scenarios.SelectCoreParametersBooster;

/// <summary>From the tab to the click on the player's best booster.</summary>
public sealed class CoreParametersBoosterSelectTutorialCollectionStepScenario(LobbyMainFlowScenariosContext context, Sender sender, string targetBoosterKey)
    : EquipmentTutorial<EquipmentMenu>(context, sender.SendStepEvent(OpenEquipmentTabStep))
{
    protected override IEnumerator LeadProcess(EquipmentMenu menu)
    {
        var (collection, view) = (menu.coreParametersBoostersCollectionWidget, hints.coreParametersBoosterSelectTutorialView);
        menu.ActivateMode(SectionMode.Boosters);
        lobby.player.coreParametersBoostersController.WatchUnwatchedBoosters();
        collection.Refresh(scenarios.coreParametersBoostersViewModel.GetBoostersCollectionView().boosters);
        yield return Explain(menu.navigationWidget.GetTutorialAnchors(SectionMode.Boosters), view.navigationHint, CollectionNavigationHintStep);

        var card = collection.cards[targetBoosterKey];
        collection.ScrollTo(card);
        collection.DisableScroll(card);
        yield return Explain(card, view.collectionCardHint, CollectionCardHintStep);
        yield return PointAt(card, CollectionCardClickStep);
        collection.EnableScroll();
    }
}

public sealed class CoreParametersBoosterSelectTutorialCardStepScenario(LobbyMainFlowScenariosContext context, Sender sender, string boosterKey)
    : EquipmentTutorial<CoreParametersBoosterCardInfoMenu>(context, sender)
{
    protected override IEnumerator LeadProcess(CoreParametersBoosterCardInfoMenu menu)
    {
        var view = hints.coreParametersBoosterSelectTutorialView;
        yield return Explain(menu.card.countHintStep, view.countHint, CountHintStep);
        yield return Explain(menu.card.parametersHintStep, view.parametersHint, ParametersHintStep);
        yield return Explain(menu.card.levelsHintStep, view.levelsHint, LevelsHintStep);
        yield return Suggest(menu.selectStep, () => lobby.player.deckController.SelectCoreParametersBooster(boosterKey), view.selectButtonHint, SelectClickStep);
        yield return lobby.player.coreParametersBoosterSelectTutorialController.FinishTutorial().WaitFinishedProcess();
    }
}
