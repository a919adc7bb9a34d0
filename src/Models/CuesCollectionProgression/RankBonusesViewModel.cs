/*
 * Turns the raw bonuses of a rank into steps on the scale shown to the player, using a separate
 * remap list for each parameter.
 */
using Client.Ui.Views.Rewards.CuesCollectionProgression;
using Core.Configs.Cues;
using QuarnMobile.MathHelpers;

namespace Client.ViewModels.Rewards.CuesCollectionProgression;

/// <summary>How far a rank moves each parameter on the shown scale.</summary>
public sealed class RankBonusesViewModel(Player.CuesCollectionProgression.IModel model, CuesConfig cuesConfig)
{
    public RankBonusesView GenerateCurrentRankBonusesView() => GenerateRankBonusesView(model.rankIndex);

    /// <summary>
    /// The index goes straight into the model's ranks, so one outside them throws.
    /// </summary>
    public RankBonusesView GenerateRankBonusesView(int rankIndex)
    {
        var rank = model.ranks[rankIndex];
        return new()
        {
            force = ToShown(rank.force, cuesConfig.cueParameterViewRemapForce),
            accuracy = ToShown(rank.accuracy, cuesConfig.cueParameterViewRemapAccuracy),
            bounce = ToShown(rank.bounce, cuesConfig.cueParameterViewRemapBounce),
            spin = ToShown(rank.spin, cuesConfig.cueParameterViewRemapSpin)
        };
    }

    /// <summary>
    /// The bonus is measured from the scale's first point. With points 0 to 10 and 100 to 60 and
    /// linear steps between them, a bonus of 20 remaps to 20 and shows as 10. The scale must not be
    /// empty.
    /// </summary>
    private static float ToShown(float bonus, List<Remapper.PointAssociation> scale) => Remapper.Remap(scale[0].source + bonus, scale) - scale[0].target;
}
