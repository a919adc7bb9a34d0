using Billiard.Physics.Prediction;
using Quelnum;

namespace Billiard.Physics;

public sealed partial class BilliardPhysics
{
    private readonly PredictCalculator _predictCalculator;

    /// <summary>The aiming lines of a shot. The result is valid until the next prediction.</summary>
    public PredictResults GetPredict(
        PredictCalculationConfig predictConfig, int externalBallId, QVector2 direction, QVector2 hitPosition, quelnum hitSpeed)
    {
        _predictCalculator.SetCurrentBallsState(_world.balls, _externalBallIds);
        return _predictCalculator.GetPredict(predictConfig, externalBallId, direction, hitPosition, hitSpeed);
    }

    /// <summary>The lines past the balls of an earlier prediction for another direction.</summary>
    public PredictGuidedResults GetGuidedPredict(
        PredictCalculationConfig predictConfig, IReadOnlyList<PredictGuide> ballsGuide, QVector2 direction)
    {
        _predictCalculator.SetCurrentBallsState(_world.balls, _externalBallIds);
        return _predictCalculator.GetGuidedPredict(predictConfig, ballsGuide, direction);
    }
}
