/*
 * Builds a cue's display data from its key and level index, with gradients taken from the cue's
 * rarity; the type parameter lets different match screens get their own CueContext subtype filled
 * in the same way.
 */
using Common.Core.Components.DataTypes;

namespace Client.Scenarios.Matchmaking.CoreContext;

internal static class MatchCues
{
    /// <summary>What the deck at the table shows of a cue.</summary>
    public static T CreateMatchCue<T>(this ScenariosContext scenarios, string cueKey, int levelIndex) where T : CueContext, new()
    {
        var rarity = scenarios.cueViewModel.GetCueRarityView(cueKey);
        return new()
        {
            key = cueKey,
            levelIndex = levelIndex,
            hasPremiumTitle = scenarios.cueViewModel.HasPremiumTitle(cueKey),
            bodyBackgroundGradient = rarity.bodyBackgroundGradient,
            levelBackgroundGradient = rarity.levelBackgroundGradient,
        };
    }
}
