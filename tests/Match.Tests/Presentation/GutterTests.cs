/*
 * Checks the gutter, where balls roll along a spline one after another and rest against each other
 * at its end. The local Tick helper drives it directly in frames of 1/60 s; the stage's own Step
 * is needed only for a new window size to take effect. The gutter is active only in windows wide
 * enough, but it accepts balls in either case.
 */
using System.Numerics;
using Art.Table;
using Common.Core.Presentation;

namespace Common.Core.Visualizers.Table;

public class GutterTests
{
    private const float Diameter = 0.057f;

    [Fact]
    public void BallsRollInOneAfterAnotherAndCloseUp()
    {
        // A ratio of 400 to 180, about 2.22, leaves room: 1480 to 720 is enough, 1440 to 720 is
        // not.
        var test = new TestStage(400, 180);
        var gutter = test.stage.table.gutter;
        var end = gutter.spline.end;
        var balls = Enumerable.Range(1, 3).Select(number => test.AddBall(number, 0, 0)).ToArray();
        foreach (var ball in balls)
            gutter.AddBall(ball);

        Tick(gutter, 0.12f);
        Assert.Equal(gutter.spline.start.X, balls[0].viewTransform.position.X, 1e-4f);
        // The second ball has not entered yet and is still where it was added.
        Assert.Equal(0, balls[1].viewTransform.position.X);

        Tick(gutter, 3);
        Assert.Equal([0, Diameter, 2 * Diameter], balls.Select(GetDistanceToEnd), Equal);
        // One rolling sound serves all three balls and has ended by now; each arrival adds a hit.
        Assert.Equal(["ball_gutter_rolling", "hit_ball", "hit_ball", "hit_ball"], test.sounds.sounds.Select(sound => sound.name));
        Assert.False(test.sounds.sounds[0].isValid);

        Assert.True(gutter.TryRemoveBall(balls[0]));
        Assert.False(gutter.TryRemoveBall(balls[0]));
        Tick(gutter, 1);
        // With the foremost ball gone, the other two move up by one diameter.
        Assert.Equal([0, Diameter], balls.Skip(1).Select(GetDistanceToEnd), Equal);

        float GetDistanceToEnd(BilliardBall.BilliardBall ball) => Vector3.Distance(end, ball.viewTransform.position);

        static bool Equal(float a, float b) => MathF.Abs(a - b) < 1e-4f;
    }

    /// <summary>A table that is painted before it opens knows only the window.</summary>
    [Theory]
    [InlineData(1440, false)]
    [InlineData(1480, true)]
    public void ItIsPaintedWhereItHoldsBalls(int width, bool hasRoom)
    {
        Assert.Equal(hasRoom, new TestStage(width, 720).stage.table.gutter.isActive);
        Assert.Equal(hasRoom, new TableLayout(width, 720).hasBallReturn);
    }

    [Fact]
    public void BallsQueueUnseenUntilTheWindowHasRoom()
    {
        var test = new TestStage();
        var gutter = test.stage.table.gutter;
        var ball = test.AddBall(1, 0, 0);
        var changes = 0;
        gutter.onActivityChanged += () => changes++;

        gutter.AddBall(ball);
        Tick(gutter, 3);
        Assert.False(ball.viewTransform.sceneObject.activeSelf);
        Assert.Empty(test.sounds.sounds);

        test.engine.SetScreenSize(new Vector2(400, 180));
        test.Step();
        Tick(gutter, 0.1f);
        Assert.True(ball.viewTransform.sceneObject.activeSelf);
        // In the test above a ball is still at the start after 0.12 s. This one is at the end
        // sooner, so its way was covered while unseen.
        Assert.Equal(0, Vector3.Distance(gutter.spline.end, ball.viewTransform.position), 1e-4f);
        Assert.Equal(1, changes);
    }

    private static void Tick(Gutter gutter, float seconds)
    {
        // The time is rounded up to whole frames: 0.12 s makes 8 ticks.
        for (var time = 0f; time < seconds; time += 1 / 60f)
            gutter.Tick(1 / 60f);
    }
}
