/*
 * Builds the calculation settings from the current cue context and asks the physics for a
 * prediction of the cue ball's shot. The context must be set before the call.
 */
using System.Numerics;
using Billiard.Physics;
using Billiard.Physics.Prediction;
using Common.Core.Components.Predict.CueContext;
using QuarnMobile.MathHelpers;
using Quelnum;

namespace Common.Core.Processes.Predict;

/// <summary>Asks the physics for the ways of the balls, as far as the cue shows them.</summary>
public sealed class PredictResultFactory(BilliardPhysics physics, IModel predictCueContextModel)
{
    /// <summary>
    /// Matches Simulator.AddBall, which gives id 0 to the first ball on an empty table unless told
    /// otherwise.
    /// </summary>
    private const int CueBallId = 0;

    public PredictResults GetPredictResult(Vector2 hitDirection, Vector2 hitPosition, float force)
    {
        var context = predictCueContextModel.context;
        var nicePredict = context.predictConfig.nicePredict;
        var config = new PredictCalculationConfig
        {
            deep = nicePredict.deep,
            wallPredict = nicePredict.useWallRebound,
            wallFriction = nicePredict.useWallReboundFriction,
            accuracyPredictLengthRange = ToQuelnum(context.accuracyPredictLengthRange),
            bouncePredictLenghtRange = ToQuelnum(context.bouncePredictLengthRange),
        };
        // Without useForce both spin and force are passed as zero, so the prediction then depends
        // on direction alone and does not change with the pull of the cue.
        return nicePredict.useForce
            ? physics.GetPredict(config, CueBallId, (QVector2)hitDirection, (QVector2)hitPosition, (quelnum)force)
            : physics.GetPredict(config, CueBallId, (QVector2)hitDirection, QVector2.zero, quelnum.Zero);
    }

    private static Range<quelnum> ToQuelnum(Range<float> range) => new((quelnum)range.min, (quelnum)range.max);
}
