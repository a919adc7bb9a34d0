/*
 * Exposes the booster held in a shared context, which may have none. Callers check hasBooster
 * before reading its look or its buffs, since those reads go straight to the booster. Effects are
 * looked up by class or by impact type, and switched on or off by key. Switching writes into the
 * context's own effect objects, so later lookups see it, and then tells listeners which class of
 * effect was touched.
 */
using System.Diagnostics.CodeAnalysis;
using Common.Core.Components.CoreParametersBooster.DataTypes;
using Common.DataTypes;
using Orvex;
using Booster = Common.Core.Components.DataTypes.CoreParametersBoosterContext.CoreParametersBooster;
using Buff = Common.Core.Components.DataTypes.CoreParametersBoosterContext.CoreParametersBooster.Buff;
using CoreParametersBoosterContext = Common.Core.Components.DataTypes.CoreParametersBoosterContext;

namespace Common.Core.Components.CoreParametersBooster;

/// <summary>All but the first and last member need a booster.</summary>
public interface IModel
{
    bool hasBooster { get; }
    Sprite boosterIcon { get; }
    Gradient boosterBackgroundGradient { get; }
    string boosterTitleText { get; }
    Buff[] buffs { get; }

    /// <summary>The first effect of exactly this class.</summary>
    bool TryGetEffectView<T>([NotNullWhen(true)] out EffectView? effectView) where T : Buff.BaseEffect;

    /// <summary>The buffs with an effect of this kind; null without a booster.</summary>
    Buff[]? GetBuffsByType(BoosterEffectImpactType impactType);
}

public interface IController
{
    void SetEffectActive(string effectKey, bool isActive);
}

public interface IEvents
{
    /// <summary>The effect's class, and whether it is in force now.</summary>
    event Action<Type, bool>? onEffectActiveChanged;
}

/// <summary>What a participant's booster adds to the shots, and which of it is in force now.</summary>
public sealed class Component(CoreParametersBoosterContext context) : IModel, IController, IEvents
{
    public event Action<Type, bool>? onEffectActiveChanged;

    public IModel model => this;
    public IController controller => this;
    public IEvents events => this;

    public bool hasBooster => context.coreParametersBooster != null;
    public Sprite boosterIcon => booster.boosterIcon;
    public Gradient boosterBackgroundGradient => booster.backgroundGradient;
    public string boosterTitleText => booster.titleText;
    public Buff[] buffs => booster.buffs;

    /// <summary>
    /// The exclamation mark only quiets the compiler; without a booster this is null and reading
    /// its members throws.
    /// </summary>
    private Booster booster => context.coreParametersBooster!;

    public bool TryGetEffectView<T>([NotNullWhen(true)] out EffectView? effectView) where T : Buff.BaseEffect
    {
        // Buffs are searched in array order and the first match wins, even if a later buff has an
        // effect of the same class.
        foreach (var buff in buffs)
            foreach (var effect in buff.effects)
                if (effect.GetType() == typeof(T))
                {
                    // The values are copied at this moment; a view kept by the caller does not
                    // follow a later SetEffectActive and has to be fetched again.
                    effectView = new EffectView
                    {
                        isActive = effect.isActive,
                        effectValue = effect.value,
                        buffBackgroundGradient = buff.backgroundGradient,
                        buffIcon = buff.buffIcon,
                    };
                    return true;
                }
        effectView = null;
        return false;
    }

    /// <summary>
    /// A booster with no matching buff gives an empty array, not null. The array is new, but it
    /// holds the same Buff objects, each with all its effects, including those of other impact
    /// types.
    /// </summary>
    public Buff[]? GetBuffsByType(BoosterEffectImpactType impactType) => hasBooster
        ? [.. buffs.Where(buff => buff.effects.Any(effect => effect.effectImpactType == impactType))]
        : null;

    public void SetEffectActive(string effectKey, bool isActive)
    {
        // The first effect with this key is taken across the buffs; an unknown key throws before
        // anything is changed or announced.
        var changed = buffs.SelectMany(buff => buff.effects).FirstOrDefault(effect => effect.effectKey == effectKey)
            ?? throw new InvalidOperationException($"Effect changed not found: {effectKey}");
        changed.isActive = isActive;
        // Raised even if the flag already had this value. GetType gives the concrete class, which
        // is what TryGetEffectView matches on.
        onEffectActiveChanged?.Invoke(changed.GetType(), isActive);
    }
}
