/*
 * Fills the boosters' section of the equipment menu and opens a booster's card on a click. It
 * gives SectionScenario the events to follow, the tutorial to offer and the ways to refill the
 * collection or refresh one card. A changed count and a booster put into or taken out of the deck
 * all go to SetDirty.
 */
using System.Collections;
using Client.Scenarios.MetaTutorialAnalytics;
using Client.Scenarios.SelectCoreParametersBooster;
using Client.Ui.Equipment;
using Client.Ui.Equipment.CoreParametersBoosters;
using Client.Ui.Views.Equipment;
using Common.Scenarios.SingleActionExecutor;
using QuarnMobile.Analytics.Events.Client.Constants;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Ui.MenuSystem;

namespace Client.Scenarios.Equipment;

internal sealed class CoreParametersBoostersSectionScenario(LobbyMainFlowScenariosContext lobby)
    : SectionScenario(lobby, SectionMode.Boosters, "CoreParametersBoostersCollectionHeader")
{
    protected override bool hasAvailableTutorial => scenarios.tutorialsDataModel.IsCoreParametersBoosterSelectTutorialAvailable();

    private CoreParametersBoostersCollectionWidget collection => menu.coreParametersBoostersCollectionWidget;

    protected override void Subscribe()
    {
        player.coreParametersBoostersEvents.onBoosterCountChanged += SetDirty;
        player.deckEvents.onCoreParametersBoosterSelected += SetDirty;
        player.deckEvents.onCoreParametersBoosterUnselected += SetDirty;
    }

    /// <summary>
    /// Must name the same three events as Subscribe, or a handler would stay attached to the
    /// player's events.
    /// </summary>
    protected override void Unsubscribe()
    {
        player.coreParametersBoostersEvents.onBoosterCountChanged -= SetDirty;
        player.deckEvents.onCoreParametersBoosterSelected -= SetDirty;
        player.deckEvents.onCoreParametersBoosterUnselected -= SetDirty;
    }

    protected override IEnumerator SelectTutorialProcess(IAsyncOperation<StartShowAsyncOperationResult<EquipmentMenu>> showing)
    {
        // The key is nullable and the ! checks nothing at run time, so a target booster must exist
        // when this runs.
        var key = scenarios.tutorialsDataModel.GetTargetCoreParameterBoosterKeyForSelect()!;
        var analytics = new Sender(lobby.globalContext, MetaTutorials.SelectCoreParametersBooster.Name, Sender.TutorialType.Soft);
        // The collection step must end before the card opens, as both guide the player to the same
        // booster.
        yield return new CoreParametersBoosterSelectTutorialCollectionStepScenario(lobby, analytics, key).Process(showing);
        yield return new CoreParametersBoosterCardInfoScenario(lobby, key).Process(new(), new CoreParametersBoosterSelectTutorialCardStepScenario(lobby, analytics, key));
    }

    /// <summary>
    /// Boosters are marked as watched here for the whole section; their card has no such step in
    /// OnShown, unlike those of assistants and cues.
    /// </summary>
    protected override void OnOpened() => player.coreParametersBoostersController.WatchUnwatchedBoosters();

    protected override void Refill() => collection.Refresh(scenarios.coreParametersBoostersViewModel.GetBoostersCollectionView().boosters);

    /// <summary>
    /// A key without a card in the collection is passed over, and no view is built for it.
    /// </summary>
    protected override void RefreshCard(string key)
    {
        if (collection.cards.ContainsKey(key))
            collection.RefreshCard(scenarios.coreParametersBoostersViewModel.GetBoosterView(key));
    }

    /// <summary>
    /// The card's result, including a request to start the tutorial, is not read here;
    /// hasAvailableTutorial asks the same question of the data model.
    /// </summary>
    protected override void DeclareClicks(Builder clicks)
        => AddCards(clicks, collection.cards, key => new CoreParametersBoosterCardInfoScenario(lobby, key).Process(new()));
}
