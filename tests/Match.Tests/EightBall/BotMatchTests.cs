/*
 * Plays 24 seeded matches between bots, each of which must end with a winner, in time and within
 * 150 shots.
 */
using System.Threading.Tasks;

namespace Match.Tests.EightBall;

public class BotMatchTests
{
    private const int MatchesCount = 24;
    private const int MostShots = 150;

    [Fact]
    public void EveryMatchOfTwoBotsEnds() => Parallel.For(0, MatchesCount, seed =>
    {
        // The remainders give five levels against three, and 24 seeds cover all 15 pairs.
        using var test = new TestMatch(seed, difficulty: seed % 5 / 4f, playerDifficulty: seed % 3 / 2f);
        test.StepUntil(() => !test.match.isGameInProcess, 3600);

        var result = test.match.matchResult!;
        Assert.InRange(result.winnerPlayerIndex, 0, 1);
        Assert.InRange(test.match.startedAttemptId, 1, MostShots);
        Assert.Equal(test.match.startedAttemptId, result.participants.Sum(side => side.moves.Sum(move => move.attempts.Count)));
    });
}
