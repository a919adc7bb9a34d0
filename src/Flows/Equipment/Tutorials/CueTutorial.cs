using System.Collections;
using Client.LobbyTopPanelsVisualization.MainPanel;
using Client.Scenarios.Exchange;
using Client.Scenarios.MetaTutorialAnalytics;
using Client.Ui.Equipment;
using Client.Ui.LobbyClientState;
using Client.Ui.Views.Equipment;
using Common.Helpers;
using Common.Scenarios.Result;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Ui.MenuSystem;

namespace Client.Scenarios.Equipment;

/// <summary>Leads through the collection to one cue, and over its card. It runs in place of the section, and leaves no way back.</summary>
/// <param name="needRefreshTutorial">The card has no button to close it.</param>
public abstract class CueTutorial(LobbyMainFlowScenariosContext context, Sender sender, bool needRefreshTutorial) : EquipmentTutorial<EquipmentMenu>(context, sender)
{
    private string _cueKey;

    protected DataModels.Equipment.Cue.DataModel cueDataModel => scenarios.cueDataModel;

    protected virtual ContextBuilder cardPanel => new ContextBuilder().WithCurrentMenuName("CueInfoHeader");

    private Cue cue => scenarios.cueViewModel.GetCue(_cueKey);

    public override IEnumerator Process(IAsyncOperation<StartShowAsyncOperationResult<EquipmentMenu>> showMenuOperation) => lobby.topPanelsContextStackController.Run(
        new ContextBuilder().WithCurrentMenuName("CuesCollectionHeader").WithHardCurrency(null).WithSoftCurrency(null).WithCuesProgressionPoints(null),
        base.Process(showMenuOperation));

    protected abstract bool IsTarget(string cueKey);

    /// <summary>Until the click on the card.</summary>
    protected abstract IEnumerator CollectionProcess(TutorialAnchors tab, ICollectionCard card);

    protected abstract IEnumerator CueCardProcess(CueCardInfoMenu menu);

    protected sealed override IEnumerator LeadProcess(EquipmentMenu menu)
    {
        var collection = menu.cuesCollectionWidget;
        RefreshCollection(menu);
        _cueKey = collection.cards.Keys.FirstOrDefault(IsTarget) ?? throw new Exception("Target Cue not found");
        var card = collection.cards[_cueKey];
        yield return null;
        collection.ScrollTo(card);
        collection.DisableScroll(card);
        yield return CollectionProcess(menu.navigationWidget.GetTutorialAnchors(SectionMode.CuesCollection), card);
        collection.EnableScroll();

        if (!cueDataModel.IsWatched(_cueKey))
            lobby.player.cuesCollectionController.SetWatched(_cueKey);
        yield return lobby.RunScreen<CueCardInfoMenu, CueCardInfoMenu.Context>(cardPanel, CreateMenuContext(), CueCardProcess);
        RefreshCollection(menu);
    }

    /// <summary>After a failed purchase the card only stays as it was: the server knows whether the tutorial is still due.</summary>
    protected IEnumerator UpgradeProcess(CueCardInfoMenu menu)
    {
        var (startCue, purchase) = (cue, new ScenarioResult<Result>());
        yield return new SoftBuyScenario(lobby).Process(() => lobby.player.cueTutorialUpgradeSoftBuyer.Buy(_cueKey), purchase, startCue.nextLevelUpgradeCost);
        yield return menu.WaitUntilUncovered();
        if (purchase.GetValue().isSuccess)
            yield return menu.PlayCueUpgradeAnimation(startCue).WaitFinishedProcess();
        if (!cueDataModel.FullyCharged(_cueKey) && cue.charge is Cue.ConsumableCharge charge)
            yield return menu.PlayRechargeCueAnimation(charge).WaitFinishedProcess();
        menu.Prepare(CreateMenuContext());
    }

    protected IEnumerator SelectProcess(CueCardInfoMenu menu, int step)
    {
        // the deck's own cue has no such button to point at
        if (!cue.isSelected)
            yield return PointAt(menu.selectButtonTutorialAnchors, menu.selectClickRegistrator, hints.cueSelectTutorialView.selectCueButtonHint, step);
        yield return lobby.player.selectCueTutorialController.SelectCue(_cueKey).WaitFinishedProcess();
    }

    private CueCardInfoMenu.Context CreateMenuContext() =>
        new(cue, scenarios.cuesCollectionRankBonusesViewModel.GenerateCurrentRankBonusesView(), needRefreshTutorial: needRefreshTutorial);

    private void RefreshCollection(EquipmentMenu menu)
    {
        menu.ActivateMode(SectionMode.CuesCollection);
        menu.cuesCollectionWidget.Refresh(scenarios.cuesCollectionViewModel.GetView());
        menu.navigationWidget.SetBadges(scenarios.equipmentBadgesCounterViewModel.GetEquipmentBadgesCounterView());
    }
}
