/*
 * Checks how the selected cue turns its configuration into limits for a shot, and what the last
 * shown prediction says about the ball ahead. The cue component writes the lengths of the
 * predicted lines into a shared prediction context, which the first test reads back. The second
 * feeds a made-up prediction to its holder and changes the source afterwards.
 */
using Billiard.Physics.Prediction;
using Common.DataTypes;
using Core.Configs.Cues;
using Orvex;
using Quelnum;

namespace Common.Core.Components;

public class SelectedCueTests
{
    [Fact]
    public void CueSetsTheLimitsOfEveryShot()
    {
        var config = new CuesConfig { cueParameterViewRemapForce = [new() { source = 0 }, new() { source = 10, target = 100 }] };
        var deck = new SelectedCue.DeckContext
        {
            cue = new SelectedCue.DeckContext.Cue
            {
                cueRawForce = 12,
                cueLevelSpecification = new CueLevelSpecification { force = 9, accuracy = 14, bounce = 7, spin = 0.8f },
                predict = new CuePredictParameters { accuracyPredictCoefficient = 0.5f, bouncePredictCoefficient = 0.25f },
                forceControlScale = Curve.Linear(0, 0, 1, 1),
            },
        };
        var predict = new Predict.CueContext.Component();
        var cue = new SelectedCue.Component(0.1f, 0, predict, deck, config);
        var changes = 0;
        cue.onCurrentCueChanged += () => changes++;

        // The raw force of 12 is held to 10, the last source in the remapping, while 5 further
        // down passes unchanged. The other two limits come from the level's specification as they
        // are.
        Assert.Equal((10f, 9f, 0.8f), ((float)cue.maxRawForce, (float)cue.maxForce, (float)cue.maxSpin));
        // The greatest length is the parameter times the 0.1 given to the component, and the least
        // is a share of it: 14 gives 1.4 and half of that, 7 gives 0.7 and a quarter of that,
        // 0.175.
        Assert.Equal(0.7f, predict.context.accuracyPredictLengthRange.min, 1e-5f);
        Assert.Equal(1.4f, predict.context.accuracyPredictLengthRange.max, 1e-5f);
        Assert.Equal(0.175f, predict.context.bouncePredictLengthRange.min, 1e-5f);

        cue.RefreshCueSpecificationContext(5, new CueLevelSpecification { force = 6 }, new CuePredictParameters());
        Assert.Equal((5f, 6f, 0f), ((float)cue.maxRawForce, (float)cue.maxForce, (float)cue.maxSpin));
        Assert.Equal(0, predict.context.accuracyPredictLengthRange.max);
        // Refreshing the specification changes the limits without an event. ChangeCueDeck raises
        // one, even for the same deck.
        Assert.Equal(0, changes);
        cue.ChangeCueDeck(deck);
        Assert.Equal(1, changes);
    }

    [Fact]
    public void LastPredictionTellsHowThinTheBallIsHit()
    {
        _ = new Engine();
        var ball = TestBall.Create(4);
        var last = new Predict.LastShownNicePredict.Component(new Balls.Component([ball]));
        Assert.Equal((false, false, null), (last.IsHitBallForbidden(), last.IsBounceExists(), last.GetAccuracyPredictAngle()));

        var one = quelnum.One;
        var results = new PredictResults
        {
            ballPredicts = [new() { endPosition = new QVector2(one, default), bounceLength = one }],
            hasNextBallAccuracyPredict = true,
            nextBallAccuracyPredict = new() { ballId = 4, endPosition = new QVector2(default, one) },
        };
        last.SetPredictResults(results);
        // as a further prediction does, such as one for the bot's choice
        results.ballPredicts.Clear();
        Assert.True(last.IsBounceExists());
        // The cue ball's path points along x and the hit ball's along y, hence 90 degrees. The
        // answer has to survive the clearing of the caller's list.
        Assert.Equal(90, last.GetAccuracyPredictAngle()!.Value, 1e-3f);

        // The ban is read from the ball itself when asked, so it takes effect without a new
        // prediction and also hides the angle.
        ball.forbiddenForFirstHit = true;
        Assert.True(last.IsHitBallForbidden());
        Assert.Null(last.GetAccuracyPredictAngle());
    }
}
