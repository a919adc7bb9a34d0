/*
 * Plays eight-ball turns through pointer events and checks what reaches the cue, the cue ball and
 * the state of the match. StartTurn hands out a match resting in player 0's turn; tests about
 * messages or the opponent build their own TestMatch and step in earlier. Mouse takes places with
 * Y growing downwards, while the cue's direction has Y growing upwards, and its gestures run
 * frames themselves. The cue stands at 180 degrees when the first turn begins, and several tests
 * measure against that.
 */
using System.Numerics;
using Client.Core;
using Client.Core.Hud;
using Client.Core.Menus;
using Common.Core.Helpers;
using Common.DataTypes;
using Match.Tests.EightBall;

namespace Match.Tests.Presentation.Local;

public class MouseMatchTests
{
    /// <summary>Taps on a ball of its own, pulls the slider, lets go; puts the cue ball elsewhere when it may.</summary>
    [Fact]
    public void WholeMatchIsPlayedWithTheMouse()
    {
        using var test = new TestMatch(4, 1);
        var mouse = new Mouse(test);
        var shots = 0;
        while (test.match.isGameInProcess)
        {
            // Lets frames pass while the opponent plays or the balls roll.
            if (!mouse.canPlay)
            {
                test.Step();
                continue;
            }
            // The cue ball is placed before the aim is taken, since moving it changes the line to
            // the target.
            if (test.match.cueBall.billiardBall.drag != BallDrags.NoDragging)
                mouse.Drag(mouse.Find(test.match.cueBall), mouse.Find(test.match.cueBall) + new Vector2(-40, 60));
            // First throws if nothing matches, so a target must be on the table whenever the
            // player can play.
            var target = test.match.balls.First(ball => !ball.billiardBall.pocketed && test.match.IsPlayerTargetBall(ball.billiardBall.physBallId));
            mouse.Tap(mouse.Find(target));
            test.Step(0.3f);
            var aim = mouse.Find(target) - mouse.Find(test.match.cueBall);
            var direction = (Vector2)test.table.cueAngleModel.direction;
            // The Y flip brings the screen vector into the cue's system. For unit vectors a dot
            // product above 0.999 means less than about 2.6 degrees apart.
            Assert.True(Vector2.Dot(Vector2.Normalize(aim with { Y = -aim.Y }), direction) > 0.999f, "The cue points at the tapped ball");

            mouse.Shoot(360);
            // Without this wait the loop could come round while canPlay is still true, and shoot
            // and count twice.
            test.StepUntil(() => !mouse.canPlay);
            shots++;
        }
        Assert.True(shots > 2);
        Assert.NotNull(test.match.matchResult);
    }

    [Fact]
    public void ADialogCallsThePullOff()
    {
        using var test = StartTurn(out var mouse);
        var pulled = Mouse.slider + new Vector2(0, 300);
        // Press and Pull instead of Shoot, because the button must still be down when the dialog
        // opens; the release comes only after that and must play nothing.
        mouse.Press(Mouse.slider);
        mouse.Pull(Mouse.slider, pulled);
        test.engine.PressBack();
        mouse.Rest();
        mouse.Release(pulled);
        mouse.Rest();

        Assert.Equal(["CoreSettingsDialog"], CoreMenuMangerStaticContainer.instance!.activeDialogsNames);
        Assert.Equal((Pool8States.Control, 0), (test.match.state, test.table.cuePullModel.cuePullValue));
    }

    [Fact]
    public void NoShotIsPlayedAfterGivingUp()
    {
        using var test = StartTurn(out var mouse);
        test.match.Forfeit();
        mouse.Shoot(300);
        mouse.Rest();
        // A shot would have set balls rolling, so physics asleep after half a second of frames
        // means that none was played.
        Assert.True(test.table.physics.sleeping);
    }

    /// <summary>Both begin and move within one frame, while the match still says whose turn it is.</summary>
    [Fact]
    public void WhatIsBegunDuringAMessageIsPlayed()
    {
        using var test = new TestMatch();
        var (mouse, cueBall) = (new Mouse(test), test.match.cueBall.billiardBall.viewTransform);
        test.StepUntil(() => test.match.state == Pool8States.Changing);
        mouse.Rest();
        var (start, place) = (cueBall.position, mouse.Find(test.match.cueBall));
        // Hurry runs no frame between the press and the first of its eight moves, so the first
        // frame already finds the ball pulled by (-5, 7.5).
        mouse.Hurry(place, place + new Vector2(-40, 60));
        Assert.True(Vector3.Distance(start, cueBall.position) > .03f, "The ball in hand has moved");

        // Gives the second gesture a message of its own to begin under; the slider's first frame
        // already brings 300 / 8 = 37.5 units.
        test.table.coreMessages.FireMessage(new Client.Core.Messages.StreakCoreWarning(2));
        mouse.Hurry(Mouse.slider, Mouse.slider + new Vector2(0, 300));
        test.StepUntil(() => test.match.state == Pool8States.Simulation, 1);
    }

