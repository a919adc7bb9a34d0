/*
 * Holds the amounts a rank adds to the four cue parameters.
 */
namespace Common.GameplayProtocols.Player.CuesCollectionProgression;

public sealed class RankBonusSpecification
{
    public float force;
    public float accuracy;
    public float bounce;
    public float spin;
}
