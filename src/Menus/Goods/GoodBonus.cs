using Client.Ui.Views.Goods;
using Common.GameplayProtocols.Player.Goods;

namespace Client.Ui.Goods;

/// <summary>What luck or the league added to a granted good.</summary>
/// <param name="value">The multiplier of a crit, or how many the league gave.</param>
/// <param name="before">What the player would have had without it.</param>
public readonly record struct GoodBonus(bool isCrit, float value, long before, long after);

public static class GoodBonusExtensions
{
    public static GoodBonus[] Bonuses(this BaseAppliedGoodView goodView) => goodView switch
    {
        SoftCurrencyAppliedGoodView good => [.. (good.modifiers ?? []).Select(modifier => Bonus(modifier, good.previousAmount))],
        HardCurrencyAppliedGoodView good => [.. (good.modifiers ?? []).Select(modifier => Bonus(modifier, good.previousAmount))],
        CueAppliedGoodView good => [.. (good.modifiers ?? []).Select(Bonus)],
        _ => [],
    };

    /// <summary>The modifiers of a currency hold gains.</summary>
    private static GoodBonus Bonus(BaseCurrencyModifier modifier, long previousAmount) => new(
        modifier is CritCurrencyModifier,
        modifier switch
        {
            CritCurrencyModifier crit => crit.multiplier,
            LeagueCurrencyModifier league => league.delta,
            _ => throw new ArgumentOutOfRangeException(nameof(modifier)),
        },
        previousAmount + modifier.beforeModification, previousAmount + modifier.afterModification);

    /// <summary>Those of a cue hold all its cards.</summary>
    private static GoodBonus Bonus(BaseCueModifier modifier) => new(
        modifier is CritCueModifier,
        modifier switch
        {
            CritCueModifier crit => crit.multiplier,
            LeagueCueModifier league => league.delta,
            _ => throw new ArgumentOutOfRangeException(nameof(modifier)),
        },
        modifier.beforeModification, modifier.afterModification);
}
