/*
 * Describes a booster as data in three levels: a booster has buffs and a buff has effects. An
 * effect is a number whose meaning lies in its class, and both BoosterFactory and the impact
 * calculator choose by that class.
 */
using Common.DataTypes;
using Orvex;

namespace Common.Core.Pool8Match;

/// <summary>
/// A participant without a booster has no such object at all, so booster is expected to be set.
/// </summary>
public class CoreParametersBoosterContext
{
    public Booster booster = null!;
}

public class Booster
{
    public Sprite icon = null!;
    public Gradient backgroundGradient = null!;
    public string name = null!;
    public Buff[] buffs = [];
}

public class Buff
{
    public Sprite buffIcon = null!;
    public Gradient backgroundGradient = null!;
    public int levelIndex;
    /// <summary>
    /// BoosterFactory takes any number, but the impact calculator accepts only one effect or a
    /// matching pair.
    /// </summary>
    public BaseBuffEffect[] effects = [];
    public string buffName = null!;
    public Color buffNameColor;
}

/// <summary>The class says which parameter of the cue it raises.</summary>
public abstract class BaseBuffEffect
{
    public BoosterEffectImpactType effectImpactType;

    /// <summary>0.1 for 10 %.</summary>
    public float value;
}

/// <summary>Works until the rack is broken.</summary>
public sealed class FirstStrikeForceBuffEffect : BaseBuffEffect;

public sealed class SpinBuffEffect : BaseBuffEffect;

public sealed class BounceBuffEffect : BaseBuffEffect;

public sealed class AccuracyBuffEffect : BaseBuffEffect;

/// <summary>
/// Rated by a formula from the aiming angle and the cue's coefficient, whereas a lone
/// AccuracyBuffEffect counts with its plain value.
/// </summary>
public sealed class AccuracyPredictBuffEffect : BaseBuffEffect;

public sealed class BouncePredictBuffEffect : BaseBuffEffect;

public sealed class FirstStrikeProbabilityBuffEffect : BaseBuffEffect;
