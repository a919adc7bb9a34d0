using System.Numerics;
using Billiard.Physics.Prediction;
using Common.Core.Components.ControlState;
using Common.Core.Configuration.Predict;
using Common.Core.Helpers;
using Common.Core.Processes.Predict;
using Common.Core.Visualizers.Predict;
using Quelnum;

namespace Common.Core.Processes;

using BilliardBall = BilliardBall.BilliardBall;

public class PredictTests : IPredictVisualizer
{
    private readonly List<string> _calls = [];
    private PredictResults _lines;

    [Theory]
    [InlineData(180f, 0.3f)]
    [InlineData(178f, 1f)]
    [InlineData(184.2f, 0.6f)]
    public void FirstLineEndsWhereTheCueBallTouches(float angle, float pull)
    {
        var match = new TestMatch([new(-0.5f, 0), new(0.2f, 0.01f), new(0.25f, -0.09f)]);
        match.Aim(angle, pull);
        var prediction = new PredictResultFactory(match.physics, match.cueContext).GetPredictResult(
            (Vector2)match.cueAngle.direction, Vector2.Zero, (float)match.cuePull.force);
        var line = prediction.ballPredicts[0];
        Assert.Equal(new QVector2((quelnum)(-0.5f), quelnum.Zero), line.startPosition);
        Assert.True(prediction.hasNextBallAccuracyPredict);
        var (end, nextBall) = ((Vector2)line.endPosition, prediction.nextBallAccuracyPredict.ballId);

        var target = (Vector2)match.physics.GetPosition(nextBall);
        match.hitInput.Hit();
        while (match.physics.GetBallInfo(nextBall).linearVelocity.squaredLength.IsZero())
            match.Frame(1 / 256f);

        // a struck ball leaves along the line of the centres
        var direction = Vector2.Normalize((Vector2)match.physics.GetBallInfo(nextBall).linearVelocity);
        var touch = target - 2 * BilliardHelpers.BallRadius * direction;
        Assert.Equal(0, Vector2.Distance(end, touch), 1e-5f);
    }

    [Theory]
    [InlineData(0.4f, 0)]
    [InlineData(0.9f, 1)]
    [InlineData(0.9f, -1)]
    public void CueBallLeavesTheCushionAlongItsLine(float pull, float spinX)
    {
        var match = new TestMatch([new(-0.7f, 0)]);
        match.Aim(95, pull);
        match.spinInput.Set(new QVector2((quelnum)spinX, quelnum.Zero));
        CreateRefresher(match, new()).Tick(CreateContexts(match).GeneratePredictRefresherTickContext(0.1f));
        var line = (Vector2)_lines.ballPredicts[0].bounceDirection;

        match.hitInput.Hit();
        for (var frame = 0; frame < 1000 && match.physics.GetBallInfo(0).linearVelocity.y >= quelnum.Zero; frame++)
            match.Frame(1 / 256f);
        var way = (Vector2)match.physics.GetBallInfo(0).linearVelocity;
        Assert.InRange(VectorUtilities.SignedAngle(line, way), -1, 1);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(-1)]
    [InlineData(1)]
    public void SoftShotStopsWhereTheFilledLineEnds(float spinY)
    {
        var match = new TestMatch([new(-1.1f, 0)]);
        match.Aim(180, 0.2f);
        match.spinInput.Set(new QVector2(quelnum.Zero, (quelnum)spinY));
        CreateRefresher(match, new()).Tick(CreateContexts(match).GeneratePredictRefresherTickContext(0.1f));
        var line = _lines.ballPredicts[0];
        var end = (Vector2)line.startPosition + (Vector2)(line.endPosition - line.startPosition) * (float)line.reachedDistancePercent;

        match.hitInput.Hit();
        match.FinishShot();
        Assert.InRange(Vector2.Distance(end, (Vector2)match.physics.GetPosition(0)), 0, 0.02f);
    }

    [Fact]
    public void LinesStayForAMomentAfterAShotAndGoAtOnceOtherwise()
    {
        var match = new TestMatch([new(-0.5f, 0), new(0.2f, 0)]);
        var aimToTarget = new Components.Predict.AimToTarget.Component();
        var refresher = CreateRefresher(match, aimToTarget);
        var contexts = CreateContexts(match);
        match.Aim(180, 0.5f);

        Assert.Equal(["clear", "set", "draw"], Tick(0.1f));
        Assert.Equal(0.5f, aimToTarget.getValue);

        match.controlState.SetState(State.Hitting);
        Assert.Empty(Tick(0.1f));
        match.controlState.SetState(State.Disabled);
        Assert.Empty(Tick(0.1f));
        Assert.Empty(Tick(0.15f));
        Assert.Equal(["clear", "draw"], Tick(0.1f));

        match.controlState.SetState(State.Controlling);
        Assert.Contains("set", Tick(0.1f));
        match.dragInput.StartDrag(0);
        Assert.Equal(["clear", "draw"], Tick(0.1f));

        List<string> Tick(float deltaTime)
        {
            _calls.Clear();
            refresher.Tick(contexts.GeneratePredictRefresherTickContext(deltaTime));
            return _calls;
        }
    }

    private PredictRefresher CreateRefresher(TestMatch match, Components.Predict.AimToTarget.Component aimToTarget) => new(
        match.physics, this, match.balls, new Components.Predict.LastShownNicePredict.Component(match.balls), match.cueContext, aimToTarget);

    private static PredictRefresherTickContextFactory CreateContexts(TestMatch match) => new(
        match.controlState, match.draggingBall, match.cueAngle, match.spin, match.cuePull, match.selectedCue);

    void IPredictVisualizer.SetTransform(float overTableHeight) { }

    void IPredictVisualizer.ClearNicePredict() => _calls.Add("clear");

    void IPredictVisualizer.ClearDeviatedPredict() { }

    void IPredictVisualizer.SetNicePredict(PredictResults results, float cuePullValue, PredictConfig predictConfig,
        IReadOnlyDictionary<int, BilliardBall> balls, out float? aimToTargetBall)
    {
        _calls.Add("set");
        _lines = results;
        aimToTargetBall = cuePullValue;
    }

    void IPredictVisualizer.SetDeviatedPredict(PredictGuidedResults results) { }

    void IPredictVisualizer.UpdateNicePredictDrawing(PredictConfig.NicePredict config, float force) => _calls.Add("draw");

    void IPredictVisualizer.UpdateDeviatedPredictDrawing(PredictConfig.DeviatedPredict config) { }

    void IPredictVisualizer.UpdateDeviatedFadeout(float fadeoutDuration, float deltaTime) { }
}
