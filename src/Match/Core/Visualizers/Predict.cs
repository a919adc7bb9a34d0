using Billiard.Physics.Prediction;
using Common.Core.Configuration.Predict;

namespace Common.Core.Visualizers.Predict;

using BilliardBall = BilliardBall.BilliardBall;

/// <summary>The aiming lines on the table.</summary>
public interface IPredictVisualizer
{
    void SetTransform(float overTableHeight);
    void ClearNicePredict();
    void ClearDeviatedPredict();

    /// <param name="results">Valid until the next prediction.</param>
    /// <param name="cuePullValue">From 0 to 1.</param>
    /// <param name="predictConfig">How the lines look.</param>
    /// <param name="balls">By their ids in the physics.</param>
    /// <param name="aimToTargetBall">1 for a full hit down to 0 for the thinnest; none unless a ball that may be hit first is hit.</param>
    void SetNicePredict(PredictResults results, float cuePullValue, PredictConfig predictConfig,
        IReadOnlyDictionary<int, BilliardBall> balls, out float? aimToTargetBall);
    void SetDeviatedPredict(PredictGuidedResults results);
    void UpdateNicePredictDrawing(PredictConfig.NicePredict config, float force);
    void UpdateDeviatedPredictDrawing(PredictConfig.DeviatedPredict config);
    void UpdateDeviatedFadeout(float fadeoutDuration, float deltaTime);
}
