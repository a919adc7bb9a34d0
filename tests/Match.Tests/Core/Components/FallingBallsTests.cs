/*
 * Checks the path worked out for a ball that falls into a pocket: a roll to the rim, a swing
 * around it and a way under the table. Fall adds one ball at a pocket centred on (1, 0) and
 * returns the newest entry, whose three movements the tests compare with plain geometry. The last
 * test follows an entry from its drop to its removal.
 */
using System.Numerics;
using Common.Core.Helpers;
using Common.Core.Visualizers.Table;
using Orvex;
using Quelnum;

namespace Common.Core.Components;

public class FallingBallsTests
{
    private const float PocketRadius = 0.06f;
    private const float BallRadius = BilliardHelpers.BallRadius;

    private readonly FallingBalls.Component _component;

    public FallingBallsTests()
    {
        _ = new Engine();
        _component = new FallingBalls.Component(new TestTable());
    }

    private FallingBalls.FallingBallInfo Fall(Vector2 ball, Vector2 velocity)
    {
        _component.AddFallingBall(TestBall.Create(3), 2, new Vector3(1, 0, 0), PocketRadius,
            (QVector2)ball, (QVector2)velocity, QVector3.zero);
        return _component.ballFallingInfos[^1];
    }

    [Fact]
    public void StraightBallRollsToTheFarRimAndSwingsDownThere()
    {
        var fall = Fall(new Vector2(0.94f, 0), new Vector2(2, 0));
        // The ball is 0.06 short of the pocket's centre and goes on until its edge meets the far
        // rim, PocketRadius - BallRadius beyond it. At speed 2 that takes half the distance in
        // time.
        var distance = 0.06f + PocketRadius - BallRadius;
        Assert.Equal(distance / 2, fall.toWallMovementInfo.time, 1e-5f);
        Assert.Equal(0.94f + distance, fall.toWallMovementInfo.endPosition.X, 1e-5f);
        Assert.Equal(fall.toWallMovementInfo.endPosition, fall.rotationMovementInfo.startBallPosition);
        Assert.Equal(90, fall.rotationMovementInfo.angle, 0.1f);
        // a quarter of the rim, then 0.3 to the place under the table
        var rotationEnd = fall.toWallMovementInfo.time + PocketRadius * MathF.PI / 2 / 0.5f;
        // Times count from the start of the fall, not from the step before. At a speed of 0.5 the
        // quarter arc of 0.0942 takes 0.188, and the last 0.3 takes another 0.6.
        Assert.Equal(rotationEnd, fall.rotationMovementInfo.time, 1e-3f);
        Assert.Equal(rotationEnd + 0.6f, fall.underTableMovementInfo.time, 1e-3f);
    }

    [Fact]
    public void BallSwingsToTheSideItCameFrom()
    {
        var left = Fall(new Vector2(0.95f, 0.02f), new Vector2(1, 0));
        var right = Fall(new Vector2(0.95f, -0.02f), new Vector2(1, 0));
        Assert.Equal(-left.rotationMovementInfo.angle, right.rotationMovementInfo.angle, 1e-3f);
        // The opposite sign is checked as well, since two angles of zero would pass the line
        // above.
        Assert.True(left.rotationMovementInfo.angle * right.rotationMovementInfo.angle < 0);
    }

    [Fact]
    public void BallThatPassesThePocketSwingsFromTheRimAtOnce()
    {
        // The ball is beside the centre and already farther out than its edge allows, so there is
        // no roll. It starts from the rim, and the distance it was beyond goes into
        // additionalMagnitude.
        var fall = Fall(new Vector2(1, 0.064f), new Vector2(1, 0));
        Assert.Equal(0, fall.toWallMovementInfo.time);
        Assert.Equal(new Vector2(1, PocketRadius - BallRadius).ToOrvexPos(), fall.rotationMovementInfo.startBallPosition);
        Assert.Equal(0.064f - PocketRadius + BallRadius, fall.rotationMovementInfo.additionalMagnitude, 1e-5f);
        // across its way, so the full swing, backwards from the side it went to
        Assert.Equal(180, MathF.Abs(fall.rotationMovementInfo.angle), 0.1f);
    }

    [Fact]
    public void DropIsAnnouncedAndTheEntryStaysUntilRemoved()
    {
        var dropped = new List<int>();
        _component.onBallDropped += (pocketId, ball) => dropped.AddRange([pocketId, ball.physBallId]);
        Fall(new Vector2(0.94f, 0), Vector2.Zero);
        // BallDrop takes the entry's place in the list, while TryRemove takes the ball's id. An id
        // that isn't falling, such as 1, is ignored.
        _component.BallDrop(0);
        Assert.Equal([2, 3], dropped);
        _component.TryRemove(1);
        Assert.True(_component.hasFallingBalls);
        _component.TryRemove(3);
        Assert.False(_component.hasFallingBalls);
    }
}
