/*
 * Builds the default PredictConfig that the two predict drawers read. Both sections give the back
 * line more thickness than the front one, which is the condition under which the drawers draw a
 * back line at all. Force is switched on, so the filled part of a line takes its colour from the
 * gradient and the plain fill colours of the nice section stay idle.
 */
using Common.Core.Configuration.Predict;
using Orvex;
using SkiaSharp;

namespace Common.Core.Visualizers.Predict;

/// <summary>The house's own look of aiming lines, for cues without one of their own.</summary>
public static class AimingLines
{
    /// <summary>
    /// Turns the pixel widths below into table metres: 5.5 of them make about 0.01.
    /// </summary>
    private const float Pixel = 1 / 548.57f;

    private static readonly Color _cream = Color.Hex(0xFFF6E4);
    private static readonly Color _dark = Color.Hex(0x00100C, 0.28f);
    private static readonly Color _white = Color.White.WithAlpha(0.94f);
    /// <summary>
    /// Read at the cue's pull: cream at 0, orange at 0.5 and red at 1, with blends between.
    /// </summary>
    private static readonly Gradient _force = new([new(0, _cream), new(0.5f, Color.Hex(0xFFB435)), new(1, Color.Hex(0xFF5B52))]);

    /// <summary>
    /// Each call makes a new config. The highlight's outer colour is the inner one at alpha 0, so
    /// the glow changes only in opacity on its way out, and the constant curves leave alpha
    /// untouched at every force.
    /// </summary>
    public static PredictConfig Create() => new()
    {
        overTableHeight = 0.001f,
        showNicePredict = true,
        nicePredict = new PredictConfig.NicePredict
        {
            deep = 1,
            useWallRebound = true,
            useWallReboundFriction = true,
            showAccuracyPredict = true,
            showForceOnAccuracyPredict = true,
            useForce = true,
            showRebound = true,
            showCircles = true,
            predictRingBallRadiusCoef = 1,
            highlightLines = true,
            highlightRings = true,
            highlightOnlyWhenEnoughForce = true,
            highlightCurveByNormalizedDeviation = Curve.Constant(1),
            highlightThickness = 7 * Pixel,
            highlightBlendMode = SKBlendMode.SrcOver,
            highlightInnerColor = Color.Hex(0xFFB435, 0.5f),
            highlightOuterColor = Color.Hex(0xFFB435, 0),
            thickness = 5.5f * Pixel,
            color = _dark,
            thicknessRings = 2.4f * Pixel,
            colorRings = _dark,
            transparencyByForce = Curve.Constant(1),
            frontThickness = 2.5f * Pixel,
            frontColor = _white,
            frontThicknessRings = 2.4f * Pixel,
            frontColorRings = _white,
            frontTransparencyByForce = Curve.Constant(1),
            useForceDependentFill = true,
            fillColor = _white,
            forceFillGradient = _force,
            fillColorRings = _white,
            forceFillGradientRings = _force,
        },
        deviatedPredict = new PredictConfig.DeviatedPredict
        {
            deep = 1,
            useFadeout = true,
            fadeoutDuration = 0.15f,
            fadeoutCurve = Curve.Linear(0, 1, 1, 0),
            fadeoutBlendMode = SKBlendMode.SrcOver,
            thickness = 5.5f * Pixel,
            color = _dark,
            frontThickness = 2.5f * Pixel,
            frontColor = _white.WithAlpha(0.4f),
            fillColor = _white.WithAlpha(0.6f),
        },
    };
}
