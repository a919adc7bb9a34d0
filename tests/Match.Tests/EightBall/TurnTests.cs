/*
 * Plays single turns against the bot and checks how the match judges them: the break, fouls,
 * running out of time, giving up, pauses and the charges of the cue. A test waits until the player
 * is in control, acts, and steps on until startedAttemptId, the current player or the end of the
 * game shows that the turn was judged. The reason for a foul is read from the analytics, which are
 * consumed by reading. The seed is the default one, so the rack and the bot's luck repeat.
 */
using System.Numerics;
using Client.Core;
using Client.Core.Analytics;
using Common.Core.Pool8Match.Participant.CueCharges;
using Common.DataTypes;
using Orvex;

namespace Match.Tests.EightBall;

public class TurnTests
{
    private const int Player = 0;
    private const int Opponent = 1;

    [Fact]
    public void BreakIsJudgedAndRecorded()
    {
        using var test = new TestMatch();
        test.StepUntilControl(Player);
        Assert.Equal(BallDrags.Kitchen, test.match.cueBall.billiardBall.drag);

        test.Shoot(180);
        // The break is attempt 1, so the start of attempt 2 means that it has been judged.
        test.StepUntil(() => test.match.startedAttemptId == 2);

        Assert.True(test.match.isTriangleCollided);
        Assert.True(test.match.isTriangleBroken);
        var attempt = Assert.IsType<MatchAttemptAnalyticsEvent>(test.match.ConsumeStepAnalytics());
        Assert.True(attempt.localPlayer);
        Assert.Equal(1, attempt.controllerForceNorm);
        Assert.IsType<ShotMatchAction>(Assert.Single(attempt.actionList));
        // The one event was consumed above, so a second one for the same shot would show here.
        Assert.False(test.match.hasAnalyticEvents);
    }

    [Fact]
    public void AnEightBallOffTheBreakSaysThatItComesBack()
    {
        using var test = new TestMatch();
        test.StepUntilControl(Player);
        var ball8 = test.match.balls.First(ball => ball.type == BallType.Ball8).billiardBall;
        // The largest sum of x and y picks the corner where both are greatest.
        var pocket = test.table.tableConfig.pockets.Select(pocket => pocket.pos).MaxBy(position => position.X + position.Y);
        var way = pocket - (Vector2)test.table.physics.GetPosition(test.match.cueBall.billiardBall.physBallId);
        // Puts the ball on the straight line from the cue ball to the pocket, a fifth of the way
        // before it, so that a straight shot pots it.
        test.table.MoveBall(ball8, pocket - way * .2f);
        // x is negated because 180 points along positive x: a way of (1, 0) gives Atan2(0, -1),
        // which is 180, and (0, 1) gives 90.
        test.Shoot(float.RadiansToDegrees(MathF.Atan2(way.Y, -way.X)), .5f);

        test.StepUntil(() => ball8.pocketed);
        // The message must appear within a second of the ball going down, before the ball is put
        // back for the next attempt.
        test.StepUntil(() => test.engine.scenes.Get(BilliardScene.Name)!.roots
            .SelectMany(root => root.GetComponentsInChildren<Text>()).Any(text => text.text == "Ball8OnBreak"), 1);
        test.StepUntil(() => test.match.startedAttemptId == 2);
        Assert.False(ball8.pocketed);
    }

    [Fact]
    public void TurnThatRunsOutOfTimeGivesBallInHand()
    {
        using var test = new TestMatch();
        test.StepUntilControl(Player);
        // The player does nothing, so the turn can pass on only when its time is up, which has to
        // happen within the 120 seconds of StepUntil.
        test.StepUntil(() => test.match.currentPlayerIndex == Opponent);

        Assert.Equal(BallDrags.FullTable, test.match.cueBall.billiardBall.drag);
        Assert.Equal(FallReason.TimeOut, Assert.IsType<MatchAttemptAnalyticsEvent>(test.match.ConsumeStepAnalytics()).fallReason);
    }

    [Fact]
    public void ShotThatTouchesNothingGivesBallInHand()
    {
        using var test = new TestMatch();
        test.StepUntilControl(Player);
        // Across the table from the place of the break and very softly, so the cue ball stays away
        // from the rack.
        test.Shoot(90, 0.1f);
        test.StepUntil(() => test.match.currentPlayerIndex == Opponent);

        Assert.Equal(FallReason.BallsDidNotCollide, Assert.IsType<MatchAttemptAnalyticsEvent>(test.match.ConsumeStepAnalytics()).fallReason);
        Assert.Equal(BallDrags.FullTable, test.match.cueBall.billiardBall.drag);
    }

    [Fact]
    public void SkippingBeforeTheEndDelayRunsSkipsNothing()
    {
        using var test = new TestMatch();
        test.StepUntilControl(Player);
        // Nothing is there to skip yet, and the call must not be remembered for the end that
        // follows.
        test.match.SkipMatchEscaping();
        test.match.FinishMatchByCheat(isPlayerWin: false);
        test.Step(0.5f);
        // Half a second after the finish the delay is still running, so the game counts as in
        // process until it is skipped below.
        Assert.True(test.match.isGameInProcess);

        test.match.SkipMatchEscaping();
        test.Step(0.2f);
        Assert.False(test.match.isGameInProcess);
    }

