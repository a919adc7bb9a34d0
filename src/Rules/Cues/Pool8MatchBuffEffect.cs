/*
 * Describes single percentage raises to a cue parameter, which the booster picks out by their
 * runtime type. The subclasses differ in type rather than in arithmetic, which they share through
 * the static raise. An effect counts only while it is active, and the force effect ties that to
 * the state of the break.
 */
namespace Common.Core.Pool8Match.Boosters;

/// <summary>The class says which parameter it raises.</summary>
/// <param name="parameterCoefficient">0.1 for 10 % more.</param>
public abstract class Pool8MatchBuffEffect(float parameterCoefficient)
{
    public float parameterCoefficient { get; } = parameterCoefficient;
    public virtual bool isActive => true;

    /// <summary>
    /// Relative to the value passed in: 10 with 0.1 gives 11, and 0 stays 0.
    /// </summary>
    public static float Raise(float value, float parameterCoefficient) => value + value * parameterCoefficient;
}

/// <param name="isTriangleBroken">It works on the break only.</param>
public sealed class Pool8MatchCueForceBuffEffect(float parameterCoefficient, Func<bool> isTriangleBroken)
    : Pool8MatchBuffEffect(parameterCoefficient)
{
    /// <summary>
    /// Asks the delegate at each read, so the same effect stops applying once the triangle is
    /// broken.
    /// </summary>
    public override bool isActive => !isTriangleBroken();
}

public sealed class Pool8MatchCueSpinBuffEffect(float parameterCoefficient) : Pool8MatchBuffEffect(parameterCoefficient);

public sealed class Pool8MatchCueBounceBuffEffect(float parameterCoefficient) : Pool8MatchBuffEffect(parameterCoefficient);

public sealed class Pool8MatchCueAccuracyBuffEffect(float parameterCoefficient) : Pool8MatchBuffEffect(parameterCoefficient);

public sealed class Pool8MatchCueAccuracyPredictBuffEffect(float parameterCoefficient) : Pool8MatchBuffEffect(parameterCoefficient);

public sealed class Pool8MatchCueBouncePredictBuffEffect(float parameterCoefficient) : Pool8MatchBuffEffect(parameterCoefficient);

/// <summary>Of no effect in a match against a bot.</summary>
public sealed class Pool8MatchFirstStrikeProbabilityBuffEffect(float parameterCoefficient) : Pool8MatchBuffEffect(parameterCoefficient);
