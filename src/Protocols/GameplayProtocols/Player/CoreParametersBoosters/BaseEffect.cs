/*
 * Models the effects of a buff as a small class tree. BaseEffect gives an effect its key,
 * BaseCoreParameterEffect adds a value per buff level, and the sealed classes tell by their type
 * which parameter is affected.
 */
namespace Common.GameplayProtocols.Player.CoreParametersBoosters;

public abstract class BaseEffect
{
    public required string effectKey;
}

public abstract class BaseCoreParameterEffect : BaseEffect
{
    /// <summary>By the level of the buff.</summary>
    public required float[] levelValues;
}

/// <summary>
/// Has no members of its own, so code that handles effects must test the type to tell it from its
/// siblings.
/// </summary>
public sealed class FirstStrikeForceEffect : BaseCoreParameterEffect;

public sealed class SpinEffect : BaseCoreParameterEffect;

public sealed class BounceEffect : BaseCoreParameterEffect;

public sealed class AccuracyEffect : BaseCoreParameterEffect;

public sealed class AccuracyPredictEffect : BaseCoreParameterEffect;

public sealed class BouncePredictEffect : BaseCoreParameterEffect;

public sealed class FirstStrikeProbabilityEffect : BaseCoreParameterEffect;
