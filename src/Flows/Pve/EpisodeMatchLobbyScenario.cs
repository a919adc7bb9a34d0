/*
 * Runs the lobby before an episode match, where the player picks boosters and pays the entry.
 * _matchRequestForm holds the choices for as long as the scenario lives; CreateContext turns them
 * and the player's models into the menu's view, and PlayButtonHandleAction turns them into a
 * request. The click loop runs until an IResult is set: closing gives WindowClosedResult, an
 * accepted request gives MatchRequestAcceptedResult. While it runs, the menu is refreshed whenever
 * the player's revision has moved. The try-again variant plays the lose sound and opens the same
 * lobby with the goals of the lost match.
 */
using System.Collections;
using System.Runtime.ExceptionServices;
using Client.DataModels.Pve.EpisodeMatchLobby;
using Client.Player;
using Client.Scenarios.Flows.ToolTips;
using Client.Scenarios.Pve.Boosters;
using Client.Scenarios.Pve.Energy;
using Client.Scenarios.Pve.Events;
using Client.Ui.Pve;
using Client.Ui.Views.Pve.Episodes;
using Client.Ui.Views.Pve.Goals;
using Common.DataTypes.Pve;
using Common.GameplayProtocols.Player.Pve.EpisodeMatchLobby;
using Common.Scenarios.Result;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Ui.MenuSystem;
using static Common.GameplayProtocols.Player.Pve.EpisodeMatchLobby.MatchRequest;

namespace Client.Scenarios.Pve.EpisodeMatch;

/// <summary>
/// The caller tells the outcomes apart by the type of the result.
/// </summary>
public interface IResult;

/// <summary>The entry is paid; the caller starts the match.</summary>
public sealed record MatchRequestAcceptedResult : IResult;

public sealed record WindowClosedResult : IResult;

public sealed class EpisodeMatchLobbyTryAgainScenario(LobbyMainFlowScenariosContext lobby)
{
    /// <param name="matchGoalViews">How far the lost try got.</param>
    public IEnumerator Process(ScenarioResult<IResult> result, MatchGoalView[] matchGoalViews)
    {
        lobby.PlaySound(sounds => sounds.pveLoseSoundName);
        yield return new EpisodeMatchLobbyScenario(lobby, matchGoalViews).Process(result);
    }
}

/// <summary>The player chooses boosters, and asks the server for the current level.</summary>
public sealed class EpisodeMatchLobbyScenario(LobbyMainFlowScenariosContext lobby, MatchGoalView[]? failedGoalViews = null)
{
    private readonly PveTopPanel _topPanel = new(lobby);
    /// <summary>
    /// Outlives each menu refresh, so selected boosters are not lost when the context is rebuilt.
    /// </summary>
    private readonly MatchRequestForm _matchRequestForm = new(lobby.player);
    private IToolTipHandler? _tooltipHandler;
    /// <summary>
    /// Taken at construction, before the first context is built, so a change in between still leads
    /// to a refresh.
    /// </summary>
    private int _shownRevision = lobby.player.revision;

    private ScenariosContext scenarios => lobby.scenariosContext;
    private IPlayer player => lobby.player;

    public IEnumerator Process(ScenarioResult<IResult> result) => _topPanel.Run(
        scenarios.pveViewModel.GetCurrentEpisodeNameLocalizationKey(),
        lobby.mainFlowMenuManager.Run<PveEpisodeMatchLobbyMenu, PveEpisodeMatchLobbyMenu.Context>(
            CreateContext(), menu => LifeCycleProcess(menu, result), waitsForHiding: false));

    /// <summary>
    /// The cast requires the current level view to be an EpisodeLevelView; with another kind the
    /// lobby fails to open.
    /// </summary>
    private PveEpisodeMatchLobbyMenu.Context CreateContext() => new(
        (EpisodeLevelView)scenarios.pveViewModel.CreateEpisodesProgressView().currentEpisodeLevelView,
        scenarios.pveViewModel.CreateProgressEpisodeLevelDifficultyView(),
        scenarios.pveWinStreakBonusViewModel.CreateWinStreakBonusView(),
        _matchRequestForm.boosters.ToDictionary(input => input.Key, input => scenarios.pveBoostersViewModel.CreateView(input.Key, input.Value.ticketsSelected)),
        player.pvePitfallEventModel.readyToStart,
        failedGoalViews);

