/*
 * Brings two games to one table and plays them turn by turn. Search fills games and has to come
 * first, directly or through Meet. The rest builds on AwaitTurn, which tells the shooter from the
 * watcher, or returns null when the match is over. AwaitBreak and PlayUntilGroupsAreChosen take
 * that null as a failure, PlayToTheEnd as its normal end.
 */
using Common.Core.Pool8.UI;
using Common.DataTypes;

namespace Journeys;

/// <summary>Two games that meet in a club, as two windows do.</summary>
public abstract class TwoPlayerJourney(bool allowsCheats = false) : LiveTableJourney(allowsCheats)
{
    protected Game[] games { get; private set; } = [];

    protected void Search(Action<Account>? prepare = null, int clubIndex = 0)
    {
        games = [Play(prepare), Play(prepare)];
        Array.ForEach(games, game => game.EnterMatch(clubIndex));
    }

    /// <summary>From the start of both games to the break.</summary>
    protected (Game shooter, Game watcher) Meet(Action<Account>? prepare = null, int clubIndex = 0)
    {
        Search(prepare, clubIndex);
        return AwaitBreak();
    }

    protected (Game shooter, Game watcher) AwaitBreak()
    {
        Array.ForEach(games, game => game.Await<MainMenu>());
        return AwaitTurn() ?? throw new InvalidOperationException("The match has ended before its break");
    }

    /// <returns>None when the match ends instead.</returns>
    protected (Game shooter, Game watcher)? AwaitTurn()
    {
        // Either game is enough to end the wait, by having the turn or by having no live match any
        // more.
        games[0].Until(() => games.Any(game => game.live == null || game.isOnLiveTurn), what: "the next turn");
        return Array.Find(games, game => game.isOnLiveTurn) is { } shooter && shooter.AwaitLiveTurn() ? (shooter, games.Single(game => game != shooter)) : null;
    }

    protected (Game shooter, Game watcher) PlayUntilGroupsAreChosen()
    {
        while (true)
        {
            var (shooter, watcher) = AwaitTurn() ?? throw new InvalidOperationException("The match has ended on an open table");
            // Looks before shooting, so the returned shooter still has the turn.
            if (shooter.live!.components.localPlayer.ballsTarget.targets != PlayerBallsTargets.None)
                return (shooter, watcher);
            shooter.ShootWell();
        }
    }

    /// <summary>Plays to the 8-ball, and passes both result screens.</summary>
    protected (Game winner, Game loser) PlayToTheEnd()
    {
        // The pattern doesn't match null, so the loop stops when AwaitTurn finds the match over.
        while (AwaitTurn() is var (shooter, _))
            shooter.ShootWell();
        Array.ForEach(games, game => game.PassResult());
        // Needs accounts without earlier wins: Single throws unless exactly one of the two has won
        // a match.
        var winner = games.Single(game => game.player.statsModel.wonMatches > 0);
        return (winner, games.Single(game => game != winner));
    }

    protected static void AssertStanding(Game game, long chips, int points, int matches) => Assert.Equal(
        (chips, points, matches), (game.player.softCurrencyModel.amount, game.player.clubsModel.GetTotalPoints(), game.player.statsModel.totalMatches));

    protected static void GiveUp(Game game)
    {
        game.Click<MainMenu>(menu => menu.settingsClickRegistrator);
        game.Click("Leave the table");
        game.Click("Give up");
    }
}
