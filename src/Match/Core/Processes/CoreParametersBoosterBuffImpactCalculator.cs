using Common.DataTypes;
using static Common.Core.Components.DataTypes.CoreParametersBoosterContext.CoreParametersBooster;
using static Common.Core.Components.DataTypes.CoreParametersBoosterContext.CoreParametersBooster.Buff;
using LastShownNicePredict = Common.Core.Components.Predict.LastShownNicePredict;
using SelectedCue = Common.Core.Components.SelectedCue;

namespace Common.Pool.Core.Processes.CoreParametersBoosters;

/// <summary>
/// What a buff adds to the shot that the player aims at: 0.15 for 15 %. Longer lines are worth the more, the nearer the
/// shot is to the angle at which they show.
/// </summary>
public sealed class CoreParametersBoosterBuffImpactCalculator(
    LastShownNicePredict.IModel lastShownNicePredict, Func<CuePredictParameters> getCuePredictParameters)
{
    public CoreParametersBoosterBuffImpactCalculator(LastShownNicePredict.IModel lastShownNicePredict, SelectedCue.IModel selectedCueModel)
        : this(lastShownNicePredict, () => selectedCueModel.cuePredictParameters) { }

    public float CalculateBuffImpact(Buff? buff) => buff?.effects switch
    {
        null => 0,
        [var effect] => CalculateEffectImpact(effect),
        [var first, var second] => CalculateEffectsImpact(first, second),
        var effects => throw Invalid($"effects count: {effects.Length}"),
    };

    public static float CalculateAccuracyBuffEffectImpact(float buffValue, float coefficient, float aimAngle) =>
        CalculateAccuracyComboBuffEffectsImpact(0, buffValue, coefficient, aimAngle);

    public static float CalculateBounceBuffEffectImpact(float buffValue, float coefficient, float aimAngle) =>
        CalculateBounceComboBuffEffectsImpact(0, buffValue, coefficient, aimAngle);

    public static float CalculateAccuracyComboBuffEffectsImpact(float accuracyBuffValue, float accuracyPredictBuffValue, float coefficient, float aimAngle) =>
        CalculatePredictImpact(accuracyBuffValue, accuracyPredictBuffValue, coefficient, aimAngle / 90);

    public static float CalculateBounceComboBuffEffectsImpact(float bounceBuffValue, float bouncePredictBuffValue, float coefficient, float aimAngle) =>
        CalculatePredictImpact(bounceBuffValue, bouncePredictBuffValue, coefficient, aimAngle / -90 + 1);

    private float CalculateEffectImpact(BaseEffect effect) => effect switch
    {
        AccuracyBuffEffect => lastShownNicePredict.GetAccuracyPredictAngle().HasValue ? effect.value : 0,
        BounceBuffEffect => !lastShownNicePredict.IsHitBallForbidden() && lastShownNicePredict.IsBounceExists() ? effect.value : 0,
        AccuracyPredictBuffEffect => lastShownNicePredict.GetAccuracyPredictAngle() is { } angle
            ? CalculateAccuracyBuffEffectImpact(effect.value, getCuePredictParameters().accuracyPredictCoefficient, angle)
            : 0,
        BouncePredictBuffEffect => lastShownNicePredict.GetAccuracyPredictAngle() is { } angle
            ? CalculateBounceBuffEffectImpact(effect.value, getCuePredictParameters().bouncePredictCoefficient, angle)
            : 0,
        _ => throw Invalid("buffEffect: buffEffect"),
    };

    private float CalculateEffectsImpact(BaseEffect first, BaseEffect second) => (first, second) switch
    {
        (AccuracyBuffEffect accuracy, AccuracyPredictBuffEffect predict) => CalculateAccuracy(accuracy, predict),
        (AccuracyPredictBuffEffect predict, AccuracyBuffEffect accuracy) => CalculateAccuracy(accuracy, predict),
        (BounceBuffEffect bounce, BouncePredictBuffEffect predict) => CalculateBounce(bounce, predict),
        (BouncePredictBuffEffect predict, BounceBuffEffect bounce) => CalculateBounce(bounce, predict),
        (AccuracyBuffEffect or AccuracyPredictBuffEffect or BounceBuffEffect or BouncePredictBuffEffect, _) =>
            throw Invalid("first effect: firstEffect, second effect: secondEffect"),
        _ => throw Invalid("effect: firstEffect"),
    };

    private float CalculateAccuracy(AccuracyBuffEffect accuracy, AccuracyPredictBuffEffect predict) =>
        lastShownNicePredict.GetAccuracyPredictAngle() is { } angle
            ? CalculateAccuracyComboBuffEffectsImpact(accuracy.value, predict.value, getCuePredictParameters().accuracyPredictCoefficient, angle)
            : CalculateEffectImpact(accuracy);

    private float CalculateBounce(BounceBuffEffect bounce, BouncePredictBuffEffect predict) =>
        lastShownNicePredict.GetAccuracyPredictAngle() is { } angle
            ? CalculateBounceComboBuffEffectsImpact(bounce.value, predict.value, getCuePredictParameters().bouncePredictCoefficient, angle)
            : CalculateEffectImpact(bounce);

    private static float CalculatePredictImpact(float value, float predictValue, float coefficient, float factor) =>
        (value + 1) * (1 - (1 - (predictValue + 1) * coefficient) * factor) / (1 - (1 - coefficient) * factor) - 1;

    private static ArgumentOutOfRangeException Invalid(string what) => new("buff", $"Invalid buff effects combination, {what}");
}
