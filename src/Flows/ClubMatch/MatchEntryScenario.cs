using System.Collections;
using Client.LobbyTopPanelsVisualization.MainPanel;
using Client.Player;
using Client.Scenarios.Exchange;
using Client.Scenarios.Flows.ToolTips;
using Client.Scenarios.SingleActionExecutor.Conditions;
using Client.Ui.MatchEntry;
using Client.Ui.ToolTips;
using Common.CancellationToken;
using Common.GameplayProtocols.Player.CuesCharge;
using Common.Scenarios.Result;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Ui.MenuSystem;

namespace Client.Scenarios.ClubMatch.MatchEntry;

/// <summary>Shows the club and the deck, and sees to it that the entry can be paid. The server takes it when the match starts.</summary>
public sealed class MatchEntryScenario(LobbyMainFlowScenariosContext lobby, int clubIndex)
{
    private readonly BackButtonHandler _back = new();
    private IToolTipHandler? _toolTipHandler;
    private bool _cueDirty;

    private ScenariosContext scenarios => lobby.scenariosContext;
    private IPlayer player => lobby.player;

    public IEnumerator Process(ScenarioResult<BaseResult> result)
    {
        Subscribe();
        yield return lobby.topPanelsContextStackController.Run(
            new ContextBuilder().WithCurrentMenuName("MatchEntryHeader").WithBackButton(_back).WithHardCurrency(null).WithSoftCurrency(null),
            lobby.mainFlowMenuManager.Run<ClubMatchEntryMenu, ClubMatchEntryMenu.Context>(
                new(scenarios.deckViewModel.GetView(), scenarios.clubsViewModel.GetClub(clubIndex)), menu => LifeCycleProcess(menu, result), waitsForHiding: false));
        lobby.toolTipsManager.HideIfShown(_toolTipHandler);
        Unsubscribe();
    }

    private IEnumerator LifeCycleProcess(ClubMatchEntryMenu menu, ScenarioResult<BaseResult> result)
    {
        var entry = menu.clubMatchEntryWidget;
        return new Builder()
            .AddAction(_back, () => result.SetResult(new QuitResult()))
            .AddAction(menu.closeBackgroundClickRegistrator, () => result.SetResult(new QuitResult()))
            .AddAction(entry.autoChalkClickRegistrator, () => RechargeCueAndEnableAutoChargeProcess(player.deckModel.cueKey))
            .AddAction(entry.emptyAssistantSlotClickRegistrator, () => ShowToolTip(entry.assistantSlotLockedToolTipSetup))
            .AddAction(entry.emptyBoosterSlotClickRegistrator, () => ShowToolTip(entry.boosterSlotLockedToolTipSetup))
            .AddAction(entry.startMatchClickRegistrator, () => StartMatchProcess(result))
            .Build().LoopProcess(() => result.hasResult, () => CheckCueDirtyFlags(entry));
    }

    private IEnumerator StartMatchProcess(ScenarioResult<BaseResult> result)
    {
        var price = player.clubMatchModel.clubMatchConfigs[clubIndex].softCurrencyPrice.amount;
        var exchange = new ScenarioResult<Result<bool>>();
        yield return new SoftBuyScenario(lobby).Process(MatchSoftBuyer.Buy, exchange, price);
        if (exchange.GetValue().isSuccess)
            result.SetResult(new StartMatchResult(exchange.GetValue().result));
    }

    private IEnumerator RechargeCueAndEnableAutoChargeProcess(string cueKey)
    {
        var price = player.cueChargesModel.GetChargeUpPrice(cueKey, scenarios.cueDataModel.GetLevelIndex(cueKey));
        var charging = new ScenarioResult<Result>();
        yield return new SoftBuyScenario(lobby).Process(() => player.cueChargeUpBuyer.Buy(cueKey), charging, price);
        if (charging.GetValue().isSuccess && !player.cueChargesModel.IsAutoChargeUp(cueKey))
            yield return player.cueChargesController.SetAutoChargeUp(cueKey, true, RechargePlaces.AdvicePopup).WaitFinishedProcess();
    }

    private void ShowToolTip(UntitledToolTipSetup setup) => _toolTipHandler = lobby.toolTipsManager.ShowText(setup);

    private void CheckCueDirtyFlags(ClubMatchEntryWidget entry)
    {
        if (_cueDirty)
            entry.RefreshCue(scenarios.deckViewModel.GetCue());
        _cueDirty = false;
    }

    private void Subscribe()
    {
        scenarios.deckDataModel.onCueChargeValueChanged += OnCueChanged;
        scenarios.deckDataModel.onCueAutoChargeChanged += OnCueChanged;
        scenarios.deckDataModel.onCueUpgraded += OnCueChanged;
        scenarios.deckDataModel.onCuePointsAdded += OnCueChanged;
        player.deckEvents.onCueSelected += OnCueChanged;
    }

    private void Unsubscribe()
    {
        scenarios.deckDataModel.onCueChargeValueChanged -= OnCueChanged;
        scenarios.deckDataModel.onCueAutoChargeChanged -= OnCueChanged;
        scenarios.deckDataModel.onCueUpgraded -= OnCueChanged;
        scenarios.deckDataModel.onCuePointsAdded -= OnCueChanged;
        player.deckEvents.onCueSelected -= OnCueChanged;
    }

    private void OnCueChanged(string cueKey) => _cueDirty = true;

    private void OnCueChanged(string cueKey, int points) => _cueDirty = true;

    public abstract record BaseResult;

    public sealed record QuitResult : BaseResult;

    public sealed record StartMatchResult(bool exchangeEnabled) : BaseResult;
}

/// <summary>Spends nothing: all that is wanted of the purchase is that a player who is short agrees to the exchange.</summary>
internal static class MatchSoftBuyer
{
    public static IAsyncOperation<bool> Buy() => Operations.Of(() => true);
}
