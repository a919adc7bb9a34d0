/*
 * Runs whole matches in which bots play one or both sides, and checks what they do from the
 * results and the models of the table. The first two tests gather statistics over many seeds, so
 * their bounds are shares and not exact scores. The others follow a single seeded match: that its
 * end stops the cue, where the cue aims by itself, and when the opponent's emoji appear. The
 * change passed to TestMatch adjusts the parameters before the scene loads.
 */
using System.Numerics;
using System.Threading.Tasks;
using Client.Core;
using Common.Core.Helpers;
using Common.DataTypes;
using Quelnum;

namespace Match.Tests.EightBall;

public class BilliardAiPool8Tests
{
    [Fact]
    public void TheBetterBotWinsMostMatchesAndNoTurnTakesTooLong()
    {
        const int MatchesCount = 24;
        var wins = new bool[MatchesCount];
        // Every seed has its own match and writes its own slot, so the array needs no lock.
        Parallel.For(0, MatchesCount, seed =>
        {
            // calling pockets takes the longest
            using var test = new TestMatch(seed, difficulty: 0, playerDifficulty: 1, parameters => parameters with
            {
                callingPocketType = CallingPocketType.All, isAutoAimAvailable = true,
            });
            // The limit counts simulated seconds, not the time the test takes.
            test.StepUntil(() => test.match.matchResult != null, 4000);
            var result = test.match.matchResult!;
            Assert.InRange(test.match.startedAttemptId, 1, 150);
            // An attempt that ran out of time means that the bot didn't get its shot off within
            // the turn.
            Assert.DoesNotContain(result.participants.SelectMany(side => side.moves).SelectMany(move => move.attempts),
                attempt => attempt.fall == FallReason.TimeOut);
            wins[seed] = result.winnerPlayerIndex == test.match.playerParticipantIndex;
        });
        // The better bot has the player's side. 24 * 0.7 is 16.8, so it must win at least 17.
        Assert.InRange(wins.Count(won => won), MatchesCount * 0.7, MatchesCount);
    }

    [Fact]
    public void ABeginnerMostlyReachesABall()
    {
        var shots = new FallReason[12][];
        Parallel.For(0, shots.Length, seed =>
        {
            using var test = new TestMatch(seed, difficulty: 0, playerDifficulty: 0);
            test.StepUntil(() => test.match.matchResult != null, 8000);
            shots[seed] = [.. test.match.matchResult!.participants.SelectMany(side => side.moves).SelectMany(move => move.attempts).Select(shot => shot.fall)];
        });
        // Takes the share of missed shots within each match first and averages those, so a long
        // match weighs no more than a short one.
        Assert.InRange(shots.Average(match => match.Count(fall => fall == FallReason.BallsDidNotCollide) / (double)match.Length), 0, .07);
    }

    [Fact]
    public void AMatchThatEndsStopsItsHand()
    {
        using var test = new TestMatch(1, 1, 1);
        // Stops in the middle of a stroke, when the hand has work left that the end of the match
        // must cancel.
        test.StepUntil(() => test.table.cuePullModel.cuePullValue > 0);
        Assert.True(test.match.FinishMatchByCheat(true));
        var angle = test.table.cueAngleModel.angle;
        test.Step(5);
        Assert.Equal(angle, test.table.cueAngleModel.angle);
        Assert.False(test.table.simulator.isSimulating);
    }

    [Fact]
    public void TheCueAimsByItselfAtABallOfThePlayer()
    {
        using var test = new TestMatch(1, 1, 1, parameters => parameters with { isAutoAimAvailable = true });
        var cueBall = () => test.match.cueBall.billiardBall;
        // Waits for a turn after the break without ball in hand, as the cue ball has to lie still
        // for the angles below.
        test.StepUntil(() => test.match is { state: Pool8States.Control, isTriangleBroken: true } && cueBall().drag == BallDrags.NoDragging);

        var direction = (Vector2)test.table.cueAngleModel.direction;
        Assert.Contains(test.match.GetBallsToHighlight(), ball => VectorUtilities.Angle(
            direction, (Vector2)(test.table.physics.GetPosition(ball.physBallId) - test.table.physics.GetPosition(cueBall().physBallId))) < 0.1f);
    }

    [Fact]
    public void TheCueNeverAimsByItselfAtABallThatHidesAnother()
    {
        using var test = new TestMatch(1, 1, 1, parameters => parameters with { isAutoAimAvailable = true });
        // shot holds the attempt looked at last, so the wait below goes on to the next one and
        // each is checked at most once. The continue also passes through this update.
        for (var shot = 0; test.match.matchResult == null; shot = test.match.startedAttemptId)
        {
            test.StepUntil(() => test.match.matchResult != null || test.match.startedAttemptId > shot && test.match.state == Pool8States.Control, 4000);
            // Turns with the cue at exactly 180, straight along the table, are not checked.
            if (test.match.matchResult != null || test.table.cueAngleModel.angle == (quelnum)180f)
                continue;
            var (physics, cueBall) = (test.table.physics, test.match.cueBall.billiardBall.physBallId);
            var direction = (Vector2)test.table.cueAngleModel.direction;
            // One and the same ball must be both the first that the cue ball meets and the one the
            // cue points at; two balls that fulfil one condition each don't count.
            Assert.Contains(test.match.GetBallsToHighlight().Select(ball => ball.physBallId), ball => CueAngles.IsMetFirst(physics, cueBall, ball)
                && VectorUtilities.Angle(direction, (Vector2)(physics.GetPosition(ball) - physics.GetPosition(cueBall))) < 0.5f);
        }
    }

    [Theory]
    [InlineData(0)]
    [InlineData(4)]
    public void EmojiComeOnlyWhileTheOpponentPlays(int emojiCount)
    {
        using var test = new TestMatch(1, 1, 1, parameters =>
        {
            var deck = parameters.context.opponentParticipant.reactionsDeck;
            deck.emojiSlots = deck.emojiSlots[..emojiCount];
            // Set in here because the configuration is in its container by now and the scene isn't
            // loaded yet. With the probability at 1, the lack of an emoji can't be put down to
            // luck.
            Common.Core.Configuration.CoreConfigurationStaticContainer.instance.emojisConfig.botUsingProbability = 1;
            return parameters;
        });
        var shown = 0;
        var bot = test.match.participants[test.match.opponentParticipantIndex];
        bot.reactionToShowEvents.onReactionAdded += _ =>
        {
            Assert.NotEqual(test.match.opponentParticipantIndex, test.match.currentPlayerIndex);
            shown++;
        };
        test.StepUntil(() => test.match.matchResult != null, 4000);
        // An empty deck must show nothing, and a deck of four at least one emoji during the match.
        Assert.Equal(emojiCount > 0, shown > 0);
    }
}
