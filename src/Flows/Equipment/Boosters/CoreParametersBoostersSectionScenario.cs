using Client.Ui.Equipment.CoreParametersBoosters;
using Client.Ui.Views.Equipment;
using Common.Scenarios.SingleActionExecutor;

namespace Client.Scenarios.Equipment;

internal sealed class CoreParametersBoostersSectionScenario(LobbyMainFlowScenariosContext lobby)
    : SectionScenario(lobby, SectionMode.Boosters, "CoreParametersBoostersCollectionHeader")
{
    private CoreParametersBoostersCollectionWidget collection => menu.coreParametersBoostersCollectionWidget;

    protected override void Subscribe()
    {
        player.coreParametersBoostersEvents.onBoosterCountChanged += SetDirty;
        player.deckEvents.onCoreParametersBoosterSelected += SetDirty;
        player.deckEvents.onCoreParametersBoosterUnselected += SetDirty;
    }

    protected override void Unsubscribe()
    {
        player.coreParametersBoostersEvents.onBoosterCountChanged -= SetDirty;
        player.deckEvents.onCoreParametersBoosterSelected -= SetDirty;
        player.deckEvents.onCoreParametersBoosterUnselected -= SetDirty;
    }

    protected override void OnOpened() => player.coreParametersBoostersController.WatchUnwatchedBoosters();

    protected override void Refill() => collection.Refresh(scenarios.coreParametersBoostersViewModel.GetBoostersCollectionView().boosters);

    protected override void RefreshCard(string key)
    {
        if (collection.cards.ContainsKey(key))
            collection.RefreshCard(scenarios.coreParametersBoostersViewModel.GetBoosterView(key));
    }

    protected override void DeclareClicks(Builder clicks)
        => AddCards(clicks, collection.cards, key => new CoreParametersBoosterCardInfoScenario(lobby, key).Process(new()));
}
