/*
 * Tells where a league member stands, with score and optional reward.
 */
namespace Client.Ui.Views.Leagues;

public class LeaguePositionInfoView
{
    /// <summary>From 0.</summary>
    public long placeIndex;

    /// <summary>
    /// Separate from the place, which starts at 0 for the first member.
    /// </summary>
    public long score;
    /// <summary>
    /// Null when the position carries no reward.
    /// </summary>
    public LeagueRewardView? reward;
}
