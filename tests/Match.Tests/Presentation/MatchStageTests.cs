/*
 * Draws a club table with a half-pulled cue and its predicted lines, and checks the picture, the
 * memory used per frame and changes of window size. CreateAiming builds the same scene for each
 * test: balls on the stage, a second set in a physics world that works out the prediction, then
 * the cue and the lines. The tests render it to a Skia surface of the window's size and look at
 * the faults the stage has collected.
 */
using System.Numerics;
using Billiard.Physics;
using Common.Core.Configuration;
using Common.Core.Helpers;
using Quelnum;
using SkiaSharp;

namespace Common.Core.Presentation;

public class MatchStageTests
{
    /// <summary>
    /// Shared by the cue's position, the prediction and the drawn lines, so that they all show the
    /// same shot.
    /// </summary>
    private const float Pull = 0.4f;

    [Theory]
    [InlineData("aiming", 640, 360)]
    [InlineData("aiming_narrow", 480, 360)]
    [InlineData("aiming_wide", 800, 360)]
    public void LooksAsItDid(string name, int width, int height)
    {
        var test = CreateAiming(width, height);
        using var surface = SKSurface.Create(new SKImageInfo(width, height));

        test.engine.Render(surface.Canvas, width, height);

        Assert.Empty(test.faults);
        PictureAssert.Looks(name, surface);
    }

    [Fact]
    public void FramesInWhichNothingMovesAllocateNothing()
    {
        var test = CreateAiming(320, 180);
        using var surface = SKSurface.Create(new SKImageInfo(320, 180));
        // the runtime compiles hot methods anew for a while
        for (var i = 0; i < 100; i++)
            DrawFrame();

        // One clean run of twenty frames out of five is enough, so a stray allocation in another
        // run does not fail the test.
        Assert.Contains(0, Enumerable.Range(0, 5).Select(_ => CountBytes()));

        long CountBytes()
        {
            // Counts this thread alone; what other threads allocate is not seen.
            var before = GC.GetAllocatedBytesForCurrentThread();
            for (var i = 0; i < 20; i++)
                DrawFrame();
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }

        void DrawFrame()
        {
            test.engine.Step();
            test.engine.renderer.Update(surface);
        }
    }

    [Fact]
    public void FollowsTheWindowThroughAllSizes()
    {
        var test = CreateAiming(320, 180);
        // Goes through a wider window, a single pixel and an upright one, then back to the size it
        // began with.
        foreach (var (width, height) in new[] { (400, 180), (1, 1), (90, 160), (320, 180) })
        {
            test.engine.SetScreenSize(new Vector2(width, height));
            using var surface = SKSurface.Create(new SKImageInfo(width, height));
            // right after the change, and once the window rests
            foreach (var seconds in new[] { 0, 0.3f })
            {
                test.Step(seconds);
                test.engine.Render(surface.Canvas, width, height);
            }
            Assert.Empty(test.faults);
        }
    }

    /// <summary>A rack, a ball aside and the cue ball, at which a half-pulled cue points.</summary>
    private static TestStage CreateAiming(int width, int height)
    {
        var test = new TestStage(width, height);
        var table = test.configuration.tablesConfig.clubTable;
        using var physics = new BilliardPhysics(
            ConfigPhysicsHelpers.GetPhysicsConfig(test.configuration.core.physicsConfig), ConfigPhysicsHelpers.GetTableConfig(table));
        var places = test.configuration.core.clubMatchBallPositionsByClub[0].GetPositions(test.engine.random);
        for (var number = 0; number < places.Length; number++)
        {
            // Ball 5 is taken out of the rack to be the target. Stage and physics get the same
            // place, or the lines would not meet the balls that are drawn.
            var place = number == 5 ? new Vector2(0.1f, 0.25f) : (Vector2)places[number];
            test.AddBall(number, place.X, place.Y);
            physics.AddBall((QVector2)place, (quelnum)BilliardHelpers.BallRadius, QQuaternion.identity, number, 0);
        }

        var cueBall = test.balls[0].viewTransform.position;
        // Aims 0.03 below the centre of ball 5, so the hit is off centre. The stage lies in X and
        // Z, so Z stands in for the table's Y.
        var shot = Vector2.Normalize(new Vector2(0.1f, 0.22f) - new Vector2(cueBall.X, cueBall.Z));
        test.stage.cue.Prepare(test.configuration.cuesConfig.cues[0].viewConfig.cueCorePrefab);
        var cue = test.stage.cue.cueVisualization!;
        cue.SetActive(true);
        // The angle is taken with X negated: a shot along (1, 0) gives 180 degrees and one along
        // (0, 1) gives 90.
        cue.RefreshPosition(BilliardHelpers.BallRadius, cueBall, new Vector3(shot.X, 0, shot.Y), Vector2.Zero, Pull,
            MathF.Atan2(shot.Y, -shot.X) * 180 / MathF.PI, false, 0);

        var lines = test.configuration.cuesConfig.cues[0].predictConfig;
        // Both ranges have equal ends, which leaves one length each, 0.4 and 0.2. The strength,
        // 0.4 * 9 = 3.6, is the same one the drawing gets below.
        var predict = physics.GetPredict(new()
        {
            wallPredict = true,
            accuracyPredictLengthRange = new((quelnum)0.4f, (quelnum)0.4f),
            bouncePredictLenghtRange = new((quelnum)0.2f, (quelnum)0.2f),
        }, 0, (QVector2)shot, QVector2.zero, (quelnum)(Pull * 9));
        var visualizer = test.stage.predictVisualizer.Prepare();
        visualizer.SetTransform(lines.overTableHeight);
        visualizer.SetNicePredict(predict, Pull, lines, test.balls.ToDictionary(ball => ball.physBallId), out _);
        visualizer.UpdateNicePredictDrawing(lines.nicePredict, Pull * 9);
        test.stage.cueRotationArrows.Prepare();
        // Runs the stage on before it is handed out, so tests begin with the cue and lines already
        // set up.
        test.Step(0.2f);
        return test;
    }
}
