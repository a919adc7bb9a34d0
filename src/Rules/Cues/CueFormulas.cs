using Orvex;
using QuarnMobile.MathHelpers;

namespace Core.Configs.Cues;

/// <summary>
/// What a cue's level parameters are worth on a table. Each result has a value for a cue that is exactly on the table's
/// target, a range from no parameter at all to twice the target, and final limits.
/// </summary>
public class CueFormulas
{
    public float accuracyPredictCoef = 0.35f;
    public float bouncePredictCoef = 0.35f;

    public float targetCueForce = 9;
    public float targetCueSpin = 0.8f;
    public float targetCueBouncePredict = 7;
    public float targetMaxCueAccuracyPredict = 14;

    public RangeRaw<float> cueForceRange = Range(6, 12);
    public RangeRaw<float> cueSpinRange = Range(0.4f, 1.1f);
    public RangeRaw<float> cueBouncePredictRange = Range(3, 12);
    public RangeRaw<float> cueAccuracyPredictRange = Range(6, 24);

    public RangeRaw<float> cueForceClumpRange = Range(6, 12);
    public RangeRaw<float> cueSpinClumpRange = Range(0.4f, 1.1f);
    public RangeRaw<float> cueBouncePredictClumpRange = Range(3, 12);
    public RangeRaw<float> cueAccuracyPredictClumpRange = Range(6, 24);

    // how long the aiming lines may be, in ball radii
    public RangeRaw<float> accuracyPredictBallRadiusNormalizedValueClumpRange = Range(6, 24);
    public RangeRaw<float> bouncePredictBallRadiusNormalizedValueClumpRange = Range(3, 12);

    public Range<float> maxCueAngleDeviationClumpRange => new(cueAccuracyPredictClumpRange);

    /// <summary>From the cue's pull to a part of its force: more of the slider for soft shots, where it matters.</summary>
    public static Curve CreateForceControlScale() =>
        new([.. Enumerable.Range(0, 11).Select(i => i / 10f).Select(pull => (pull, MathF.Pow(pull, 1.6f)))]);

    // for each of these the target is what counts as exactly enough for the table
    public float GetCueMaxForce(float cueForce, float seriesTargetForce) =>
        GetCueParameterValue(cueForceRange, targetCueForce, GetCueParameterGoalCoef(cueForce, seriesTargetForce), cueForceClumpRange);

    public float GetCueMaxSpin(float cueSpin, float seriesTargetSpin) =>
        GetCueParameterValue(cueSpinRange, targetCueSpin, GetCueParameterGoalCoef(cueSpin, seriesTargetSpin), cueSpinClumpRange);

    public float GetCueResultedDeviationFrequency(float cueBounce, float seriesTargetBounce) => GetCueParameterValue(
        cueBouncePredictRange, targetCueBouncePredict, GetCueParameterGoalCoef(cueBounce, seriesTargetBounce), cueBouncePredictClumpRange);

    public float GetCueMaxAngleDeviation(float cueAccuracy, float seriesTargetAccuracy) => GetCueParameterValue(
        cueAccuracyPredictRange, targetMaxCueAccuracyPredict, GetCueParameterGoalCoef(cueAccuracy, seriesTargetAccuracy),
        cueAccuracyPredictClumpRange);

    /// <summary>In ball radii.</summary>
    public float GetBouncePredictLength(float cueBounce, float seriesTargetBounce) =>
        Clamp(GetCueResultedDeviationFrequency(cueBounce, seriesTargetBounce), bouncePredictBallRadiusNormalizedValueClumpRange);

    /// <summary>In ball radii.</summary>
    public float GetAccuracyPredictLength(float cueAccuracy, float seriesTargetAccuracy) =>
        Clamp(GetCueMaxAngleDeviation(cueAccuracy, seriesTargetAccuracy), accuracyPredictBallRadiusNormalizedValueClumpRange);

    public Range<float> GetBouncePredictLengthRange(float cueBounce, float seriesTargetBounce, float ballRadius, float bouncePredictCoefficient) =>
        GetPredictLengthRange(GetBouncePredictLength(cueBounce, seriesTargetBounce), ballRadius, bouncePredictCoefficient);

    public Range<float> GetAccuracyPredictLengthRange(float cueAccuracy, float seriesTargetAccuracy, float ballRadius, float accuracyPredictCoefficient) =>
        GetPredictLengthRange(GetAccuracyPredictLength(cueAccuracy, seriesTargetAccuracy), ballRadius, accuracyPredictCoefficient);

    public static Range<float> GetPredictLengthRange(float ballRadii, float ballRadius, float coefficient) =>
        new(ballRadii * coefficient * ballRadius, ballRadii * ballRadius);

    public static float GetCueParameterGoalCoef(float current, float target) => current / target;

    public static float GetCueParameterValue(float minGoal, float maxGoal, float targetGoal, float goalCoef, float clumpMin, float clumpMax)
    {
        var value = goalCoef <= 1
            ? Ranges.Lerp(minGoal, targetGoal, goalCoef)
            : Ranges.Lerp(targetGoal, maxGoal, goalCoef - 1);
        return Floats.Clamp(value, clumpMin, clumpMax);
    }

    private static float GetCueParameterValue(RangeRaw<float> range, float targetGoal, float goalCoef, RangeRaw<float> clumpRange) =>
        GetCueParameterValue(range.min, range.max, targetGoal, goalCoef, clumpRange.min, clumpRange.max);

    private static float Clamp(float value, RangeRaw<float> range) => Floats.Clamp(value, range.min, range.max);

    private static RangeRaw<float> Range(float min, float max) => new() { min = min, max = max };
}