    private IEnumerator LifeCycleProcess(PveEpisodeMatchLobbyMenu menu, ScenarioResult<IResult> result)
    {
        var clicks = _topPanel.DeclareClicks(Close).AddClosing(menu, Close).AddAction(menu.playClickRegistrator, () => PlayButtonHandleAction(menu, result));
        foreach (var type in _matchRequestForm.boosters.Keys)
            clicks.AddAction(menu.GetBoosterSelectWidget(type).clickRegistrator, () => BoosterProcess(menu, type));
        yield return clicks
            .AddAction(menu.winStreakBonusWidget.clickRegistrator, () => { _tooltipHandler = lobby.toolTipsManager.ShowText(menu.winStreakBonusWidget.toolTipSetup); })
            .AddAction(menu.pitfallBannerClickRegistrator, PitfallBannerHandleAction)
            .Build().LoopProcess(() => result.hasResult, () =>
            {
                // The revision goes in by ref, so the call can advance it and one change is not
                // reported on every pass.
                if (player.HasChangedSince(ref _shownRevision))
                    menu.Refresh(CreateContext());
            });
        lobby.toolTipsManager.HideIfShown(_tooltipHandler);

        void Close() => result.SetResult(new WindowClosedResult());
    }

    private IEnumerator PlayButtonHandleAction(PveEpisodeMatchLobbyMenu menu, ScenarioResult<IResult> result)
    {
        // Removes the message of an earlier refused try before a new one starts.
        menu.ShowValidationException(null);
        // The recharge offer appears just when this entry would cost an energy ticket and none is
        // left. Closing the offer drops the play click and leaves the lobby open. MatchFreeAd
        // turns the entry into an ad-free one, and other outcomes go on to the request with
        // adFreeRequested false.
        if (_matchRequestForm.entryFee.GetEntryFee() == EntryFee.EnergyTickets && player.pveEnergyTicketsModel.amountEmpty)
        {
            var offer = new ScenarioResult<TicketsFullRechargeOfferScenario.Result>();
            yield return new TicketsFullRechargeOfferScenario(lobby).Process(offer, TicketsFullRechargeOfferScenario.ScenarioEntryOrigin.PlayButton);
            if (offer.GetValue() == TicketsFullRechargeOfferScenario.Result.Closed)
                yield break;
            _matchRequestForm.entryFee.adFreeRequested = offer.GetValue() == TicketsFullRechargeOfferScenario.Result.MatchFreeAd;
        }

        var request = _matchRequestForm.CreateRequest();
        // Reset once the request is built, so that the choice holds for this one try. If the
        // request is refused, the next click works out its fee anew.
        _matchRequestForm.entryFee.adFreeRequested = false;
        var requesting = player.pveEpisodeMatchLobbyController.RequestMatch(request);
        yield return requesting.WaitFinishedProcess();
        // A validation failure is shown in the menu and leaves the result unset, so the player can
        // change the choice and retry. Anything else is rethrown with its stack trace kept.
        if (requesting.isFailed)
        {
            if (requesting.exception is not ValidationException)
                ExceptionDispatchInfo.Throw(requesting.exception!);
            menu.ShowValidationException((ValidationException)requesting.exception);
            yield break;
        }
        // Must finish before the result is set, because the result ends the lobby and lets the
        // caller start the match.
        if (request.entryFee == EntryFee.AdFree)
            yield return player.pveMatchFreeAdEntryController.EnterFreeAdMatch().WaitFinishedProcess();
        result.SetResult(new MatchRequestAcceptedResult());
    }

    private IEnumerator BoosterProcess(PveEpisodeMatchLobbyMenu menu, PveMetaBoosterType type)
    {
        var (input, tickets) = (_matchRequestForm.boosters[type], player.pveBoosters[type].ticketsModel);
        var state = input.GetState();
        // During a free period the booster is already selected without tickets, so a click changes
        // nothing.
        if (state == BoosterState.FreePeriodSelected)
            yield break;
        if (state == BoosterState.TicketsNotSelected && tickets.amountEmpty)
            yield return new BoosterEmptyTicketsOfferScenario(lobby, type).Process();
        // state dates from before the offer, while amountEmpty is asked again after it. With no
        // tickets, a click opens the offer; if that brings 3 tickets the booster becomes selected,
        // and if it brings none it stays unselected. A booster that was already selected is
        // switched off.
        input.ticketsSelected = state == BoosterState.TicketsNotSelected && !tickets.amountEmpty;
        // The choice was set on the form, not on the player whose revision the loop compares, so
        // the menu is refreshed here.
        menu.Refresh(CreateContext());
    }

    private IEnumerator PitfallBannerHandleAction()
    {
        // The start must finish first, since PitfallScenario returns at once when no event is
        // running.
        yield return player.pvePitfallEventController.Start().WaitFinishedProcess();
        yield return new PitfallScenario(lobby).Process();
    }
}
