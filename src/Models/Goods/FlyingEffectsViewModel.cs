using Client.ViewConfigs;
using Common.FlyingEffects;

namespace Client.ViewModels.FlyingEffects;

/// <summary>The more is gained, the more things fly to the counter.</summary>
public sealed class ViewModel(FlyingEffectsViewConfig flyingEffectsViewConfig)
{
    public int GetEffectItemsCount(FlyingEffectType effectType, long referenceAmount)
    {
        var steps = Array.Find(flyingEffectsViewConfig.effectItemsToShows, effect => effect.effectType == effectType)?.effectItemCounts
            ?? throw new Exception("Effect items count for requested type not found");
        return (Array.Find(steps, step => step.threshold > referenceAmount) ?? steps.LastOrDefault())?.effectItemsToShowCount ?? 0;
    }
}
