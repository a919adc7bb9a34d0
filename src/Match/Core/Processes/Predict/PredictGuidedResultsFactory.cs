/*
 * Turns the ways of a finished prediction into guides, each a ball id with a distance, and has the
 * physics follow them to the depth set for the deviated prediction.
 */
using System.Numerics;
using Billiard.Physics;
using Billiard.Physics.Prediction;
using Common.Core.Components.Predict.CueContext;
using Quelnum;

namespace Common.Core.Processes.Predict;

/// <summary>Asks the physics to go the ways of a prediction once more, to another depth.</summary>
public sealed class PredictGuidedResultsFactory(BilliardPhysics physics, IModel predictCueContextModel)
{
    /// <summary>
    /// Refilled by each call and handed to the physics as it is. Three is only the starting
    /// capacity; the list grows if needed.
    /// </summary>
    private readonly List<PredictGuide> _predictBallsGuide = new(3);

    public PredictGuidedResults GetPredictGuidedResults(QVector2 hitDirection, PredictResults nicePredictResult)
    {
        _predictBallsGuide.Clear();
        foreach (var way in nicePredictResult.ballPredicts)
            AddGuide(way.ballId, way.startPosition, way.endPosition, way.reachedDistancePercent);
        // This way is held apart from ballPredicts, so it has to be appended separately.
        if (nicePredictResult.hasNextBallAccuracyPredict)
        {
            var next = nicePredictResult.nextBallAccuracyPredict;
            AddGuide(next.ballId, next.startPosition, next.endPosition, next.reachedDistancePercent);
        }
        var config = new PredictCalculationConfig { deep = predictCueContextModel.context.predictConfig.deviatedPredict.deep };
        return physics.GetGuidedPredict(config, _predictBallsGuide, hitDirection);
    }

    private void AddGuide(int ballId, QVector2 start, QVector2 end, quelnum reachedDistancePercent)
    {
        var distance = ((Vector2)(end - start)).Length();
        // The value is used as a fraction: a way of length 2 with 0.25 reached gives 0.5. Without
        // force the full length counts.
        if (predictCueContextModel.context.predictConfig.nicePredict.useForce)
            distance *= (float)reachedDistancePercent;
        _predictBallsGuide.Add(new PredictGuide { ballId = ballId, reachedDistance = (quelnum)distance });
    }
}