    [Fact]
    public void WhatIsHeldSinceTheOpponentsShotPlaysNone()
    {
        using var test = new TestMatch(change: parameters => parameters with { firstTurnPlayerIndex = 1 });
        var (mouse, end) = (new Mouse(test), Mouse.slider + new Vector2(0, 300));
        test.StepUntilControl(1);
        mouse.Press(Mouse.slider);
        mouse.Pull(Mouse.slider, end);
        // The button stays down across the change of turn. Only the release falls into player 0's
        // turn, and it must not count as a shot.
        test.StepUntilControl(0);
        mouse.Rest();
        mouse.Release(end);
        mouse.Rest();
        Assert.Equal(Pool8States.Control, test.match.state);
    }

    [Fact]
    public void AClickThatSendsAMessageOffKeepsTheAim()
    {
        using var test = new TestMatch();
        var mouse = new Mouse(test);
        test.StepUntil(() => test.match.state == Pool8States.Changing);
        mouse.Rest();
        // The same point turns the cue by more than 10 degrees in AClickAimsEvenIfTheMouseSlips,
        // so an angle still at 180 shows that the message took this click.
        mouse.Tap(new Vector2(1100, 300));
        test.StepUntilControl(0);
        mouse.Rest();
        Assert.Equal(180, (float)test.table.cueAngleModel.angle);
    }

    [Fact]
    public void AMouseThatMovesAFewPixelsCorrectsTheAimALittle()
    {
        using var test = StartTurn(out var mouse);
        mouse.Drag(new Vector2(1100, 300), new Vector2(1100, 303));
        mouse.Rest();
        // The lower limit shows that the drag was felt, the upper one that it was not taken for a
        // tap, which would turn the cue much further.
        Assert.InRange(MathF.Abs(CueAngles.GetDifference(180, (float)test.table.cueAngleModel.angle)), 0.001f, 0.5f);
    }

    [Theory]
    [InlineData(1100, 200, true)] // on the upper rail
    [InlineData(1100, 1050, false)] // on the floor below the table
    public void OnlyATapOnTheTableTurnsTheCue(float x, float y, bool turns)
    {
        using var test = StartTurn(out var mouse);
        var aim = test.table.cueAngleModel.angle;
        mouse.Tap(new Vector2(x, y));
        mouse.Rest();
        Assert.Equal(turns, aim != test.table.cueAngleModel.angle);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(.2f)]
    public void AClickAimsEvenIfTheMouseSlips(float seconds)
    {
        using var test = StartTurn(out var mouse);
        mouse.Press(new Vector2(1100, 300));
        // The slip is 2 units, held for no extra time or for 0.2 s; both must aim like a clean
        // tap.
        mouse.Move(new Vector2(1102, 300));
        test.Step(seconds);
        mouse.Release(new Vector2(1102, 300));
        mouse.Rest();
        Assert.True(MathF.Abs(CueAngles.GetDifference(180, (float)test.table.cueAngleModel.angle)) > 10);
    }

    [Fact]
    public void AClickOnTheCueBallKeepsTheAim()
    {
        using var test = StartTurn(out var mouse);
        var (aim, ball) = (test.table.cueAngleModel.angle, CueBallOnScreen.position);
        // CueBallOnScreen counts Y from the bottom and Mouse from the top, hence the subtraction.
        // Half a radius lower is off the centre but still on the ball.
        mouse.Tap(new Vector2(ball.X, test.engine.screenSize.Y - ball.Y + CueBallOnScreen.radius / 2));
        mouse.Rest();
        Assert.Equal(aim, test.table.cueAngleModel.angle);
    }

    [Fact]
    public void EscapeClosesTheReactionsBeforeItOpensTheSettings()
    {
        using var test = StartTurn(out var mouse);
        // Fetched once and read after each press, so the loop relies on this list following the
        // manager. The reactions don't count as a dialog: 0, 1, 0 means reactions closed, settings
        // open, settings closed.
        var dialogs = CoreMenuMangerStaticContainer.instance!.activeDialogsNames;
        mouse.Tap(new Vector2(1832, 74));
        mouse.Rest();
        foreach (var dialogsCount in (int[])[0, 1, 0])
        {
            test.engine.PressBack();
            mouse.Rest();
            Assert.Equal(dialogsCount, dialogs.Count);
        }
    }

    /// <summary>
    /// The caller owns the match and has to dispose it.
    /// </summary>
    private static TestMatch StartTurn(out Mouse mouse)
    {
        var test = new TestMatch();
        test.StepUntilControl(0);
        mouse = new Mouse(test);
        mouse.Rest();
        return test;
    }
}
