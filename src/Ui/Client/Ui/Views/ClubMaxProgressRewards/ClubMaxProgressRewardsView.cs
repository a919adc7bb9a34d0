/*
 * Carries the avatar reward and whether it has been collected.
 */
namespace Client.Ui.Views.ClubMaxProgressRewards;

public class ClubMaxProgressRewardsView
{
    public bool collected;
    public AvatarRewardView avatar;
}
