using System.Numerics;
using Common.Core.Components.ControlState;
using Common.Core.Helpers;
using Quelnum;

namespace Common.Core.Processes;

public class SimulatorTests
{
    private static readonly Vector2[] _rack = TestMatch.rack;

    private static string BreakRack(Func<int, float> frameTime)
    {
        var match = new TestMatch(_rack);
        match.Aim(180.5f, 1);
        match.hitInput.Hit();
        for (var frame = 0; match.controlState.state != State.Controlling; frame++)
            match.Frame(frameTime(frame));
        return match.simulator.GetPhysicsHash();
    }

    [Fact]
    public void ShotEndsTheSameWhateverTheFramesTake()
    {
        var hash = BreakRack(_ => 1 / 60f);
        Assert.Equal(hash, BreakRack(_ => 1 / 30f));
        Assert.Equal(hash, BreakRack(_ => 1 / 144f));
        Assert.Equal(hash, BreakRack(frame => frame == 40 ? 1 : 1 / 60f));
    }

    [Theory]
    [InlineData(1f / 64, 4, 4)]
    [InlineData(2.5f / 256, 2, 3)] // half a step is left, which makes the next frame 3 steps
    [InlineData(3.5f / 256, 4, 3)] // half a step too many, which the next frame pays back
    [InlineData(1f, 26, 26)] // of a stall only a tenth of a second counts
    public void FramesRunWholeSteps(float deltaTime, int steps, int nextSteps)
    {
        var match = new TestMatch([Vector2.Zero]);
        var counts = new List<int>();
        match.simulator.onSimulationResult += result => counts.Add(result.stats.steps);
        match.simulator.ApplyForcedHits([new() { force = quelnum.One, hitDirection = new(quelnum.One, quelnum.Zero) }]);
        match.simulator.Tick(deltaTime);
        match.simulator.Tick(deltaTime);
        Assert.Equal([steps, nextSteps], counts);
    }

    [Fact]
    public void PottedBallFallsIntoTheGutterBeforeTheShotEnds()
    {
        // straight into the corner pocket
        var match = new TestMatch([new(-0.2f, -0.2f), new(1.0f, 0.4f)]);
        var ball = match.balls.balls[1];
        match.simulator.PlacePocketedBallOnTable(Pocketed(match, ball), (QVector2)new Vector2(1.15f, 0.52f));
        var toPocket = new Vector2(1.298f, 0.663f) - new Vector2(1.15f, 0.52f);
        match.simulator.ApplyForcedHits([new() { physBallId = 1, force = (quelnum)1.5f, hitDirection = (QVector2)toPocket }]);

        while (!match.physics.sleeping)
            match.Frame(1 / 60f);
        Assert.True(match.simulator.isSimulating);
        Assert.True(ball.pocketed);
        Assert.Throws<InvalidOperationException>(match.simulator.SaveState);

        match.FinishShot();
        Assert.Equal([ball], match.table.gutterBalls);
        var rolling = Assert.Single(match.sounds.sounds, sound => sound.name == "pocket_ball_rolling");
        Assert.True(rolling is { isLooped: true, isValid: false });
        Assert.Equal(2, Assert.Single(match.pocketed).pocketId);
    }

    [Fact]
    public void LoadedStateMovesTheBallsAndPocketsThoseItLacks()
    {
        var match = new TestMatch(_rack[..3]);
        var state = match.simulator.SaveState();
        var hash = match.simulator.GetPhysicsHash();
        var late = match.AddBall(new(0.3f, 0.3f));
        match.simulator.TryMoveBall(match.balls.balls[0], (QVector2)new Vector2(0.1f, 0.2f));
        match.simulator.SetBallPocketed(match.balls.balls[1]);

        match.simulator.LoadState(state);
        Assert.Equal(new Vector2(-0.7f, 0).ToOrvexPos(), match.balls.balls[0].viewTransform.position);
        Assert.False(match.balls.balls[1].pocketed);
        Assert.True(late.pocketed);
        Assert.Equal([late], match.table.gutterBalls);

        match.simulator.RemoveBall(late);
        Assert.Equal(hash, match.simulator.GetPhysicsHash());
    }

    [Fact]
    public void BallAddedAfterARemovalGetsAnIdOfItsOwn()
    {
        var match = new TestMatch(_rack[..3]);
        match.simulator.RemoveBall(match.balls.balls[1]);
        Assert.Equal(3, match.AddBall(new(0.1f, 0.1f)).physBallId);
        Assert.Equal([0, 2, 3], match.balls.balls.Keys);
    }

    [Fact]
    public void DraggedBallMovesInThePhysics()
    {
        var match = new TestMatch(_rack[..1]);
        match.dragInput.StartDrag(0);
        match.dragInput.Drag((QVector2)new Vector2(0.5f, 0.1f));
        Assert.Equal((QVector2)new Vector2(0.5f, 0.1f), match.physics.GetPosition(0));
        Assert.Equal(new Vector2(0.5f, 0.1f).ToOrvexPos(), match.balls.balls[0].viewTransform.position);
    }

    private static BilliardBall.BilliardBall Pocketed(TestMatch match, BilliardBall.BilliardBall ball)
    {
        match.simulator.SetBallPocketed(ball);
        Assert.Equal([ball], match.table.gutterBalls);
        return ball;
    }
}
