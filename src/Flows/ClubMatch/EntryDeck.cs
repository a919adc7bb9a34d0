using System.Collections;
using Client.Player;
using Client.Scenarios.Equipment;
using Client.Scenarios.Exchange;
using Client.Scenarios.Flows.ToolTips;
using Client.Ui.MatchEntry;
using Client.Ui.ToolTips;
using Client.Ui.Views.Equipment;
using Common.GameplayProtocols.Player.CuesCharge;
using Common.Scenarios.Result;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.AsyncOperation.Extensions;
using AssistantPlaces = Common.GameplayProtocols.Player.AssistantsEnergy.RechargePlaces;

namespace Client.Scenarios.ClubMatch.MatchEntry;

/// <summary>The deck at a match's entry: each of its slots leads to its card or to the collection, and what is empty can be charged.</summary>
/// <param name="goToSeason">The equipment screen has asked for the season's.</param>
internal sealed class EntryDeck(LobbyMainFlowScenariosContext lobby, BaseDeckEntryWidget entry, Action goToSeason)
{
    private IToolTipHandler? _toolTipHandler;
    private int _shownRevision = lobby.player.revision;

    private ScenariosContext scenarios => lobby.scenariosContext;
    private IPlayer player => lobby.player;
    private Player.Deck.IModel deck => player.deckModel;

    /// <summary>Serves the screen's own clicks too.</summary>
    public IEnumerator LoopProcess(Builder clicks, Func<bool> isOver)
    {
        if (entry is ClubMatchEntryWidget club)
            AddAssistantActions(clicks, club);
        yield return clicks
            .AddAction(entry.cueCardClickRegistrator, OpenCueInfoMenuProcess)
            .AddAction(entry.manageCueClickRegistrator, OpenCueInfoMenuProcess)
            .AddAction(entry.autoChalkClickRegistrator, RechargeCueAndEnableAutoChargeProcess)
            .AddAction(entry.boosterCardClickRegistrator, OpenBoosterInfoMenuProcess)
            .AddAction(entry.manageBoosterClickRegistrator, OpenBoosterInfoMenuProcess)
            .AddAction(entry.chooseBoosterClickRegistrator, OpenBoosterEquipmentSectionProcess)
            .AddAction(entry.emptyBoosterSlotClickRegistrator, OpenBoosterEquipmentSectionProcess)
            .Build().LoopProcess(isOver, RefreshIfChanged);
        lobby.toolTipsManager.HideIfShown(_toolTipHandler);
    }

    /// <summary>Assistants come along to the clubs only.</summary>
    private void AddAssistantActions(Builder clicks, ClubMatchEntryWidget club) => clicks
        .AddAction(club.assistantCardClickRegistrator, OpenAssistantInfoMenuProcess)
        .AddAction(club.manageAssistantClickRegistrator, OpenAssistantInfoMenuProcess)
        .AddAction(club.equipAssistantClickRegistrator, () => OpenAssistantsEquipmentSectionProcess(club))
        .AddAction(club.emptyAssistantSlotClickRegistrator, () => OpenAssistantsEquipmentSectionProcess(club))
        .AddAction(club.rechargeAssistantClickRegistrator, () => RechargeAssistantEnergyProcess(club));

    private IEnumerator OpenCueInfoMenuProcess()
    {
        var card = new ScenarioResult<CueCardInfoScenario.IResult>();
        yield return new CueCardInfoScenario(lobby, deck.cueKey, showChangeButton: true).Process(card);
        if (card.GetValue() is CueCardInfoScenario.ChangeCueResult)
            yield return OpenEquipmentSectionProcess(SectionMode.CuesCollection);
    }

    private IEnumerator OpenAssistantInfoMenuProcess()
    {
        var card = new ScenarioResult<AssistantCardInfoScenario.IResult>();
        yield return new AssistantCardInfoScenario(lobby, deck.assistantKey!, showChangeButton: true).Process(card);
        if (card.hasResult)
            yield return OpenEquipmentSectionProcess(SectionMode.Assistants);
    }

    private IEnumerator OpenBoosterInfoMenuProcess()
    {
        var card = new ScenarioResult<CoreParametersBoosterCardInfoScenario.IResult>();
        yield return new CoreParametersBoosterCardInfoScenario(lobby, deck.coreParametersBoosterKey!, showChangeButton: true).Process(card);
        if (card.GetValue() is CoreParametersBoosterCardInfoScenario.ChangeBoosterResult)
            yield return OpenEquipmentSectionProcess(SectionMode.Boosters);
    }

    private IEnumerator OpenAssistantsEquipmentSectionProcess(ClubMatchEntryWidget club)
        => OpenSlotProcess(SectionMode.Assistants, scenarios.playerAssistantDataModel.HasAssistants(), club.assistantSlotLockedToolTipSetup);

    private IEnumerator OpenBoosterEquipmentSectionProcess()
        => OpenSlotProcess(SectionMode.Boosters, entry.needsBooster || player.coreParametersBoostersUnlockModel.unlocked, entry.boosterSlotLockedToolTipSetup);

    private IEnumerator OpenSlotProcess(SectionMode section, bool isUnlocked, UntitledToolTipSetup lockedToolTip)
    {
        if (isUnlocked)
            yield return OpenEquipmentSectionProcess(section);
        else
            _toolTipHandler = lobby.toolTipsManager.ShowText(lockedToolTip);
    }

    private IEnumerator OpenEquipmentSectionProcess(SectionMode section)
    {
        var equipment = new ScenarioResult<EquipmentScenario.IResult>();
        yield return new EquipmentScenario(lobby).Process(equipment, section);
        if (equipment.GetValue() is EquipmentScenario.GoToSeasonResult)
            goToSeason();
    }

    private IEnumerator RechargeCueAndEnableAutoChargeProcess()
    {
        var cueKey = deck.cueKey;
        var price = player.cueChargesModel.GetChargeUpPrice(cueKey, scenarios.cueDataModel.GetLevelIndex(cueKey));
        var charging = new ScenarioResult<Result>();
        yield return new SoftBuyScenario(lobby).Process(() => player.cueChargeUpBuyer.Buy(cueKey), charging, price);
        if (charging.GetValue().isSuccess && !player.cueChargesModel.IsAutoChargeUp(cueKey))
            yield return player.cueChargesController.SetAutoChargeUp(cueKey, true, RechargePlaces.AdvicePopup).WaitFinishedProcess();
    }

    private IEnumerator RechargeAssistantEnergyProcess(ClubMatchEntryWidget club)
    {
        yield return AssistantRecharge.BuyProcess(lobby, deck.assistantKey!, AssistantPlaces.AdvicePopup);
        if (scenarios.playerAssistantDataModel.IsAssistantEnergyFull(deck.assistantKey!))
            yield return AssistantRecharge.ShowProcess(lobby, club.assistantEnergyWidget);
    }

    private void RefreshIfChanged()
    {
        if (!player.HasChangedSince(ref _shownRevision))
            return;
        var views = scenarios.deckViewModel;
        entry.RefreshCue(views.GetCue());
        if (entry is ClubMatchEntryWidget club)
            club.RefreshAssistantWidget(views.GetAssistant(), scenarios.playerAssistantDataModel.HasAssistants());
        entry.RefreshBooster(views.GetCoreParametersBooster(), player.coreParametersBoostersUnlockModel.unlocked);
    }
}
