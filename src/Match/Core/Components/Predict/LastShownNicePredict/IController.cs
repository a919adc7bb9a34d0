/*
 * Takes in a prediction's results for the model's later answers.
 */
using Billiard.Physics.Prediction;

namespace Common.Core.Components.Predict.LastShownNicePredict;

public interface IController
{
    void SetPredictResults(PredictResults predictResults);
}
