/*
 * Draws, keeps or clears the predicted ways according to the type of the tick context. A show
 * context replaces the old prediction with a new one; a hide context first lets a delay run out,
 * then clears or fades the lines. Both end in UpdatePredictDrawing, which the hide path reaches
 * only once Hide has changed something.
 */
using System.Numerics;
using Billiard.Physics;
using Common.Core.Configuration.Predict;
using Common.Core.Visualizers.Predict;
using Quelnum;
using AimToTarget = Common.Core.Components.Predict.AimToTarget;
using Balls = Common.Core.Components.Balls;
using CueContext = Common.Core.Components.Predict.CueContext;
using LastShownNicePredict = Common.Core.Components.Predict.LastShownNicePredict;

namespace Common.Core.Processes.Predict;

/// <summary>
/// Shows where the shot would go while the player aims. After a shot the lines stay for a moment, otherwise they go at once.
/// </summary>
public sealed class PredictRefresher(BilliardPhysics physics, IPredictVisualizer predictDrawer, Balls.IModel ballsModel,
    LastShownNicePredict.IController lastShownNicePredictController, CueContext.IModel predictCueContextModel,
    AimToTarget.IController predictAimToTargetController)
{
    private readonly PredictResultFactory _predictResultFactory = new(physics, predictCueContextModel);
    private readonly PredictGuidedResultsFactory _predictGuidedResultsFactory = new(physics, predictCueContextModel);
    /// <summary>
    /// Tells Hide whether this is the first hidden tick after a shown one, the only moment at which
    /// the delay is chosen.
    /// </summary>
    private bool _lastShowPredict;
    private float _hideDelay;
    private bool _predictDrawingDirty;

    public void Tick(BaseTickContext tickContext)
    {
        // Without a context nothing moves on, not even a running delay.
        if (predictCueContextModel.context is not { } cueContext)
            return;
        var config = cueContext.predictConfig;
        predictDrawer.SetTransform(config.overTableHeight);
        switch (tickContext)
        {
            case ShowPredictTickContext show:
                UpdateShowPredictData(show, config);
                _predictDrawingDirty = true;
                _lastShowPredict = true;
                break;
            case HidePredictContext hide:
                Hide(hide, cueContext);
                // While the delay runs, Hide leaves the flag unset, so the drawing stays exactly
                // as it was last shown.
                if (!_predictDrawingDirty)
                    return;
                break;
            default:
                throw new ArgumentOutOfRangeException(nameof(tickContext), tickContext, null);
        }
        UpdatePredictDrawing(config, tickContext.force);
        _predictDrawingDirty = false;
    }

    private void Hide(HidePredictContext tickContext, CueContext.Context cueContext)
    {
        // With a delay of 0.5 and ticks of 0.2, the rest goes 0.3, 0.1, -0.1, and the fourth
        // hidden tick clears the lines. Outside the hitting state the delay is 0 and the first one
        // does.
        if (_lastShowPredict)
            _hideDelay = tickContext.isHittingState ? cueContext.predictAfterHitDelay : 0;
        _lastShowPredict = false;
        if (_hideDelay > 0)
        {
            _hideDelay -= tickContext.deltaTime;
            return;
        }

        predictDrawer.ClearNicePredict();
        var config = cueContext.predictConfig;
        // A fade needs the time of each tick, so it is advanced on every hidden tick after the
        // delay instead of being cleared once.
        if (config is { showDeviatedPredict: true, deviatedPredict.useFadeout: true })
            predictDrawer.UpdateDeviatedFadeout(config.deviatedPredict.fadeoutDuration, tickContext.deltaTime);
        else
            predictDrawer.ClearDeviatedPredict();
        _predictDrawingDirty = true;
    }

    private void UpdateShowPredictData(ShowPredictTickContext tickContext, PredictConfig config)
    {
        // Both kinds are cleared whatever the config says, so one that has just been switched off
        // does not stay on the table.
        predictDrawer.ClearNicePredict();
        predictDrawer.ClearDeviatedPredict();
        var results = _predictResultFactory.GetPredictResult(tickContext.hitDirection, tickContext.hitPosition, tickContext.force);
        // Stored even when the nice prediction is not drawn.
        lastShownNicePredictController.SetPredictResults(results);
        if (config.showNicePredict)
        {
            predictDrawer.SetNicePredict(results, tickContext.cuePullValue, config, ballsModel.balls, out var aimToTargetBall);
            // The target ball is found by SetNicePredict, so it is only updated while that
            // prediction is shown.
            predictAimToTargetController.Set(aimToTargetBall);
        }
        if (config.showDeviatedPredict)
        {
            // The ways just predicted serve as guides here, so the first prediction must come
            // before this one.
            predictDrawer.SetDeviatedPredict(
                _predictGuidedResultsFactory.GetPredictGuidedResults((QVector2)tickContext.hitDirection, results));
        }
    }

    private void UpdatePredictDrawing(PredictConfig config, float force)
    {
        if (config.showNicePredict)
            predictDrawer.UpdateNicePredictDrawing(config.nicePredict, force);
        if (config.showDeviatedPredict)
            predictDrawer.UpdateDeviatedPredictDrawing(config.deviatedPredict);
    }

    public abstract class BaseTickContext
    {
        public float force;
    }

    public sealed class ShowPredictTickContext : BaseTickContext
    {
        public Vector2 hitDirection;
        public Vector2 hitPosition;
        public float cuePullValue;
    }

    public sealed class HidePredictContext : BaseTickContext
    {
        public float deltaTime;
        public bool isHittingState;
    }
}
