using System.Numerics;
using Client.Core;
using Client.Core.Menus;
using Common.DataTypes;
using Match.Tests.EightBall;
using Quelnum;

namespace Match.Tests.Presentation.Local;

/// <summary>The controls at the start of a match, with the cue ball in hand behind the head string.</summary>
public sealed class ControlsTests : IDisposable
{
    private static readonly Vector2 _wheel = new(1832, 500);
    private static readonly Vector2 _free = new(1200, 300);

    private readonly TestMatch _test = new();
    private readonly Mouse _mouse;

    public ControlsTests()
    {
        _mouse = new Mouse(_test);
        _test.StepUntil(() => _mouse.canPlay);
        _test.Step(0.5f);
    }

    private float angle => (float)_test.table.cueAngleModel.angle;
    private float pull => _test.table.cuePullModel.cuePullValue;
    private Vector2 spin => (Vector2)_test.table.spinPositionModel.spinPosition;

    [Fact]
    public void CueTurnsAsFarAsTheMouseGoesAroundTheBall()
    {
        var ball = _mouse.Find(_test.match.cueBall);
        var radius = new Vector2(500, 0);
        // toward a cushion: near a ball to hit the cue turns slower
        _test.table.inputCueAngleController.SetCueAngle((quelnum)90, true);
        _test.Step();
        var before = angle;
        _mouse.Press(ball + Vector2.Transform(radius, Matrix3x2.CreateRotation(0.5f)));
        for (var turn = 0.5f; turn < 0.8f; turn += 0.02f)
            _mouse.Move(ball + Vector2.Transform(radius, Matrix3x2.CreateRotation(turn)));
        var pressed = angle;
        _test.Step(0.5f);
        Assert.InRange(MathF.Abs(angle - before), 13, 17.5f);
        Assert.InRange(MathF.Abs(angle - pressed), 0, 6);
    }

    [Fact]
    public void WheelTurnsTheCueFinely()
    {
        var before = angle;
        _mouse.Drag(_wheel, _wheel + new Vector2(0, 60));
        Assert.InRange(MathF.Abs(angle - before), 0.01f, 2);
    }

    /// <param name="way">From where the slider is pressed, in units right and down.</param>
    [Theory]
    [InlineData(0, 300, true)]
    [InlineData(200, 300, true)]
    [InlineData(-150, 900, true)] // a mouse that pulls hard leaves the window
    [InlineData(0, 0, false)]
    [InlineData(600, 300, false)]
    public void ShootsWhereTheSliderIsLetGoBesideTheTable(float right, float down, bool isShot)
    {
        _mouse.Press(Mouse.slider);
        _mouse.Pull(Mouse.slider, Mouse.slider + new Vector2(0, down));
        Assert.Equal(down > 0, pull > 0);
        _mouse.Move(Mouse.slider + new Vector2(right, down));
        _mouse.Release(Mouse.slider + new Vector2(right, down));
        Assert.Equal(isShot, !_mouse.canPlay);
        if (!isShot)
            Assert.Equal(0, pull);
    }

    [Fact]
    public void ShootsHoweverFastTheMouseIs()
    {
        _mouse.Flick(Mouse.slider, Mouse.slider + new Vector2(0, 300));
        Assert.True(pull > 0.5f, $"{pull}");
        Assert.False(_mouse.canPlay);
    }

    [Fact]
    public void PullIsCalledOffWhenTheGameIsPaused()
    {
        _mouse.Press(Mouse.slider);
        _mouse.Pull(Mouse.slider, Mouse.slider + new Vector2(0, 300));
        _test.engine.SetPaused(true);
        Assert.Equal(0, pull);
        _test.engine.SetPaused(false);
        _mouse.Release(Mouse.slider + new Vector2(0, 300));
        Assert.True(_test.match.state == Pool8States.Control);
    }

    [Fact]
    public void BallInHandStaysWhereItMayBe()
    {
        var ball = _test.match.cueBall;
        Assert.Equal(BallDrags.Kitchen, ball.billiardBall.drag);
        var start = _mouse.Find(ball);
        _mouse.Press(start);
        _mouse.Pull(start, start + new Vector2(-100, -150));
        Assert.True(Vector2.Distance(start + new Vector2(-100, -150), _mouse.Find(ball)) < 2, "It's right under the mouse");
        _mouse.Pull(start, _free);
        _mouse.Release(_free);
        var place = _mouse.Find(ball);
        Assert.True(place.X < 620, $"The head string holds it back, but it lies at {place}");
        Assert.Equal(_free.Y, place.Y, 2f);
    }

    [Fact]
    public void LeftHandedPlayersPullAtTheRight()
    {
        _test.table.leftHandedController.SetByCore(true);
        _test.Step();
        _test.Step();
        _mouse.Drag(_wheel, _wheel + new Vector2(0, 300));
        Assert.False(_mouse.canPlay);
    }

    [Fact]
    public void NothingMovesOnTheOpponentsTurn()
    {
        _mouse.Shoot(100);
        _test.StepUntilControl(_test.match.opponentParticipantIndex);
        var target = _test.engine.pointer.HitTest(new Vector2(900, 500));
        Assert.Equal("ControlBlockerUi", target?.name);

        _mouse.Tap(new Vector2(1832, 930));
        _test.StepUntilControl(_test.match.playerParticipantIndex);
        AssertNoDialog();
    }

    [Fact]
    public void SpinIsMirroredFromTheBallsFace()
    {
        var middle = OpenSpinDialog();
        _mouse.Press(middle);
        _mouse.Move(middle + new Vector2(70, -70));
        Assert.True(spin is { X: < -0.4f, Y: > 0.4f }, $"{spin}");
        _mouse.Move(middle + new Vector2(900, 0));
        Assert.Equal(-1, spin.X, 0.001f);
        _mouse.Release(middle + new Vector2(900, 0));
        AssertNoDialog();
    }

    [Fact]
    public void AClickChoosesTheSpinToo()
    {
        var place = OpenSpinDialog() + new Vector2(0, -70);
        _mouse.Press(place);
        _mouse.Release(place);
        Assert.InRange(spin.Y, .4f, .9f);
        AssertNoDialog();
    }

    public void Dispose() => _test.Dispose();

    /// <summary>Answers with the middle of its ball.</summary>
    private Vector2 OpenSpinDialog()
    {
        CoreMenuMangerStaticContainer.instance!.ShowDialog("CoreHitPositionDialog");
        _test.Step(0.3f);
        for (var i = 0; i < 10; i++)
            _test.Step();
        return new Vector2(960, 540);
    }

    private void AssertNoDialog()
    {
        for (var i = 0; i < 10; i++)
            _test.Step();
        Assert.Empty(CoreMenuMangerStaticContainer.instance!.activeDialogsNames);
    }
}
