/*
 * Checks that a live match advances each player's mission by that player's own shots only, and
 * that season tokens go to the winner alone.
 */
using QuarnMobile.MathHelpers;

namespace Journeys;

public sealed class LiveMissionTests : TwoPlayerJourney
{
    protected override bool hasSeasons => true;

    [Fact]
    public void ALiveMatchCountsEachPlayersOwnShotsAndPaysTheWinnersTokens()
    {
        Meet(account =>
        {
            SeasonJourney.JoinSeason(account);
            SeasonJourney.Hold(account, SeasonJourney.Create<Common.GameplayProtocols.Player.Missions.ServerContext.TakeHitWithAnyCueClientMission>(0, 1000));
        });
        var shots = games.ToDictionary(game => game, _ => 0);
        // The pattern doesn't match null, so the loop ends when AwaitTurn has no further turn to
        // give.
        while (AwaitTurn() is var (shooter, _))
        {
            shots[shooter]++;
            shooter.ShootWell();
        }
        Array.ForEach(games, game => game.PassResult());
        Assert.All(games, game =>
        {
            Assert.Equal(shots[game], GoalsRetriever.Retrieve<int>(game.player.missionModel.activeState!.missions.Values.Single().rawGoal).currentValue);
            // One win gives 10 tokens; the loser, with 0 wins, must have 0.
            Assert.Equal(10 * game.player.statsModel.wonMatches, game.player.seasonCoreModel.activeSeason!.tokens.current);
        });
    }
}
