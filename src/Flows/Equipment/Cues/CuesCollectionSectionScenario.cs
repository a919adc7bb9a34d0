using System.Collections;
using Client.Ui.Views.Equipment;
using Common.Scenarios.Result;
using Common.Scenarios.SingleActionExecutor;

namespace Client.Scenarios.Equipment;

internal sealed class CuesCollectionSectionScenario(LobbyMainFlowScenariosContext lobby) : SectionScenario(lobby, SectionMode.CuesCollection, "CuesCollectionHeader")
{
    protected override bool hasAvailableTutorial => scenarios.tutorialsDataModel.IsUpgradeCueTutorialAvailable();

    protected override void Subscribe()
    {
        player.cuesCollectionEvents.onOwnedCueAdded += OnCuesChanged;
        player.cuesCollectionEvents.onCueWatched += SetDirty;
        player.cuesProgressionEvents.onCueUpgraded += SetDirty;
        player.cuesProgressionEvents.onCuePointsAdded += SetDirty;
        player.cueChargesEvents.onCueChargeValueChanged += SetDirty;
        player.deckEvents.onCueSelected += SetDirty;
        player.deckEvents.onCueUnselected += SetDirty;
        scenarios.premiumDropConditionDataModel.onSourcesChanged += SetNeedsRefill;
    }

    protected override void Unsubscribe()
    {
        player.cuesCollectionEvents.onOwnedCueAdded -= OnCuesChanged;
        player.cuesCollectionEvents.onCueWatched -= SetDirty;
        player.cuesProgressionEvents.onCueUpgraded -= SetDirty;
        player.cuesProgressionEvents.onCuePointsAdded -= SetDirty;
        player.cueChargesEvents.onCueChargeValueChanged -= SetDirty;
        player.deckEvents.onCueSelected -= SetDirty;
        player.deckEvents.onCueUnselected -= SetDirty;
        scenarios.premiumDropConditionDataModel.onSourcesChanged -= SetNeedsRefill;
    }

    protected override void Refill() => menu.cuesCollectionWidget.Refresh(scenarios.cuesCollectionViewModel.GetView());

    protected override void RefreshCard(string key) => menu.cuesCollectionWidget.RefreshCue(scenarios.cueViewModel.GetCue(key));

    protected override void DeclareClicks(Builder clicks) => AddCards(clicks, menu.cuesCollectionWidget.cards, CueCardInfoScenarioProcess);

    private IEnumerator CueCardInfoScenarioProcess(string cueKey)
    {
        var card = new ScenarioResult<CueCardInfoScenario.IResult>();
        yield return new CueCardInfoScenario(lobby, cueKey).Process(card);
        if (card.GetValue() is CueCardInfoScenario.SeasonPassBoughtResult)
            result.SetResult(new EquipmentScenario.GoToSeasonResult());
    }

    /// <summary>A new cue changes its place, or had none.</summary>
    private void OnCuesChanged(string cueKey) => SetNeedsRefill();
}
