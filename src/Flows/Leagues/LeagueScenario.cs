/*
 * Runs the league board from loading to closing, for whichever ladder the data model wraps.
 * Process opens the dialog and listens for the league's end; LifeCycleProcess then loads and draws
 * the board, plays the climb if one is due, and passes on to the click loop, directly or through
 * the first-watch tutorial. The steps share one closing flag, set by the back button, by the
 * league's event or by a request that finds the league over. It is checked after each wait in the
 * loading, so later steps are skipped once it is set.
 */
using System.Collections;
using Client.DataModels.Leagues;
using Client.Scenarios.FirstLeagueTutorial;
using Client.Scenarios.Flows.ToolTips;
using Client.Scenarios.MetaTutorialAnalytics;
using Client.Ui.Leagues;
using Common.GameplayProtocols.Player.NewestLeagues;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.Analytics.Events.Client.Constants;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;

namespace Client.Scenarios.Leagues;

/// <summary>The board. It closes as soon as the league changes, also while it loads or plays.</summary>
public sealed class LeagueScenario(LobbyMainFlowScenariosContext lobby, ILeaguesDataModel league)
{
    private IToolTipHandler? _tooltipHandler;
    /// <summary>
    /// Only ever goes from false to true, so an instance serves a single Process run.
    /// </summary>
    private bool _isClosed;

    /// <summary>A look that the onboarding asks for. It always shows the climb since the last one.</summary>
    public interface ITutorial;

    /// <param name="risenBoard">On which the player has climbed since the last look; the row then flies up.</param>
    public IEnumerator Process(CurrentLeagueData? risenBoard = null, ITutorial? tutorial = null)
    {
        // Subscribed before the dialog opens, so that a change during loading is noticed too.
        league.onFinishRequest += Close;
        yield return lobby.RunDialog<LeagueMenu, LeagueMenu.BaseContext>(new LeagueMenu.LoadingContext(), menu => LifeCycleProcess(menu, risenBoard, tutorial));
        league.onFinishRequest -= Close;
    }

    /// <summary>The board with the player put back to an earlier place.</summary>
    private static CurrentLeagueData CreatePreviousLeagueData(CurrentLeagueData current, long placeNumber)
    {
        var (members, index) = (current.leaderBoard.membersData.ToList(), current.FindPlayerIndex());
        if (index < 0)
            return current;
        members.RemoveAt(index);
        // Places count from 1 and indexes from 0. With ten members and the player at index 4, an
        // earlier place 8 gives min(9, 7) = 7, the eighth row; an earlier place 50 gives min(9,
        // 49) = 9, the last row.
        members.Insert((int)Math.Min(members.Count, placeNumber - 1), current.leaderBoard.membersData[index]);
        return new() { currentPlayerId = current.currentPlayerId, leaderBoard = new() { leagueIndex = current.leaderBoard.leagueIndex, membersData = [.. members] } };
    }

    private void Close() => _isClosed = true;

    private IEnumerator LifeCycleProcess(LeagueMenu menu, CurrentLeagueData? risenBoard, ITutorial? tutorial)
    {
        // The event reports only changes, so a league already inactive on opening has to be caught
        // here.
        _isClosed |= !league.isActive;
        // The flag is read again after the climb, so it must start clear.
        menu.closeClickRegistrator.ResetClicked();
        if (!_isClosed)
            yield return PrepareLeaderboardProcess(menu, risenBoard, showsClimb: risenBoard != null || tutorial != null);
        // a click on Back while the row climbs counts, but a tutorial is still to be shown
        _isClosed |= tutorial == null && menu.closeClickRegistrator.isClicked;
        // A second-watch tutorial gets the ordinary click loop; it differs only in forcing the
        // climb and ignoring an early click on Back.
        if (!_isClosed)
            yield return tutorial is FirstWatchTutorial first ? FirstWatchProcess(menu, first.firstLeagueAnalyticsSender) : ClicksProcess(menu);
    }

