/*
 * Checks the aiming lines worked out for a shot of ball 0. GetPredict follows the shot from ball
 * to ball and returns one entry in ballPredicts for each ball it follows, plus an accuracy line
 * for the next ball struck if the depth ran out before a cushion or pocket ended the chain.
 * GetGuidedPredict instead takes the balls and their distances from a list. Depth 0 still gives
 * the first line, and expected lengths rest on the ranges in Config.
 */
using QuarnMobile.MathHelpers;
using Quelnum;
using static Billiard.Physics.TestTable;

namespace Billiard.Physics.Prediction;

public class PredictCalculatorTests
{
    /// <summary>
    /// Tests depend on these ranges: a full hit gets the longest accuracy line, 0.5, and a bounce
    /// off a cushion gets the longest bounce, 0.4. Changing them means working out the expected
    /// positions anew.
    /// </summary>
    private static PredictCalculationConfig Config(int deep, bool wallPredict = true, bool wallFriction = false) => new()
    {
        deep = deep,
        wallPredict = wallPredict,
        wallFriction = wallFriction,
        accuracyPredictLengthRange = new Range<quelnum>((quelnum)0.1f, (quelnum)0.5f),
        bouncePredictLenghtRange = new Range<quelnum>((quelnum)0.2f, (quelnum)0.4f),
    };

    private static void AssertNear(QVector2 expected, QVector2 actual) =>
        Assert.True((float)(expected - actual).length < 1e-4f, $"expected {expected}, got {actual}");

    /// <summary>
    /// Only the direction of (x, y) counts, since it is normalized; the strength of the shot is in
    /// speed alone.
    /// </summary>
    private static PredictResults Predict(BilliardPhysics physics, PredictCalculationConfig config, float x, float y, float speed = 5) =>
        physics.GetPredict(config, 0, QVector2.Normalize(Vector(x, y)), default, (quelnum)speed);

    [Fact]
    public void StraightShotGivesTheLongestAccuracyLineAndTheShortestBounce()
    {
        var result = Predict(Create((0, 0), (0.5f, 0)), Config(0), 1, 0);
        var line = Assert.Single(result.ballPredicts);
        Assert.Equal((0, 1f), (line.ballId, (float)line.reachedDistancePercent));
        // The line ends at the shooter's centre on contact, two radii short of the struck ball:
        // 0.5 - 0.057 = 0.443.
        AssertNear(Vector(0.443f, 0), line.endPosition);
        // The cap wins over the lower end of the bounce range, 0.2, and leaves just one ball
        // radius.
        Assert.Equal(0.0285f, (float)line.bounceLength, 1e-4); // capped by the struck ball right ahead

        Assert.True(result.hasNextBallAccuracyPredict);
        Assert.Equal(1, result.nextBallAccuracyPredict.ballId);
        // The struck ball starts at 0.5 and gets the full 0.5 of the accuracy range.
        AssertNear(Vector(1, 0), result.nextBallAccuracyPredict.endPosition);
        Assert.Equal(1f, (float)result.nextBallAccuracyPredict.reachedDistancePercent);
    }

    [Fact]
    public void ThinCutSendsTheBallsApart()
    {
        var result = Predict(Create((0, 0), (0.5f, 0.05f)), Config(0), 1, 0);
        var line = result.ballPredicts[0];
        // A struck ball leaves along the line of centres at contact. That line climbs 0.05 over
        // 0.057, about 61 degrees from the aim, so the shooter must turn downwards, with a long
        // bounce and a short accuracy line.
        var send = Vector(0.5f, 0.05f) - line.endPosition;
        var accuracy = result.nextBallAccuracyPredict;
        AssertNear(QVector2.Normalize(send), QVector2.Normalize(accuracy.endPosition - accuracy.startPosition));
        Assert.True(line.bounceDirection.y < quelnum.Zero);
        Assert.InRange((float)line.bounceLength, 0.3f, 0.4f);
        Assert.InRange((float)(accuracy.endPosition - accuracy.startPosition).length, 0.1f, 0.3f);
    }

    [Fact]
    public void CushionEndsTheChainWithABounce()
    {
        var physics = Create((0.5f, 0));
        var result = Predict(physics, Config(3), 1, 2);
        var line = Assert.Single(result.ballPredicts);
        Assert.False(result.hasNextBallAccuracyPredict);
        // The centre stops one radius before the cushion, 0.635 - 0.0285 = 0.6065. The aim (1, 2)
        // moves half as far in x as in y, hence the halved term.
        AssertNear(Vector(0.5f + 0.6065f / 2, 0.6065f), line.endPosition);
        AssertNear(QVector2.Normalize(Vector(1, -2)), line.bounceDirection);
        Assert.Equal(0.4f, (float)line.bounceLength);

        line = Assert.Single(Predict(physics, Config(3, wallPredict: false), 1, 2).ballPredicts);
        Assert.Equal((QVector2.zero, quelnum.Zero), (line.bounceDirection, line.bounceLength));

        line = Assert.Single(Predict(physics, Config(3, wallFriction: true), 1, 2).ballPredicts);
        // With wallFriction the part of the direction across the cushion shrinks to 0.8 of its
        // size: 2 / sqrt(5) = 0.894 becomes 0.716, pointing back.
        Assert.Equal(-0.8f * 2 / float.Sqrt(5), (float)line.bounceDirection.y, 1e-4);
    }

