/*
 * Joins the look of a league with its top reward.
 */
namespace Client.Ui.Views.Leagues;

public class LeagueCardInfoView
{
    public LeagueInfoView leagueInfoView;
    public LeagueRewardView topReward;
}