    private IEnumerator FirstWatchProcess(LeagueMenu menu, Sender analytics)
    {
        // The order matters: congratulations, then the hand on Back, then clicks until the board
        // closes. Only after that is the finish step sent and the progress marked as watched.
        yield return new FirstLeagueFirstWatchCongratulationsScenario(lobby).Process(analytics);
        menu.SetBackButtonHelperHandActive(true);
        yield return ClicksProcess(menu);
        analytics.SendStepEvent(MetaTutorials.FirstLeague.FirstShowFinishStep);
        menu.SetBackButtonHelperHandActive(false);
        yield return lobby.player.firstLeagueTutorialController.SetFirstProgressWatched().WaitFinishedProcess();
    }

    private IEnumerator ClicksProcess(LeagueMenu menu)
    {
        // The rows are read from the menu as the clicks are declared, so the board has to be drawn
        // by now.
        yield return DeclareClicks(menu).Build().LoopProcess(() => _isClosed);
        lobby.toolTipsManager.HideIfShown(_tooltipHandler);
    }

    private IEnumerator PrepareLeaderboardProcess(LeagueMenu menu, CurrentLeagueData? risenBoard, bool showsClimb)
    {
        // Both requests are made before the first wait. The own board is skipped when the caller
        // brought one, the top board when the player is already in the top league.
        var own = risenBoard == null ? league.boards.GetLeaderboardData() : null;
        var top = league.standing.IsCurrentLeagueTop() ? null : league.boards.GetTopLeaderboardData();
        foreach (var request in new IAsyncOperation?[] { own, top }.OfType<IAsyncOperation>())
        {
            yield return request.WaitFinishedProcess();
            // Checked before the rethrow, so the end of the league closes the board instead of
            // surfacing as an error.
            _isClosed |= request.IsLeagueOver();
            if (_isClosed)
                yield break;
            yield return request.AwaitWithExceptionRethrow();
        }

        // The own request is null only when a risen board was given, so one of the two is there.
        var board = risenBoard ?? own!.result;
        if (showsClimb && league.standing.previousPlaceNumber is { } previous)
        {
            // Draws the player at the earlier place first, so that the animation has somewhere to
            // start; the true board is drawn after it.
            menu.Refresh(league.viewModel.GenerateMenuContext(CreatePreviousLeagueData(board, previous), top?.result));
            yield return menu.StartMembersSortingAnimation(board.GetPlayerCurrentPlaceNumber()).WaitFinishedProcess();
            if (_isClosed)
                yield break;
        }

        menu.Refresh(league.viewModel.GenerateMenuContext(board, top?.result));
        // Stored last: closing during the climb leaves the earlier place as it was.
        league.SetCurrentPlaceNumber(board.GetPlayerCurrentPlaceNumber());
    }

    private Builder DeclareClicks(LeagueMenu menu)
    {
        var clicks = new Builder()
            .AddAction(menu.closeClickRegistrator, Close)
            .AddAction(menu.leaguesInfoClickRegistrator, () => new LeaguesInfoScenario(lobby, league).Process())
            .AddAction(menu.worldTopClickRegistrator, menu.ScrollToTop);
        foreach (var row in menu.GetLeagueMemberWidgets().Where(row => row.leagueMemberView is { needShield: true }))
            clicks.AddAction(row.shieldClickRegistrator, () => { _tooltipHandler = lobby.toolTipsManager.ShowText(row.shieldTooltipSetup); });
        if (menu.isPlayerOnBoard)
            clicks.AddAction(menu.topExtraRowClickRegistrator, menu.CenterOnPlayerWithAnimation)
                .AddAction(menu.bottomExtraRowClickRegistrator, menu.CenterOnPlayerWithAnimation);
        foreach (var (index, place) in menu.topPlayers.Index())
        {
            // Worked out while declaring, so each tooltip keeps the goods of its own zero-based
            // index in the top league.
            var goods = league.viewModel.CreateRewardByPlace(league.standing.GetTopLeagueIndex(), index).goods;
            clicks.AddAction(place.toolTipClickRegistrator, () => { _tooltipHandler = lobby.toolTipsManager.ShowGoods(place.toolTipSetup, goods); });
        }

        return clicks;
    }

    public sealed record FirstWatchTutorial(Sender firstLeagueAnalyticsSender) : ITutorial;

    public sealed record SecondWatchTutorial : ITutorial;
}
