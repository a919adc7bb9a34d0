/*
 * Checks how the ball collection searches by distance and keeps its order when balls come and go.
 * The balls are made by hand, without a running match.
 */
using System.Numerics;
using Common.DataTypes;
using Orvex;

namespace Common.Core.Components;

public class BallsTests
{
    public BallsTests() => _ = new Engine();

    [Fact]
    public void ClosestBallIsFoundAsSeenFromAbove()
    {
        var near = TestBall.Create(4, 0.1f);
        var twin = TestBall.Create(2, -0.1f);
        var stripe = TestBall.Create(9, 0.5f, target: PlayerBallsTargets.Stripes);
        var balls = new Balls.Component([near, twin, stripe]);

        // The point is 7 high and the distance is still 0.1, so height doesn't count. The twin is
        // just as near, and the ball that came first wins.
        Assert.Same(near, balls.GetClosestBall(new Vector3(0, 7, 0), out var distance));
        Assert.Equal(0.1f, distance, 1e-6f);
        Assert.Same(stripe, balls.GetClosestBall(Vector3.Zero, out distance, PlayerBallsTargets.Stripes));
        Assert.Equal(0.5f, distance, 1e-6f);

        near.pocketed = twin.pocketed = stripe.pocketed = true;
        Assert.Null(balls.GetClosestBall(Vector3.Zero, out distance));
        Assert.Equal(0, distance);
    }

    [Fact]
    public void BallsStayInTheOrderInWhichTheyCame()
    {
        var (first, second, third, fourth) = (TestBall.Create(3), TestBall.Create(1), TestBall.Create(2), TestBall.Create(0));
        var balls = new Balls.Component([first, second, third]);
        balls.RemoveBall(first);
        // Removing a ball that is already gone does nothing, whereas adding a second ball with the
        // id 2 throws.
        balls.RemoveBall(first);
        balls.AddBall(fourth);
        Assert.Equal([second, third, fourth], balls.balls.Values);
        Assert.Throws<ArgumentException>(() => balls.AddBall(TestBall.Create(2)));
    }
}
