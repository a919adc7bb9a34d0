/*
 * Translates a participant's booster from its data form into the objects that act in the match. It
 * goes down the levels: booster, buffs, effects, with one match effect for each known effect
 * class. The data isn't changed.
 */
namespace Common.Core.Pool8Match.Boosters;

/// <summary>Makes the boosters that the participants brought along work in a match.</summary>
public sealed class BoosterFactory(Func<bool> isTriangleBroken)
{
    /// <summary>None for a participant without one.</summary>
    public Pool8MatchCoreParametersBooster? CreateMatchCoreParametersBooster(Participant.CoreParametersBooster.IModel model) =>
        model.hasBooster
            ? new Pool8MatchCoreParametersBooster([.. model.booster.buffs.Select(CreatePool8MatchBuff)])
            : null;

    /// <summary>
    /// OfType drops the nulls of unknown effects: a buff with one known and one unknown effect
    /// keeps one, and a buff with none left still stays in the booster.
    /// </summary>
    private Pool8MatchBuff CreatePool8MatchBuff(Buff buff) =>
        new([.. buff.effects.Select(CreatePool8MatchEffect).OfType<Pool8MatchBuffEffect>()]);

    /// <summary>
    /// A new effect class needs an arm here, or it is left out silently. The first strike's force
    /// gets the isTriangleBroken function itself, not its present result, so it can ask again
    /// during the match.
    /// </summary>
    private Pool8MatchBuffEffect? CreatePool8MatchEffect(BaseBuffEffect effect) => effect switch
    {
        FirstStrikeForceBuffEffect => new Pool8MatchCueForceBuffEffect(effect.value, isTriangleBroken),
        SpinBuffEffect => new Pool8MatchCueSpinBuffEffect(effect.value),
        BounceBuffEffect => new Pool8MatchCueBounceBuffEffect(effect.value),
        AccuracyBuffEffect => new Pool8MatchCueAccuracyBuffEffect(effect.value),
        AccuracyPredictBuffEffect => new Pool8MatchCueAccuracyPredictBuffEffect(effect.value),
        BouncePredictBuffEffect => new Pool8MatchCueBouncePredictBuffEffect(effect.value),
        FirstStrikeProbabilityBuffEffect => new Pool8MatchFirstStrikeProbabilityBuffEffect(effect.value),
        _ => null,
    };
}
