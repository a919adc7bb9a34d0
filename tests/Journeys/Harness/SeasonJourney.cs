/*
 * Prepares accounts for journeys through seasons and leagues, and opens the season's menu.
 * PlayLeague builds on PlaySeason, which runs JoinSeason before the caller's own prepare, so that
 * prepare finds a season to change. Create and Hold put chosen missions in place of the active
 * ones.
 */
using Client.Ui.MainMenu;
using Client.Ui.Seasons;
using QuarnMobile.MathHelpers;
using static Common.GameplayProtocols.Player.Missions.ServerContext;

namespace Journeys;

/// <summary>The journeys begin on the third day of the Winter Cup, four days before the league's week ends.</summary>
public abstract class SeasonJourney : Journey
{
    protected override bool hasSeasons => true;

    /// <summary>A player who has seen the season begin, and has nothing else waiting in the lobby.</summary>
    internal static void JoinSeason(Account account, int clubPoints = 10)
    {
        // the season stays open, and with ten points a win opens no club
        SetClubPoints(account, 15);
        // Has to run while the points stand at 15, before they are set to the wanted number; the
        // run used below must exist after it.
        account.Get<Seasons>().CatchUp();
        SetClubPoints(account, clubPoints);
        account.Get<RateUs>().state.isWatched = true;
        var run = account.Get<Seasons>().state.run!;
        run.isWatched = run.isStartMenuWatched = run.isFirstActivationWatched = true;
        run.watchedStageIndex = 20;
    }

    internal static T Create<T>(int progress, int target) where T : BaseClientMission
    {
        // The type is the class name without "ClientMission", so a class WinClientMission would
        // get "Win".
        var mission = Activator.CreateInstance<T>();
        (mission.type, mission.tokens, mission.rawGoal) = (typeof(T).Name.Replace("ClientMission", ""), 100, new IntGoal(progress, target).GetRaw());
        return mission;
    }

    /// <summary>
    /// Replaces the whole set of active missions. The type is the key, so two missions of one class
    /// make ToDictionary throw.
    /// </summary>
    internal static void Hold(Account account, params BaseClientMission[] missions) =>
        account.Get<Missions>().state.active!.missions = missions.ToDictionary(mission => mission.type);

    protected Game PlaySeason(Action<Account>? prepare = null, int clubPoints = 10) => Play(account =>
    {
        JoinSeason(account, clubPoints);
        prepare?.Invoke(account);
    });

    /// <summary>
    /// If the new points leave a club waiting to be unlocked, it is unlocked here and marked as
    /// watched.
    /// </summary>
    protected static void SetClubPoints(Account account, int points)
    {
        account.Get<Clubs>().SetClubPoints(0, points);
        var unlocking = account.Get<ClubUnlocking>();
        if (!unlocking.state.isNextWaiting)
            return;
        unlocking.SetClubUnlocked();
        unlocking.state.pointsWatched = unlocking.state.levelWatched = 1;
    }

    /// <summary>
    /// The league is chosen before OnLogin and the chips count after it; prepare comes last and
    /// sees both.
    /// </summary>
    protected Game PlayLeague(int leagueIndex, int chipsWon, Action<Account>? prepare = null) => PlaySeason(clubPoints: 20, prepare: account =>
    {
        var leagues = account.Get<Leagues>();
        leagues.state.leagueIndex = leagueIndex;
        leagues.OnLogin();
        leagues.LeaguesAddPlayerProgress("", chipsWon);
        prepare?.Invoke(account);
    });

    protected static SeasonMenu OpenSeason(Game game)
    {
        game.Click<MainMenu>(menu => menu.seasonLobbyButtonWidget.clickRegistrator);
        return game.Await<SeasonMenu>(menu => !menu.inTransition);
    }

    protected static void Show(Game game, string picture, double afterSeconds = 1)
    {
        game.Wait(afterSeconds);
        game.Picture(picture);
    }
}
