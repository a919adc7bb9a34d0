/*
 * Works out once per drawing the colours that depend on the pull, so that NicePredictDrawer need
 * not evaluate curves and gradients for each line and ring. Back and front colours keep their hue
 * and change in alpha, while fill colours are replaced as a whole.
 */
using Common.Core.Configuration.Predict;
using Orvex;

namespace Common.Core.Visualizers.Predict;

/// <summary>The colours of the lines at one pull of the cue.</summary>
internal readonly struct NicePredictLook
{
    public readonly Color back;
    public readonly Color backRings;
    public readonly Color front;
    public readonly Color frontRings;
    public readonly Color fill;
    public readonly Color fillRings;

    public NicePredictLook(PredictConfig.NicePredict config, float cuePullValue)
    {
        // Without force the curves are not read and the configured alpha stays.
        var backAlpha = config.useForce ? config.transparencyByForce.Evaluate(cuePullValue) : 1;
        var frontAlpha = config.useForce ? config.frontTransparencyByForce.Evaluate(cuePullValue) : 1;
        back = config.color.WithAlpha(config.color.a * backAlpha);
        backRings = config.colorRings.WithAlpha(config.colorRings.a * backAlpha);
        front = config.frontColor.WithAlpha(config.frontColor.a * frontAlpha);
        frontRings = config.frontColorRings.WithAlpha(config.frontColorRings.a * frontAlpha);
        // Depends on its own switch, not on useForce, and the gradient's colour brings its own
        // alpha.
        fill = config.useForceDependentFill ? config.forceFillGradient.Evaluate(cuePullValue) : config.fillColor;
        fillRings = config.useForceDependentFill ? config.forceFillGradientRings.Evaluate(cuePullValue) : config.fillColorRings;
    }
}
