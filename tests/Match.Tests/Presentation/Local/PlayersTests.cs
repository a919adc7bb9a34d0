/*
 * Checks the players' strip above a match and the turn timer. The first test pots one ball in each
 * right-hand pocket and compares the strip with the match after each shot; the second drives a
 * timer alone on a canvas, without a match.
 */
using System.Numerics;
using Client.Core;
using Client.Core.Players;
using Match.Tests.EightBall;
using Common.Core.Hud;
using Orvex;
using Quelnum;

namespace Match.Tests.Presentation.Local;

public class PlayersTests
{
    private static readonly Vector2 _topPocket = new(1.298f, 0.663f);
    private static readonly Vector2 _bottomPocket = new(1.298f, -0.663f);

    [Fact]
    public void BallsMoveToThePlayersOnceTheirGroupsAreKnown()
    {
        using var test = new TestMatch(change: parameters => parameters with
        {
            // the cue ball is so close that it stops where the other ball was
            ballPositions = [_topPocket - new Vector2(0.2f), _topPocket - new Vector2(0.1f), _bottomPocket - new Vector2(0.1f, -0.1f),
                .. parameters.ballPositions.Skip(3)],
        });
        test.StepUntil(() => test.match.state == Pool8States.Control);
        var strip = test.engine.scenes.Get(BilliardScene.Name)!.Find<Pool8MatchPlayersUi>()!;
        var pocketedBalls = strip.GetComponentInChildren<Pool8ClosedTableGutterUi>()!;

        // The cue ball at (1.098, 0.463), ball 1 at (1.198, 0.563) and the top pocket lie on one
        // diagonal, and 135 degrees shoots along it.
        test.Shoot(135, 0.6f);
        WaitForTurn(2);
        Assert.True(test.match.balls[1].billiardBall.pocketed);
        Assert.Single(pocketedBalls.GetComponentsInChildren<Image>());
        Assert.Empty(strip.GetComponentsInChildren<BallIndicator>());

        // From (1.098, -0.463) the cue ball, ball 2 at (1.198, -0.563) and the bottom pocket are
        // again in line, now at 225 degrees.
        test.table.simulator.TryMoveBall(test.match.cueBall.billiardBall, (QVector2)(_bottomPocket - new Vector2(0.2f, -0.2f)));
        test.Shoot(225, 0.6f);
        WaitForTurn(3);
        Assert.True(test.match.isTableOpen);
        // The shared gutter, which held the first ball, is now invisible, and each player has as
        // many indicators as balls left.
        Assert.Equal(0, pocketedBalls.GetComponent<CanvasGroup>()!.alpha);
        Assert.Equal(
            [test.match.GetPlayerBallsLeftCount(0), test.match.GetPlayerBallsLeftCount(1)],
            strip.GetComponentsInChildren<Pool8PlayerUi>().Select(player => player.GetComponentsInChildren<BallIndicator>().Length));

        // The twenty frames after the attempt has begun give the strip time to follow the match.
        void WaitForTurn(int attempt)
        {
            test.StepUntil(() => test.match.startedAttemptId == attempt);
            for (var i = 0; i < 20; i++)
                test.Step();
        }
    }

    [Fact]
    public void TheLastSecondsAreCounted()
    {
        var engine = new Engine();
        var canvas = new SceneObject("canvas").AddComponent<Canvas>();
        Nodes.New(out CorePlayerTurnTimerWidget timer);
        timer.Instantiate(canvas.transform);
        // What follows works on the timer found under the canvas, so the variable is overwritten.
        timer = canvas.GetComponentInChildren<CorePlayerTurnTimerWidget>()!;

        timer.Fill(TimeSpan.FromSeconds(30));
        timer.Refresh(TimeSpan.FromSeconds(10));
        Assert.False(timer.isLittleTimeLeft);

        // 4.2 seconds show as 5, so the display rounds up; rounding to the nearest would give 4.
        timer.Refresh(TimeSpan.FromSeconds(4.2));
        engine.Step();
        Assert.True(timer.isLittleTimeLeft);
        Assert.Equal("5", timer.GetComponentInChildren<Text>()!.text);
    }
}
