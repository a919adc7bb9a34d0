/*
 * Plays whole matches between two bots, with the same bot, physics and referee working together.
 * Each turn of the loop decides a shot, plays it, has it judged, puts fallen balls back where
 * needed and only then passes the turn.
 */
using Client.Core.Rules;
using Common.DataTypes;
using Quelnum;

namespace Rules.Tests;

public class BotMatchTests
{
    private const int MostShots = 200;

    /// <summary>
    /// The stronger bot must win at least 19 of 30. The seed's parity decides who begins, so each
    /// begins 15 matches.
    /// </summary>
    [Fact]
    public void TheBetterBotWinsMostMatches() =>
        Assert.InRange(Enumerable.Range(0, 30).Count(seed => Play(seed, 1, 0).winner == 0), 19, 30);

    [Fact]
    public void ASeedGivesTheSameMatch() => Assert.Equal(Play(3, 0.5f, 0.5f), Play(3, 0.5f, 0.5f));

    /// <summary>
    /// The hash of the final physics state is returned with the winner, so equal results also mean
    /// that the tables ended alike.
    /// </summary>
    private static (int winner, string hash) Play(int seed, params float[] difficulties)
    {
        var table = TestTable.Racked(seed);
        var referee = new Referee(table.physics, table.balls, firstPlayerIndex: seed % 2, isBall8FallMode: false);
        for (var shot = 0; shot < MostShots; shot++)
        {
            // Each shot has its own seed, as the shot number stays below MostShots: match 3 uses
            // 600 to 799.
            var decision = table.Decide(difficulties[referee.currentPlayerIndex], seed * MostShots + shot, referee.currentTarget,
                !referee.isTriangleCollided, referee.cueBallDrag == BallDrags.FullTable);
            // Whether the ball was in hand is read before Judge runs, as Judge sets the drag for
            // the next shot.
            var verdict = referee.Judge(table.Play(decision, referee.cueBallDrag != BallDrags.NoDragging), calledPocketId: null);
            if (referee.winnerIndex is { } winner)
                return (winner, table.physics.GetHash().ToString());

            if (verdict.ball8 == Ball8Outcome.PutBack)
                table.physics.PlacePocketedBall(Array.IndexOf(table.balls, BallType.Ball8), (QVector2)table.config.resetPoint);
            if (table.physics.GetBallInfo(0).pocketed)
                table.physics.PlacePocketedBall(0, (QVector2)table.config.resetPoint);
            // Judge only reports that the turn passes; the referee changes players here.
            if (verdict.passesTurn)
                referee.PassTurn();
        }
        throw new InvalidOperationException("The match doesn't end");
    }
}
