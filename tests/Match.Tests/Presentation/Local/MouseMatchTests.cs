using System.Numerics;
using Client.Core;
using Client.Core.Rules;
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
            if (!mouse.canPlay)
            {
                test.Step();
                continue;
            }
            if (test.match.cueBall.billiardBall.drag != BallDrags.NoDragging)
                mouse.Drag(mouse.Find(test.match.cueBall), mouse.Find(test.match.cueBall) + new Vector2(-40, 60));
            var target = test.match.balls.First(ball => !ball.billiardBall.pocketed && test.match.IsPlayerTargetBall(ball.billiardBall.physBallId));
            mouse.Tap(mouse.Find(target));
            test.Step(0.3f);
            var aim = mouse.Find(target) - mouse.Find(test.match.cueBall);
            var direction = (Vector2)test.table.cueAngleModel.direction;
            Assert.True(Vector2.Dot(Vector2.Normalize(aim with { Y = -aim.Y }), direction) > 0.999f, "The cue points at the tapped ball");

            mouse.Shoot(360);
            test.StepUntil(() => !mouse.canPlay);
            shots++;
        }
        Assert.True(shots > 2);
        Assert.NotNull(test.match.matchResult);
    }
}
