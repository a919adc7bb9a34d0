using System.Diagnostics.CodeAnalysis;
using Common.Core.Components.CoreParametersBooster.DataTypes;
using Common.DataTypes;
using Orvex;
using Buff = Common.Core.Components.DataTypes.CoreParametersBoosterContext.CoreParametersBooster.Buff;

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
