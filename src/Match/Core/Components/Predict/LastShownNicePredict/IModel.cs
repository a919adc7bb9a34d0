namespace Common.Core.Components.Predict.LastShownNicePredict;

public interface IModel
{
    /// <summary>The first ball in the way may not be hit first.</summary>
    bool IsHitBallForbidden();
    bool IsBounceExists();

    /// <summary>Degrees between the cue ball's way and that of the ball it hits.</summary>
    float? GetAccuracyPredictAngle();
}
