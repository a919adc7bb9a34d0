/*
 * Turns the server's description of a booster, its buffs and their effects into the context that
 * the match displays. Two public overloads take the two record families, unpack them into plain
 * keys, indexes and values, and pass these to shared private methods, which add names, icons and
 * colours from the view model. The unpacking is lazy: buffs and effects are converted only when
 * the collection expressions in the private methods enumerate them, so a failure surfaces there.
 */
using Common.Core.Components.DataTypes;
using static Common.Core.Components.DataTypes.CoreParametersBoosterContext.CoreParametersBooster;
using Other = Common.Matchmaking.Protocols.OpponentProfile.ServerContext.CoreParametersBoosterInfo;
using Own = Common.Matchmaking.Protocols.CoreParametersBooster.ServerContext.CoreParametersBooster;

namespace Client.Scenarios.Matchmaking.CoreContext;

/// <summary>The player's booster and the opponent's come in two families of records that say the same.</summary>
internal sealed class CoreParametersBoosterContextFactory(ViewModels.Equipment.CoreParametersBoosters.ViewModel views)
{
    /// <summary>
    /// No booster gives an empty context and not null, so callers can place the return value
    /// straight into the array of both players.
    /// </summary>
    public CoreParametersBoosterContext Create(Own? booster) => booster == null ? new() : Create(booster.key, booster.buffs.Select(buff => CreateBuff(
        buff.key, buff.levelIndex,
        buff.effects.Cast<Own.Buff.BaseCoreParameterEffect>().Select(effect => CreateEffect(effect, effect.key, effect.isActive, effect.value)))));

    /// <summary>
    /// The body repeats the other overload because the families share no type that is used here;
    /// only the aliases differ, so a change to one has to be made in the other too.
    /// </summary>
    public CoreParametersBoosterContext Create(Other? booster) => booster == null ? new() : Create(booster.key, booster.buffs.Select(buff => CreateBuff(
        buff.key, buff.levelIndex,
        buff.effects.Cast<Other.Buff.BaseCoreParameterEffect>().Select(effect => CreateEffect(effect, effect.key, effect.isActive, effect.value)))));

    private CoreParametersBoosterContext Create(string key, IEnumerable<Buff> buffs) => new()
    {
        coreParametersBooster = new()
        {
            boosterIcon = views.GetBoosterIcon(key),
            backgroundGradient = views.GetBoosterBackgroundGradient(key),
            titleText = views.GetBoosterName(key),
            buffs = [.. buffs],
        },
    };

    /// <summary>
    /// Icon and name are looked up by the buff's key, but background and name colour by its level
    /// index, so two different buffs of one level get the same colours.
    /// </summary>
    private Buff CreateBuff(string key, int levelIndex, IEnumerable<Buff.BaseEffect> effects) => new()
    {
        level = levelIndex,
        buffIcon = views.GetBuffIcon(key),
        backgroundGradient = views.GetBuffBackgroundGradient(levelIndex),
        buffName = views.GetBuffName(key),
        buffNameColor = views.GetBuffNameColor(levelIndex),
        effects = [.. effects],
    };

    /// <summary>
    /// The effect comes in as a plain object because it may be of either family. Its value arrives
    /// as the raw bits of a float and is reinterpreted, not converted: 1065353216, which is
    /// 0x3F800000, becomes 1.0. A numeric cast would give about a billion instead.
    /// </summary>
    private Buff.BaseEffect CreateEffect(object effect, string key, bool isActive, uint value)
    {
        // Each arm pairs the same effect from both families. A new kind of effect needs both names
        // here, or creating the context throws for the player who has it.
        Buff.BaseEffect created = effect switch
        {
            Own.Buff.FirstStrikeForceEffect or Other.Buff.FirstStrikeForceEffect => new Buff.FirstStrikeForceBuffEffect(),
            Own.Buff.SpinEffect or Other.Buff.SpinEffect => new Buff.SpinBuffEffect(),
            Own.Buff.BounceEffect or Other.Buff.BounceEffect => new Buff.BounceBuffEffect(),
            Own.Buff.AccuracyEffect or Other.Buff.AccuracyEffect => new Buff.AccuracyBuffEffect(),
            Own.Buff.AccuracyPredictEffect or Other.Buff.AccuracyPredictEffect => new Buff.AccuracyPredictBuffEffect(),
            Own.Buff.BouncePredictEffect or Other.Buff.BouncePredictEffect => new Buff.BouncePredictBuffEffect(),
            Own.Buff.FirstStrikeProbabilityEffect or Other.Buff.FirstStrikeProbabilityEffect => new Buff.FirstStrikeProbabilityBuffEffect(),
            _ => throw new ArgumentOutOfRangeException(nameof(effect), effect, null),
        };
        (created.effectKey, created.isActive, created.value) = (key, isActive, BitConverter.UInt32BitsToSingle(value));
        created.effectImpactType = views.GetEffectImpactType(key);
        return created;
    }
}
