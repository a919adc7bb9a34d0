using System.Numerics;
using Billiard.Physics.Prediction;
using Common.Core.Configuration.Predict;
using Common.Core.Presentation;
using Quelnum;

namespace Common.Core.Visualizers.Predict;

using BilliardBall = BilliardBall.BilliardBall;

public class PredictDrawerTests
{
    private const float Radius = 0.0285f;

    private readonly TestStage _test = new();
    private readonly PredictConfig _config;
    private readonly Dictionary<int, BilliardBall> _balls = [];

    public PredictDrawerTests()
    {
        _config = _test.configuration.cuesConfig.cues[0].predictConfig;
        _balls.Add(7, _test.AddBall(7, 0.5f, 0));
        visualizer.Prepare();
    }

    private PredictVisualizer visualizer => _test.stage.predictVisualizer;
    private NicePredictDrawer nice => visualizer.GetComponentInChildren<NicePredictDrawer>()!;

    [Theory]
    [InlineData(0, 1)]
    [InlineData(60, 0.5f)]
    [InlineData(90, 0)]
    public void MeasuresHowFullTheBallIsHit(float cut, float expected)
    {
        Show(CreateShot(cut, 1), 0);

        Assert.Equal(expected, _aimToTarget!.Value, 1e-5f);
    }

    [Fact]
    public void NothingIsShownBeyondAForbiddenBall()
    {
        _balls[7].forbiddenForFirstHit = true;

        Show(CreateShot(30, 1), 0);

        Assert.Null(_aimToTarget);
        Assert.Single(nice.lines);
        Assert.Equal(new BreakMark(true, new Vector2(0.4f, 0), Radius), nice.breakMark);
        Assert.True(nice.transform.Find("Break mark")!.sceneObject.activeSelf);

        visualizer.ClearNicePredict();
        visualizer.UpdateNicePredictDrawing(_config.nicePredict, 0);
        Assert.False(nice.transform.Find("Break mark")!.sceneObject.activeSelf);
    }

    [Fact]
    public void ForceFillsTheLineAsFarAsItReaches()
    {
        Show(CreateShot(0, 0.5f), 0.5f);

        var front = Lines(_config.nicePredict.frontThickness);
        var filled = front.Single(line => line.start == Vector2.Zero);
        Assert.Equal(new Vector2(0.2f, 0), filled.end);
        Assert.Equal(_config.nicePredict.forceFillGradient.Evaluate(0.5f), filled.color);
        // the rest ends where the ring of the contact begins
        var rest = front.Single(line => line.start == new Vector2(0.2f, 0));
        Assert.Equal(0.4f - Radius, rest.end.X, 1e-5f);
        Assert.Equal(_config.nicePredict.frontColor, rest.color);
    }

    [Theory]
    [InlineData(0, 1.27f, 0)]
    [InlineData(90, 0.5f, 0.635f)]
    public void LinesEndAtTheCushions(float cut, float x, float y)
    {
        Show(CreateShot(cut, 1, 1.5f), 0);

        Assert.Equal(x, nice.lines[^1].end.X, 1e-4f);
        Assert.Equal(y, nice.lines[^1].end.Y, 1e-4f);
    }

    [Fact]
    public void OnlyAPulledCueMakesLinesGlow()
    {
        Show(CreateShot(0, 1), 0);
        Assert.DoesNotContain(Shapes(), shape => shape.glow > 0);

        Show(CreateShot(0, 1), 1);
        Assert.Contains(Shapes(), shape => shape.glow > 0);
    }

    [Fact]
    public void LinesFadeOnceTheyAreNotNeeded()
    {
        Show(CreateShot(0, 1), 0);
        visualizer.ClearNicePredict();
        visualizer.UpdateNicePredictDrawing(_config.nicePredict, 0);
        _test.Step(0.1f);
        Assert.All(Shapes(), shape => Assert.InRange(shape.fade, 0.1f, 0.9f));
        Assert.NotEmpty(Shapes());
        _test.Step(0.1f);
        Assert.Empty(Shapes());
    }

    [Fact]
    public void DeviatedLinesFadeOut()
    {
        var drawer = visualizer.GetComponentInChildren<DeviatedPredictDrawer>()!;
        visualizer.SetDeviatedPredict(new PredictGuidedResults
        {
            ballPredicts = [new() { endPosition = new((quelnum)0.3f, quelnum.Zero), reachedDistancePercent = quelnum.One }],
        });
        visualizer.UpdateDeviatedFadeout(0.2f, 0.1f);
        Assert.Equal(0.5f, drawer.fadeOutPercent);
        visualizer.UpdateDeviatedFadeout(0, 0.01f);
        Assert.Equal(1, drawer.fadeOutPercent);

        visualizer.ClearDeviatedPredict();
        visualizer.UpdateDeviatedPredictDrawing(_config.deviatedPredict);
        Assert.Equal(0, drawer.fadeOutPercent);
        Assert.Empty(Shapes());
    }

    private float? _aimToTarget;

    private void Show(PredictResults shot, float pull)
    {
        visualizer.ClearNicePredict();
        visualizer.SetNicePredict(shot, pull, _config, _balls, out _aimToTarget);
        visualizer.UpdateNicePredictDrawing(_config.nicePredict, pull * 8);
    }

    /// <summary>0.4 m to the right, where ball 7 is sent off at an angle.</summary>
    private static PredictResults CreateShot(float cut, float reached, float way = 0.2f)
    {
        var (sin, cos) = MathF.SinCos(cut * MathF.PI / 180);
        var contact = new QVector2((quelnum)0.4f, quelnum.Zero);
        return new PredictResults
        {
            ballPredicts = [new() { radius = (quelnum)Radius, endPosition = contact, reachedDistancePercent = (quelnum)reached }],
            hasNextBallAccuracyPredict = true,
            nextBallAccuracyPredict = new()
            {
                ballId = 7,
                startPosition = new((quelnum)0.5f, quelnum.Zero),
                endPosition = new((quelnum)(0.5f + way * cos), (quelnum)(way * sin)),
                reachedDistancePercent = (quelnum)reached,
            },
        };
    }

    private AimShape[] Shapes() => visualizer.GetComponentsInChildren<AimShape>();

    private AimLine[] Lines(float thickness)
        => [.. visualizer.GetComponentsInChildren<AimLine>().Where(line => line.thickness == thickness && line.glow == 0)];
}