    [Fact]
    public void ShotReleasedInTheLastMomentCounts()
    {
        using var test = new TestMatch();
        test.StepUntilControl(Player);
        // Less than half a percent of the time is left, so the steps after the shot run past the
        // end of the turn.
        test.StepUntil(() => test.match.controlTimeLeftNorm < 0.005f);
        test.Shoot(180);
        test.Step(0.2f);

        // The time is used up, yet the shot must be played out and judged and not turned into a
        // timeout.
        Assert.Equal(0, test.match.controlTimeLeftNorm);
        test.StepUntil(() => test.match.startedAttemptId == 2);
        Assert.True(test.match.isTriangleCollided);
    }

    [Fact]
    public void MatchThatTakesAnHourGoesToTheOpponent()
    {
        using var test = new TestMatch();
        // Without this the turn would run out long before the hour does.
        test.match.EnableTimelessTurnsByCheat(true);
        test.StepUntilControl(Player);
        // One single step of 3601 seconds, just over the hour.
        test.Step(60 * 60 + 1);
        test.Shoot(0, 0.1f);
        test.StepUntil(() => !test.match.isGameInProcess);

        Assert.Equal((Opponent, MatchFinishReason.Default), (test.match.matchResult!.winnerPlayerIndex, test.match.matchResult.finishReason));
    }

    [Fact]
    public void WhoGivesUpLoses()
    {
        using var test = new TestMatch();
        test.StepUntilControl(Player);
        Assert.Null(test.match.matchResult);
        test.match.Forfeit();
        // Giving up again must change nothing, and the cheat below is refused since the match is
        // already decided.
        test.match.Forfeit();
        Assert.False(test.match.FinishMatchByCheat(true));
        Assert.True(test.match.isGameInProcess);

        test.match.SkipMatchEscaping();
        // The limit of one second shows that the delay was really skipped.
        test.StepUntil(() => !test.match.isGameInProcess, 1);
        Assert.Equal((Opponent, MatchFinishReason.Forfeit), (test.match.matchResult!.winnerPlayerIndex, test.match.matchResult.finishReason));
    }

    /// <summary>
    /// The speed makes up for the pause within a few seconds: at 13 the match gains 12 seconds per
    /// second and recovers 60 in 5, at 2 it recovers 2 in 2. Without a pause the speed stays at 1
    /// and input stays free.
    /// </summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(2, 2)]
    [InlineData(60, 13)]
    public void MatchCatchesUpWithAPause(int pauseSeconds, float expectedSpeed)
    {
        using var test = new TestMatch();
        test.StepUntilControl(Player);
        test.engine.SetPaused(true);
        if (pauseSeconds > 0)
            test.Step(pauseSeconds);
        test.engine.SetPaused(false);

        Assert.Equal(expectedSpeed, test.engine.frame.timeScale, 0.01f);
        Assert.Equal(pauseSeconds > 0, test.table.inputLockerModel.inputLocked);
        // 60 steps of 0.1 are 6 seconds, a little more than the longest of these pauses needs.
        for (var i = 0; i < 60; i++)
            test.Step();
        Assert.Equal(1, test.engine.frame.timeScale);
        Assert.False(test.table.inputLockerModel.inputLocked);
    }

    [Fact]
    public void CueWithoutChargeIsWeakUntilItIsCharged()
    {
        // The test keeps the same object that goes into the context, so it can read the charges as
        // they change.
        var charge = new Context.ConsumableCharge { currentChargesCount = 1, maxChargesCount = 3 };
        using var test = new TestMatch(change: parameters =>
        {
            var player = parameters.context.playerParticipant;
            player.cueCharges.charge = charge;
            // The beginner's values are set low, so that falling back to them shows as a smaller
            // force.
            player.cueDeck.cue.progression.beginnersSpecification = new CueLevelSpecification { force = 1, accuracy = 1, bounce = 1, spin = 1 };
            return parameters;
        });
        test.StepUntilControl(Player);
        var strong = (float)test.table.cueDeckModel.maxForce;

        // a soft shot that fouls, then the bot's turn
        test.Shoot(0, 0.1f);
        test.StepUntilControl(Opponent);
        // The soft shot used the only charge, although it was a foul.
        Assert.Equal(0, charge.currentChargesCount);
        // Waits for the player's next turn, so that both forces compared are those of the player's
        // cue.
        test.StepUntilControl(Player);
        Assert.True((float)test.table.cueDeckModel.maxForce < strong);

        test.table.inputCueChargeController!.ChargeUp(false, Player);
        // Charging takes effect within the turn, without a step, and brings back exactly the force
        // from the beginning.
        Assert.Equal(strong, (float)test.table.cueDeckModel.maxForce);
        Assert.Equal(3, charge.currentChargesCount);
    }
}
