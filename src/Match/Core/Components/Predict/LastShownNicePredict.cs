using System.Numerics;
using Billiard.Physics.Prediction;
using Common.Core.Helpers;
using QuarnMobile.MathHelpers;

namespace Common.Core.Components.Predict.LastShownNicePredict;

public interface IModel
{
    /// <summary>The first ball in the way may not be hit first.</summary>
    bool IsHitBallForbidden();
    bool IsBounceExists();

    /// <summary>Degrees between the cue ball's way and that of the ball it hits.</summary>
    float? GetAccuracyPredictAngle();
}

public interface IController
{
    void SetPredictResults(PredictResults predictResults);
}

public sealed class Component(Balls.IModel ballsModel) : IModel, IController
{
    private PredictResults? _lastShownNicePredictResult;

    public void SetPredictResults(PredictResults predictResults) => _lastShownNicePredictResult = predictResults;

    public bool IsHitBallForbidden() =>
        _lastShownNicePredictResult is { hasNextBallAccuracyPredict: true } result
        && ballsModel.balls[result.nextBallAccuracyPredict.ballId].forbiddenForFirstHit;

    public bool IsBounceExists() =>
        _lastShownNicePredictResult is { ballPredicts: [var first, ..] } && !Floats.IsZero((float)first.bounceLength);

    public float? GetAccuracyPredictAngle()
    {
        if (_lastShownNicePredictResult is not { hasNextBallAccuracyPredict: true } result || IsHitBallForbidden())
            return null;
        var cuePath = result.ballPredicts is [var first, ..] ? (Vector2)(first.endPosition - first.startPosition) : Vector2.Zero;
        var target = result.nextBallAccuracyPredict;
        return VectorUtilities.Angle(cuePath, (Vector2)(target.endPosition - target.startPosition));
    }
}
