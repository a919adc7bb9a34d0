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
    private int? _hitBallId;
    private bool _isBounceExists;
    private float _accuracyPredictAngle;

    // the next prediction refills the results' list, so all that is asked for is taken out at once
    public void SetPredictResults(PredictResults predictResults)
    {
        var first = predictResults.ballPredicts is [var cueBall, ..] ? cueBall : default;
        var target = predictResults.nextBallAccuracyPredict;
        _hitBallId = predictResults.hasNextBallAccuracyPredict ? target.ballId : null;
        _isBounceExists = !Floats.IsZero((float)first.bounceLength);
        _accuracyPredictAngle = VectorUtilities.Angle((Vector2)(first.endPosition - first.startPosition), (Vector2)(target.endPosition - target.startPosition));
    }

    public bool IsHitBallForbidden() => _hitBallId is { } ball && ballsModel.balls[ball].forbiddenForFirstHit;

    public bool IsBounceExists() => _isBounceExists;

    public float? GetAccuracyPredictAngle() => _hitBallId != null && !IsHitBallForbidden() ? _accuracyPredictAngle : null;
}