    [Fact]
    public void PocketEndsTheChain()
    {
        var result = Predict(Create((0, 0), (0, 0.3f)), Config(5), 0, 1);
        Assert.Equal([0, 1], result.ballPredicts.Select(line => line.ballId));
        Assert.False(result.hasNextBallAccuracyPredict);
        // The end at y 0.633 lies beyond 0.6065, where a cushion would have stopped the ball.
        Assert.Equal(0.69f - 0.052f - 0.005f, (float)result.ballPredicts[1].endPosition.y, 1e-4);
        Assert.Equal(quelnum.Zero, result.ballPredicts[1].bounceLength);
    }

    [Fact]
    public void WeakShotFallsShort()
    {
        // The struck ball is 1.943 of travel away. A shot that can't get there still draws its
        // line, with a share between 0 and 1, and passes nothing on.
        var result = Predict(Create((-1, 0), (1, 0)), Config(0), 1, 0, speed: 0.3f);
        Assert.InRange((float)result.ballPredicts[0].reachedDistancePercent, 0.05f, 0.95f);
        Assert.Equal(quelnum.Zero, result.nextBallAccuracyPredict.reachedDistancePercent);

        result = Predict(Create((-1, 0), (1, 0)), Config(0), 1, 0, speed: 0);
        Assert.Equal(quelnum.Zero, result.ballPredicts[0].reachedDistancePercent);
    }

    [Fact]
    public void FrozenBallStays()
    {
        var physics = Create((0, 0), (0.5f, 0));
        physics.SetBallFrozen(1, 1);
        var result = Predict(physics, Config(0), 1, 0);
        // The direction carries the loss of the hit in its length, 0.9, so callers can't take it
        // for a unit vector. The frozen ball's own line has no length.
        AssertNear(Vector(-0.9f, 0), result.ballPredicts[0].bounceDirection);
        Assert.Equal(0.4f, (float)result.ballPredicts[0].bounceLength);
        Assert.Equal(Vector(0.5f, 0), result.nextBallAccuracyPredict.endPosition);
    }

    [Fact]
    public void DepthBelowZeroGivesNothing()
    {
        var result = Predict(Create((0, 0), (0.5f, 0)), Config(-1), 1, 0);
        Assert.Empty(result.ballPredicts);
        Assert.False(result.hasNextBallAccuracyPredict);
    }

    [Fact]
    public void GuidedLineFollowsItsBallsEvenWhenItMissesThem()
    {
        var physics = Create((0, 0), (0.5f, 0), (1f, 0.3f), (0.2f, 0.3f));
        // The guide's distances decide the line ends: ball 0 stops at 0.4 though contact is at
        // 0.443, and ball 1 runs from 0.5 to 0.7.
        PredictGuide[] guide = [new() { ballId = 0, reachedDistance = (quelnum)0.4f }, new() { ballId = 1, reachedDistance = (quelnum)0.2f }];

        var hit = physics.GetGuidedPredict(Config(5), guide, Vector(1, 0)).ballPredicts;
        Assert.Equal(2, hit.Count);
        AssertNear(Vector(0.4f, 0), hit[0].endPosition);
        AssertNear(Vector(0.7f, 0), hit[1].endPosition);
        Assert.Equal((1f, 1f), ((float)hit[0].reachedDistancePercent, (float)hit[1].reachedDistancePercent));

        // This aim passes every ball. The point of the aim line nearest to ball 1 is (0.25, 0.25),
        // and from there to (0.5, 0) gives the direction (1, -1). The line is kept, and a reached
        // share of zero tells that the ball isn't hit.
        var missed = physics.GetGuidedPredict(Config(5), guide, QVector2.Normalize(Vector(1, 1))).ballPredicts;
        Assert.Equal(2, missed.Count);
        AssertNear(Vector(0.5f, 0), missed[1].startPosition);
        AssertNear(QVector2.Normalize(Vector(1, -1)) * (quelnum)0.2f, missed[1].endPosition - missed[1].startPosition);
        Assert.Equal(quelnum.Zero, missed[1].reachedDistancePercent);
        // The depth limits a guided line too: two guide entries, but one line at depth 0.
        Assert.Single(physics.GetGuidedPredict(Config(0), guide, Vector(1, 0)).ballPredicts);
    }
}
