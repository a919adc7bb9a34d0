/*
 * Puts the two predict drawers under one object and passes calls on to them. Build makes the
 * drawers and Prepare makes their shapes, so both must have run before anything is set or drawn.
 * For either kind, clear, set and then update the drawing.
 */
using Billiard.Physics.Prediction;
using Common.Core.Configuration.Predict;
using Orvex;

namespace Common.Core.Visualizers.Predict;

using BilliardBall = BilliardBall.BilliardBall;

public sealed class PredictVisualizer : KelvoBehavior, IPredictVisualizer
{
    private NicePredictDrawer _nicePredictDrawer = null!;
    private DeviatedPredictDrawer _deviatedPredictDrawer = null!;

    public PredictVisualizer Prepare()
    {
        _nicePredictDrawer.Prepare();
        _deviatedPredictDrawer.Prepare();
        return this;
    }

    /// <summary>
    /// Changes the height alone; both drawers are children and move with it.
    /// </summary>
    public void SetTransform(float overTableHeight) => transform.position = transform.position with { Y = overTableHeight };

    /// <summary>
    /// The shapes then fade by themselves, unlike those of the deviated ways, which stay until
    /// their drawing is next updated.
    /// </summary>
    public void ClearNicePredict() => _nicePredictDrawer.Clear();

    public void ClearDeviatedPredict() => _deviatedPredictDrawer.Clear();

    public void SetNicePredict(PredictResults results, float cuePullValue, PredictConfig predictConfig,
        IReadOnlyDictionary<int, BilliardBall> balls, out float? aimToTargetBall)
        => _nicePredictDrawer.Set(results, cuePullValue, predictConfig.nicePredict, balls, out aimToTargetBall);

    public void SetDeviatedPredict(PredictGuidedResults results) => _deviatedPredictDrawer.Set(results);

    public void UpdateNicePredictDrawing(PredictConfig.NicePredict config, float force)
        => _nicePredictDrawer.UpdateDrawing(config, force);

    public void UpdateDeviatedPredictDrawing(PredictConfig.DeviatedPredict config)
        => _deviatedPredictDrawer.UpdateDrawing(config);

    /// <summary>
    /// Only moves the fade on; the drawing must be updated afterwards to show it.
    /// </summary>
    public void UpdateDeviatedFadeout(float fadeoutDuration, float deltaTime)
        => _deviatedPredictDrawer.FadeOut(fadeoutDuration, deltaTime);

    protected override Node Build() =>
        Nodes.Box(Nodes.New(out _nicePredictDrawer), Nodes.New(out _deviatedPredictDrawer));
}
