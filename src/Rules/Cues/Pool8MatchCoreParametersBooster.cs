/*
 * Applies the matching effects of a set of buffs to a value that the caller passes by reference.
 * Each public operation only picks an effect type; one generic loop does the work. Nothing is
 * remembered between calls, so boosting an already boosted value raises it again.
 */
namespace Common.Core.Pool8Match.Boosters;

/// <summary>
/// Raises the parameters of a cue. Every operation tells whether it changed the value; several effects on one parameter
/// compound.
/// </summary>
public sealed class Pool8MatchCoreParametersBooster(Pool8MatchBuff[] buffs)
{
    public IReadOnlyList<Pool8MatchBuff> buffs { get; } = buffs;

    public bool TryApplyForceBoost(ref float value) => TryApply<Pool8MatchCueForceBuffEffect>(ref value);

    public bool TryApplySpinBoost(ref float value) => TryApply<Pool8MatchCueSpinBuffEffect>(ref value);

    public bool TryApplyBounceBoost(ref float value) => TryApply<Pool8MatchCueBounceBuffEffect>(ref value);

    public bool TryApplyAccuracyBoost(ref float value) => TryApply<Pool8MatchCueAccuracyBuffEffect>(ref value);

    public bool TryApplyAccuracyPredictBoost(ref float value) => TryApply<Pool8MatchCueAccuracyPredictBuffEffect>(ref value);

    public bool TryApplyBouncePredictBoost(ref float value) => TryApply<Pool8MatchCueBouncePredictBuffEffect>(ref value);

    public bool TryApplyFirstStrikeProbabilityBoost(ref float value) => TryApply<Pool8MatchFirstStrikeProbabilityBuffEffect>(ref value);

    /// <summary>
    /// Each raise starts from the previous result: 10 with two effects of 0.1 becomes 11, then
    /// 12.1. Without a match the value stays as it was and the result is false.
    /// </summary>
    private bool TryApply<T>(ref float value) where T : Pool8MatchBuffEffect
    {
        var isChanged = false;
        foreach (var buff in buffs)
        {
            foreach (var effect in buff.effects)
            {
                // Activity is checked here, at the time of the call, so an effect may count for
                // one shot and not for the next.
                if (effect is not T { isActive: true })
                    continue;
                value = Pool8MatchBuffEffect.Raise(value, effect.parameterCoefficient);
                isChanged = true;
            }
        }
        return isChanged;
    }
}
