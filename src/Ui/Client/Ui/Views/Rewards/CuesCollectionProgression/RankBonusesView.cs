/*
 * Holds the four bonuses of a rank, shared by panel and cue good.
 */
namespace Client.Ui.Views.Rewards.CuesCollectionProgression;

public class RankBonusesView
{
    public float force;
    public float accuracy;
    public float bounce;
    public float spin;
}
