/*
 * Finds out whether the player has climbed in a league by setting a newly requested place against
 * the stored previous one. RefreshLeaguePlace only starts a request; CheckLeaguePlaceProcess picks
 * the onboarding or the regular ladder with its cache controller and hands both to
 * CheckPlaceProcess. There the first known place becomes the baseline, and a better one starts the
 * cache controller's check.
 */
using System.Collections;
using Client.DataModels.Leagues;
using Client.Player;
using QuarnMobile.AsyncOperation.Extensions;

namespace Client.Scenarios.Leagues;

/// <summary>The player's place is noted before a club match, and compared after a win.</summary>
public static class LeaguePlaces
{
    public static void RefreshLeaguePlace(this IPlayer player)
    {
        // Asks only while no previous place is stored, and does not wait for the answer.
        if (player.newestLeaguesModel is { isActive: true, previousPlaceNumber: null })
            player.newestLeaguesLeaderboard.RequestCurrentPlaceNumber();
    }

    /// <summary>A climb leaves an action for the lobby.</summary>
    public static IEnumerator CheckLeaguePlaceProcess(this LobbyMainFlowScenariosContext lobby) => lobby.player.firstLeagueTutorialModel.isRegularState
        ? new OnboardingLeaguesDataProvider(lobby).CheckPlaceProcess(lobby.scenariosContext.firstLeaguePlacesCacheController)
        : new RegularLeaguesDataModel(lobby).CheckPlaceProcess(lobby.scenariosContext.leaguesPlacesCacheController);

    public static IEnumerator CheckPlaceProcess(this ILeaguesDataModel league, LeaguesPlacesCacheController places)
    {
        if (!league.isActive)
            yield break;
        var request = league.boards.GetCurrentPlaceNumber();
        yield return request.WaitFinishedProcess();
        // Tested before the rethrow, so a league that is over ends the check quietly.
        if (request.IsLeagueOver())
            yield break;
        yield return request.AwaitWithExceptionRethrow();
        // Place 1 is the top: going from 8 to 5 is a climb, while 8 or 9 after 8 does nothing here
        // and leaves 8 stored.
        if (league.standing.previousPlaceNumber is not { } previous)
            league.SetCurrentPlaceNumber(request.result);
        else if (request.result < previous)
            yield return places.StartCheckCurrentPlaceNumber().AwaitWithExceptionRethrow();
    }
}
