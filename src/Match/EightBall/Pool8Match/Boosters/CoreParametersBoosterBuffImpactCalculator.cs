/*
 * Works out a buff's share in the shot from its effects, the last shown aiming prediction and the
 * cue coefficients of the current participant. CalculateBuffImpact chooses by the number of
 * effects: one is rated alone, two as a pair. Without an accuracy angle the prediction effects
 * count as 0. The formulas themselves are in the class aliased as Formulas.
 */
using Client.Core;
using Common.Core.Components.Predict.LastShownNicePredict;
using Formulas = Common.Pool.Core.Processes.CoreParametersBoosters.CoreParametersBoosterBuffImpactCalculator;

namespace Common.Core.Pool8Match.Boosters;

/// <summary>What a buff of the current participant adds to the shot that was last aimed at: 0.15 for 15 %.</summary>
public sealed class CoreParametersBoosterBuffImpactCalculator(Billiard8Pool billiard8Pool, IModel lastShownNicePredict)
{
    /// <summary>
    /// Read anew at each use, so the value follows the current participant when the turn passes.
    /// </summary>
    private float accuracyCoefficient => billiard8Pool.currentParticipant.cuesDeckModel.context.accuracyPredictCoefficient;
    private float bounceCoefficient => billiard8Pool.currentParticipant.cuesDeckModel.context.bouncePredictCoefficient;

    /// <summary>
    /// No buff gives 0, but a buff with an empty effects array throws, as does one with three or
    /// more.
    /// </summary>
    public float CalculateBuffImpact(Buff? buff) => buff?.effects switch
    {
        null => 0,
        [var effect] => CalculateIndividualBuffEffectImpact(effect),
        [var first, var second] => CalculateComboBuffEffectsImpact(first, second),
        var effects => throw Invalid($"effects count: {effects.Length}"),
    };

    /// <summary>
    /// Handles the accuracy and bounce effects and throws for the others, such as SpinBuffEffect. A
    /// plain effect counts with its own value: an AccuracyBuffEffect of 0.15 gives 0.15 with an
    /// angle and 0 without. A BounceBuffEffect needs no angle, but a permitted ball to hit and a
    /// bounce.
    /// </summary>
    public float CalculateIndividualBuffEffectImpact(BaseBuffEffect effect)
    {
        var angle = lastShownNicePredict.GetAccuracyPredictAngle();
        return effect switch
        {
            BounceBuffEffect => !lastShownNicePredict.IsHitBallForbidden() && lastShownNicePredict.IsBounceExists() ? effect.value : 0,
            AccuracyBuffEffect => angle == null ? 0 : effect.value,
            AccuracyPredictBuffEffect =>
                angle == null ? 0 : Formulas.CalculateAccuracyBuffEffectImpact(effect.value, accuracyCoefficient, angle.Value),
            BouncePredictBuffEffect =>
                angle == null ? 0 : Formulas.CalculateBounceBuffEffectImpact(effect.value, bounceCoefficient, angle.Value),
            _ => throw Invalid("buffEffect: buffEffect"),
        };
    }

    /// <summary>In either order.</summary>
    public float CalculateComboBuffEffectsImpact(BaseBuffEffect first, BaseBuffEffect second)
    {
        // Puts the plain effect first, so the switch needs one order only: (AccuracyPredict,
        // Accuracy) becomes (Accuracy, AccuracyPredict). A mixed pair such as (BouncePredict,
        // Accuracy) is swapped too, but then matches no valid pair and throws.
        if (first is AccuracyPredictBuffEffect or BouncePredictBuffEffect && second is AccuracyBuffEffect or BounceBuffEffect)
            (first, second) = (second, first);
        var angle = lastShownNicePredict.GetAccuracyPredictAngle();
        // The arm for a missing angle must come first, since the next two use angle.Value. There
        // the prediction effect adds nothing and the plain one is rated alone: a bounce of 0.1
        // gives 0.1 if the shot has a bounce, else 0.
        return (first, second) switch
        {
            (AccuracyBuffEffect, AccuracyPredictBuffEffect) or (BounceBuffEffect, BouncePredictBuffEffect) when angle == null =>
                CalculateIndividualBuffEffectImpact(first),
            (AccuracyBuffEffect, AccuracyPredictBuffEffect) =>
                Formulas.CalculateAccuracyComboBuffEffectsImpact(first.value, second.value, accuracyCoefficient, angle!.Value),
            (BounceBuffEffect, BouncePredictBuffEffect) =>
                Formulas.CalculateBounceComboBuffEffectsImpact(first.value, second.value, bounceCoefficient, angle!.Value),
            (AccuracyBuffEffect or AccuracyPredictBuffEffect or BounceBuffEffect or BouncePredictBuffEffect, _) =>
                throw Invalid("first effect: firstEffect, second effect: secondEffect"),
            _ => throw Invalid("effect: firstEffect"),
        };
    }

    /// <summary>
    /// Only builds the exception, so that it can be used in throw expressions inside the switches.
    /// </summary>
    private static ArgumentOutOfRangeException Invalid(string what) => new("buff", $"Invalid buff effects combination, {what}");
}
