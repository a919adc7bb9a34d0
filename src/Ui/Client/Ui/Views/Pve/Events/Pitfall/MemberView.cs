/*
 * Describes one Pitfall participant by avatar, marking the player among bots.
 */
using Common.Ui.Views;

namespace Client.Ui.Views.Pve.Events.Pitfall;

public class MemberView
{
    public ProfileAvatarView avatar;
    public bool isPlayer;
}
