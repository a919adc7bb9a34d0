/*
 * Holds what a league row needs whether its place is taken or empty.
 */
using Common.Ui.Views;

namespace Client.Ui.Views.Leagues;

public abstract class BaseLeagueMemberView
{
    public ProfileAvatarView avatar;
    public string nickName;
    public bool premiumNickname;
    public LeaguePositionInfoView positionInfoView;
}
